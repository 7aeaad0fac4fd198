namespace Sixfold;

/// <summary>A stage of what the town's level brings.</summary>
[ForScripts]
public sealed class WorldLevelItemValue
{
    public WorldBuffRetVO data = new();

    /// <summary>Its place among those of <see cref="data"/>.</summary>
    public int index;

    /// <summary>1 for the one that counts for the player.</summary>
    public int status;
}
