namespace Sixfold;

/// <summary>A number of active groups on the way up, and what it gives to everybody in the line-up.</summary>
[ForScripts]
[OnTemplate("CollectActivity/CollectAchievementItemRenderer")]
public sealed class UICollectAchievementItemRenderer : Cell<CollectAchievementItemValue>
{
    [Child("Line")] Sprite mLine;
    [Child("Line/Done")] Sprite mDone;
    [Child("Line/Effect")] SceneObject mLight;
    [Child("Dot")] Sprite mDot;
    [Child("Name")] Label mName;
    [Child("Tips")] Label mTips;
    [Child("Effect")] UIAnimation mEffect;

    internal SceneObject Dot => mDot.Object;

    /// <summary>The light of a new group has arrived.</summary>
    public void ShowAchievementEffect() => mEffect.ShowAnew();

    protected override void OnStart()
    {
        mEffect.onFinished = () => mEffect.Object.Active = false;
        base.OnStart();
    }

    protected override void Show(CollectAchievementItemValue step)
    {
        mLine.Object.Active = !step.isLast;
        mDone.Height = (int)(mLine.Height * step.Progress);
        mDone.Object.Active = mDone.Height > 0;
        // Only where the player is on his way.
        mLight.Active = step.IsReached && step.Progress < 1;
        mLight.Y = mDone.Height;
        mName.Text = $"完成{step.Number}项";
        mDot.Picture = step.Number == 0 ? "wancheng_0" : step.IsReached ? "wancheng" : "weiwancheng";
        mTips.Text = step.Number == 0 ? "暂无加成" : (step.IsReached ? ColorConfig.GreenString : "") + step.Gains;
    }
}
