namespace Sixfold;

/// <summary>Tours: the orchard, sparring, tactics, exploration, collections, the gauntlet.</summary>
public sealed partial class GuideController
{
    // Orchard.
    public void Action65000() => Announce();
    public void Action65001() => JumpAction(65100);
    public void Action65100() => JumpAction(65101);
    public void Action65101() => ShowNavigation("AnchorBottom/Navigations/Activity");
    public void Action65102() => DelayCallNext(0.5f);
    public void Action65103() => JumpAction(65003);

    public void Action65002()
    {
    }

    public void Action65003() => ShowActivityRender("Factory");
    public void Action65004() => CreateTalker(158);
    public void Action65005() => End();

    // Training duel.
    public void Action66000() => Announce();
    public void Action66001() => ShowNavigation("AnchorBottom/Navigations/Training");
    public void Action66002() => DelayCallNext(0.5f);
    public void Action66003() => ShowTrainingRender("Fighting");
    public void Action66004() => PointUnlessDone(static () => Find("Fighting/BackgroundOne/FightButton"));
    public void Action66005() => CreateTalker(162);
    public void Action66006() => End();

    // Hero screen tab.
    public void Action67000() => Announce();
    public void Action67001() => JumpAction(67100);
    public void Action67100() => ShowNavigation("AnchorBottom/Navigations/Main");
    public void Action67101() => DelayCallNext(0.1f);
    public void Action67102() => ShowNavigation("AnchorBottom/SubNavigations/Hero");
    public void Action67103() => JumpAction(67002);
    public void Action67002() => DelayCallNext(0.5f);
    public void Action67003() => Point<Toggle>("Hero", 2);
    public void Action67004() => NextAction();
    public void Action67005() => CreateTalker(163);
    public void Action67006() => End();

    // Tactics; exploration.
    public void Action68000() => Announce();
    public void Action68001() => JumpAction(68100);
    public void Action68100() => ShowNavigation("AnchorBottom/Navigations/Main");
    public void Action68101() => DelayCallNext(0.1f);
    public void Action68102() => ShowNavigation("AnchorBottom/SubNavigations/Tactics");
    public void Action68103() => JumpAction(68002);
    public void Action68002() => CreateTalker(159);
    public void Action68003() => NextAction();
    public void Action68004() => NextAction();
    public void Action68005() => Point("Tactics/Menu/Tab/TabStrengthen");
    public void Action68006() => DelayCallNext(0.1f);

    public void Action68007()
    {
        // Nothing to strengthen with: the rest is told.
        if (Find("Tactics/Strengthen/Bottom/Fragment/Confirm") is { IsShown: true })
            Point("Tactics/Strengthen/Bottom/Fragment/Confirm");
        else
            JumpAction(68011);
    }

    public void Action68008() => DelayCallNext(0.1f);
    public void Action68009() => Point("Tactics/Strengthen/Center/TacticsUseFragmentPopup(Clone)/Confirm");
    public void Action68010() => Await(ModelManager.GetModel<TacticsModel>(), TacticsEventType.STRENGTHEN_SUCCEED);
    public void Action68011() => CreateTalker(160);
    public void Action68012() => JumpAction(68200);
    public void Action68200() => AnnounceIfNew("ActivityDungeon4");
    public void Action68201() => End();
    public void Action68013() => CreateTalker(161);
    public void Action68014() => ShowNavigation("AnchorBottom/Navigations/Activity");
    public void Action68015() => DelayCallNext(0.5f);
    public void Action68016() => ShowActivityRender("Explore");
    public void Action68017() => Await(ModelManager.GetModel<ExploreModel>(), ExploreEventType.INIT_SUCCEED);
    public void Action68018() => PointUnlessDone(static () => Find("Explore/Content/ScrollView/Layout")?.GetBelow<DragForwarder>(hidden: false).ElementAtOrDefault(1)?.Object);
    public void Action68019() => CreateTalker(164);
    public void Action68020() => End();

    // Equipment tab.
    public void Action69000() => Announce();
    public void Action69001() => JumpAction(69100);
    public void Action69100() => ShowNavigation("AnchorBottom/Navigations/Main");
    public void Action69101() => DelayCallNext(0.1f);
    public void Action69102() => ShowNavigation("AnchorBottom/SubNavigations/Equip");
    public void Action69103() => JumpAction(69002);
    public void Action69002() => DelayCallNext(0.3f);
    public void Action69003() => Point<Toggle>("Equip/Menu/Tab", 2);
    public void Action69004() => CreateTalker(165);
    public void Action69005() => JumpIfNew("TreasureCollect", 71000);

    // Gauntlet store.
    public void Action70000() => Announce();
    public void Action70001() => ShowNavigation("AnchorBottom/Navigations/Activity");
    public void Action70002() => DelayCallNext(0.5f);
    public void Action70003() => ShowActivityRender("HellBattle");
    public void Action70004() => CreateTalker(166);
    public void Action70005() => JumpAction(70006);
    public void Action70006() => DelayCallNext(0.5f);
    public void Action70007() => Point("HellBattle/HellBattleNormal/Border/HellStore");
    public void Action70008() => DelayCallNext(0.2f);
    public void Action70009() => Point<Toggle>("HellStoreNew/TabBackground/Grid", 3);
    public void Action70010() => DelayCallNext(0.1f);
    public void Action70011() => PointUnlessDone(static () => Find("HellStoreNew/ScrollView/ListContent/HellStoreExchangeItemRenderer(Clone)/Use"));
    public void Action70012() => End();

    // Treasure collection and the bag's third tab.
    public void Action71000() => Announce("TreasureCollect");
    public void Action71001() => ShowNavigation("AnchorBottom/SubNavigations/Bag");
    public void Action71002() => DelayCallNext(0.3f);
    public void Action71003() => Point<Toggle>("Bag/Menu/Tab", 2);
    public void Action71004() => CreateTalker(167);
    public void Action71005() => End();
}
