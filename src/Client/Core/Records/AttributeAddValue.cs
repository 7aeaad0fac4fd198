namespace Sixfold;

/// <summary>Rolled attributes of a piece of equipment.</summary>
[ForScripts]
public sealed class AttributeAddValue
{
    public int hp_area;
    public int attack_area;
    public int phy_def;
    public int mag_def;
    public int attack_add;
    public int def_reduce;
}
