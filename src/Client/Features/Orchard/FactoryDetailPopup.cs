/*
 * Shows one tree in a popup and offers what the player can do with it: pick it, take it from its
 * holder or occupy it. Show stores the detail and redraws, and CommitData fills the sections from
 * it. IsTaken and IsOwn decide nearly all of what is seen. A clock calls ShowTime while a tree is
 * held, and a countdown runs while an effect lasts. Confirming only sends the request;
 * FactoryBattleAreaController closes the popup when the answer comes.
 */
namespace Sixfold;

/// <summary>One tree: what it bears, who holds it and how tired he is, and what the player can do.</summary>
[ForScripts]
[OnTemplate("Factory/FactoryDetailPopup")]
public sealed class FactoryDetailPopup : SinglePopup<FactoryDetailPopup>
{
    /// <summary>
    /// In seconds, like the time that the clock reports.
    /// </summary>
    const int day = 86400;

    [Child("Background/Title/Label")] Label mLblTitle;
    [Child("Item")] Sprite mItem;
    [Child("Detail/Output")] UIAddSpriteAtLabel mLblOutput;
    [Child("Detail/Output/Label")] UIAddSpriteAtLabel mLblSecondOutput;
    [Child("Detail/Special")] Countdown mSpecial;
    [Child("Detail/Owner")] Label mLblOwner;
    [Child("Detail/Time")] Label mLblTime;
    [Child("Detail/Power")] Label mLblPower;
    [Child("Detail/Resource")] UIAddSpriteAtLabel mLblResource;
    [Child("Detail/Resource/Label")] UIAddSpriteAtLabel mLblPeaches;
    [Child("Detail/Resource/TimeAdd")] Label mLblTimeAdd;
    [Child("Detail/Tips")] SceneObject mLblTips;
    [Child("Detail/Free")] SceneObject mFree;
    [Child("Cost")] Label mLblCost;
    [Child("Tips")] SceneObject mLblBattleTips;
    [Child("Confirm")] Button mBtnConfirm;
    [Child] HoldClock mClock;

    readonly FactoryModel mFactoryModel = ModelManager.GetModel<FactoryModel>();

    CheckFactoryPosInfoValue mData;

    FactoryPageInfoValue Tree => mData.pageinfo;

    bool IsTaken => Tree.accountid.Length > 0;

    /// <summary>
    /// Without a kept list there is no account to compare with, and the tree counts as somebody
    /// else's.
    /// </summary>
    bool IsOwn => IsTaken && Tree.accountid == mFactoryModel.OpenFactoryInfoListValue?.accountid;

    public static void Show(CheckFactoryPosInfoValue detail)
    {
        // If no popup could be opened the detail is dropped.
        if (OpenOne() is not { } popup)
            return;
        // The detail has to be set before the redraw, as CommitData reads the tree from it.
        popup.mData = detail;
        popup.InvalidNow();
    }

    protected override void CommitData()
    {
        var row = XmlModel.Get<XmlFactory>(Tree.ftype);
        // The last page holds the abandoned trees, so this depends on the totalpage of the kept
        // list.
        var isAbandoned = mData.page_id == mFactoryModel.OpenFactoryInfoListValue?.totalpage;
        mLblTitle.Text = isAbandoned ? "废弃桃园" : row?.name ?? "";
        // A held tree has an "a" behind its quality: quality 3 gives copper_3a when taken and
        // copper_3 when free. An unknown kind is drawn as quality 1.
        mItem.Picture = $"copper_{row?.quality ?? 1}{(IsTaken ? "a" : "")}";
        mLblTips.Active = isAbandoned && !IsTaken;
        mFree.Active = !isAbandoned && !IsTaken;
        ShowOutput(row);
        ShowOwner();
        ShowSpecial();
        ShowAction();
    }

    void ShowOutput(XmlFactory? row)
    {
        var lines = ResourceValue.ParseAll(row?.OutputIn(mData.region_id)).ConvertAll(static output => $"{output.num}  {IconCode.OfResource(output.id)}  /小时");
        mLblOutput.Write(lines.FirstOrDefault() ?? "");
        // With a single output nothing is left after the skip, and the second label is cleared.
        mLblSecondOutput.Write(lines.Skip(1).LastOrDefault() ?? "");
    }

