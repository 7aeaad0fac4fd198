/*
 * Describes one place in a popup and offers what the player may do there: occupy it, extend his
 * time or give it up. Setting Data runs CommitData, which combines the place with the settings of
 * its kind and region and then chooses the buttons. The buttons send requests through CopperModel
 * and change nothing here; CopperController hides the panel or hands it a new record when the
 * model reports back.
 */
namespace Sixfold;

/// <summary>What a place yields and costs, and what the player can do with it.</summary>
[ForScripts]
[OnTemplate("Copper/CopperModule", "CopperInfo")]
public sealed class CopperInfoPanelController : DataView<CopperPageInfoVO>
{
    const int copperRegion = 3;
    /// <summary>
    /// The extension button disappears once overtime reaches this number.
    /// </summary>
    const int mostExtensions = 2;

    [Child("Popup/Tittle/Label")] Label mTittle;
    [Child("Popup/Desc/Label")] Label mLblDesc;
    [Child("Popup/Grid/Output")] Label mOutput;
    [Child("Popup/Grid/Income")] Label mIncome;
    [Child("Popup/Grid/Time")] Countdown mTime;
    [Child("Popup/Grid/Holder")] Label mHolder;
    [Child("Popup/GridBtn")] Grid mGridBtn;
    [Child("Popup/GridBtn/BtnNormal")] Button mBtnNormal;
    [Child("Popup/GridBtn/BtnSpecial")] Button mBtnSpecial;
    [Child("Popup/GridBtn/BtnSpecial/Price")] PriceTag mPrice;
    [Child("Popup/GridBtn/BtnCancel")] Button mBtnCancel;

    readonly CopperModel mModel = ModelManager.GetModel<CopperModel>();

    /// <summary>
    /// Built from mData at each use, also inside the confirmations, so it names the place shown at
    /// the moment the player agrees. A record must have been set.
    /// </summary>
    ASObject Place => new() { ["region_id"] = mData!.region_id, ["page_id"] = mData.page_id, ["page_pos"] = mData.page_pos };

    protected override void CommitData()
    {
        // Without a record, or with a kind that has no settings, the panel keeps its former
        // contents.
        if (mData is not { } place || XmlModel.Get<XmlPeento>(place.type) is not { } kind)
            return;
        mTittle.Text = kind.info;
        mOutput.Text = $"[00ff00]{kind.base_output}";
        // The copper region counts a single period; elsewhere each extension adds one, so an
        // overtime of 1 gives 2.
        var times = place.region_id == copperRegion ? 1 : place.overtime + 1;
        // With base_output 100, base_time 8 and 2 periods: 100 / 2.5 * 8 = 320, times 2 and 60
        // gives 38400, shown for 16 hours. Dividing by 2.5 keeps fractions.
        var income = times * (kind.base_output / 2.5 * kind.base_time) * 60;
        mIncome.Text = $"[FF8A00]占领{times * kind.base_time}小时[00ff00]预计获得[ffff00]{TypeHelper.ToString(income)}[00ff00]铜币";
        // The countdown takes a duration, so the server time is subtracted from the end: 1300 at
        // 1100 leaves 200.
        mTime.Begin(place.ends - TimeHelper.ServerTime, "[00ff00]{0}", mModel.AskAgain);
        mHolder.Text = (place.level > 0 ? $"[ffff00]Lv.{place.level}[-] " : "") + Label.LiteralLine(place.nickname);
        mLblDesc.Text = Describe(place.region_id);
        ShowButtons(place);
    }

    /// <summary>Other costs than endurance are called as they are.</summary>
    static string Describe(int region)
    {
        if (XmlModel.Get<XmlPeentoPage>(region) is not { } row)
            return "";
        // Endurance opens the sentence and counts as 0 if the region doesn't list it; the loop
        // adds the other costs from special_consume.
        var costs = ResourceValue.ParseAll(row.gold_consume);
        var text = (region == copperRegion ? "铜币区域" : "") + $"占领工厂会消耗[6ecefd]{costs.Find(static cost => cost.id == MajorType.Endurace)?.num ?? 0}点耐力[-]";
        foreach (var robbing in ResourceValue.ParseAll(row.special_consume).Where(static cost => cost.id != MajorType.Endurace))
        {
            // special_consume holds full prices, so the extra is the difference: 250 normally and
            // 300 at the special time show as 50 more. A resource missing from gold_consume has a
            // normal price of 0.
            var (name, plain) = (XmlModel.Get<XmlResourceBaseCell>(robbing.id)?.name, costs.Find(cost => cost.id == robbing.id)?.num ?? 0);
            text += $"和[ffff00]{plain}{name}[-]\n[00ff00]每天{row.special_time}抢夺工厂需要额外花费[ffff00]{robbing.num - plain}{name}";
        }

        return text;
    }

    void ShowButtons(CopperPageInfoVO place)
    {
        // The holder's id decides: an own place can be extended or given up, any other, free or
        // held, can be occupied.
        var isOwn = place.cuser_id == GlobalModel.GetUser().id;
        mBtnNormal.Object.Active = !isOwn;
        mBtnSpecial.Object.Active = isOwn && place.overtime < mostExtensions;
        mBtnCancel.Object.Active = isOwn;
        mPrice.Show(ResourceValue.Silver(place.gold));
        // Comes after the buttons are switched on or off, so that the grid arranges the ones now
        // visible.
        mGridBtn.Place();
    }

    public void OnNormal() => mModel.DoOccupPeentoPosRequest(Place);

    public void OnSpecial() => Alert.Ask($"确定花费[ffff00]{mData!.gold}铜币[-]延长[00ff00]8小时[-]的占领时间吗？", () => mModel.DoOverPeentoTimeRequest(Place));

    public void OnCancel() => Alert.Ask("确定要放弃该工厂吗？", () => mModel.DoDropPeentoTreeRequest(Place), "提示");

    public void OnClickClose() => Object.Active = false;
}
