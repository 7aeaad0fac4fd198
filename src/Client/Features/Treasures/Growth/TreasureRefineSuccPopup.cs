/*
 * Shows the outcome of one refining. Show opens the popup, stores the treasure and asks for a
 * redraw; CommitData then draws the card and writes two columns from the same table row, one for
 * the step before and one for the step reached. The treasure must already carry its new refine
 * count, since the earlier state is worked out by taking one off.
 */
namespace Sixfold;

/// <summary>What refining has come to: the card flies in, and numbers stand beside what they were.</summary>
[ForScripts]
[OnTemplate("Controls/TreasureRefineSuccPopup")]
public sealed class TreasureRefineSuccPopup : SinglePopup<TreasureRefineSuccPopup>
{
    [Child("Light/TreasureBodyRender")] UITreasureBodyRender mBodyRender;
    [Child("Light/RefineSuccess")] Sprite mRefineSuccess;
    [Child("Attribute/Refine")] Label mRefine;
    [Child("Attribute/Source")] Label mSourceAttribute;
    [Child("Attribute/Target")] Label mTargetAttribute;

    TreasureValue? mData;

    protected override bool IsModal => false;

    public static void Show(TreasureValue value)
    {
        if (OpenOne() is not { } popup)
            return;
        popup.mData = value;
        popup.InvalidNow();
    }

    /// <summary>Lets light break over the whole picture. Nothing can be touched until it is gone.</summary>
    public static void ShowEffect(Action onFinish) => HeroReliveSuccPopup.ShowEffect(onFinish, null);

    protected override void CommitData()
    {
        if (mData is not { } treasure)
            return;
        mBodyRender.Data = treasure;
        mRefine.Text = $"精炼等级: {treasure.refine}";
        // With refine at 3 the left column shows two steps of bonus and the right one three.
        mSourceAttribute.Text = RefinedText(treasure, treasure.refine - 1, ColorConfig.OrangeString);
        mTargetAttribute.Text = RefinedText(treasure, treasure.refine, ColorConfig.GreenString);
        Celebration.Fall(mBodyRender.Object, mRefineSuccess.Object);
    }

    /// <summary>
    /// A row gives a bonus id and its value for one step, so a value of 20 at step 3 is written
    /// from 60. Rows without a known cell become empty text and are dropped, which leaves no blank
    /// lines.
    /// </summary>
    static string RefinedText(TreasureValue treasure, int step, string colour) =>
        string.Join('\n', TableText.Rows(XmlModel.Get<XmlItemTreasure>(treasure.item_id)?.refine_attr)
            .Select(bonus => bonus is [var id, var value, ..] && XmlModel.Get<XmlNumericBaseCell>((int)id) is { } cell ? $"[00ffff]{cell.display}: {colour}{cell.WriteStored(value * step)}" : "")
            .Where(static line => line.Length > 0));
}
