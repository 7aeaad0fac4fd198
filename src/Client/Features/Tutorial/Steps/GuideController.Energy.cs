/*
 * Guides the player through further areas in numbered steps, from a tour's Announce to its End.
 * Steps mostly follow by number, but the 59000 and 61000 tours take a detour through a 59100 or
 * 61100 stretch and jump back. Where a tour needs something the player may not have, such as a
 * usable item, a free orb place or a piece fit for refining, the step checks for it and otherwise
 * ends the tour or goes on to the closing talk.
 */
namespace Sixfold;

/// <summary>Tours: tournaments, the bag, the night hunt, energy, refining, the guild.</summary>
public sealed partial class GuideController
{
    // Magic match.
    public void Action59000() => Announce();
    /// <summary>
    /// The way from here is 59102, 59103, 59002 and then straight on to the End at 59005.
    /// </summary>
    public void Action59001() => JumpAction(59102);
    public void Action59100() => ShowNavigation("AnchorBottom/Navigations/Main");
    public void Action59101() => DelayCallNext(0.1f);
    public void Action59102() => ShowNavigation("AnchorBottom/Navigations/Activity");
    public void Action59103() => JumpAction(59002);
    public void Action59002() => DelayCallNext(1);
    public void Action59003() => ShowActivityRender("MatchMagical");
    public void Action59004() => CreateTalker(153);
    public void Action59005() => End();
    /// <summary>
    /// The bag steps lie behind the End of 59005 and have their own End at 59011, so they form a
    /// stretch of their own.
    /// </summary>
    public void Action59006() => ShowNavigation("AnchorBottom/SubNavigations/Bag");
    public void Action59007() => CreateTalker(255);
    public void Action59008() => DelayCallNext(0.1f);

    /// <summary>
    /// The test and the pointer take the same list and button path, so they look for the same
    /// entry. With nothing to use, the tour ends here and talk 256 is not shown.
    /// </summary>
    public void Action59009()
    {
        const string things = "Bag/ListPanel/ListContent";
        const string use = "ButtonUse";
        if (FindFirst(things, use) is null)
            End();
        else
            PointAtFirst(things, use);
    }

    public void Action59010() => CreateTalker(256);
    public void Action59011() => End();

    // Ghost hunt.
    public void Action60000() => Announce();
    public void Action60001() => JumpAction(60003);
    public void Action60002() => DelayCallNext(0.1f);
    public void Action60003() => ShowNavigation("AnchorBottom/Navigations/Activity");
    public void Action60004() => DelayCallNext(0.3f);
    public void Action60005() => ShowActivityRender("Ghost");
    public void Action60006() => DelayCallNext(0.1f);
    public void Action60007() => Point("Ghost/GhostChoose/BottomInfo/Reward");
    public void Action60008() => CreateTalker(149);
    public void Action60009() => End();

    // Genuine energy.
    public void Action61000() => Announce();
    /// <summary>
    /// The way goes through 61100 to 61103, which opens the main page before Genuine, and comes
    /// back at 61002.
    /// </summary>
    public void Action61001() => JumpAction(61100);
    public void Action61100() => ShowNavigation("AnchorBottom/Navigations/Main");
    public void Action61101() => DelayCallNext(0.1f);
    public void Action61102() => ShowNavigation("AnchorBottom/SubNavigations/Genuine");
    public void Action61103() => JumpAction(61002);
    public void Action61002() => DelayCallNext(0.3f);
    public void Action61003() => Point("Genuine/GenuineGet/GenuineCtrl/BtnGenuine");

    /// <summary>
    /// The result must be in before the tour leaves for the line-up, where the orbs are to be put
    /// on.
    /// </summary>
    public void Action61004()
    {
        Show("Genuine/GenuineGet/GenuineCtrl/BtnGenuine");
        Await(ModelManager.GetModel<GenuineModel>(), GenuineEventType.START_GENUINE_RESULT);
    }

    public void Action61005() => ShowNavigation("AnchorBottom/Navigations/Formation");
    public void Action61006() => DelayCallNext(0.5f);
    public void Action61007() => Point("Formation/Lineup/HeadPanel/TabPanel/Grid/Toggle7");
    public void Action61008() => DelayCallNext(0.5f);

    /// <summary>
    /// The lookup runs once for the test and is then handed to Point itself, not its result.
    /// Without a free place the bench steps make no sense, so the talk comes next.
    /// </summary>
    public void Action61009()
    {
        if (FirstFreeOrb() is null)
            JumpAction(61012);
        else
            Point(FirstFreeOrb);
    }

    public void Action61010() => DelayCallNext(0.1f);

    /// <summary>
    /// Both ways lead to 61012: an empty bench goes there at once, otherwise Setup on the first
    /// entry is pointed at first.
    /// </summary>
    public void Action61011()
    {
        // Not everything that is gathered can be worn.
        if (IsBenchEmpty)
            JumpAction(61012);
        else
            Point(bench, 0, "Setup");
    }

    public void Action61012() => CreateTalker(154);
    public void Action61013() => End();

    // Equipment refine.
    public void Action62000() => Announce();
    public void Action62001() => ShowNavigation("AnchorBottom/SubNavigations/Equip");
    public void Action62002() => DelayCallNext(0.3f);

    /// <summary>
    /// One worn piece, with hpos above 0, that RefusalToRefine has nothing against is enough.
    /// Otherwise the step passes on to talk 156, so the tour explains refining even when nothing
    /// can be clicked.
    /// </summary>
    public void Action62003()
    {
        // Not everybody wears something fine enough by then.
        if (ModelManager.GetModel<GlobalModel>().Equips.Exists(static piece => piece.hpos > 0 && EquipGate.RefusalToRefine(piece) is null))
            PointAtFirst("Equip/ScrollView/EquipListContent", "Growth/ButtonRefine");
        else
            NextAction();
    }

    public void Action62004() => CreateTalker(156);
    public void Action62005() => End();

    // Activity-dungeon tab.
    public void Action63000() => Announce();
    public void Action63001() => ShowNavigation("AnchorBottom/Navigations/Dungeon");
    public void Action63002() => DelayCallNext(0.1f);
    public void Action63003() => Point("Dungeon/TabActivity");
    public void Action63004() => End();

    // Guild.
    public void Action64000() => Announce();
    public void Action64001() => ShowNavigation("AnchorBottom/Navigations/Main");
    public void Action64002() => DelayCallNext(0.1f);
    public void Action64003() => ShowNavigation("AnchorBottom/SubNavigations/ArmyGroup");
    public void Action64004() => CreateTalker(155);
    public void Action64005() => End();
}
