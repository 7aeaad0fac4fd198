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

    /// <summary>For scripts: washing changes nothing but these four.</summary>
    public bool Equals(AttributeAddValue? other) => other is not null && (hp_area, attack_area, phy_def, mag_def) == (other.hp_area, other.attack_area, other.phy_def, other.mag_def);
}
