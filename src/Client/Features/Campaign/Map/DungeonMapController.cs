/*
 * Draws a chapter from the data given to Show and redraws it as a whole in CommitData: header,
 * boxes, then the places. Redrawing is repeatable, because the sprites of the places are made once
 * and kept in cpoint, and picture and music change only with the chapter. DrawPlace also finds the
 * place for the flag and passes it to Lead. A tap on a place, or a NodeId waiting in the model,
 * opens the fight popup through OnOpenNodeSelectFight.
 */
namespace Sixfold;

/// <summary>A chapter's map: a road with ten places, and three boxes for the stars that are won on it.</summary>
[ForScripts]
[OnTemplate("Dungeon/DungeonMap")]
public sealed partial class DungeonMapController : UIAutoCommitBehaviour
{
    const int places = 10;
    /// <summary>
    /// In the order of the buttons in DrawBoxes and of the numbers given to OnGetBoxReward. The
    /// box's state is appended to make the picture's name.
    /// </summary>
    const string boxes = "copper_normal silver_normal gold_normal";

    [Child("Map")] public Panel map;
    [Child("Map/Background")] public Picture backGround;
    [Child("Map/Background/Leader")] public Sprite mLeader;
    [Child("Name")] public Label dungeonName;
    [Child("GoBack")] public Button goBack;
    [Child("RankList")] public Button rankList;
    [Child("Design")] public Button mDesign;
    [Child("Level")] public Label levelLabel;
    [Child("Exp")] public Bar mExpProgress;
    [Child("Exp/Label")] public Label expLabel;
    [Child("Strength")] public Bar mVitProgress;
    [Child("Strength/Label")] public Label strengthLabel;
    [Child("Reward/Progress")] public Bar mRewardProgress;
    [Child("Reward/Stars")] public Label hasStars;
    [Child("Reward/CopperBox")] public Button copperBox;
    [Child("Reward/SilverBox")] public Button silverBox;
    [Child("Reward/GoldBox")] public Button goldBox;
    [Child("Reward/HeroIcon")] public Picture collectStarHero;
    [Child("Reward/CollectStar")] public Button collectStarButton;
    [Child("Reward/PreviousMap")] public Button previousMap;
    [Child("Reward/NextMap")] public Button nextMap;

    /// <summary>Called with a chapter's number.</summary>
    public EventHandler? nextDungeonEventHandler;
    public EventHandler? exitDungeonMapEventHandler;

    readonly DungeonModel mModel = ModelManager.GetModel<DungeonModel>();
    /// <summary>
    /// A slot stays null until its place is first needed; later it is hidden or reused, not made
    /// anew.
    /// </summary>
    readonly CpointSprite?[] cpoint = new CpointSprite?[places];
    FubenDungeonListVO? mData;
    XmlDungeon? xmlData;
    /// <summary>
    /// True until Lead has run once, so the map jumps to the first flag and glides to later ones.
    /// </summary>
    bool mIsFirstEntry = true;

    public void Show(FubenDungeonListVO? chapter)
    {
        mData = chapter;
        InvalidNow();
    }

    protected override void OnStart()
    {
        ObserveResults();
        rankList.Object.Active = Config.IsShowVip;
        base.OnStart();
    }

    /// <summary>
    /// A place still waiting to be opened must not pop up on the next map.
    /// </summary>
    protected override void OnDestroyed() => mModel.NodeId = 0;

    protected override void CommitData()
    {
        CloseFightSelect();
        if (mData is null || XmlModel.Get<XmlDungeon>(mData.dungeon_id) is not { } row)
            return;
        // Compared before xmlData is replaced, so redrawing the same chapter neither loads the
        // picture nor starts the music again.
        if (xmlData != row)
        {
            backGround.Image = AssetManager.Instace.LoadTexture(AssetURI.GetTexturePath(ModuleName.Dungeon, row.map_image));
            AudioManager.GetInstance().PlayMusic(row.bgm_music, true);
        }

        xmlData = row;
        dungeonName.Text = row.name;
        OnUpdateUser(null);
        DrawBoxes(mData, row);
        ShowOpenBox();
        OnUpdateCollectStar(null);
        // Hidden until a place claims the flag; with none left to win it stays hidden.
        mLeader.Object.Active = false;
        for (var place = 0; place < places; place++)
            DrawPlace(place, mData, row.cpoint.ElementAtOrDefault(place));
        if (mModel.NodeId > 0)
            OnOpenNodeSelectFight(mModel.NodeId);
        // Used up, or the next redraw would open the fight again.
        mModel.NodeId = 0;
    }

    public void OnDesign() => FormationDesignPopup.Show(null);

    public void OnCopperBox() => OnGetBoxReward(0);

    public void OnSilverBox() => OnGetBoxReward(1);

    public void OnGoldBox() => OnGetBoxReward(2);

    void DrawBoxes(FubenDungeonListVO chapter, XmlDungeon row)
    {
        hasStars.Text = $"{chapter.cur_star}/{chapter.all_stars}";
        mRewardProgress.Value = chapter.all_stars > 0 ? (float)chapter.cur_star / chapter.all_stars : 0;
        // One number for each box: "10,20,30" shows all three, "10,20" hides the gold one.
        var thresholds = row.star_level.Split(',');
        Button[] shown = [copperBox, silverBox, goldBox];
        for (var box = 0; box < shown.Length; box++)
        {
            shown[box].Object.Active = box < thresholds.Length;
            if (box >= thresholds.Length)
                continue;
            var state = chapter.change.ElementAtOrDefault(box);
            shown[box].Normal = $"{boxes.Split(' ')[box]}{state}";
            shown[box].Object.Find<Label>("Label")!.Text = thresholds[box];
            shown[box].Object.Find("Light")!.Active = state == FubenDungeonListVO.Full;
        }
    }

    void DrawPlace(int index, FubenDungeonListVO chapter, int id)
    {
        // A row with fewer than ten places gives 0 for the rest, and their slots are hidden.
        var node = id > 0 ? chapter.Find(id) : null;
        if (node is null || XmlModel.Get<XmlStronghold>(id) is not { } row)
        {
            cpoint[index]?.Object.Active = false;
            return;
        }

        if (cpoint[index] is not { } point)
        {
            if (AssetManager.Instace.LoadAtModule("CpointSprite", ModuleName.Dungeon)?.Make(backGround.Object).Get<CpointSprite>() is not { } made)
                return;
            cpoint[index] = point = made;
            point.eventHandler = OnOpenNodeSelectFight;
        }

        var position = GetNodePosition(row.coordinate);
        // Has to come before Data is set, since a new place takes its present position as the spot
        // where it lands.
        point.Object.Position = position;
        point.Object.Active = node.show == 1;
        // Shown but without a star, so this one comes next. If several are, the last takes the
        // flag. isPlay is read here because drawing the point clears it.
        if (node is { show: 1, degree: 0 })
            Lead(point, node.isPlay, position);
        point.Data = node;
    }

    /// <summary>
    /// Takes the first two numbers of the first row as x and y; with fewer the place lands at zero.
    /// </summary>
    public Vector2 GetNodePosition(string coordinate) =>
        TableText.Rows(coordinate) is [[var x, var y, ..], ..] ? new Vector2((float)x, (float)y) : Vector2.Zero;
}
