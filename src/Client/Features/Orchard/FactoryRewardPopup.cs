namespace Sixfold;

/// <summary>What a tree has brought: either to the player who has left it, or what waits for him since he was robbed.</summary>
[ForScripts]
[OnTemplate("Factory/FactoryRewardPopup")]
public sealed class FactoryRewardPopup : SinglePopup<FactoryRewardPopup>
{
    /// <summary>What the player has already, and what he still has to collect.</summary>
    public const int Received = 1;
    public const int Waiting = 2;

    const float shortWindow = 300;

    [Child("Background")] Sprite mBackground;
    [Child("Background/Close")] SceneObject mClose;
    [Child("Background/Title")] SceneObject mTitle;
    [Child("Desc")] Label mDesc;
    [Child("Center/Resource")] UIAddSpriteAtLabel mSilver;
    [Child("Center/Resource/Label")] UIAddSpriteAtLabel mPeaches;
    [Child("Center/Time")] Label mTime;
    [Child("Center/TimeAdd")] Label mTimeAdd;
    [Child("Center/Lost")] Label mLost;
    [Child("Center")] SceneObject mCenter;
    [Child("Confirm")] Button mConfirm;

    object? mData;
    int mType = Received;
    TypeEventHandler? mHandler;

    /// <param name="record">An <see cref="OccupFactoryBattleValue"/>, or the list whose basket waits.</param>
    /// <param name="handler">Hears "OnClickGetReward" with the record, and "OnClickClose".</param>
    public static void Show(object record, int type, TypeEventHandler? handler)
    {
        if (OpenOne() is not { } popup)
            return;
        (popup.mData, popup.mType, popup.mHandler) = (record, type, handler);
        popup.InvalidNow();
    }

    protected override void CommitData()
    {
        mConfirm.Text = mType == Received ? "确定" : "领取";
        if (mData is OpenFactoryInfoListValue { bag: { } basket })
            ShowBasket(basket);
        else if (mData is OccupFactoryBattleValue harvest)
            ShowHarvest(harvest);
    }

    /// <summary>It has to be taken: there is no other way out.</summary>
    void ShowBasket(FactoryBagValue basket)
    {
        mClose.Active = false;
        ShowGoods(basket.silver, basket.exp);
        mDesc.Text = basket.msg;
        mTime.Text = TimeHelper.GetString(basket.ctime);
        var rows = XmlModel.GetAll<XmlFactoryTimeAdd>();
        var bonus = rows.FindLast(row => row.time <= basket.ctime);
        mTimeAdd.Text = bonus is null ? "无" : StringHelper.Percent(StringHelper.Part(bonus.add)) + (bonus == rows[^1] ? "（满）" : "");
        mLost.Text = StringHelper.Percent(StringHelper.Part(basket.sad));
    }

    void ShowHarvest(OccupFactoryBattleValue harvest)
    {
        ShowGoods(harvest.silver, harvest.exp);
        foreach (var line in new[] { mDesc, mTime, mTimeAdd, mLost })
            line.Object.Active = false;
        var lower = (mBackground.Height - shortWindow) / 2;
        mBackground.Height = shortWindow;
        foreach (var part in new[] { mTitle, mClose })
            part.Y -= lower;
        mConfirm.Object.Y += lower;
        mCenter.Y = 0;
    }

    void ShowGoods(int silver, int peaches)
    {
        mSilver.Write($"{IconCode.OfResource(MajorType.Silver)}  {StringHelper.Short(silver)}");
        mPeaches.Write($"{IconCode.OfResource(MajorType.Peach)}  {StringHelper.Short(peaches)}");
    }

    public void OnClickConfirm()
    {
        if (mType == Received)
            Close();
        else
            mHandler?.Invoke("OnClickGetReward", mData);
    }

    public void OnClickClose() => Close();

    protected override void OnClosed() => mHandler?.Invoke("OnClickClose", null);
}
