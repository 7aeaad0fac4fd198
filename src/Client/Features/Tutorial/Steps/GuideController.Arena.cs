/*
 * Leads the player through areas of the game in blocks of numbered steps, one block to a thousand.
 * A block opens with Announce, and its steps then open a page, wait, point at a control or show a
 * talk line, until End closes the tour or, in the 55000 block, JumpIfNew hands it on. Steps whose
 * target may be missing or too dear test the state first and use JumpAction to pass over what
 * depends on it. Jump targets are bare numbers that must match a method's number, so renumbering a
 * step means changing the jumps to it as well.
 */
namespace Sixfold;

/// <summary>Tours: the arena, elite stages, the workshop, bonds, fate, daily stages, the tower.</summary>
public sealed partial class GuideController
{
    // Arena.
    public void Action52000() => Announce();
    public void Action52001() => ShowNavigation("AnchorBottom/Navigations/Activity");
    public void Action52002() => DelayCallNext(0.3f);
    public void Action52003() => ShowActivityRender("Arena");
    public void Action52004() => CreateTalker(145);
    public void Action52005() => DelayCallNext(0.1f);
    public void Action52006() => Point("Arena/TabBackground/Grid", 2);
    public void Action52007() => DelayCallNext(0.3f);
    public void Action52008() => DelayCallNext(0.3f);

    /// <summary>
    /// A click on the button leads to the wait and the reward window of 52010 and 52011, so the
    /// jump to 52012 leaves out both. The pattern can match only a button that was found: with an
    /// empty list or no such button the test is false, and the step goes to Point.
    /// </summary>
    public void Action52009()
    {
        const string goods = "Arena/ScrollView/ListContent";
        const string exchange = "Use";
        // He may have had it for today, or have nothing left to pay with.
        if (Find(goods)?.Children.ElementAtOrDefault(0)?.Find<Button>(exchange) is { IsDim: true } or { Usable: false })
            JumpAction(52012);
        else
            Point(goods, 0, exchange);
    }

    public void Action52010() => DelayCallNext(0.5f);

    /// <summary>
    /// The half second of 52010 comes first, so that the window has had time to open. Without a
    /// window there is no way out to point at, and the step passes itself by.
    /// </summary>
    public void Action52011()
    {
        if (Find(reward) is null)
            NextAction();
        else
            PointAtWayOut(reward);
    }

    public void Action52012() => DelayCallNext(0.1f);
    public void Action52013() => Point("Arena/TabBackground/Grid", 0);
    public void Action52014() => DelayCallNext(0.1f);
    public void Action52015() => CreateTalker(320);
    public void Action52016() => DelayCallNext(0.5f);
    /// <summary>
    /// The button is given as a lookup, not as a path; it yields null as long as the entry at index
    /// 1 or its dareBtn can't be found.
    /// </summary>
    public void Action52017() => Point(() => FindSeen("Arena/ScrollView/ListContent", 1)?.Find("dareBtn"));
    public void Action52018() => End();

    // Elite stages.
    public void Action53000() => Announce();
    public void Action53001() => ShowNavigation("AnchorBottom/Navigations/Dungeon");
    public void Action53002() => DelayCallNext(0.1f);
    public void Action53003() => Point("Dungeon/TabElite");
    public void Action53004() => AwaitItems(Campaign.mEliteDungeonList, Campaign, DungeonEventType.ELITE_DUNGEON_RESULT);
    public void Action53005() => DelayCallNext(0.3f);

    /// <summary>
    /// Step 53008 needs the Fight button of the elite window, so all three conditions must hold
    /// before the chapter is opened. Orders equal to Cost are enough, one less ends the tour.
    /// </summary>
    public void Action53006()
    {
        // Whoever has no fight left today, no strength for one or no chapter behind him, reads it in the list.
        if (Campaign is { EliteLeft: > 0, HasOpenElite: true } && mUser.orders >= DungeonModel.Cost)
            ShowNewestDungeon();
        else
            End();
    }

    public void Action53007() => DelayCallNext(0.1f);
    public void Action53008() => Point("Dungeon/DungeonEliteFight(Clone)/Fight");
    public void Action53009() => End();

