namespace Sixfold;

/// <summary>A card to show before or during a fight. What is empty comes from the hero's table row.</summary>
[ForScripts]
public sealed class BattleArmyValue
{
    public int hero_id;
    public int status;

    /// <summary>1 to 6.</summary>
    public int pos;
    public bool isBoss;
    public int awakenLv;
    public bool isMonster;
    public int race_type;
    public int hero_relive;
    public string name;
    public string body_img;
    public int quality;
    public int if_god;
}
