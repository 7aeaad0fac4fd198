/*
 * Shows the treasure-stone mode, the hero relive and the reward boxes of the road, and in the
 * longest group leads from a box through line-up, strengthening and relive to a boss fight and the
 * stars. The steps run by number and jump ahead when something is missing, so the same group suits
 * players in different states. In the long group most of these ways meet again at 120030, before
 * the fight. Other groups enter here in the middle: 79001, 100001 and 110001 are targets of jumps
 * that leave out the first step.
 */
namespace Sixfold;

/// <summary>Tours: crystals, relives, the boxes of the road; and the boss behind which they wait.</summary>
public sealed partial class GuideController
{
    /// <summary>
    /// Shared by the check in Action120034 and the pointer in Action120035, so both look at the
    /// same button.
    /// </summary>
    const string stars = "HandUp/Foreground/Top/CollectStarButton";

    // The treasure-stone mode in the mode hub.
    public void Action79000() => Announce();
    public void Action79001() => ShowNavigation("AnchorBottom/Navigations/Training");
    public void Action79002() => DelayCallNext(0.5f);
    public void Action79003() => ShowTrainingRender("TreasureStone");
    public void Action79004() => CreateTalker(309);
    public void Action79005() => End();

    // Hero relive.
    public void Action100000() => Announce();
    public void Action100001() => ShowNavigation("AnchorBottom/Navigations/Formation");
    public void Action100002() => DelayCallNext(0.1f);
    public void Action100003() => Point("Formation/Lineup/HeadPanel/TabPanel/Grid/Toggle2");
    public void Action100004() => DelayCallNext(0.1f);

    /// <summary>
    /// Needs a chosen slot and a hero who can be relived now. If either is missing, talk 316 is
    /// given instead and the tour ends, as there would be no relive to wait for in 100006.
    /// </summary>
    public void Action100005()
    {
        // Most of the stones lie in the level's gift, which he may not have opened yet.
        if (ModelManager.GetModel<FormationModel>() is { selectHero: { } slot } lineup && lineup.IsHasCanRelive(slot))
            Point("Formation/FormationOthersViewPopup(Clone)/HeroRelive/Bottom/Relive");
        else
            JumpAction(100014);
    }

    public void Action100006() => AwaitRelive();
    public void Action100007() => DelayCallNext(1.5f);
    public void Action100008() => CreateTalker(238);
    public void Action100009() => Point("HeroReliveSuccPopup(Clone)");
    public void Action100010() => DelayCallNext(0.1f);
    public void Action100011() => ShowNavigation("AnchorBottom/Navigations/HangUp");
    public void Action100012() => DelayCallNext(0.1f);

    /// <summary>
    /// Action13028 leaves this event out when it branches into the relive, so it is made up for
    /// here before the end.
    /// </summary>
    public void Action100013()
    {
        Road.NotifyAnObserver(HandUpEventType.ON_SHOW_GUIDE_HANDUP_FIGHT);
        End();
    }

    public void Action100014() => CreateTalker(316);
    public void Action100015() => End();

    // Idle five-stage box.
    public void Action110000() => AwaitEnd();
    /// <summary>
    /// Also the entry for Action14015, which comes from a finished fight and passes over the
    /// AwaitEnd in 110000.
    /// </summary>
    public void Action110001() => CreateTalker(312);
    public void Action110002() => DelayCallNext(0.1f);
    public void Action110003() => Point(box);
    public void Action110004() => PointInLight("HandUpBoxRewardPopup(Clone)/Bottom/GetReward");
    public void Action110005() => DelayCallNext(0.5f);
    public void Action110006() => PointAtWayOut(reward);
    public void Action110007() => End();

    // Box, line-up, strengthen, relive, guided boss fight, stars.
    public void Action120000() => AwaitEnd();
    public void Action120001() => DelayCallNext(0.1f);
    public void Action120002() => CreateTalker(313);
    public void Action120003() => Point(box);
    public void Action120004() => DelayCallNext(0.3f);
    public void Action120005() => CreateTalker(314);
    public void Action120006() => PointInLight("HandUpBoxRewardPopup(Clone)/Bottom/GetReward");
    public void Action120007() => DelayCallNext(0.5f);
    public void Action120008() => PointAtWayOut(reward);
    public void Action120009() => ShowNavigation("AnchorBottom/Navigations/Formation");
    public void Action120010() => DelayCallNext(0.1f);

    /// <summary>
    /// More than two means that a third hero is placed: 3 points at head 2, while 2 jumps to
    /// ShowCompanion in 120019.
    /// </summary>
    public void Action120011()
    {
        if (mUser.GetLineupHeroCount(-1) > 2)
            ShowFormationHead(2);
        else
            JumpAction(120019);
    }

    public void Action120012() => DelayCallNext(0.1f);

