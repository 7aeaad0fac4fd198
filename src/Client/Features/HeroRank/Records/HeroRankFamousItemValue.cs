namespace Sixfold;

/// <summary>A row of the hall of fame.</summary>
[ForScripts]
public sealed class HeroRankFamousItemValue
{
    public int index;
    public HallOfFameValue info = new();
    public string serverName = "";
}
