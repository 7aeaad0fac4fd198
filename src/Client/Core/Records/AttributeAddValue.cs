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

    public bool Equals(AttributeAddValue? other) => other is not null && (hp_area, attack_area, phy_def, mag_def, attack_add, def_reduce)
        == (other.hp_area, other.attack_area, other.phy_def, other.mag_def, other.attack_add, other.def_reduce);
}