    /// <summary>
    /// With three or more in the line-up nobody has to be placed, and the talk about strengthening
    /// follows. Otherwise the next steps go to the bench.
    /// </summary>
    public void Action120013()
    {
        if (ModelManager.GetModel<GlobalModel>().GetLineupHeroes().Count > 2)
            JumpAction(120020);
        else
            NextAction();
    }

    public void Action120014() => DelayCallNext(0.3f);

    /// <summary>
    /// With nobody to place, the whole tour ends here, boss fight included.
    /// </summary>
    public void Action120015()
    {
        if (IsBenchEmpty)
            End();
        else
            ShowFormationBackup(0);
    }

    public void Action120016() => AwaitLineup();

    /// <summary>
    /// If the view is still open the talk comes directly; if it was closed, it is opened again and
    /// ShowCompanion runs before the talk.
    /// </summary>
    public void Action120017()
    {
        if (IsOpen(ModuleName.Formation))
            JumpAction(120020);
        else
            ShowNavigation("AnchorBottom/Navigations/Formation");
    }

    public void Action120018() => DelayCallNext(0.1f);
    public void Action120019() => ShowCompanion();
    public void Action120020() => CreateTalker(315);

    /// <summary>
    /// Three ways out: no strengthening possible goes to the relive check in 120023, success
    /// reaches the same check through 120022, and failure goes to the fight at 120030.
    /// </summary>
    public void Action120021()
    {
        if (!CanStrengthen())
        {
            JumpAction(120023);
            return;
        }

        var heroes = ModelManager.GetModel<HeroModel>();
        // The empty callback keeps the click from moving the guide on. The model's answer does
        // that, so the step is not left before the result is known.
        Point(() => Find("Formation/FormationOthersViewPopup(Clone)/HeroStrengthen/Bottom/More"), then: static () => { });
        Await(heroes, HeroEventType.STRHENGTHEN_SUCCEED);
        // The fight can be won without it.
        Await(heroes, HeroEventType.STRHENGTHEN_FAILED, _ => JumpAction(120030));
    }

    public void Action120022() => NextAction();

    /// <summary>
    /// Until the relive module is reached, its talk and pointers are skipped and the road comes
    /// next.
    /// </summary>
    public void Action120023()
    {
        if (ModuleGate.IsReached("HeroRelive"))
            CreateTalker(316);
        else
            JumpAction(120030);
    }

    public void Action120024() => Point("Formation/Lineup/HeadPanel/TabPanel/Grid/Toggle2");
    public void Action120025() => DelayCallNext(0.1f);
    public void Action120026() => Point("Formation/FormationOthersViewPopup(Clone)/HeroRelive/Bottom/Relive");
    public void Action120027() => AwaitRelive();
    public void Action120028() => JumpAction(120100);
    public void Action120100() => DelayCallNext(0.1f);
    public void Action120101() => Point("HeroReliveSuccPopup(Clone)");
    public void Action120102() => JumpAction(120029);
    public void Action120029() => CreateTalker(317);
    /// <summary>
    /// Meeting point for a failed strengthening, a locked relive and a finished one.
    /// </summary>
    public void Action120030() => ShowNavigation("AnchorBottom/Navigations/HangUp");
    public void Action120031() => DelayCallNext(0.1f);
    public void Action120032() => Point(boss);

    /// <summary>
    /// Both branches end in TakeOverBoss, at once or after the click on the choice.
    /// </summary>
    public void Action120033()
    {
        // The choice comes only before some bosses.
        if (Find(bossChoice) is null)
            TakeOverBoss();
        else
            Point(() => Find(bossChoice), then: TakeOverBoss);
    }

    public void Action120200() => BringIn();
    public void Action120201() => Strike();
    public void Action120202() => ShowResult();
    public void Action120203() => JumpAction(120034);

    /// <summary>
    /// Skips the stars if the talk was heard before, or if the button is missing or inactive; the
    /// pattern treats null like inactive.
    /// </summary>
    public void Action120034()
    {
        // The road shows them only from some level on, and the campaign tells of them, too.
        if (HasHeard(endOfStars) || Find(stars) is not { Active: true })
            JumpAction(120039);
        else
            CreateTalker(257);
    }

    public void Action120035() => Point(stars);

    public void Action120036() => DelayCallNext(0.1f);
    public void Action120037() => Point("HandUp/DungeonCollectStar(Clone)/Background/Close");
    /// <summary>
    /// Uses the same number that Action120034 asks HasHeard about, so the two must be changed
    /// together.
    /// </summary>
    public void Action120038() => EndTalk(endOfStars);
    public void Action120039() => DelayCallNext(0.1f);
    public void Action120040() => Point(boss);
    public void Action120041() => End();

    /// <summary>
    /// The jump is given as a callback because the fight goes on at 120200 and not at the number
    /// after 120033.
    /// </summary>
    void TakeOverBoss() => TakeOver(() => JumpAction(120200));
}
