namespace Sixfold;

/// <summary>Where steps lead to: buttons of the city, rows of lists, places of the campaign's map.</summary>
public sealed partial class GuideController
{
    const int hidden = 2;
    const float lastLook = 1;

    const string home = "/Main";
    const string menuButton = "AnchorBottom/SubNavigations/More/Other";
    const string menu = "AnchorBottom/SubNavigations/More/OtherNavigations";
    const string chapters = "Dungeon/ScrollView/ListContent";
    const string map = "Dungeon/DungeonMap(Clone)";
    const string heads = "Formation/Lineup/HeadPanel/ScrollView/ListContent";
    const string bench = "Formation/Backup/ScrollPanel/ListContent";
    const string finds = "Dungeon/DungeonMap(Clone)/DungeonExtraReward(Clone)/Popup/GetReward";
    const string gear = "Formation/Lineup/HeadPanel/TabPanel/Grid/Toggle3";
    const string firstPackage = "Shop/PackageHeroCanvs/CenterCanvas/PackageHero1/Image";
    const string newHero = "Shop/ShopHeroShowWin(Clone)/Infomation/Close";
    const string boss = "HandUp/Foreground/Bottom/StartBoss";
    const string bossChoice = "HandUp/DungeonFightSelect(Clone)/Start";
    const string box = "HandUp/Foreground/Center/Box";
    const string reward = "RewardPopup(Clone)/Popup/Confirm";

    static HandUpModel Road => ModelManager.GetModel<HandUpModel>();

    static DungeonModel Campaign => ModelManager.GetModel<DungeonModel>();

    static SnatchTreasureModel Snatching => ModelManager.GetModel<SnatchTreasureModel>();

    static HeroValue? ChosenHero => ModelManager.GetModel<FormationModel>().selectHero?.hero;

    static bool IsBenchEmpty => Find(bench)?.Get<UIListContent>()?.DataProvider is not { Count: > 0 };

    static bool IsHome => ModuleManager.Current.Live() is null || IsOpen(ModuleName.City);

    static bool IsOpen(string module) => ModuleManager.Current.Live()?.Name == module;

    /// <summary>Back to the city, with everything closed that lies over it.</summary>
    public static void GoHome()
    {
        News.Tell(new ModuleEntered(ModuleName.Home));
        ModuleManager.Show(ModuleName.Home);
        CleanTranform();
    }

    /// <summary>Closes whatever lies beside the city and isn't known to the table of what may stay.</summary>
    public static void CleanTranform()
    {
        foreach (var place in PopupManager.Root?.Children.ToArray() ?? [])
            if (XmlModel.Get<XmlGuideClean>(place.Name) is not { } row)
                place.Destroy();
            else if (row.type == hidden)
                place.Active = false;
    }

    /// <summary>Points at a button of the city. One in the folded menu is reached through that. On other screens the player sees for a moment what he has done there.</summary>
    public void ShowNavigation(string path)
    {
        if (path.EndsWith(home, StringComparison.Ordinal))
        {
            LeadHome(ModuleManager.City.Live()?.Find(path));
            return;
        }

        if (IsHome || mTalker.Object.Active)
        {
            LeadFromHome(path);
            return;
        }

        HideHole();
        mTouch.Enabled = true;
        UIDelayCall.Begin(Object, lastLook, () =>
        {
            // What was found is taken first.
            if (Find(finds) is null)
                LeadFromHome(path);
            else
                Point(() => Find(finds), then: () => LeadFromHome(path));
        });
    }

    /// <summary>The way home lies over every screen, but only as long as somebody is sent there. Whoever is home already goes on.</summary>
    void LeadHome(SceneObject? button)
    {
        if (button is null || IsHome)
        {
            GoHome();
            NextAction();
            return;
        }

        Point(() => button);
        mWayHome = button;
        button.Active = true;
    }

    void LeadFromHome(string path)
    {
        GoHome();
        var city = ModuleManager.City.Live();
        // What isn't in the menu can't be found there.
        PointThrough(() => city?.Find(menu) is { Active: false } folded && city.Find(path) is { Active: true } button && button.IsBelow(folded) ? city.Find(menuButton) : null, () => city?.Find(path));
    }

    /// <summary>A row of the campaign's chapters, after so many seconds.</summary>
    public void ShowDungeon(int index, float delay)
    {
        mTouch.Enabled = true;
        UIDelayCall.Begin(Object, delay, () => Point(chapters, index));
    }

    /// <summary>The newest chapter that is open.</summary>
    void ShowNewestDungeon() => Point(FindChapter);

    /// <summary>A place of the open chapter; the one that comes next when that lies still ahead.</summary>
    public void ShowDungeonNode(int index) => PointThrough(FindChapter, () =>
    {
        var places = Find(map)?.GetBelow<CpointSprite>(hidden: false);
        return places is { Count: > 0 } ? places[Math.Min(index, places.Count - 1)].headBorder.Object : null;
    });

