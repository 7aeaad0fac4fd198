/*
 * Stages three boss fights of the road with their talks, and between them a recruit, his placing
 * and his strengthening. The fights share one order: TakeOver, BringIn, talks, Strike, ShowResult.
 * The groups from 16000 to 19000 form a chain, each jumping to the next, and a step that cannot be
 * done is passed over so that the chain still reaches the last fight. The first fight leads on to
 * the box at 110001, while the second and third end their tours.
 */
namespace Sixfold;

/// <summary>Talks at bosses of the road; and once more a recruit, his place and his strength.</summary>
public sealed partial class GuideController
{
    // Idle stage 661003 boss fight.
    public void Action14000() => TakeOver();
    /// <summary>
    /// The foes are brought in before the talks begin, and the strike waits until the last talk is
    /// over.
    /// </summary>
    public void Action14001() => BringIn();
    public void Action14002() => CreateTalker(52);
    public void Action14003() => CreateTalker(53);
    public void Action14004() => CreateTalker(54);
    public void Action14005() => CreateTalker(55);
    public void Action14006() => CreateTalker(56);
    public void Action14007() => CreateTalker(57);
    public void Action14008() => CreateTalker(59);
    public void Action14009() => CreateTalker(61);
    public void Action14010() => CreateTalker(62);
    public void Action14011() => CreateTalker(64);
    public void Action14012() => CreateTalker(65);
    public void Action14013() => Strike();
    public void Action14014() => ShowResult();
    /// <summary>
    /// Goes to 110001 and not 110000, whose AwaitEnd has no place after a fight this group has
    /// already finished.
    /// </summary>
    public void Action14015() => JumpAction(110001);

    // Idle stage 661004 boss fight.
    public void Action15000() => TakeOver();
    public void Action15001() => BringIn();
    public void Action15002() => CreateTalker(68);
    public void Action15003() => CreateTalker(69);
    public void Action15004() => CreateTalker(70);
    public void Action15005() => CreateTalker(71);
    public void Action15006() => CreateTalker(72);
    /// <summary>
    /// The count breaks off here, so the strike at 15013 has to be named.
    /// </summary>
    public void Action15007() => JumpAction(15013);
    public void Action15013() => Strike();
    public void Action15014() => ShowResult();
    public void Action15015() => End();

    // Recruit a hero in the shop.
    public void Action16000() => ShowNavigation("AnchorBottom/Navigations/Shop");
    /// <summary>
    /// No handler is given, unlike in Action11001, because the next step has the next number.
    /// </summary>
    public void Action16001() => Await(ModelManager.GetModel<ShopModel>(), ShopEventType.TEAR_PACKAGE_HERO);
    public void Action16002() => DelayCallNext(0.5f);
    public void Action16003() => Point(firstPackage);
    public void Action16004() => Await(ModelManager.GetModel<ShopModel>(), ShopEventType.SHOW_HERO);
    public void Action16005() => DelayCallNext(1.2f);
    public void Action16006() => PointInLight(newHero);
    public void Action16007() => JumpAction(17000);

    // Put a hero from the backup list into the line-up.
    public void Action17000() => ShowNavigation("AnchorBottom/Navigations/Formation");
    public void Action17001() => DelayCallNext(0.1f);
    public void Action17002() => ShowFormationHead(2);
    public void Action17003() => DelayCallNext(0.1f);

    /// <summary>
    /// The bench shows whether the place is empty. If it is missing or hidden, the steps that
    /// choose and await a hero are skipped, as that wait would have nothing to end it.
    /// </summary>
    public void Action17004()
    {
        // An empty place opens the bench by itself. Whoever stands there stays.
        if (Find(bench) is { IsShown: true })
            NextAction();
        else
            JumpAction(17007);
    }

    public void Action17005() => ShowFormationBackup(0);
    /// <summary>
    /// The chain goes on to strengthening after the line-up has changed, not after the click alone.
    /// </summary>
    public void Action17006() => AwaitLineup();
    public void Action17007() => JumpAction(18000);

    // Strengthen a hero.
    public void Action18000()
    {
        // An open view jumps past the navigation and past the choice of head 2, so the hero chosen
        // there stays chosen.
        if (IsOpen(ModuleName.Formation))
            JumpAction(18004);
        else
            ShowNavigation("AnchorBottom/Navigations/Formation");
    }

    public void Action18001() => DelayCallNext(0.1f);
    public void Action18002() => ShowFormationHead(2);
    public void Action18003() => DelayCallNext(0.1f);

    /// <summary>
    /// If nothing can be strengthened, the jump to 18012 leads straight to the fight and avoids a
    /// wait for a success that cannot come.
    /// </summary>
    public void Action18004()
    {
        if (CanStrengthen())
            NextAction();
        else
            JumpAction(18012);
    }

    public void Action18005() => DelayCallNext(0.1f);
    public void Action18006() => NextAction();
    public void Action18007() => CreateTalker(240);
    /// <summary>
    /// Two targets in one step: the tab, then the button behind it. Both are passed as lookups and
    /// not as found objects, since the button belongs to the view that the tab opens.
    /// </summary>
    public void Action18008() => PointThrough(() => Find("Formation/Lineup/HeadPanel/TabPanel/Grid/Toggle1"), () => Find("Formation/FormationOthersViewPopup(Clone)/HeroStrengthen/Bottom/Once"));
    public void Action18009() => NextAction();
    /// <summary>
    /// Moves on when the model reports success; the pause of 2 after it leaves the result on view
    /// before the fight takes over.
    /// </summary>
    public void Action18010() => Await(ModelManager.GetModel<HeroModel>(), HeroEventType.STRHENGTHEN_SUCCEED);
    public void Action18011() => DelayCallNext(2);
    public void Action18012() => JumpAction(19000);

    // Idle stage 661005 boss fight, or the next battle after 18012.
    public void Action19000() => TakeOver();
    public void Action19001() => BringIn();

    /// <summary>
    /// Players who have heard these talks go straight to the strike at 19011. The check stands
    /// after BringIn, so the foes are there on both ways.
    /// </summary>
    public void Action19002()
    {
        if (HasHeard(endOfBoss))
            JumpAction(19011);
        else
            CreateTalker(80);
    }

    public void Action19003() => CreateTalker(81);
    public void Action19004() => CreateTalker(82);
    public void Action19005() => CreateTalker(83);
    public void Action19006() => CreateTalker(85);
    public void Action19007() => CreateTalker(86);
    public void Action19008() => CreateTalker(87);
    public void Action19009() => CreateTalker(88);
    /// <summary>
    /// Closes the talks under the number checked in Action19002; 19011 is where both ways meet.
    /// </summary>
    public void Action19010() => EndTalk(endOfBoss);
    public void Action19011() => Strike();
    public void Action19012() => ShowResult();
    public void Action19013() => End();
}
