/*
 * Fills the description when the controller sets its data. Label texts come first, because the
 * outline's height is taken from the laid-out text; then the reward cells are rebuilt, and only
 * then is the scroll view measured. Data that is no announcement leaves the panel as it was.
 */
namespace Sixfold;

/// <summary>One announcement: its title, rewards, time and text.</summary>
[ForScripts]
[OnTemplate("NewBulletinBoard/NewBulletinBoardModule", "Popup/DescCanvas")]
public sealed class NewBulletinBoardDescCanvas : UIScriptBehaviour
{
    const int TextAlone = -92;
    const int TextBelowRewards = -319;

    [Child("Sprite/ScrollView")] Panel mPnl;
    [Child("Sprite/ScrollView/Outline")] Widget mOutLine;
    [Child("Sprite/ScrollView/Outline/Tittle")] Sprite mTittle;
    [Child("Sprite/ScrollView/Outline/Tittle/Label")] Label mLblTittle;
    [Child("Sprite/ScrollView/Outline/DescTime")] Label mTime;
    [Child("Sprite/ScrollView/Outline/DescTime/Label")] Label mLblTime;
    [Child("Sprite/ScrollView/Outline/Desc")] Label mDesc;
    [Child("Sprite/ScrollView/Outline/Desc/Label")] Label mLblDesc;
    [Child("Sprite/ScrollView/Outline/Reward")] Label mReward;
    [Child("Sprite/ScrollView/Outline/Reward/Grid")] Grid mGrid;

    readonly List<SceneObject> mGame = [];

    protected override void OnStart()
    {
        mReward.Text = "[00ff00]给力奖励";
        mTime.Text = "[00ff00]活动时间";
        mDesc.Text = "[00ff00]活动内容";
        base.OnStart();
    }

    protected override void CommitData()
    {
        if (mData is not BoardsNewsInfoValue news)
            return;
        mOutLine.Object.Active = true;
        mLblTittle.Text = "[ffff00]" + news.title;
        // Six characters at font size 20 give 6 * 20 + 50 = 170.
        mTittle.Width = news.title.Length * mLblTittle.FontSize + 50;
        mLblTime.Text = "[ffff00]" + news.time_str;
        mLblDesc.Text = BoardText.Lines(news.content);
        // Y is negative below the parent's origin, so subtracting it adds the offset: a text 400
        // high at -30 gives 530.
        mOutLine.Height = mLblDesc.Height - mLblDesc.Object.Y + 100;
        ShowRewards(news.reward);
        mPnl.Object.Get<ScrollView>()?.MeasureAgain();
        Spring.Begin(mPnl.Object, new Vector2(0, 316), 30);
    }

    void ShowRewards(string reward)
    {
        foreach (var cell in mGame)
            cell.Destroy();
        mGame.Clear();
        var hasRewards = !string.IsNullOrEmpty(reward);
        // The time goes with the rewards: without them both headings and what hangs beneath are
        // hidden, and the text moves up to TextAlone.
        mReward.Object.Active = mTime.Object.Active = hasRewards;
        // The rewards arrive with colons and are parsed with commas: 1:5:10|2:7:1 becomes
        // 1,5,10|2,7,1.
        if (hasRewards)
            foreach (var item in ResourceValue.ParseAll(reward.Replace(':', ',')))
                AddCell(item);
        mGrid.Place();
        mDesc.Object.Y = hasRewards ? TextBelowRewards : TextAlone;
    }

    void AddCell(ResourceValue item)
    {
        var cell = UIGoodsItemRenderer.Make(mGrid.Object);
        cell.eventHandler = UIGoodsItemRenderer.ShowTapped;
        cell.Data = item.ToValueByBID();
        mGame.Add(cell.Object);
    }
}
