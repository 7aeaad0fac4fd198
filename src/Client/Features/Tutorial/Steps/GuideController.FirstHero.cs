/*
 * Leads from the shop navigation through placing a hero to two boss fights, as numbered steps. A
 * step starts a pointer, a wait or a talk, and the step with the next number follows when that is
 * done; JumpAction names the number where the count breaks or a group ends, as from 11005 to
 * 12000. Both fights keep the order TakeOver, BringIn, talks, Strike, ShowResult. Action13028 then
 * settles the guide flags and picks between ending here and going on into the relive tour.
 */
namespace Sixfold;

/// <summary>The first recruit, his place in the line-up, and two more bosses. The first evening ends here.</summary>
public sealed partial class GuideController
{
    /// <summary>Whose quality makes a lord relive early.</summary>
    const int reliving = 3;

    // First recruit.
    public void Action11000() => ShowNavigation("AnchorBottom/Navigations/Shop");
    /// <summary>
    /// The handler jumps because the count runs from 11001 to 11100 here; 11103 leads back to
    /// 11003.
    /// </summary>
    public void Action11001() => Await(ModelManager.GetModel<ShopModel>(), ShopEventType.TEAR_PACKAGE_HERO, _ => JumpAction(11100));
    public void Action11100() => DelayCallNext(0.5f);
    public void Action11101() => Point(firstPackage);
    public void Action11102() => Await(ModelManager.GetModel<ShopModel>(), ShopEventType.SHOW_HERO);
    public void Action11103() => JumpAction(11003);
    public void Action11003() => DelayCallNext(1.2f);
    public void Action11004() => PointInLight(newHero);
    public void Action11005() => JumpAction(12000);

    // Line-up.
    public void Action12000() => ShowNavigation("AnchorBottom/Navigations/Formation");
    public void Action12001() => DelayCallNext(0.1f);
    public void Action12002() => ShowFormationHead(1);
    public void Action12003() => DelayCallNext(0.1f);

    public void Action12004()
    {
        // An empty place opens the bench by itself.
        NextAction();
    }

    /// <summary>
    /// Two ways lead on: the pointer to the wait in 12006, or the model's event straight to 12007.
    /// The jump keeps a player whose hero already stands in the line-up from being held at that
    /// wait.
    /// </summary>
    public void Action12005()
    {
        ShowBestOnBench();
        // A finger that is quicker than the hand may choose somebody else.
        Await(ModelManager.GetModel<FormationModel>(), FormationEventType.LINEUP_HERO_SUCCEED, _ => JumpAction(12007));
    }

    public void Action12006() => AwaitLineup();
    public void Action12007() => JumpAction(13000);

    // Strengthen, two boss fights.
    public void Action13000()
    {
        // With the formation view open, navigation, pause and ShowCompanion are skipped and talk
        // 318 comes at once.
        if (IsOpen(ModuleName.Formation))
            JumpAction(13003);
        else
            ShowNavigation("AnchorBottom/Navigations/Formation");
    }

    public void Action13001() => DelayCallNext(0.1f);
    public void Action13002() => ShowCompanion();
    public void Action13003() => CreateTalker(318);
    public void Action13004() => Point("Formation/FormationOthersViewPopup(Clone)/HeroStrengthen/Bottom/Once");
    public void Action13005() => ShowNavigation("AnchorBottom/Navigations/HangUp");
    public void Action13006() => DelayCallNext(0.1f);
    public void Action13007() => Point(boss);
    public void Action13008() => PointIfThere(bossChoice);
    public void Action13009() => TakeOver();
    public void Action13010() => BringIn();
    /// <summary>
    /// A side run: 13100 to 13103 hold the talks and the strike, and 13104 returns to 13012 for the
    /// result.
    /// </summary>
    public void Action13011() => JumpAction(13100);
    public void Action13100() => CreateTalker(43);
    public void Action13101() => CreateTalker(44);
    public void Action13102() => CreateTalker(45);
    public void Action13103() => Strike();
    public void Action13104() => JumpAction(13012);
    public void Action13012() => ShowResult();
    public void Action13013() => JumpAction(13014);
    /// <summary>
    /// The second fight starts from the road again, so the pause before pointing at the boss is
    /// begun in OpenRoad's callback.
    /// </summary>
    public void Action13014() => OpenRoad(() => DelayCallNext(0.1f));
    public void Action13015() => Point(boss);
    public void Action13016() => DelayCallNext(0.1f);
    public void Action13017() => PointIfThere(bossChoice);
    public void Action13018() => TakeOver();
    public void Action13019() => BringIn();
    public void Action13020() => CreateTalker(46);
    public void Action13021() => CreateTalker(47);
    public void Action13022() => CreateTalker(48);
    public void Action13023() => CreateTalker(49);
    public void Action13024() => CreateTalker(50);
    public void Action13025() => CreateTalker(51);
    public void Action13026() => Strike();
    public void Action13027() => ShowResult();

    public void Action13028()
    {
        // Both flags are set before the branch, so they hold whichever way the step is left.
        mBattle.IsGuide = false;
        mUser.is_newer = 1;
        // A hero without a row gives null, which is not equal to 3, and takes the plain ending.
        // Quality 3 announces the relive and returns without End, so 13029 and 13030 still run;
        // quality 4 ends the guide here.
        if (XmlModel.Get<XmlHero>(mUser.hero_id)?.quality == reliving)
        {
            Announce("HeroRelive");
            return;
        }

        // The relive way sends this same event later, in Action100013, after its own tour.
        Road.NotifyAnObserver(HandUpEventType.ON_SHOW_GUIDE_HANDUP_FIGHT);
        End();
    }

    public void Action13029() => DelayCallNext(0.1f);
    /// <summary>
    /// Enters at 100001, past the announcement in 100000, because Action13028 has made it already.
    /// </summary>
    public void Action13030() => JumpAction(100001);
}
