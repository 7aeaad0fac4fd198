/*
 * Shows the list of fights that were fought in one go and shrinks the window to what there is to
 * show. CommitData decides whether the reward part is visible, and Fit then moves the pieces. The
 * OK button hides the panel and raises Closed through onTrigger, so that the owner can go on.
 */
namespace Sixfold;

/// <summary>How several fights at once have ended.</summary>
[ForScripts]
[OnTemplate("HellBattle/HellBattleAuto")]
public sealed class HellBattleAutoController : UIScriptBehaviour
{
    public const string Closed = "CloseHellBattleAuto";

    const int fromTheRight = 1;
    const int mostFights = 3;
    const int rowHeight = 88;
    const int rewardHeight = 220;

    [Child("Canvas/Window")] Sprite mWindow;
    [Child("Canvas/Title")] SceneObject mTitle;
    [Child("Canvas/ScrollView")] SceneObject mFights;
    [Child("Canvas/ScrollView/ListContent")] UIListContent mListContent;
    [Child("Canvas/HellBattleAutoReward")] SceneObject mReward;
    [Child("Canvas/BtnOK")] Button mBtnOK;

    /// <summary>
    /// How much the window is already shortened against the template; Fit applies the difference,
    /// so repeated data does not add up.
    /// </summary>
    int mLess;

    protected override void OnStart()
    {
        mBtnOK.Clicked.Add(OnClickOK);
        base.OnStart();
    }

    public void OnClickOK()
    {
        Object.Active = false;
        onTrigger?.Invoke(Closed, null);
    }

    protected override void CommitData()
    {
        if (mData is not HellBattleAutoVO fights)
            return;
        mReward.Active = fights.silver > 0;
        // Two fights without silver give 1 * 88 + 220 = 308 to take off; three fights with silver
        // give 0. The reward part must be switched before this, as its state is read here.
        Fit(((mostFights - fights.listvo.Count) * rowHeight) + (mReward.Active ? 0 : rewardHeight));
        mListContent.DataProvider = new ListCollection(fights.listvo);
        mListContent.InvalidAnimateNow(fromTheRight);
    }

    /// <summary>The template has room for three fights and what they bring.</summary>
    void Fit(int less)
    {
        (var change, mLess) = (less - mLess, less);
        // After 308, a new value of 88 makes the change -220, and the window grows by 220 again.
        mWindow.Height -= change;
        // The upper and the lower pieces each take half of the change in opposite directions: 154
        // each for 308.
        foreach (var above in (ReadOnlySpan<SceneObject>)[mTitle, mFights])
            above.Y -= change / 2;
        foreach (var below in (ReadOnlySpan<SceneObject>)[mReward, mBtnOK.Object])
            below.Y += change / 2;
    }
}
