namespace Sixfold;

/// <summary>What the last day brings. Its data is the row of that day.</summary>
public sealed class FeastAwardView : UIScriptBehaviour
{
    /// <summary>The login that brings something as good.</summary>
    const int bestLogin = 2;

    [Child("Popup/Grid")] Grid mGrid;
    [Child("Popup/GoSign")] Button mBtnGoSign;

    protected override void CommitData()
    {
        if (Data is XmlSeven day)
            RewardCells.Fill(mGrid, RewardCells.ByKind(ResourceValue.ParseAll(day.id6)));
        if (ModelManager.GetModel<ServiceGiftModel>().ServiceGifts.Exists(static gift => gift is { day: bestLogin, flag: LevelGiftController.Taken }))
            mBtnGoSign.Refuse(ButtonState.Claimed);
    }

    public void OnClose() => Object.Active = false;

    /// <summary>The gifts for the first logins.</summary>
    public void OnClickGoSign() => ModuleGate.Open(ModuleName.ServiceGift);
}
