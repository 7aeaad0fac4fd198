namespace Sixfold;

/// <summary>Decides which of the city's buttons are marked when what the player owns has changed.</summary>
[ForScripts]
public static class NavigationHelper
{
    public static void RemoveFlag(string name) => ModelManager.GetModel<CityModel>().UpdateFlag(name, false, 0);

    public static void CheckCollect(DirectValue value)
    {
    }

    public static void CheckDirect(DirectValue value)
    {
    }

    public static void CheckDirectRelive(DirectValue value)
    {
    }

    public static void CheckEquip(EquipValue value)
    {
    }

    public static void CheckEquipFragment(EquipFragmentValue value)
    {
    }

    public static void CheckHero(HeroValue value)
    {
    }

    public static void CheckHeroDebris(HeroDebrisValue value)
    {
    }

    public static void CheckHeroDress()
    {
    }

    public static void CheckHeroRelive(HeroValue value)
    {
    }

    public static void CheckTactics(TacticsFragmentValue value)
    {
    }

    public static void CheckTreasure(TreasureValue value)
    {
    }

    public static void CheckTreasureStone()
    {
    }
}
