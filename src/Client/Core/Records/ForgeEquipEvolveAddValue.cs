/*
 * Holds the integer bonuses that EquipValue keeps in evolve_show, which may be null and needs a
 * check before reading.
 */
namespace Sixfold;

[ForScripts]
public sealed class ForgeEquipEvolveAddValue
{
    public int hp_area;
    public int attack_area;
    public int phy_attack;
    public int mag_attack;
    public int def_area;
    public int phy_def;
    public int mag_def;
    public int final_hurt;
    public int final_avoid;
}
