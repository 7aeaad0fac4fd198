namespace Sixfold;

/// <summary>Something that happened to the player in the dojos.</summary>
[ForScripts]
public sealed class WarBattleRecordValue
{
    public int mtime;
    public string content = "";
}
