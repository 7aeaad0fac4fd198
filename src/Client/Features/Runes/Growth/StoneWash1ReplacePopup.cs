/*
 * Shows a line as it is kept beside what it would become with the waiting result of a wash. The
 * result is a difference that is added to the kept value. A gain offers to replace the line, a
 * loss offers to wash again. Both decisions go through Decide to the model. The opener sets Index,
 * WashType and the stone.
 */
using System.Globalization;

namespace Sixfold;

/// <summary>A line before and after a wash: to be kept, dropped, or washed again.</summary>
[ForScripts]
[OnTemplate("Stone/StoneWash1ReplacePopup")]
public sealed class StoneWash1ReplacePopup : UIScriptBehaviour
{
    [Child("Background/Attr1")] StoneLineView mBefore;
    [Child("Background/Attr2")] StoneLineView mAfter;
    [Child("Background/Replace")] Button mBtnReplace;
    [Child("Background/Continue")] Button mBtnContinue;
    [Child("Background/Continue/Cost")] StoneCost mCost;
    [Child("Background/Title/Close")] Button mClose;

    readonly StoneModel mModel = ModelManager.GetModel<StoneModel>();

    public int Index { get; set; }

    public int WashType { get; set; } = 1;

    protected override void CommitData()
    {
        if (mData is not StoneValue stone || StoneRules.ResultOf(stone, Index) is not { } result)
            return;
        // Index counts from 1. A missing list or an entry that is not there gives null, which is
        // shown as an empty line.
        var kept = stone.stone_add_data?.ElementAtOrDefault(Index - 1);
        // A result of exactly 0 counts as better, too.
        var isBetter = StoneText.ValueOf(result) >= 0;
        if (kept is null || !mBefore.Show(stone, kept, "[00ff00]"))
            mBefore.Show("空属性");
        // A kept 50 with a result of -8 shows 42. A kept 5 with the same result shows 0, since a
        // line does not fall below that.
        var value = Math.Max(StoneText.ValueOf(kept) + StoneText.ValueOf(result), 0);
        mAfter.Show(stone, new() { type = result.type, line = Index, value = value.ToString(CultureInfo.InvariantCulture) }, isBetter ? "[00ff00]" : CostText.Red);
        // After a loss the close button goes together with the replace button, and the button for
        // another wash takes their place.
        mBtnReplace.Object.Active = mClose.Object.Active = isBetter;
        mBtnContinue.Object.Active = !isBetter;
        var way = XmlModel.Get<XmlFushiWish>(WashType);
        mBtnContinue.Text = way?.type ?? "";
        mCost.Show(way);
    }

    public void OnReplace() => Decide(1);

    public void OnCancel() => Decide(0);

    public void OnClose() => PopupManager.RemovePopup(Object);

    /// <summary>
    /// 1 takes the result over, 0 drops it and leaves the line as it was. An Index below 1 names no
    /// line, so nothing is sent.
    /// </summary>
    void Decide(int keep)
    {
        if (Index < 1)
            LabelAlert.Show("属性替换异常，请联系GM");
        else if (mData is StoneValue stone)
            mModel.DoReplaceStoneWash(stone.etid, keep, Index);
    }

    public void OnContinue()
    {
        if (mData is not StoneValue stone || XmlModel.Get<XmlFushiWish>(WashType) is not { } way)
            return;
        AudioManager.GetInstance().PlaySound("xilian");
        mModel.DoWashStone(stone.etid, Index, WashType, way.time);
    }
}
