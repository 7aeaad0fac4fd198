namespace Sixfold;

/// <summary>A gift that is to be had at half its price.</summary>
[ForScripts]
public sealed class HellRecordItemVO
{
    public RecordCostItemVO cost = new();

    /// <summary>The stars that have earned it.</summary>
    public int tstar;
    public ResourceValue? gift;

    [NotForScripts] public bool IsOffered => gift is { bid: not 0, id: not 0 };
}
