/*
 * Plays the change from one treasure state to a later one, one popup at a time. Show makes the
 * popup and hands it both states; CommitData begins with the old one and the success text, and
 * when that has faded ShowChange swaps the badge and, for another item, the picture. The steps are
 * chained through the Ended events of the fades, and the last one sets mCanClose. Closing destroys
 * the popup and then calls CloseHandler.
 */
namespace Sixfold;

/// <summary>A treasure has reached a new tier, or turned into a better one. A touch closes it once the show is over.</summary>
[ForScripts]
[OnTemplate("Bag/TreasureUpgradeEffectPopup")]
public sealed class TreasureUpgradeEffectPopup : UIAutoCommitBehaviour
{
    const float change = 1;

    static TreasureUpgradeEffectPopup? mInstance;

    [Child("TreasureBodyRender")] UITreasureBodyRender mTreasureBodyRender;
    [Child("TreasureBodyRender/Body")] Picture mBody;
    [Child("Front/Quality")] Sprite mQuality;
    [Child("Front/QualityBg")] SceneObject mQualityBg;
    [Child("Front/SucceedTips")] SceneObject mSucceedTips;
    [Child("Tips")] SceneObject mTips;

    TreasureValue mBaseData = new();
    TreasureValue mOldTreasure = new();
    bool mCanClose;

    public EventHandler? CloseHandler { private get; set; }

    /// <summary>An open one goes on with what it shows.</summary>
    public static void Show(TreasureValue oldTreasure, TreasureValue data, EventHandler? closeHandler, SceneObject parent)
    {
        // Close leaves mInstance set, so Live has to tell whether it still exists.
        if (mInstance.Live() is not null)
            return;
        mInstance = AssetManager.Instace.LoadAtModule("TreasureUpgradeEffectPopup", ModuleName.Bag)?.Make(parent, "TreasureUpgradeEffectPopup").Get<TreasureUpgradeEffectPopup>();
        if (mInstance is null)
            return;
        (mInstance.mOldTreasure, mInstance.mBaseData, mInstance.CloseHandler) = (oldTreasure, data, closeHandler);
        // Only after the fields are filled, as CommitData reads both treasures.
        mInstance.InvalidNow();
    }

    protected override void CommitData()
    {
        const float shown = 0.9f;
        mTreasureBodyRender.Data = mOldTreasure;
        mTips.Active = false;
        ShowTier(mOldTreasure);
        Grow.Begin(mSucceedTips, 0.3f, new Vector2(1.4f));
        var fade = Fade.Begin(mSucceedTips, 0.3f, 0);
        // The text stands for 0.9 and fades for 0.3, so the change begins at about 1.2.
        fade.Delay = shown;
        fade.Ended.AddOnce(ShowChange);
    }

    void ShowChange()
    {
        if (mOldTreasure.item_id != mBaseData.item_id)
            ChangePicture();
        // The first badge worth showing doesn't wait for the plain one to go.
        var away = mOldTreasure.evolve_lv > 0 ? change : 0;
        Grow.Begin(mQuality.Object, away, new Vector2(2));
        // The badge is exchanged at the moment when it is invisible, then shrinks back to its size
        // while it appears.
        Fade.Begin(mQuality.Object, away, 0).Ended.AddOnce(() =>
        {
            ShowTier(mBaseData);
            Grow.Begin(mQuality.Object, change, Vector2.One);
            // The hint and the permission to close come together, once the new badge is fully
            // there.
            Fade.Begin(mQuality.Object, change, 1).Ended.AddOnce(() => mCanClose = mTips.Active = true);
        });
    }

    void ShowTier(TreasureValue treasure)
    {
        mQuality.Picture = $"evolve_{treasure.evolve_lv}";
        mQualityBg.Active = treasure.evolve_lv > 0;
    }

    void ChangePicture()
    {
        // They stay in it, and the store may know them by its former sockets.
        ModelManager.GetModel<GlobalModel>().UpdateTreasureStone();
        Grow.Begin(mBody.Object, 0.8f, new Vector2(2));
        Fade.Begin(mBody.Object, change, 0).Ended.AddOnce(() =>
        {
            // Swapped while the body is faded out, so the jump from one picture to the other isn't
            // seen.
            mTreasureBodyRender.Data = mBaseData;
            Grow.Begin(mBody.Object, 0.6f, Vector2.One).Ease = Easing.In;
            Fade.Begin(mBody.Object, change, 1);
        });
    }

    public void OnClickClose()
    {
        if (mCanClose)
            Close();
    }

    public void Close()
    {
        var handler = CloseHandler;
        // Cleared before the call, so that a second Close can't tell the caller twice.
        CloseHandler = null;
        Object.Destroy();
        handler?.Invoke(null);
    }
}
