namespace Sixfold;

/// <summary>Tours: treasures that are snatched from others, and the gifts of each day.</summary>
public sealed partial class GuideController
{
    const int enduranceOfFight = 2;

    // Treasure snatching.
    public void Action50000() => Announce();
    public void Action50001() => ShowNavigation("AnchorBottom/Navigations/Activity");
    public void Action50002() => DelayCallNext(0.6f);
    public void Action50003() => ShowActivityRender("SnatchTreasure");
    public void Action50004() => Await(Snatching, SnatchTreasureType.GET_FRAGMENT_LIST_SUCCEED);
    public void Action50005() => NextAction();

    public void Action50006()
    {
        if (CanCompose())
            JumpAction(50013);
        // Whoever has no endurance left reads it below.
        else if (mUser.endurace < enduranceOfFight)
            End();
        else
            Point("SnatchTreasure/Treasure/TreasureBody/Grid/Body0/frag2");
    }

    public void Action50007() => Await(Snatching, SnatchTreasureType.GET_INDIANA_LIST_SUCCEED);
    public void Action50008() => DelayCallNext(0.3f);
    public void Action50009() => Point("SnatchTreasure/Enemy/ScrollView/ListContent/SnatchTreasureEnemyItemRenderer(Clone)/Snatch");
    public void Action50010() => Await(mBattle, BattleEventType.SHOW_REWARD);
    public void Action50011() => Point<UIBattleDrawItemRender>("Battle/BattleDragFinish(Clone)/Victory/Items", 1);
    public void Action50012() => Point("Battle/BattleDragFinish(Clone)/Button/Confirm");

    // The fight may have left the piece with its owner.
    public void Action50013() => Point(() => CanCompose() ? Find("SnatchTreasure/Treasure/Bottom/Compose") : null);

    public void Action50014() => Await(Snatching, SnatchTreasureType.FRAGMENT_SYNTHESIS_SUCCEED);
    public void Action50015() => DelayCallNext(2.5f);
    public void Action50016() => Point("TreasureUnionPopup(Clone)/Border/Bottom/PopupBtnItemRenderer(Clone)/Button");
    public void Action50017() => CreateTalker(325);
    public void Action50018() => JumpAction(150000);

    // Sign-in gift.
    public void Action51000() => Announce();

    public void Action51001()
    {
        ModelManager.GetModel<MoreActivityModel>().defaultModule = ModuleName.Sign;
        ShowNavigation("AnchorTop/SubNavigations/MoreActivity");
    }

    public void Action51002() => DelayCallNext(0.5f);

    public void Action51003()
    {
        const string days = "MoreActivity/Sign/ScrollView/ListContent";
        const string get = "Get";
        // He may have signed by himself today.
        if (FindFirst(days, get) is null && Find(days)?.Children.Any(static day => day.IsShown) == true)
            JumpAction(51007);
        else
            PointAtFirst(days, get);
    }

    public void Action51004() => DelayCallNext(0.5f);
    public void Action51005() => DelayCallNext(0.5f);
    public void Action51006() => PointAtWayOut(reward);
    public void Action51007() => CreateTalker(151);
    public void Action51008() => End();
}
