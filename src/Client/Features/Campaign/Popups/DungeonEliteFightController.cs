/*
 * Shows an elite stage's leader, rewards, cost and advised strength, and starts the challenge if
 * tries are left. Setting Data draws everything from the XmlEliteDungeon row of its elite_id;
 * without data or a row, the popup stays as it was.
 */
namespace Sixfold;

/// <summary>An elite stage before its fight.</summary>
[ForScripts]
[OnTemplate("Dungeon/DungeonEliteFight")]
public sealed class DungeonEliteFightController : Component
{
    /// <summary>Where the button stands below a single line of drops.</summary>
    const int fightBelow = -216;

    [Child("Window")] Sprite mWindow;
    [Child("Fight")] SceneObject mFight;
    [Child("HeadIcon")] Sprite headIcon;
    [Child("EliteName")] Label eliteName;
    [Child("Silver/Label")] Label silverNum;
    [Child("Soul/Label")] Label soulNum;
    [Child("Recommend")] Label recommendNumber;
    [Child("Strength")] Label strength;
    [Child("Drops")] ItemListSprite mDrops;

    readonly DungeonModel mModel = ModelManager.GetModel<DungeonModel>();
    DropWindow? mDropWindow;
    FubenEliteListVO? mData;

    public FubenEliteListVO? Data
    {
        get => mData;
        set
        {
            mData = value;
            CommitData();
        }
    }

    public void OnClose() => Object.Destroy();

    public void CommitData()
    {
        if (mData is null || XmlModel.Get<XmlEliteDungeon>(mData.elite_id) is not { } row)
            return;
        headIcon.Picture = row.head_icon;
        eliteName.Text = row.name;
        silverNum.Text = StringHelper.FormatNumber(row.coins);
        soulNum.Text = StringHelper.FormatNumber(row.general_soul);
        recommendNumber.Text = "推荐战力 " + StringHelper.FormatNumber((long)row.recommend_elite);
        strength.Text = $"体力：{row.cost_energy}";
        // Made once and kept, because DropWindow remembers the sizes and places it finds at its
        // creation; a second one would take an already grown window as its starting point.
        mDropWindow ??= new DropWindow(Object, mWindow, mDrops);
        // The button moves down by as much as the window's foot does: three lines of drops add
        // 300, which puts it at -516.
        mFight.Y = fightBelow - mDropWindow.Show(ResourceValue.ParseAll(row.mission_rewards), most: 3);
    }

    public void OnFight()
    {
        if (mModel.EliteLeft > 0)
            mModel.DoChallengeEliteNpc(mData?.elite_id ?? 0);
        else
            Alert.Show("今日挑战精英副本次数已用完！");
    }
}
