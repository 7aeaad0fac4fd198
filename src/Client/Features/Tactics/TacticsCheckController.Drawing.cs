/*
 * Draws the tactic held in mData in one of three states: composed, next to be composed, or not yet
 * within reach. CommitData works out the state once and hands it to the Show methods, which fill
 * the scroll count, the condition and the composing panel. It also stores the tactic as the
 * model's SelectTactics. Labels get their text before flags and icons are placed, because those
 * positions come from the printed width.
 */
namespace Sixfold;

public sealed partial class TacticsCheckController
{
    /// <summary>The tips stand above the panel in which the next tactic is composed.</summary>
    static readonly (float First, float Second) plainTips = (100, 60);
    static readonly (float First, float Second) raisedTips = (278, 318);

    /// <summary>From the beginning of the line to the gap that is left for the scroll.</summary>
    const int gapInTips = 180;

    protected override void CommitData()
    {
        if (mData is not TacticsValue tactics || XmlModel.Get<XmlFormation>(tactics.fid) is not { } row)
            return;
        mName.WriteName(row.name, row.quality);
        mModel.SelectTactics = tactics;
        mActiveIcon.Active = tactics.is_on == 1;
        var isComposed = tactics.combine != 0;
        mActive.Object.Active = isComposed && tactics.is_on == 0;
        mFragmentTips.Object.Active = !isComposed;
        mMotto.Text = isComposed ? row.desc : "";
        // GetNextCombineTactics follows the highest next_formation among the composed tactics, so
        // at most one tactic passes here.
        var isNext = !isComposed && tactics == mModel.GetNextCombineTactics();
        mCompose.Active = isNext;
        (mTips.Object.Y, mTips2.Object.Y) = isNext ? raisedTips : plainTips;
        mTips.Text = isComposed ? "点击阵法可以查看具体阵法属性" : $"[ffff00]激活后阵法等级上限提升至{row.lv_limit}级";
        var owned = mGlobalModel.GetTacticsFragmentByID(row.fragment_id)?.num ?? 0;
        if (!isComposed)
            ShowFragments(row, owned);
        var isUnlocked = TacticsHelper.IsUnlocked(row);
        // A composed tactic shows no condition, nor does the next one once it is unlocked; a later
        // one names its predecessor even when isUnlocked is true.
        ShowCondition(isComposed || (isNext && isUnlocked) ? null : XmlModel.Get<XmlFormation>(row.open_limit), isUnlocked, isNext);
        if (isNext)
            ShowCompose(row, owned, isUnlocked);
    }

    void ShowFragments(XmlFormation row, long owned)
    {
        mFragmentTips.Text = $"{CostText.Colour(owned >= row.fragment_nums)}进化所需材料:          {owned}/{row.fragment_nums}";
        mFragmentIcon.Picture = XmlModel.Get<XmlFormationFragment>(row.fragment_id)?.fargment_pic ?? "";
        Mark(mFragmentTips, mFragmentFlag, owned >= row.fragment_nums);
        // Counts from the middle of the label: a text 300 wide begins at -150, so the icon goes to
        // 180 - 150 = 30.
        mFragmentIcon.Object.X = gapInTips - mFragmentTips.PrintedSize.X / 2;
    }

    /// <param name="before">The tactic that must have been learnt to its end.</param>
    void ShowCondition(XmlFormation? before, bool isMet, bool isNext)
    {
        mComposeTips.Object.Active = before is not null;
        if (before is null)
            return;
        mComposeTips.Text = CostText.Colour(isMet) + before.name + (isNext ? $"达到{before.max_level}级后才能激活" : "激活后可解锁");
        Mark(mComposeTips, mComposeFlag, isMet);
    }

    /// <summary>
    /// The text must be set before, since its printed width places the flag: 300 wide with a flag
    /// of 40 gives -150 - 40 = -190.
    /// </summary>
    static void Mark(Label label, Sprite flag, bool isMet)
    {
        flag.Picture = isMet ? "imgTrue" : "imgFalse";
        flag.Object.X = -label.PrintedSize.X / 2 - flag.Width;
    }

    void ShowCompose(XmlFormation row, long owned, bool isUnlocked)
    {
        mComposeIcon.Picture = row.head_icon;
        mComposeFragment.Data = new TacticsFragmentValue { item_id = row.fragment_id, compose_id = row.id, num = owned };
        mFragmentNumber.Text = CostText.Of(owned, row.fragment_nums);
        mConfirm.Usable = owned >= row.fragment_nums && isUnlocked;
    }
}
