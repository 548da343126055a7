using System.Numerics;

namespace CardEngine;

/// <summary>A meld's place among the rows of its field.</summary>
public struct MeldFieldItemInfo
{
    public int rowNr;

    /// <summary>Below the first row.</summary>
    public float verticalOffset;

    /// <summary>From the row's left end.</summary>
    public float rowHorOffset;

    /// <summary>0 for an empty meld.</summary>
    public float width;

    /// <summary>On top of the meld's own.</summary>
    public Vector3 scale;

    public readonly MeldFieldItemInfo GetACopy() => this;
}