    void ShowOwner()
    {
        // The labels for the peaches and the added yield lie below mLblResource and are hidden
        // along with it.
        foreach (var label in (Component[])[mLblOwner, mLblTime, mLblPower, mLblResource])
            label.Object.Active = IsTaken;
        if (!IsTaken)
        {
            // A clock left running would go on calling ShowTime for a tree that nobody holds.
            mClock.Stop();
            return;
        }

        mLblOwner.Text = $"{ColorConfig.YellowString}Lv.{Tree.level}[-] {UserText.Guild(Tree.family_name, ColorConfig.OrangeString)} {Label.LiteralLine(Tree.nickname)}\n[00FF00]{Util.Uid(Tree.accountid)}服[-]";
        mLblResource.Write($"{IconCode.OfResource(MajorType.Silver)}   {Tree.psilver}");
        mLblPeaches.Write($"{IconCode.OfResource(MajorType.Peach)}   {Tree.pexp}");
        mClock.Begin(Tree.start_time, ShowTime);
    }

    /// <summary>Nothing more grows after a day.</summary>
    void ShowTime(long held)
    {
        mLblTime.Text = TimeHelper.GetString(held) + (held >= day ? "   [FF0000]已停产[-]" : "");
        // The last row whose time has been reached counts, so the table must be sorted by rising
        // time.
        mLblTimeAdd.Text = $"(收益 +{StringHelper.Percent(StringHelper.Part(XmlModel.GetAll<XmlFactoryTimeAdd>().FindLast(row => row.time <= held)?.add))})";
        // Null means that the holder isn't tired yet, and his full power is shown.
        if (Weariness.After(held) is not { } weariness)
        {
            mLblPower.Text = StringHelper.FormatNumber(Tree.power);
            return;
        }

        // The loss is a part of one: at 0.1 a power of 1000 is shown as 900. The last row of the
        // table, the heaviest loss, is written in red.
        var loss = StringHelper.Part(weariness.loss);
        var colour = weariness == XmlModel.GetAll<XmlFactoryOverload>()[^1] ? ColorConfig.RedString : ColorConfig.WhiteString;
        mLblPower.Text = $"{StringHelper.FormatNumber((long)(Tree.power * (1 - loss)))} (已削弱{colour}-{StringHelper.Percent(loss)}[-])";
    }

    void ShowSpecial()
    {
        // Both times come from the server, so the player's own clock doesn't matter: a be of 5000
        // at a nowtime of 4400 counts down from 600 seconds.
        var left = (int)(Tree.be - mData.nowtime);
        // A buffid of 1 halves the yield and any other but 0 doubles it. The doubled braces leave
        // {0} in the text, where the countdown puts its time.
        if (Tree.buffid == 0 || left <= 0)
            mSpecial.Stop("无");
        else
            mSpecial.Begin(left, $"产量{(Tree.buffid == 1 ? ColorConfig.RedString + "50%" : ColorConfig.GreenString + "200%")}[-](剩余:{{0}})", () => mSpecial.Stop("无"));
    }

    /// <summary>Who has outgrown a region takes no trees there.</summary>
    void ShowAction()
    {
        // Own has to be asked before taken, since a tree of the player's is taken, too.
        mBtnConfirm.Text = IsOwn ? "领取奖励" : IsTaken ? "抢夺" : "占领";
        mLblCost.Text = IsOwn ? "领取奖励后会自动放弃桃园，放弃后可再次占领"
            : IsTaken ? $"抢夺桃园会消耗{ColorConfig.BlueString}20耐力[-]" : $"占领桃园会消耗{ColorConfig.BlueString}10耐力[-]";
        // It still says why not.
        mBtnConfirm.IsDim = !IsOwn && mFactoryModel.OpenFactoryInfoListValue is { selfinfo.Count: > 0 };
        // An own tree can be picked in any region. Otherwise the tree's region must not lie below
        // the player's: in region 2 he gets the button for regions 2 and 3, but for region 1 the
        // tip in its place.
        mBtnConfirm.Object.Active = IsOwn || OrchardRegion.Of(GlobalModel.GetUser().level) <= mData.region_id;
        mLblBattleTips.Active = !mBtnConfirm.Object.Active;
    }

    public void OnClickClose() => Close();

    /// <summary>
    /// The holder who was shown goes along with the request, as an empty text for a free tree.
    /// </summary>
    public void OnClickConfirm()
    {
        if (IsOwn)
            mFactoryModel.DoDropFactory(Tree.region_id, Tree.page_id, Tree.page_pos);
        else
            mFactoryModel.DoOccupFactoryPos(Tree.region_id, Tree.page_id, Tree.page_pos, Tree.accountid);
    }
}
