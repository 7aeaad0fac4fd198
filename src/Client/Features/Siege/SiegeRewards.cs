namespace Sixfold;

/// <summary>What the siege's tables promise, as cells that tell about themselves.</summary>
static class SiegeRewards
{
    /// <param name="rewards">kind:id:count, joined by |</param>
    public static void Fill(Grid grid, string rewards) => RewardCells.Fill(grid, RewardCells.ByKind(ResourceValue.ParseAll(rewards.Replace(':', ','))));

    /// <summary>Of a town, a stronghold or the palace.</summary>
    public static void Fill(Grid grid, int building)
    {
        if (XmlModel.Get<XmlGvGCity>(building) is { } row)
            Fill(grid, row.city_reward);
    }
}
