namespace Sixfold;

/// <summary>The map, its boxes, and the first fights for some of its places.</summary>
public sealed partial class GuideController
{
    const string starIcon = "Dungeon/DungeonMap(Clone)/Reward/HeroIcon";

    /// <summary>The last lines of two talks that the road and the chapters have in common: about the boss, and about the stars.</summary>
    const int endOfBoss = 89;
    const int endOfStars = 258;

    /// <summary>This device remembers it, so that nobody hears the same twice, whichever comes first.</summary>
    bool HasHeard(int lastLine) => Services.Preferences.GetInt(KeyOf(lastLine)) == 1;

    string KeyOf(int lastLine) => $"{mUser.id}_{mUser.createTime}_heard{lastLine}";

    void EndTalk(int lastLine)
    {
        Services.Preferences.Set(KeyOf(lastLine), 1);
        CreateTalker(lastLine);
    }

    // From the city into a chapter, a guided node fight and the first star box.
    public void Action20000()
    {
        if (IsOpen(ModuleName.Dungeon))
            JumpAction(20003);
        else
            ShowNavigation("AnchorBottom/Navigations/Dungeon");
    }

    public void Action20001() => ShowNewestDungeon();
    public void Action20002() => JumpAction(20004);
    public void Action20003() => DelayCallNext(0.8f);

    public void Action20004()
    {
        // Too weak for a fight: the stars are told of all the same.
        if (mUser.orders < DungeonModel.Cost)
            JumpAction(21000);
        else if (HasHeard(endOfBoss))
            JumpAction(20006);
        else
            CreateTalker(80);
    }

    public void Action20005() => CreateTalker(81);
    public void Action20006() => ShowDungeonNode(5);
    public void Action20007() => ShowDungeonNodeFight(0);
    public void Action20008() => TakeOver();
    public void Action20009() => BringIn();

    public void Action20010()
    {
        if (HasHeard(endOfBoss))
            JumpAction(20018);
        else
            CreateTalker(82);
    }

    public void Action20011() => CreateTalker(83);
    public void Action20012() => CreateBattleCard(84, false);
    public void Action20013() => CreateTalker(85);
    public void Action20014() => CreateTalker(86);
    public void Action20015() => CreateTalker(87);
    public void Action20016() => CreateTalker(88);
    public void Action20017() => EndTalk(endOfBoss);
    public void Action20018() => Strike();
    public void Action20019() => ShowResult();

    public void Action20020()
    {
        if (FirstBoxIsReady())
            Point("Dungeon/DungeonMap(Clone)/Reward/CopperBox");
        else
            JumpAction(20025);
    }

    public void Action20021() => PointInLight("Dungeon/DungeonMap(Clone)/DungeonBoxReward(Clone)/GetReward");
    public void Action20022() => Await(ModelManager.GetModel<DungeonModel>(), DungeonEventType.GET_DUNGEON_STAR_REWARD);
    public void Action20023() => DelayCallNext(0.5f);
    public void Action20024() => PointAtWayOut(reward);

    public void Action20025()
    {
        // Nobody is led out and in again for nothing.
        if (CanTellOfStars())
            Point("Dungeon/DungeonMap(Clone)/GoBack");
        else
            JumpAction(21000);
    }

    public void Action20026() => ShowNewestDungeon();
    public void Action20027() => JumpAction(21000);

    // The hero icon and the star collection popup; end of the opening tutorial.
    public void Action21000() => DelayCallNext(0.3f);

    public void Action21001()
    {
        if (CanTellOfStars())
            CreateTalker(259);
        else
            JumpAction(21007);
    }

    public void Action21002() => Point(starIcon);
    public void Action21003() => CreateTalker(257);
    public void Action21004() => DelayCallNext(0.5f);
    public void Action21005() => PointIfThere("Dungeon/DungeonMap(Clone)/DungeonCollectStar(Clone)/Background/Close");
    public void Action21006() => EndTalk(endOfStars);

    public void Action21007()
    {
        mUser.is_newer = 1;
        Logger.Log("新手指导完成!!");
        End();
    }

    // First fight of node 662006; the fight itself is not guided.
    public void Action23000() => AwaitEnd();
    public void Action23001() => GoOnIfWon();
    public void Action23002() => CreateTalker(97);
    public void Action23003() => CreateTalker(98);
    public void Action23004() => CreateTalker(99);
    public void Action23005() => CreateTalker(100);
    public void Action23006() => CreateTalker(101);
    public void Action23007() => End();

