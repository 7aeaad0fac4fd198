/*
 * Draws a row for subclasses, which hand texts, level and reward to Show and decide what OnGo and
 * OnReceive do. Show lets just one of go button, receive button and claimed stamp appear, then
 * StampIfNew plays the stamp for a claim that the screen marked through showAni.
 */
namespace Sixfold;

/// <summary>A task or an achievement: what to do, how far it is, and the way there or the reward. Its look is "taskRow".</summary>
public abstract class TaskRow : Cell<List_taskValue>
{
    const float stampTime = 0.2f;
    const float stampScale = 2.5f;

    [Child("Title")] Label mTitle;
    [Child("Info")] Label mInfo;
    [Child("Progress")] Label mProgress;
    [Child("GoBtn")] Button mGoBtn;
    [Child("ReceiveBtn")] SceneObject mReceiveBtn;
    [Child("Carryout")] SceneObject mCarryout;
    [Child("Item")] UIGoodsItemRenderer mGoods;

    public abstract void OnGo();

    public abstract void OnReceive();

    protected override void OnStart()
    {
        mGoods.eventHandler = UIGoodsItemRenderer.ShowTapped;
        // A new level can open the row, so it is drawn again.
        this.Hear<LevelReached>(_ => InvalidNow());
        base.OnStart();
    }

    protected void Show(string title, string info, string progress, int level, ResourceValue? reward)
    {
        (mTitle.Text, mInfo.Text, mProgress.Text) = (title, info, "进度:" + progress);
        // Below the level, finish is ignored: at level 8 of 10 even a ready task shows the go
        // button, refused with the level.
        var isOpen = GlobalModel.GetUser().level >= level;
        var isClaimed = isOpen && Record!.finish == List_taskValue.Claimed;
        mReceiveBtn.Active = isOpen && Record!.finish == List_taskValue.Ready;
        mCarryout.Active = isClaimed;
        mGoBtn.Object.Active = !mReceiveBtn.Active && !isClaimed;
        if (isOpen)
            mGoBtn.Offer("前往");
        else
            mGoBtn.Refuse(ButtonState.OpensAt(level));
        mGoods.Object.Active = reward is not null;
        if (reward is not null)
            mGoods.Data = RewardCells.ByKind(reward);
        StampIfNew();
    }

    void StampIfNew()
    {
        // Undoes the size that an interrupted stamp may have left.
        mCarryout.Scale = Vector2.One;
        if (!mCarryout.Active || Record!.showAni != 1)
            return;
        // Cleared before the animation, so that drawing the same record again doesn't replay it.
        Record.showAni = 0;
        mCarryout.Scale = new Vector2(stampScale);
        Grow.Begin(mCarryout, stampTime, Vector2.One);
    }
}
