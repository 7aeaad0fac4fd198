/*
 * Draws one place of an orchard page, free or taken, and reports a tap on it with its record. Show
 * sets the texts first, then lets Place arrange them, and last starts or stops the clock. While a
 * tree is held, HoldClock calls ShowWeariness with the seconds since start_time.
 */
namespace Sixfold;

/// <summary>A tree, and who holds it.</summary>
[ForScripts]
[OnTemplate("Factory/FactoryItemRender")]
public sealed class UIFactoryItemRenderer : Cell<FactoryPageInfoValue>
{
    public const string ITEM_CLICK = "ClickCopperItem";

    const int line = 19;
    const int lines = 3;

    [Child("Item")] Sprite mItem;
    [Child("Bg")] Sprite mBg;
    [Child("Label/LabelName")] Label mLblName;
    [Child("Label/LabelLevel")] Label mLblLevel;
    [Child("Label/LabelFamily")] Label mLblFamily;
    [Child("Label/LabelTime")] Label mLblTime;
    [Child("Empty")] SceneObject mLblEmpty;
    [Child("Rate")] Label mLblRate;
    [Child] HoldClock mClock;

    protected override void Show(FactoryPageInfoValue tree)
    {
        var isTaken = tree.level > 0;
        mItem.Picture = $"copper_{XmlModel.Get<XmlFactory>(tree.ftype)?.quality ?? 1}{(isTaken ? "a" : "")}";
        mBg.Object.Active = isTaken;
        mLblEmpty.Active = !isTaken;
        mLblName.Text = (tree.isOwner ? ColorConfig.GreenString : ColorConfig.WhiteString) + Label.LiteralLine(tree.nickname);
        mLblLevel.Text = isTaken ? $"[ffff00]{tree.level}" : "";
        mLblFamily.Text = UserText.Guild(tree.family_name, "[ffff00]");
        mLblRate.Text = tree.buffid switch { 0 => "", 1 => ColorConfig.RedString + "-50%", _ => ColorConfig.GreenString + "200%" };
        mLblRate.Object.Active = tree.buffid != 0;
        Place(string.IsNullOrEmpty(tree.family_name) ? lines - 1 : lines);
        // Must come before Begin, which calls ShowWeariness at once; emptied afterwards, the label
        // would stay blank until the next second.
        mLblTime.Text = "";
        // A free tree needs Stop, or the clock of the one shown before would go on writing here.
        if (isTaken && tree.start_time > 0)
            mClock.Begin(tree.start_time, ShowWeariness);
        else
            mClock.Stop();
    }

    /// <summary>What is below the name moves up where there is no guild.</summary>
    void Place(int shown)
    {
        // Measures the printed texts, so both must be set by now. An empty level takes no room,
        // and the name is centred alone.
        HolderLabels.Centre(mLblLevel, mLblName);
        // With a guild, three lines put the time 38 below the name and make the background 66
        // high; without one it is 19 and 47.
        mLblTime.Object.Y = mLblName.Object.Y - ((shown - 1) * line);
        mBg.Height = (shown * line) + 9;
    }

    void ShowWeariness(long held) => mLblTime.Text = Weariness.After(held) is { } row
        ? $"削减战力: {ColorConfig.GetColorStr(row.color)}{StringHelper.Percent(StringHelper.Part(row.loss))}[-]" : "削减战力: 0%";

    protected override void OnClick() => eventHandler?.Invoke(ITEM_CLICK, Record);
}
