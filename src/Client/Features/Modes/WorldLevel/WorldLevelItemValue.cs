namespace Sixfold;

[ForScripts]
public sealed class WorldLevelItemValue
{
    public WorldBuffListVO stage = new();

    /// <summary>1 for the one that counts for the player.</summary>
    public int status;
}
