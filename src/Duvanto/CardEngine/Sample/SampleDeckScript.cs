namespace CardEngine;

/// <summary>A pile of the sample game; its last card lies on top.</summary>
public sealed class SampleDeckScript
{
    public int deckId;
    public List<SampleCardObj> cardsList = [];

    internal SampleCardObj? Top => cardsList.LastOrDefault();

    /// <summary>A copy, with the cards at the same places of the new list. Without lists it holds the same cards.</summary>
    public SampleDeckScript CopyThis(List<SampleCardObj>? oldCardsList, List<SampleCardObj>? newCardsList) => new()
    {
        deckId = deckId,
        cardsList = oldCardsList is null || newCardsList is null
            ? [.. cardsList]
            : [.. cardsList.Select(card => oldCardsList.IndexOf(card) is var place and >= 0 ? newCardsList[place] : card)],
    };
}
