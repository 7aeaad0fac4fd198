namespace Sixfold;

/// <summary>How strong another player's hero is, by the server's account.</summary>
[ForScripts]
public sealed class CheckFormationHeroValue
{
    public int hero_id;
    public int pos;
    public int hp;
    public int attack;
    public int physical_defend;
    public int magic_defend;

    /// <summary>The bonds that are active.</summary>
    public List<int> union_info = [];
}
