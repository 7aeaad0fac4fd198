/*
 * Serves two kinds of stage with one popup: a place of the open chapter, entered through ShowNode,
 * and a stage of the road, drawn by setting Data and calling CommitData. The flag mIsNode decides
 * which table npc_id is looked up in and which controls are seen. For a place, each difficulty
 * gets a panel whose buttons report to OnFightOrMopUp, which passes the wish to the model. Closing
 * is left to the owner through eventHandler.
 */
namespace Sixfold;

/// <summary>Before a fight on the road: who waits there, what it may bring, and how strong one should be. A place of the map has three difficulties.</summary>
[ForScripts]
[OnTemplate("Dungeon/DungeonFightSelect")]
public sealed class DungeonFightController : Component
{
    const int difficulties = 3;

    [Child("Window")] Sprite mWindow;
    [Child("Close")] public Button close;
    [Child("NodeHead")] public Sprite nodeHead;
    [Child("Head")] public Sprite head;
    [Child("NodeName")] public Label nodeName;
    [Child("Strength")] public Label strength;
    [Child("TodayFightCount")] public Label todayFightCount;
    [Child("Design")] public Button buttonDesign;
    [Child("Start")] Button mStart;
    [Child("Leader")] Picture mLeader;
    [Child("Recommend")] public Label recommendNumber;
    [Child("NodeFightSelect")] Grid mNodes;
    [Child("Drops")] ItemListSprite mDrops;

    /// <summary>Closes the popup.</summary>
    public VoidEventHandler? eventHandler;

    readonly DungeonModel mModel = ModelManager.GetModel<DungeonModel>();
    readonly List<DungeonNodeDifficulty> mPanels = [];
    DropWindow? mDropWindow;
    bool mIsNode;

    /// <summary>A stage of the road on which the line-up fights by itself: its leader is challenged.</summary>
    public DungeonNpcArmyInfoVO? Data { get; set; }

    /// <summary>A place of the open chapter.</summary>
    public void ShowNode(DungeonNpcArmyInfoVO node)
    {
        // The flag has to be set before CommitData, which picks table and layout by it. It is not
        // set back, so this popup keeps to places from here on.
        mIsNode = true;
        Data = node;
        CommitData();
    }

    public void OnClose() => eventHandler?.Invoke();

    public void OnDesign() => FormationDesignPopup.Show(null);

    protected override void OnStart()
    {
        this.Observe(mModel, DungeonEventType.DUNGEON_GOLD_BUY_FIGHT_RESULT, OnDungeonGoldBuyFightResult);
        // How often a place can be swept follows the player's strength.
        this.Observe(ModelManager.GetModel<GlobalModel>(), GlobalEventType.UPDATE_USER_AFTER, _ => ShowDifficulties());
    }

    public void CommitData()
    {
        if (Data is null)
            return;
        // A road stage shows the start button, the leader and the advised strength; a place shows
        // the difficulty panels instead.
        mStart.Object.Active = mLeader.Object.Active = recommendNumber.Object.Active = !mIsNode;
        mNodes.Object.Active = mIsNode;
        if (mIsNode && XmlModel.Get<XmlStronghold>(Data.npc_id) is { } place)
        {
            Draw(place.name, place.head_icon, place.difficulty, place.cost_energy, place.mission_rewards);
            todayFightCount.Text = $"今日 {Data.fight}/{place.fight_times}";
            ShowDifficulties();
        }
        else if (!mIsNode && XmlModel.Get<XmlGuaji>(Data.npc_id) is { } stage)
        {
            Draw(stage.name, stage.head_icon, stage.difficulty, stage.cost_energy, stage.pass_gift);
            todayFightCount.Text = "";
            // The large picture shares its name with the small one except for the prefix:
            // "head_zhao" becomes "body_zhao".
            mLeader.Image = AssetManager.Instace.LoadTexture(AssetURI.GetHeroPath(stage.head_icon.Replace("head_", "body_")));
            recommendNumber.Text = "推荐战力 " + StringHelper.FormatNumber(stage.recommend);
        }
    }

    void ShowDifficulties()
    {
        // Also runs whenever the user's data is updated, which can happen before any stage is set
        // or while a road stage is shown; both cases are passed over.
        if (mIsNode && Data is not null && XmlModel.Get<XmlStronghold>(Data.npc_id) is { } place)
            NodeFightSelect([.. Enumerable.Range(1, difficulties).Select(degree => Difficulty(Data, place, degree))]);
    }