    // First fight of node 662007, then auto-equip and equipment strengthening.
    public void Action24000() => TakeOver();
    public void Action24001() => BringIn();
    public void Action24002() => Strike();
    public void Action24003() => ShowResult();

    public void Action24004()
    {
        GoHome();
        CreateTalker(150);
    }

    public void Action24005() => ShowNavigation("AnchorBottom/Navigations/Formation");
    public void Action24006() => DelayCallNext(0.5f);

    public void Action24007()
    {
        // He may have put everything on by himself.
        if (ChosenHero is { } hero && ModelManager.GetModel<FormationModel>().HasBetterThings([hero]))
            PointThrough(static () => Find(gear), static () => Find("Formation/Lineup/HeroPanel/HeroAttribute/Attribute/AutoEquip"));
        else
            JumpAction(24009);
    }

    public void Action24008() => Await(ModelManager.GetModel<FormationModel>(), FormationEventType.SETUP_ITEM_SUCCEED);
    public void Action24009() => PointThrough(static () => Find(gear), static () => Find("Formation/Lineup/HeroPanel/HeroEquip/Equip1"));
    public void Action24010() => DelayCallNext(0.1f);
    public void Action24011() => Point(() => (Find("EquipBasePopup(Clone)/ButtonGrid") ?? Find("EquipSuitPopup(Clone)/Border/Bottom"))?.GetBelow<Button>(hidden: false).ElementAtOrDefault(2)?.Object);
    public void Action24012() => DelayCallNext(0.15f);
    public void Action24013() => PointAtHammer(0);

    // The first stroke may have been the last one that was possible.
    public void Action24014() => DelayCallNext(0.5f);

    public void Action24015() => PointAtHammer(1);
    public void Action24016() => ShowNavigation("AnchorBottom/Navigations/Dungeon");
    public void Action24017() => ShowNewestDungeon();
    public void Action24018() => End();

    // First fight of node 663008: talk, then the fight runs on its own.
    public void Action25000() => TakeOver();
    public void Action25001() => BringIn();
    public void Action25002() => CreateTalker(109);
    public void Action25003() => CreateTalker(110);
    public void Action25004() => CreateTalker(111);
    public void Action25005() => CreateTalker(112);
    public void Action25006() => FightOn();

    // First fight of node 664010: talk, then the fight runs on its own.
    public void Action26000() => TakeOver();
    public void Action26001() => BringIn();
    public void Action26002() => CreateTalker(114);
    public void Action26003() => CreateTalker(115);
    public void Action26004() => CreateTalker(116);
    public void Action26005() => CreateTalker(117);
    public void Action26006() => CreateTalker(118);
    public void Action26007() => CreateTalker(119);
    public void Action26008() => FightOn();

    // First fight of node 665010, the gold box and the next node.
    public void Action27000() => TakeOver();
    public void Action27001() => BringIn();
    public void Action27002() => CreateTalker(122);
    public void Action27003() => CreateTalker(123);
    public void Action27004() => CreateTalker(124);
    public void Action27005() => CreateTalker(125);
    public void Action27006() => Strike();
    public void Action27007() => ShowResult();
    public void Action27008() => GoOnIfWon();
    public void Action27009() => DelayCallNext(0.2f);

    // What was found in the fight lies above it.
    public void Action27010() => PointThrough(() => Find(finds), () => Find(finds) is null ? Find("Dungeon/DungeonMap(Clone)/DungeonNextAlert(Clone)/StayButton") : null);

    public void Action27011() => Point("Dungeon/DungeonMap(Clone)/Reward/GoldBox");
    public void Action27012() => CreateTalker(235);
    public void Action27013() => CreateTalker(236);
    public void Action27014() => Point("Dungeon/DungeonMap(Clone)/DungeonBoxReward(Clone)/Background/Close");
    public void Action27015() => ShowDungeonNode(0);
    public void Action27016() => CreateTalker(237);
    public void Action27017() => ShowDungeonNodeFight(1);
    public void Action27018() => End();

    /// <summary>The first chapter shows none, and the road tells of them, too.</summary>
    bool CanTellOfStars() => !HasHeard(endOfStars) && Find(starIcon) is { IsShown: true };

    /// <summary>What has reached the player's level already can't be strengthened now, and the tour goes on.</summary>
    void PointAtHammer(int index)
    {
        const string buttons = "Formation/EquipStrengthenPopup(Clone)/buttonGroup";
        if (Find(buttons)?.GetBelow<Button>(hidden: false).ElementAtOrDefault(index) is { Usable: false })
            JumpAction(24016);
        else
            Point<Button>(buttons, index);
    }
}
