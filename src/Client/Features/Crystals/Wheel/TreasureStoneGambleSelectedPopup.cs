namespace Sixfold;

/// <summary>Which crystals go onto the wheel together: those with one star to four.</summary>
[ForScripts]
[OnTemplate("TreasureStone/TreasureStoneGambleSelectedPopup")]
public sealed class TreasureStoneGambleSelectedPopup : SinglePopup<TreasureStoneGambleSelectedPopup>
{
    [Children("Center")] Toggle[] mToggles = [];

    TypeEventHandler? mHandler;
    int mStar;

    /// <param name="star">The one that is chosen at first.</param>
    /// <param name="handler">Hears "OnClickConfirm" with the star.</param>
    public static void Show(int star, TypeEventHandler? handler)
    {
        if (OpenOne() is not { } popup)
            return;
        (popup.mStar, popup.mHandler) = (star, handler);
        popup.InvalidNow();
    }

    protected override void OnStart()
    {
        for (var i = 0; i < mToggles.Length; i++)
        {
            var star = i + 1;
            mToggles[i].Changed.Add(toggle => mStar = toggle.IsOn ? star : mStar);
        }

        base.OnStart();
    }

    protected override void CommitData() => mToggles[Math.Clamp(mStar, 1, mToggles.Length) - 1].IsOn = true;

    public void OnConfirm()
    {
        var (handler, star) = (mHandler, mStar);
        Close();
        handler?.Invoke("OnClickConfirm", star);
    }
}
