namespace QuilloZel.Logic.Zobrist;

/// <summary>Remembers searched positions under keys made of their discs.</summary>
public class ZelZobristHashHelper
{
    public const int HASHBITS = 14;
    public const int HASHSIZE = 1 << HASHBITS;
    public const int HASHMASK = HASHSIZE - 1;

    /// <summary>The score is the value.</summary>
    public const int HF_EXACT = 1;

    /// <summary>The value is at most the score.</summary>
    public const int HF_ALPHA = 2;

    /// <summary>The value is at least the score.</summary>
    public const int HF_BETA = 4;

    public readonly Dictionary<int, ZelHashField> hashFieldDictionary = [];

    /// <summary>A random number for a white disc on each cell.</summary>
    public int[,] zob1 = new int[0, 0];

    /// <summary>A random number for a black disc on each cell.</summary>
    public int[,] zob2 = new int[0, 0];

    public int hashFound;
    public int hashDup;

    /// <summary>Forgets all positions. New random numbers are drawn only while there were none to forget.</summary>
    public void InitHash(int boardWidth, int boardHeight)
    {
        hashFound = 0;
        hashDup = 0;
        if (hashFieldDictionary.Count > 0)
        {
            hashFieldDictionary.Clear();
            return;
        }

        var random = ComputerSearch.NewRandom(TimeProvider.System);
        zob1 = new int[boardWidth, boardHeight];
        zob2 = new int[boardWidth, boardHeight];
        for (var i = 0; i < boardWidth * boardHeight; i++)
        {
            zob1[i / boardHeight, i % boardHeight] = random.Next();
            zob2[i / boardHeight, i % boardHeight] = random.Next();
        }
    }

    public int Hasher(ZelField field)
    {
        int key = 0, side = field.boardSizeOneDimensionValue;
        for (var i = 0; i < side * side; i++)
        {
            (int row, int column) = Math.DivRem(i, side);
            key ^= field.boardPos[row, column] switch
            {
                ZelField.BoardValue.WHITE => zob1[row, column],
                ZelField.BoardValue.BLACK => zob2[row, column],
                _ => 0,
            };
        }

        return key & HASHMASK;
    }

    /// <summary>Notes a position, in place of another one under its key unless that one's value is known exactly.</summary>
    public void RecordHash(ZelField field, double score, int type)
    {
        var key = Hasher(field);
        if (hashFieldDictionary.TryGetValue(key, out var entry))
            hashDup++;
        else
            hashFieldDictionary[key] = entry = new ZelHashField(field.boardSize);
        if (entry.type == HF_EXACT)
            return;
        entry.f = field;
        entry.score = score;
        entry.type = type;
    }

    /// <summary>What is known of this very position with the same side to move.</summary>
    public ZelHashField? FindHash(ZelField field)
    {
        var isKnown = hashFieldDictionary.TryGetValue(Hasher(field), out var entry)
            && (entry.f.turn - field.turn) % 2 == 0
            && entry.f.boardPos.Cast<ZelField.BoardValue>().SequenceEqual(field.boardPos.Cast<ZelField.BoardValue>());
        return isKnown ? entry : null;
    }
}