    void Draw(string name, string icon, int difficulty, int cost, string drops)
    {
        nodeHead.Picture = $"difficulty{difficulty}";
        head.Picture = icon;
        nodeName.Text = name;
        strength.Text = $"体力：{cost}";
        // Kept between draws, since DropWindow measures the popup's resting place and height when
        // it is made, and each Show reckons from those.
        mDropWindow ??= new DropWindow(Object, mWindow, mDrops);
        mDropWindow.Show(ResourceValue.ParseAll(drops), most: 2);
    }

    static NodeDifficultyData Difficulty(DungeonNpcArmyInfoVO node, XmlStronghold row, int degree)
    {
        // Degrees other than 1 and 2 take the hard rewards. The same list is summed once for
        // silver and once for soul.
        var won = ResourceValue.ParseAll(degree switch { 1 => row.easy_rewards, 2 => row.normal_rewards, _ => row.hard_rewards });
        // A difficulty opens once the one below is beaten: with node.degree 1, degree 2 is open
        // but not beaten, and degree 3 is closed. The fight count is the smaller of what the
        // orders pay for and what is left today, but at least 1 while any are left: 2 of 5 used
        // gives 3 with ample orders and 1 with none, while 5 of 5 gives 0.
        return new()
        {
            difficultyId = degree,
            isOpen = node.degree >= degree - 1,
            isBeat = node.degree >= degree,
            fightCount = node.fight >= row.fight_times ? 0 : Math.Max(Math.Min(GlobalModel.GetUser().orders / DungeonModel.Cost, row.fight_times - node.fight), 1),
            recommend = degree switch { 1 => row.recommend_easy, 2 => row.recommend_nomal, _ => row.recommend_hard },
            silverNum = (int)ResourceValue.SumOf(won, MajorType.Silver),
            soulNum = (int)ResourceValue.SumOf(won, MajorType.HeroSoul),
        };
    }

    public void NodeFightSelect(NodeDifficultyData[] datas)
    {
        for (var i = 0; i < datas.Length; i++)
        {
            // Panels are made only the first time an index is reached and are used again on later
            // calls, so the handler is attached once for each panel.
            if (i == mPanels.Count && AssetManager.Instace.LoadAtModule("DungeonNodeDifficulty", ModuleName.Dungeon)?.Make(mNodes.Object, $"{i}").Get<DungeonNodeDifficulty>() is { } made)
            {
                made.eventHandler = OnFightOrMopUp;
                mPanels.Add(made);
            }

            mPanels[i].Data = datas[i];
            // Setting the panel's Data does not draw it, so the commit has to follow.
            mPanels[i].CommitData();
        }

        // Laid out last, when the panels have been made and their visibility is settled.
        mNodes.Place();
    }

    void OnFightOrMopUp(string type, object? degree)
    {
        if (Data is null || XmlModel.Get<XmlStronghold>(Data.npc_id) is not { } row)
            return;
        // Sweeps are sorted out first and go to the model without a look at today's count. A
        // normal fight whose tries are used up asks about the challenge count instead of starting.
        if (type == DungeonEventType.MOPUP)
            mModel.DoQuickBattle((int)degree!, Data.npc_id);
        else if (Data.fight >= row.fight_times)
            mModel.DoDungeonGetChallengeProc();
        else
            mModel.DoChallengeNpc((int)degree!, Data.npc_id);
    }

    public void OnClickStart()
    {
        // The road's fight takes no stage number from here; the popup is closed right after the
        // request.
        ModelManager.GetModel<HandUpModel>().DoHandUpBossBattle();
        eventHandler?.Invoke();
    }

    /// <summary>
    /// The offer to reset the tries comes as a model event rather than as a return value. Only YES
    /// buys, for the current chapter and this popup's stage; NO just closes the offer.
    /// </summary>
    void OnDungeonGoldBuyFightResult(object? data) => DungeonGoldBuyFightNum.Show(data as DungeonGoldBuyFightData, Alert.YES | Alert.NO, null, answer =>
    {
        if (answer == DungeonGoldBuyFightNum.YES)
            mModel.DoDungeonBuyChallengeProc(mModel.mCurDungeonVO?.dungeon_id ?? 0, Data?.npc_id ?? 0);
    });
}
