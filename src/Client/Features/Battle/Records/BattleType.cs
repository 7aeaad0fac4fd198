namespace Sixfold;

/// <summary>The kind of a fight decides its request, whether it can be skipped, and the screen it ends on.</summary>
[ForScripts]
public enum BattleType
{
    None,
    Dungeon,
    Elite,
    Activity,
    Tower,
    Arena,
    Snatch,
    BOSS,
    Money,
    Diaoda,
    Peento,
    Friend,
    Hell,
    Dragon,
    Expedition,
    Report,
    HeroRank1,
    HeroRank2,
    GuideOne,
    GuideTwo,
    GuideThree,
    GuideFour,
    Diamond,
    CityBoss,
    HandUp,
    HeroFight,
    ArmyGroupBoss,
}
