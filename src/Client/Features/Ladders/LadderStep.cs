namespace Sixfold;

/// <summary>Something that can be reached in an event, as servers tell it in several ways.</summary>
/// <param name="Key">Sent back when it is claimed.</param>
/// <param name="State">0 not reached, 1 ready, 2 claimed.</param>
sealed record LadderStep(int Key, string Title, int State, List<ResourceValue> Rewards)
{
    /// <summary>What the ladder's cell shows.</summary>
    public ASObject Row(int index) => new()
    {
        ["val"] = Key, ["round"] = Title, ["flag"] = State, ["index"] = index, ["rewardList"] = RewardCells.ByKind(Rewards),
    };
}
