/*
 * Guides the player through single features in separate groups of numbered steps: a popup or talk
 * opens a group, navigation and pauses bring the view up, pointers and talks explain it, and End
 * closes it. Numbers after an End belong to another entry, as 73012 after 73011 and 78002 after
 * 78001. Where a group jumps to a number in the hundreds, such as 73100, that run opens the view
 * and jumps back to the main count.
 */
namespace Sixfold;

/// <summary>Tours: the expedition, linked skills, the forge, the city's boss, partners.</summary>
public sealed partial class GuideController
{
    // Expedition.
    public void Action72000() => Announce();
    public void Action72001() => ShowNavigation("AnchorBottom/Navigations/Training");
    /// <summary>
    /// The pause leaves the training view time to appear before a render is looked up in it.
    /// </summary>
    public void Action72002() => DelayCallNext(0.5f);
    public void Action72003() => ShowTrainingRender("Expedition");
    public void Action72004() => CreateTalker(244);
    public void Action72005() => End();

    // Linkage.
    public void Action73000() => Announce();
    /// <summary>
    /// Linkage sits in the sub-navigation of Main, so 73100 to 73102 go there in two moves and
    /// 73103 returns to 73002.
    /// </summary>
    public void Action73001() => JumpAction(73100);
    public void Action73100() => ShowNavigation("AnchorBottom/Navigations/Main");
    public void Action73101() => DelayCallNext(0.1f);
    public void Action73102() => ShowNavigation("AnchorBottom/SubNavigations/Linkage");
    public void Action73103() => JumpAction(73002);
    /// <summary>
    /// Holds the talk and the pointers back until the model reports that it is set up, as the tab
    /// and the rows belong to that view.
    /// </summary>
    public void Action73002() => Await(ModelManager.GetModel<LinkageModel>(), LinkageEventType.INIT_SUCCEED);
    public void Action73003() => CreateTalker(241);
    public void Action73004() => Point<ToggleTabController>("Linkage/Top/Style1/Tab", 1);
    public void Action73005() => DelayCallNext(0.1f);
    /// <summary>
    /// Type and index pick a row under the layout and the last argument a child inside it, so no
    /// row name is needed in the path.
    /// </summary>
    public void Action73006() => Point<UILinkageStrengthenRender>("Linkage/Strengthen/ScrollView/Layout", 0, "Button");
    public void Action73007() => CreateTalker(242);
    public void Action73008() => Point("Linkage/LinkageStrengthenPopup(Clone)/Close");
    /// <summary>
    /// Does nothing but pass on to 73010, which keeps the count unbroken.
    /// </summary>
    public void Action73009() => NextAction();
    public void Action73010() => CreateTalker(243);
    public void Action73011() => End();

    // Two opening popups.
    public void Action73012() => Announce();
    public void Action73013() => DelayCallNext(0.2f);
    /// <summary>
    /// A second popup, for another opening than the one announced in 73012; the pause sets them
    /// apart.
    /// </summary>
    public void Action73014() => AnnounceIfNew("ActivityDungeon1");
    public void Action73015() => End();

    // Forge and red-diamond battle.
    public void Action74000() => Announce();
    /// <summary>
    /// Same pattern as the linkage tour: 74100 to 74102 reach Dragon through Main, then 74103
    /// returns to 74002.
    /// </summary>
    public void Action74001() => JumpAction(74100);
    public void Action74100() => ShowNavigation("AnchorBottom/Navigations/Main");
    public void Action74101() => DelayCallNext(0.1f);
    public void Action74102() => ShowNavigation("AnchorBottom/SubNavigations/Dragon");
    public void Action74103() => JumpAction(74002);
    public void Action74002() => DelayCallNext(0.5f);
    public void Action74003() => Point("Dragon/Border/BtnForge");
    public void Action74004() => CreateTalker(260);
    /// <summary>
    /// Comes last because it concerns another opening than the forge that was just shown.
    /// </summary>
    public void Action74005() => AnnounceIfNew("DiamondBattle");
    public void Action74006() => End();

    // City boss.
    public void Action75000() => CreateTalker(301);
    public void Action75001() => CreateTalker(302);
    public void Action75002() => CreateTalker(303);
    public void Action75003() => Point("CityBoss/Bottom/FightBoss");
    /// <summary>
    /// The tour rests during the fight and takes up again with talk 304 on BATTLE_FINISH.
    /// </summary>
    public void Action75004() => Await(ModelManager.GetModel<BattleModel>(), BattleEventType.BATTLE_FINISH);
    public void Action75005() => CreateTalker(304);
    public void Action75006() => CreateTalker(305);
    /// <summary>
    /// This and the next three pointers all look inside the puzzle popup, so it must stay open
    /// until 75010 points at Close.
    /// </summary>
    public void Action75007() => Point("CityBoss/Center/CityBossPuzzle(Clone)/Tips/Part1");
    public void Action75008() => Point("CityBoss/Center/CityBossPuzzle(Clone)/Tips/Part2");
    public void Action75009() => Point("CityBoss/Center/CityBossPuzzle(Clone)/Tips/Part3");
    public void Action75010() => Point("CityBoss/Center/CityBossPuzzle(Clone)/Close");
    public void Action75011() => CreateTalker(306);
    public void Action75012() => CreateTalker(307);
    public void Action75013() => CreateTalker(308);
    public void Action75014() => End();

    // Opening popup; partner view.
    public void Action78000() => Announce();
    public void Action78001() => End();

    /// <summary>
    /// Both branches lead to 78003. An open formation view goes there directly, a closed one by way
    /// of the navigation button.
    /// </summary>
    public void Action78002()
    {
        if (IsOpen(ModuleName.Formation))
            NextAction();
        else
            ShowNavigation("AnchorBottom/Navigations/Formation");
    }

    public void Action78003() => Point("Formation/Lineup/HeadPanel/Partner");
    /// <summary>
    /// The next target lies under FormationPartner, which belongs to the view behind the Partner
    /// button, so the pause has to stand between the two pointers.
    /// </summary>
    public void Action78004() => DelayCallNext(0.5f);
    public void Action78005() => Point("Formation/Lineup/FormationPartner/Buttons/ToAttribute");
    public void Action78006() => CreateTalker(310);
    public void Action78007() => End();
}
