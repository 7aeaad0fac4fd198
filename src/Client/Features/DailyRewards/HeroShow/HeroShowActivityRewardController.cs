/*
 * Lets the box fall to its place, then turns it and shows the text that invites a click. The click
 * only sends the claim; HeroShowActivityController hides the panel when the model tells of the
 * reward.
 */
namespace Sixfold;

/// <summary>A box that falls in, and waits to be opened.</summary>
[ForScripts]
[OnTemplate("HeroShowActivity/HeroShowActivityModule", "RewardPanel")]
public sealed class HeroShowActivityRewardController : UIScriptBehaviour
{
    const float fallTime = 0.5f;

    static readonly Vector2 place = new(0, 30);

    [Child("Bg/Box")] Button mBox;
    [Child("Bg/Box")] Turn mTurn;
    [Child("Bg/Label")] Label mLbl;

    protected override void OnStart()
    {
        mLbl.Text = "";
        // The start has to be set before Move.Begin, which is given only the time and the goal.
        mBox.Object.Position = new Vector2(0, Config.RealHeight);
        Move.Begin(mBox.Object, fallTime, place).Ended.AddOnce(() =>
        {
            mTurn.PlayForward();
            mLbl.Text = "点击打开神秘奖励";
        });
        base.OnStart();
    }

    public void OnClickBox() => ModelManager.GetModel<HeroShowActivityModel>().DoHeroShowAcitvityRewardRequest();
}
