namespace Sixfold;

/// <summary>Finer treasures are met later: whoever has their pieces isn't there before.</summary>
public static class SnatchGate
{
    const int plain = 3;
    const int levelsForQuality = 25;

    /// <summary>The player's level from which on others have pieces of it.</summary>
    public static int LevelOf(XmlItemTreasure treasure) => Math.Max(treasure.quality - plain, 0) * levelsForQuality;
}
