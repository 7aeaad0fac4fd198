/*
 * Introduces later features, one group of numbered steps for each: an opening popup, the way to
 * the view, then a pointer or a talk, and End. Some groups branch on what the player owns or has
 * reached, and leave early when the next target would not be there. Two do not end in their own
 * numbers: the bag goes on at 59006 and the attribute game at 79001. Pauses stand between opening
 * a view and looking for something in it.
 */
namespace Sixfold;

/// <summary>Tours of what opens later: mostly a word and the way there.</summary>
public sealed partial class GuideController
{
    // Night fair button of the idle battle screen.
    public void Action170000() => Announce();
    public void Action170001() => ShowNavigation("AnchorBottom/Navigations/HangUp");
    public void Action170002() => DelayCallNext(0.1f);
    public void Action170003() => Point("HandUp/Foreground/Top/ShopSale");
    public void Action170004() => End();

    // Dragon challenge.
    public void Action180000() => Announce();
    /// <summary>
    /// Passes over the pause in 180002 and goes straight to the navigation.
    /// </summary>
    public void Action180001() => JumpAction(180003);
    public void Action180002() => DelayCallNext(0.1f);
    public void Action180003() => ShowNavigation("AnchorBottom/Navigations/Activity");
    public void Action180004() => DelayCallNext(0.6f);
    public void Action180005() => ShowActivityRender("DragonQuest");
    public void Action180006() => DelayCallNext(0.1f);
    public void Action180007() => Point("DragonQuest/Boss/Body");
    public void Action180008() => End();

    // Hero challenge.
    public void Action190000() => Announce();
    public void Action190001() => JumpAction(190003);
    /// <summary>
    /// Not reached from 190001, which jumps to 190003.
    /// </summary>
    public void Action190002() => DelayCallNext(0.1f);
    public void Action190003() => ShowNavigation("AnchorBottom/Navigations/Activity");
    public void Action190004() => DelayCallNext(0.5f);
    public void Action190005() => ShowActivityRender("HeroChallance");
    public void Action190006() => End();

    // The bag, through the tail of group 59000.
    public void Action200000() => Announce();
    public void Action200001() => ShowNavigation("AnchorBottom/Navigations/Main");
    /// <summary>
    /// The way to Main is all this group adds; the steps from 59006 on do the rest and have to
    /// bring the tour to its end.
    /// </summary>
    public void Action200002() => JumpAction(59006);

    // Dungeon button of the idle battle screen.
    public void Action210000() => Announce();
    public void Action210001() => ShowNavigation("AnchorBottom/Navigations/HangUp");
    public void Action210002() => DelayCallNext(0.1f);
    /// <summary>
    /// The click itself ends the tour through the callback, so no step with End follows.
    /// </summary>
    public void Action210003() => Point(() => Find("HandUp/Foreground/Bottom/Dungeon"), then: End);

    // Stones: the stone shop of the line-up.
    public void Action230000() => Announce();
    public void Action230001() => ShowNavigation("AnchorBottom/Navigations/Formation");
    public void Action230002() => DelayCallNext(0.5f);
    public void Action230003() => Point("Formation/Lineup/HeadPanel/TabPanel/Grid/Toggle5");
    public void Action230004() => DelayCallNext(0.5f);
    /// <summary>
    /// The path runs through HeroStone, which belongs to the tab behind Toggle5, so the pointer at
    /// that tab and the pause must come first.
    /// </summary>
    public void Action230005() => Point("Formation/FormationOthersViewPopup(Clone)/HeroStone/StoneModule(Clone)/Insert/Top/BtnShop");
    public void Action230006() => DelayCallNext(0.1f);

    /// <summary>
    /// Compares the paper in hand with the cost in the first row of the shop table, which therefore
    /// needs at least one row. At a cost of 10, a count of 9 jumps to the closing talk, while 10 is
    /// enough to be shown the exchange.
    /// </summary>
    public void Action230007()
    {
        // Not everybody has been out for paper by then.
        if (ModelManager.GetModel<GlobalModel>().GetDirectCountByID(StoneRules.Paper) < XmlModel.GetAll<XmlExploreShop>()[0].exchange_cost)
            JumpAction(230013);
        else
            Point("Formation/FormationOthersViewPopup(Clone)/HeroStone/StoneModule(Clone)/ExploreShop(Clone)/ScrollView/Layout/ExploreShopRender(Clone)/Exchange");
    }

