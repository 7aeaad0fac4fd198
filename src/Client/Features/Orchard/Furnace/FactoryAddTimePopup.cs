/*
 * Offers two ways to lengthen the furnace's burning and shows what is left of it. The popup
 * changes nothing itself: a click sends a request through the model, the furnace page hears the
 * success, asks for the furnace again and hands the new value to this popup, which CommitData then
 * draws.
 */
namespace Sixfold;

/// <summary>Lets the furnace burn longer: now and then for nothing, or for charcoal.</summary>
[ForScripts]
[OnTemplate("Factory/FactoryAddTimePopup")]
public sealed class FactoryAddTimePopup : OrchardPopup<FactoryAddTimePopup, OpenFactoryWorkInfoValue>
{
    const int hour = 3600;
    const int charcoal = 12169;
    const int price = 500;

    [Child("Center/Timer")] Countdown mTimer;
    [Child("Center/Vip")] Label mVip;
    [Child("Center/TimeMax")] Label mTimeMax;
    [Child("Bottom/Special/Cost")] UIAddSpriteAtLabel mCost;
    [Child("Bottom/Special/Has")] UIAddSpriteAtLabel mHas;
    [Child("Bottom/Normal")] Button mNormal;
    [Child("Bottom/Normal/CoolTime")] Countdown mCoolTime;

    readonly FactoryModel mModel = ModelManager.GetModel<FactoryModel>();

    protected override void CommitData()
    {
        var user = GlobalModel.GetUser();
        mVip.Text = $"{user.vip_lv}";
        // Seconds become hours: 28800 / 3600 gives 8. Without a row for the VIP level the number
        // is left blank.
        mTimeMax.Text = $"{XmlModel.Get<XmlVip>(user.vip_lv)?.factory_time / hour}小时";
        mTimer.Begin(mData.ctime, $"生产持续时间: {ColorConfig.BlueString}{{0}}");
        // A furnace that is out has ctime 0, and its timer is hidden.
        mTimer.Object.Active = mData.ctime > 0;
        ShowRest(mData.cold_time);
        mCost.Write($"消耗:  {IconCode.OfItem(charcoal)} 1个或  {IconCode.OfResource(MajorType.Gold)} {price}");
        mHas.Write($"拥有{XmlModel.Get<XmlItemDirect>(charcoal)?.name}:  {IconCode.OfItem(charcoal)} {ModelManager.GetModel<GlobalModel>().GetDirectCountByID(charcoal)}个");
    }

    /// <summary>The button says why not, but it still asks.</summary>
    void ShowRest(int seconds)
    {
        mNormal.IsDim = seconds > 0;
        mCoolTime.Object.Active = seconds > 0;
        // When the countdown ends, ShowRest(0) brightens the button and hides the timer without
        // asking the server.
        mCoolTime.Begin(seconds, $"冷却时间: {CostText.Red}{{0}}", () => ShowRest(0));
    }

    public void OnClickNormal() => mModel.DoOverFactoryTime(FactoryModel.ForNothing, FactoryModel.Lengthen);

    /// <summary>
    /// This way costs charcoal or gold, so the request goes out only after the player has
    /// confirmed.
    /// </summary>
    public void OnClickSpecial() => Alert.Ask("是否确认使用特殊延长", () => mModel.DoOverFactoryTime(FactoryModel.ForCharcoal, FactoryModel.Lengthen), "提示");

    public void OnClickClose() => Close();
}