    static SceneObject? FindChapter() => Find(chapters)?.GetBelow<UIDungeonsItemRenderer>(hidden: false).Find(static row => row.Object.Find("Condition") is { Active: false })?.Object;

    public void ShowDungeonNodeFight(int index) => Point($"{map}/DungeonFightSelect(Clone)/NodeFightSelect", index, "Fight");

    public void ShowFormationHead(int index) => Point(heads, index);

    /// <summary>The first companion; without one, the lord himself.</summary>
    void ShowCompanion() => ShowFormationHead(Math.Min(ModelManager.GetModel<GlobalModel>().GetLineupHeroes().Count - 1, 1));

    public void ShowFormationBody(int index) => Point<UIFormationBodyRenderer>("Formation/Lineup/HeroPanel/HeroBody/Grid", index);

    /// <summary>Somebody on the bench.</summary>
    public void ShowFormationBackup(int index) => Point(bench, index, "Lineup");

    /// <summary>The best one on the bench. The list begins with those who have bonds.</summary>
    void ShowBestOnBench() => Point(() => Find(bench)?.GetBelow<UIFormationBackupHeroRenderer>(hidden: false)
        .MaxBy(static row => XmlModel.Get<XmlHero>((row.Data as HeroValue)?.hero_id ?? 0)?.quality)?.Object.Find("Lineup"));

    /// <summary>A mode of the hub, on whichever of its pages it stands.</summary>
    public void ShowActivityRender(string module)
    {
        SceneObject? FindMode() => Find("Activity/ScrollView/ListContent")?.GetBelow<UIActivityItemRenderer>(hidden: false).Find(cell => (cell.Data as ActivityValue)?.module == module)?.Object.Find("Image");
        if (FindMode() is null && Find("Activity/TopBg")?.GetBelow<Toggle>().Find(static tab => !tab.IsOn) is { } other)
            other.IsOn = true;
        Point(FindMode);
    }

    public void ShowTrainingRender(string module) =>
        Point(() => Find("Training/ScrollView/ListContent")?.GetBelow<UITrainingItemRenderer>(hidden: false).Find(cell => (cell.Data as TrainningValue)?.module == module)?.Object.Find("Image"));

    /// <summary>The road, on which bosses are challenged. It is a screen like others, and nothing there answers before its list has come.</summary>
    void OpenRoad(Action then)
    {
        if (!IsOpen(ModuleName.HandUp))
            ModuleGate.Open(ModuleName.HandUp);
        if (Road.HandUpBattleListValue is null)
            Await(Road, HandUpEventType.GET_HAND_UP_BATTLE_LIST_COMPLETE, _ => then());
        else
            then();
    }

    /// <summary>While somebody explains it.</summary>
    static void DimRoad(bool isDim) => Find("HandUp/Foreground/Mask")?.Active = isDim;

    /// <summary>The line-up that the player has asked for. A refusal ends the guide.</summary>
    void AwaitLineup()
    {
        var lineup = ModelManager.GetModel<FormationModel>();
        Await(lineup, FormationEventType.LINEUP_HERO_SUCCEED);
        Await(lineup, FormationEventType.LINEUP_HERO_FAILED, _ => End());
    }

    void AwaitRelive() => Await(ModelManager.GetModel<HeroModel>(), HeroEventType.RELIVE_SUCCEED);

    /// <summary>Nobody rises above the lord, and he himself rises with the player.</summary>
    bool CanStrengthen() => ChosenHero is { } hero && hero.hero_id != mUser.hero_id && hero.hero_level < mUser.level;

    static bool FirstBoxIsReady() => Campaign.mCurDungeonVO?.change.ElementAtOrDefault(0) == FubenDungeonListVO.Full;

    /// <summary>No part of the first treasure is missing.</summary>
    static bool CanCompose() => Snatching.snatchTreasureValue?.fragment is [{ frag: { Count: > 0 } parts }, ..] && parts.TrueForAll(static part => part.num > 0);

    static SceneObject? FirstFreeOrb() => Find("Formation/Lineup/HeroPanel/HeroGenuine")?.GetBelow<UIFormationGenuineItemRenderer>(hidden: false)
        .Find(static place => place.Data is FormationGenuineItemValue { isEmpty: true, isLock: false })?.Object;

    /// <summary>The first row of a list whose button is there and works: not every row has something to offer.</summary>
    void PointAtFirst(string list, string button) => Point(() => FindFirst(list, button));

    static SceneObject? FindFirst(string list, string button) => Find(list)?.Children.ToArray().Select(row => row.Find(button))
        .FirstOrDefault(static found => found is { IsShown: true } && found.Get<Button>() is { Usable: true });
}
