/*
 * Shows the catalogue, the window that tells where an item comes from, the lessons of famous
 * heroes and the town's level. The modules are opened and given time to load, and Gear, Treasures
 * and Lesson continue from such a sample. The origin samples need just an entered client and an
 * id. Where a method bears two Sample attributes, one state serves both a screen and the item
 * drawn in it.
 */
namespace Sixfold.Workbench.Samples;

/// <summary>The catalogue, where things come from, lessons of famous heroes, the town's level.</summary>
static class Charts
{
    [Sample("Chart/ChartModule")]
    [Sample("Chart/ChartItemRenderer")]
    static void Heroes(ClientHost host)
    {
        host.OpenModule(ModuleName.Chart);
        host.Run(1);
    }

    [Sample("Chart/ChartModule", "gear")]
    static void Gear(ClientHost host)
    {
        Heroes(host);
        host.Tap("Modules/Chart/Tab/Equips");
        host.Run(0.5f);
    }

    [Sample("Chart/ChartModule", "where treasures come from")]
    static void Treasures(ClientHost host)
    {
        Heroes(host);
        // The tip is switched on directly, so no button has to be found or tapped.
        host.Find("Modules/Chart/ChartTreasureTip").Active = true;
    }

    [Sample("Chart/DropSearchCanvas")]
    static void Origin(ClientHost host) => ShowOrigin(host, 12002);

    [Sample("Chart/DropSearchCanvas", "of a rare hero")]
    static void OriginOfRareHero(ClientHost host) => ShowOrigin(host, 11020);

    [Sample("Chart/DropSearchCanvas", "gear")]
    static void OriginOfGear(ClientHost host) => ShowOrigin(host, 21005);

    [Sample("Chart/DropSearchCanvas", "a treasure for later")]
    static void OriginOfTreasure(ClientHost host) => ShowOrigin(host, 31008);

    /// <summary>
    /// The id alone decides what the window looks up: 11020 is a hero, 21005 gear and 31008 a
    /// treasure.
    /// </summary>
    static void ShowOrigin(ClientHost host, int id)
    {
        host.Enter();
        ChartDropSearchController.Show(id, null);
    }

    [Sample("HeroChallance/HeroChallanceModule")]
    [Sample("HeroChallance/HeroChallanceItemRenderer")]
    static void Lessons(ClientHost host)
    {
        host.OpenModule(ModuleName.HeroChallance);
        host.Run(1);
    }

    [Sample("HeroChallance/HeroChallanceModule", "fight")]
    static void Lesson(ClientHost host)
    {
        Lessons(host);
        var place = host.Find("Modules/HeroChallance");
        // Hands the view the third row of the hero fight table, index 2, so the table needs at
        // least three. Lessons has to run first, because the view lives inside the module it
        // opens.
        place.Find<UIHeroChallanceFightView>("HeroChallanceFightView")!.Show(XmlModel.GetAll<XmlHeroFight>()[2]);
        host.Run(1);
    }

    [Sample("WorldLevel/WorldLevelModule")]
    [Sample("WorldLevel/WorldLevelItemRender")]
    static void Town(ClientHost host)
    {
        host.OpenModule(ModuleName.WorldLevel);
        host.Run(1);
    }
}