    // Recycling workshop.
    public void Action54000() => Announce();
    public void Action54001() => ShowNavigation("AnchorBottom/SubNavigations/Dragon");
    public void Action54002() => DelayCallNext(0.3f);
    public void Action54003() => CreateTalker(146);
    public void Action54004() => Point("Dragon/DragonSmelt/Border/BtnShop");
    public void Action54005() => CreateTalker(147);
    public void Action54006() => End();

    // Line-up tab.
    public void Action55000() => Announce();
    public void Action55001() => ShowNavigation("AnchorBottom/Navigations/Main");
    public void Action55002() => DelayCallNext(0.5f);
    public void Action55003() => ShowNavigation("AnchorBottom/Navigations/Formation");
    public void Action55004() => DelayCallNext(0.1f);
    public void Action55005() => ShowCompanion();
    public void Action55006() => DelayCallNext(0.1f);
    public void Action55007() => Point("Formation/Lineup/HeadPanel/TabPanel/Grid/Toggle4");
    public void Action55008() => CreateTalker(152);
    /// <summary>
    /// This tour has no End of its own. It hands over to the tower tour at 58000, under the same
    /// name that Action58000 gives to Announce, so name and number must be kept in step there.
    /// </summary>
    public void Action55009() => JumpIfNew("LockDemonTower", 58000);

    // Fate.
    public void Action56000() => Announce();
    public void Action56001() => ShowNavigation("AnchorBottom/Navigations/Main");
    public void Action56002() => DelayCallNext(0.1f);
    public void Action56003() => ShowNavigation("AnchorBottom/SubNavigations/Fate");
    public void Action56004() => Await(ModelManager.GetModel<FateModel>(), FateEventType.GET_FATE_LIST_SUCCEED);
    public void Action56005() => DelayCallNext(0.1f);

    /// <summary>
    /// Step 56007 waits for a successful upgrade, which can't come if the price can't be paid; the
    /// jump to 56009 therefore skips it and goes to the talk. With a star_cost of 10, 10 stars pass
    /// and 9 jump, and silver is compared in the same way. If the fate or the entry for its level
    /// is missing, the test is false and the ball is pointed at.
    /// </summary>
    public void Action56006()
    {
        // The stars are those of the campaign, which not everybody has walked by then, and the silver may have been spent.
        if (ModelManager.GetModel<FateModel>().fateValue is { } fate && XmlModel.Get<XmlFate>(fate.fate_level) is { } next && (fate.star < next.star_cost || mUser.silver < next.coins_cost))
            JumpAction(56009);
        else
            Point<UIFateBallItemRenderer>("Fate/FatePanel/FateMain/FateBall", 3);
    }

    public void Action56007() => Await(ModelManager.GetModel<FateModel>(), FateEventType.UP_FATE_LEVEL_SUCCEED);

    /// <summary>
    /// Nothing here goes on by itself: the attributes stay in view until a click calls NextAction.
    /// </summary>
    public void Action56008()
    {
        Show("Fate/Attribute/Background");
        AddClick(NextAction);
    }

    public void Action56009() => CreateTalker(148);
    public void Action56010() => End();

    // Idle-home activity dungeons.
    public void Action57000() => Announce();
    public void Action57001() => ShowNavigation("AnchorBottom/Navigations/HangUp");
    public void Action57002() => DelayCallNext(0.1f);
    public void Action57003() => Point("HandUp/Foreground/Bottom/Dungeon");
    public void Action57004() => AwaitItems(Campaign.mActivityDungeonList, Campaign, DungeonEventType.ACTIVITY_DUNGEON_RESULT);
    public void Action57005() => DelayCallNext(0.3f);
    public void Action57006() => CreateTalker(330);
    public void Action57007() => End();

    // Tower.
    public void Action58000() => Announce("LockDemonTower");
    public void Action58001() => DelayCallNext(0.3f);
    public void Action58002() => ShowNavigation("AnchorBottom/Navigations/Activity");
    public void Action58003() => DelayCallNext(1);
    public void Action58004() => ShowActivityRender("LockDemonTower");
    /// <summary>
    /// The fight button is pointed at only after the tower list has been reported and another half
    /// second has passed.
    /// </summary>
    public void Action58005() => Await(ModelManager.GetModel<LockDemonTowerModel>(), LockDemonTowerEventType.GET_TOWER_LIST);
    public void Action58006() => DelayCallNext(0.5f);
    public void Action58007() => Point("LockDemonTower/InteractionPanel/FightButtn");
    public void Action58008() => End();
}
