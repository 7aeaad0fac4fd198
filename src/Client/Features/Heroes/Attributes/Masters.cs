namespace Sixfold;

/// <summary>One ladder of masters: each is reached when everything a hero wears of a kind has reached a level, and adds to the ones below it.</summary>
public sealed class Masters(ITables tables, int kind)
{
    public const int EquipLevel = 1, TreasureLevel = 2, EquipRefine = 3, TreasureRefine = 4;

    /// <summary>From the first to the last.</summary>
    public List<XmlMaster> Rows { get; } = [.. tables.All<XmlMaster>().Where(row => row.reach_target == kind)];

    /// <param name="lowest">Of everything the hero wears.</param>
    public int LevelFor(int lowest) => Math.Min(Rows.FindLast(row => row.reach_level <= lowest)?.level_level ?? 0, Rows.Count);

    /// <summary>Adds what the masters up to a level give, where the map has it.</summary>
    public void AddTo(Dictionary<int, float> map, int level)
    {
        foreach (var master in Rows.Take(level))
            tables.AddTo(map, master.level_point);
    }

    /// <summary>What the masters up to a level give together.</summary>
    public Dictionary<int, float> SumOf(int level)
    {
        var sum = new Dictionary<int, float>();
        foreach (var item in Rows.Take(level).SelectMany(static master => TableText.Rows(master.level_point)))
            if (item is [var attribute, var value, ..])
                sum.Raise((int)attribute, tables.Scale((int)attribute, (float)value));
        return sum;
    }
}
