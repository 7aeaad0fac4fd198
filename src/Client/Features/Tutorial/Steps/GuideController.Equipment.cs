/*
 * Guides the player through putting on and strengthening gear, the page on becoming stronger, a
 * first treasure and fast idling. Steps run by number, with short waits between opening something
 * and pointing into it. Before pointing at a button, several steps ask the models whether it would
 * have any effect, and otherwise jump ahead or end the tour. The treasure tour is the longest and
 * depends on its order: a treasure is put on, a material is chosen and confirmed, and only then is
 * it strengthened.
 */
namespace Sixfold;

/// <summary>Tours: gear, what to do next, the first treasure, fast idling.</summary>
public sealed partial class GuideController
{
    /// <summary>Where a treasure that carries its hero is worn.</summary>
    const int mount = 5;

    // Auto-equip and one-tap strengthen on the line-up.
    public void Action130000() => Announce();
    public void Action130001() => ShowNavigation("AnchorBottom/Navigations/Formation");
    public void Action130002() => DelayCallNext(0.1f);
    public void Action130003() => ShowCompanion();
    public void Action130004() => DelayCallNext(0.1f);
    public void Action130005() => Point(gear);
    public void Action130006() => DelayCallNext(0.1f);

    /// <summary>
    /// Talk 319 follows the click on AutoEquip, so the jump to 130009 leaves it out as well.
    /// Without a chosen hero the pattern fails and the same jump is taken.
    /// </summary>
    public void Action130007()
    {
        // He may have put everything on by himself.
        if (ChosenHero is { } hero && ModelManager.GetModel<FormationModel>().HasBetterThings([hero]))
            Point("Formation/Lineup/HeroPanel/HeroAttribute/Attribute/AutoEquip");
        else
            JumpAction(130009);
    }

    public void Action130008() => CreateTalker(319);
    public void Action130009() => DelayCallNext(0.1f);

    /// <summary>
    /// One worn piece below MostLevel is enough. With no hero, no pieces or only finished ones the
    /// test is false, and the tour ends a step early.
    /// </summary>
    public void Action130010()
    {
        // He may wear nothing, or have strengthened everything by himself.
        if (ChosenHero is { } hero && ModelManager.GetModel<GlobalModel>().GetEquipsByHPos(hero.hpos).Exists(static piece => piece.level < EquipHelper.MostLevel))
            Point("Formation/Lineup/HeroPanel/HeroAttribute/Attribute/OneKeyIntensify");
        else
            End();
    }

    public void Action130011() => End();

    // Become stronger.
    public void Action140000() => Announce();
    public void Action140001() => ShowNavigation("AnchorBottom/Navigations/HangUp");
    public void Action140002() => DelayCallNext(0.1f);
    public void Action140003() => Point("HandUp/Foreground/Top/BecomeStrong");
    public void Action140004() => DelayCallNext(0.1f);
    public void Action140005() => CreateTalker(323);
    public void Action140006() => DelayCallNext(0.1f);
    public void Action140007() => Point<Toggle>("BecomeStrong/Canvas/Top/Tab", 1);
    public void Action140008() => CreateTalker(324);
    public void Action140009() => End();

    /// <summary>
    /// The announcement has the number just below 150000, so a start at 150000 would open the
    /// line-up without it.
    /// </summary>
    public void Action149999() => Announce();
    public void Action150000() => ShowNavigation("AnchorBottom/Navigations/Formation");
    public void Action150001() => DelayCallNext(0.1f);
    public void Action150002() => Point(gear);
    public void Action150003() => DelayCallNext(0.1f);

    /// <summary>
    /// A visible icon means that the slot is taken, and the whole tour ends, strengthening
    /// included. A missing icon counts as an empty slot.
    /// </summary>
    public void Action150004()
    {
        if (Find("Formation/Lineup/HeroPanel/HeroEquip/Equip5/Icon") is { IsShown: true })
            End();
        else
            Point("Formation/Lineup/HeroPanel/HeroEquip/Equip5");
    }

    public void Action150005() => DelayCallNext(0.1f);

    /// <summary>
    /// An empty bench ends this tour, unlike in 61011, because the steps after it work on the
    /// treasure put on here.
    /// </summary>
    public void Action150006()
    {
        if (IsBenchEmpty)
            End();
        else
            Point(bench, 0, "Setup");
    }

    public void Action150007() => DelayCallNext(0.1f);
    public void Action150008() => CreateTalker(326);
    public void Action150009() => DelayCallNext(0.1f);

    /// <summary>
    /// Step 150016 needs a material to tick, so without one the tour stops before any popup is
    /// opened. The mount slot, 5, is the one that Equip5 shows.
    /// </summary>
    public void Action150010()
    {
        if (ModelManager.GetModel<GlobalModel>().GetAllMaterialTreasures(mount, 0).Count == 0)
            End();
        else
            Point("Formation/Lineup/HeroPanel/HeroEquip/Equip5");
    }

    public void Action150011() => DelayCallNext(0.1f);
    public void Action150012() => Point("TreasureUnionPopup(Clone)/Border/Bottom", 2, "Button");
    public void Action150013() => DelayCallNext(0.1f);
    /// <summary>
    /// Opens the choice of materials; the tick in 150016 and Confirm in 150018 must come before
    /// Strengthen in 150024's predecessor, 150020.
    /// </summary>
    public void Action150014() => Point("EquipPromotePopup(Clone)/TreasureStrengthenView/Content/Material", 0);
    public void Action150015() => DelayCallNext(0.1f);
    public void Action150016() => Point("StrengthenMaterialPopup(Clone)/Content/ListContent", 0, "BagTreasureSellRenderer(Clone)/CheckBox");
    public void Action150017() => DelayCallNext(0.1f);
    public void Action150018() => Point("StrengthenMaterialPopup(Clone)/Bottom/Confirm");
    public void Action150019() => DelayCallNext(0.1f);
    public void Action150020() => Point("EquipPromotePopup(Clone)/TreasureStrengthenView/Border/Bottom/Strengthen");
    public void Action150021() => CreateTalker(327);
    public void Action150022() => ShowNavigation("AnchorBottom/Navigations/HangUp");
    public void Action150023() => DelayCallNext(0.1f);
    public void Action150024() => Point(boss);
    public void Action150025() => End();

    // Fast idle.
    public void Action160000()
    {
        // This tour starts with CleanTranform and a short wait in place of Announce.
        CleanTranform();
        DelayCallNext(0.1f);
    }

    public void Action160001() => CreateTalker(328);
    public void Action160002() => ShowNavigation("AnchorBottom/Navigations/HangUp");
    public void Action160003() => DelayCallNext(0.1f);
    public void Action160004() => Point("HandUp/Foreground/Bottom/FastHangUp");
    public void Action160005() => CreateTalker(329);

    // It costs gold, so the player decides by himself.
    public void Action160006() => NextAction();
    /// <summary>
    /// Step 160006 waits for no click, so the tour is over once talk 329 is done, whether or not
    /// the player idles.
    /// </summary>
    public void Action160007() => End();
}
