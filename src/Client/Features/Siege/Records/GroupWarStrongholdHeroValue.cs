namespace Sixfold;

/// <summary>Somebody whom a stronghold sends to the palace.</summary>
[ForScripts]
public sealed class GroupWarStrongholdHeroValue
{
    public string name = "";
    public int hero_id;
    public int level;
}