    public void Action230008() => DelayCallNext(0.1f);
    public void Action230009() => Point("Formation/FormationOthersViewPopup(Clone)/HeroStone/StoneModule(Clone)/ExploreExchange(Clone)/Confirm");

    /// <summary>
    /// The exchange has two outcomes and both are awaited. Success goes on to the stone popup in
    /// 230011; failure ends the tour, which would otherwise wait for a success that does not come.
    /// </summary>
    public void Action230010()
    {
        var shop = ModelManager.GetModel<ExploreModel>();
        Await(shop, ExploreEventType.EXCHANGE_SUCCEED);
        Await(shop, ExploreEventType.EXCHANGE_FAILED, _ => End());
    }

    public void Action230011() => Point("ExploreStonePopup(Clone)/Popup/Confirm");
    public void Action230012() => Point("Formation/FormationOthersViewPopup(Clone)/HeroStone/StoneModule(Clone)/ExploreShop(Clone)/Back");
    /// <summary>
    /// Leaves the shop, so that the talk in 230013 is given from the same view as for a player who
    /// had too little paper.
    /// </summary>
    public void Action230013() => CreateTalker(161);
    public void Action230014() => End();

    // Two opening popups.
    public void Action240000() => Announce();
    public void Action240001() => DelayCallNext(0.1f);

    /// <summary>
    /// If HeroRank is itself the current opening, 240000 has announced it and a second popup would
    /// repeat it. With no opening at hand the comparison is false and the popup is tried.
    /// </summary>
    public void Action240002()
    {
        if (mModel.Open?.id == "HeroRank")
            End();
        else
            AnnounceIfNew("HeroRank");
    }

    public void Action240003() => End();

    // Attribute game, then the treasure-stone opening.
    public void Action250000() => Announce();
    public void Action250001() => DelayCallNext(0.1f);
    /// <summary>
    /// Jumps over the pause in 250003 to the navigation.
    /// </summary>
    public void Action250002() => JumpAction(250004);
    public void Action250003() => DelayCallNext(0.1f);
    public void Action250004() => ShowNavigation("AnchorBottom/Navigations/Activity");
    public void Action250005() => DelayCallNext(1);
    public void Action250006() => ShowActivityRender("AttributeGame");
    public void Action250007() => CreateTalker(311);
    public void Action250008() => AnnounceIfNew("TreasureStone");
    public void Action250009() => DelayCallNext(0.1f);
    /// <summary>
    /// Joins the treasure-stone tour behind its announcement in 79000, since 250008 has dealt with
    /// that popup. That tour's End closes this one as well.
    /// </summary>
    public void Action250010() => JumpAction(79001);

    // The opening popup alone.
    public void Action260000() => Announce();
    public void Action260001() => End();

    // World boss, then the idle sweep.
    public void Action270000() => Announce();
    public void Action270001() => ShowNavigation("AnchorBottom/Navigations/Activity");
    public void Action270002() => DelayCallNext(0.5f);
    public void Action270003() => ShowActivityRender("BossBattle");
    public void Action270004() => DelayCallNext(0.3f);
    public void Action270005() => CreateTalker(333);

    /// <summary>
    /// The close button is pointed at once the module has been reached. Before that the tour stops
    /// after the talk, and the sweep is not shown.
    /// </summary>
    public void Action270006()
    {
        if (ModuleGate.IsReached("BossBattle"))
            Point("BossBattle/Border/Button/BtnClose");
        else
            End();
    }

    /// <summary>
    /// The sweep level itself counts as reached: with a limit of 30, level 30 goes on and level 29
    /// ends here. The pointer at Mopup in 270009 relies on this check.
    /// </summary>
    public void Action270007()
    {
        if (mUser.level >= HandUpController.SweepLevel)
            ShowNavigation("AnchorBottom/Navigations/HangUp");
        else
            End();
    }

    public void Action270008() => DelayCallNext(0.1f);
    public void Action270009() => Point("HandUp/Foreground/Center/Mopup");
    public void Action270010() => End();

    // War family.
    public void Action280000() => Announce();
    public void Action280001() => ShowNavigation("AnchorBottom/Navigations/Activity");
    public void Action280002() => DelayCallNext(0.5f);
    public void Action280003() => ShowActivityRender("WarFamily");
    public void Action280004() => End();
}
