/*
 * Shows the rewards of a gift and sends the chosen one with a count to BagModel. CommitData makes
 * the entries from the table row's preview and sizes the window; OnChange keeps the choice to one
 * reward. The count lives only in the text of mNum: the four buttons alter it through Change while
 * the batch switch is on, and OnSwitch puts it back to 1. OnConfirm reads choice and count, then
 * closes the window.
 */
using System.Globalization;

namespace Sixfold;

/// <summary>Lets the player choose what a gift shall be, and open several of the kind at once.</summary>
[ForScripts]
[OnTemplate("Bag/BagSelectRewardWindow")]
public sealed class BagSelectRewardWindowController : DataView<DirectValue>
{
    const int perPage = 4;
    const int low = 554;
    const int high = 713;

    /// <summary>What the head and the buttons take.</summary>
    const int around = 309;

    [Child("Background")] Sprite mBackground;
    [Child("Background/Top")] SceneObject mTop;
    [Child("Background/Bg2")] Sprite mListGround;
    [Child("Background/ScrollView")] Panel mPanel;
    [Child("Background/ScrollView/ListContent")] UIListLayoutTiled mListContent;
    [Child("Background/Bottom")] SceneObject mBottom;
    [Child("Background/Bottom/Batch/Switch")] Toggle mToggle;
    [Child("Background/Bottom/Batch/Num")] Label mNum;

    readonly ListCollection mRewards = new();

    long Owned => mData?.num ?? 0;

    /// <summary>
    /// Parsing throws on anything but a whole number, so the label in the template must begin with
    /// one and only plain digits may be written to it.
    /// </summary>
    int Count => int.Parse(mNum.Text, CultureInfo.InvariantCulture);

    protected override void OnStart()
    {
        mListContent.EventHandler = OnChange;
        mToggle.Changed.Add(OnSwitch);
        base.OnStart();
    }

    protected override void CommitData()
    {
        if (XmlModel.Get<XmlItemDirect>(mData?.item_id ?? 0) is not { } row)
            return;
        mRewards.Clear();
        // Count is read before the entry is added, so "a|b|c" gives inkey 0, 1 and 2. This place
        // is what the server gets, so the order of preview must be kept.
        foreach (var reward in row.preview.Split('|'))
            mRewards.Add(new BagSelectRewardItemValue { reward = reward, inkey = mRewards.Count });
        // Four rewards still get the low window; the fifth brings the high one.
        Layout(mRewards.Count > perPage ? high : low);
        mListContent.DataProvider = mRewards;
    }

    public void OnAddOne() => Change(Math.Min(Count + 1, Owned));

    /// <summary>
    /// With 30 on the label and 60 owned, 80 is cut to 60. The lower bound of 1 is kept in Change.
    /// </summary>
    public void OnAddMore() => Change(Math.Min(Count + 50, Owned));

    public void OnReduceOne() => Change(Count - 1);

    public void OnReduceMore() => Change(Count - 10);

    /// <summary>Head and foot keep their distance from the window's edges.</summary>
    void Layout(int height)
    {
        // For 713 the list gets 404, head and foot stand at 356 and -356, and the clipped area is
        // 388 high with its middle at -194. Whole-number division drops the half of 356.5; the
        // clip divides by 2f and keeps it.
        var list = height - around;
        mBackground.Height = height;
        mTop.Y = height / 2;
        mBottom.Y = -height / 2;
        mListGround.Height = list;
        mListGround.Object.Y = height / 2 - 84;
        mPanel.Object.Y = height / 2 - 92;
        mPanel.ClipHeight(list - 16, -(list - 16) / 2f);
    }

    /// <summary>One at a time; what stands there twice is the same.</summary>
    void OnChange(string type, object? data)
    {
        // Only an entry that has just been ticked counts; unticking changes nothing here.
        if (type != BagEventType.SELECT_REWARD || data is not BagSelectRewardItemValue { isSelected: true } chosen)
            return;
        foreach (BagSelectRewardItemValue entry in mRewards)
        {
            entry.isSelected = entry.reward == chosen.reward;
            mRewards.UpdateItem(entry);
        }
    }

    void OnSwitch()
    {
        if (mToggle.IsOn && Owned > 1)
            return;
        // Reached when the switch goes off or the stack has only one, so a larger number chosen
        // earlier cannot be sent with the switch off.
        mNum.Text = "1";
        if (!mToggle.IsOn)
            return;
        LabelAlert.Show("当前自选包只有1个，无法批量开启");
        // If this raises Changed again, the second run ends at the check above, and the message
        // appears once.
        mToggle.IsOn = false;
    }

    void Change(long count)
    {
        if (mToggle.IsOn)
            mNum.Text = Math.Max(count, 1).ToString(CultureInfo.InvariantCulture);
        else
            LabelAlert.Show("请先勾选[批量开启]选项");
    }

    public void OnConfirm()
    {
        // Equal rewards are ticked together, so the inkey of the last of them is sent.
        if (mRewards.Cast<BagSelectRewardItemValue>().LastOrDefault(static entry => entry.isSelected) is not { } chosen)
        {
            LabelAlert.Show("请先选择一样奖励");
            return;
        }

        // DoUseDirect drops the request if earlier ones for this stack are unanswered and too few
        // would be left; the window closes either way.
        ModelManager.GetModel<BagModel>().DoUseDirect(mData!.etid, Count, chosen.inkey);
        Close();
    }

    public void Close() => Object.Destroy();
}
