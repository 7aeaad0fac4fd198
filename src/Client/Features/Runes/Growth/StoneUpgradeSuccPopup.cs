/*
 * Sets a stone before an upgrade beside the same stone after it, with both levels and both main
 * attributes. Show opens the popup, hands over the two states and then has it drawn, since
 * CommitData draws nothing while either is missing.
 */
namespace Sixfold;

/// <summary>A stone has come so far that another line can be washed.</summary>
[ForScripts]
[OnTemplate("Stone/StoneUpgradeSuccPopup")]
public sealed class StoneUpgradeSuccPopup : SinglePopup<StoneUpgradeSuccPopup>
{
    [Child("IconRender")] UIStoneIconRender mStoneRender;
    [Child("Attribute/SourceAttribute")] Label mSourceAttribute;
    [Child("Attribute/TargetAttribute")] Label mTargetAttribute;
    [Child("LvArrow/LevelL")] Label mLvL;
    [Child("LvArrow/LeveB")] Label mLvB;
    [Child("Line")] Label mLine;

    public StoneValue? OldData { get; set; }

    public StoneValue? NewData { get; set; }

    public static void Show(StoneValue oldData, StoneValue newData)
    {
        // When no popup can be opened, the message is left out and the caller goes on.
        if (OpenOne() is not { } popup)
            return;
        (popup.OldData, popup.NewData) = (oldData, newData);
        popup.InvalidNow();
    }

    /// <summary>Lets light break over the whole picture. Nothing can be touched until it is gone.</summary>
    public static void ShowEffect(Action onFinish, SceneObject? pos) => HeroReliveSuccPopup.ShowEffect(onFinish, pos);

    protected override void CommitData()
    {
        if (OldData is not { } before || NewData is not { } stone)
            return;
        mStoneRender.Data = stone;
        (mLvL.Text, mLvB.Text) = ($"Lv.{before.level}", $"Lv.{stone.level}");
        (mSourceAttribute.Text, mTargetAttribute.Text) = (StoneText.MainOf(before) ?? "", StoneText.MainOf(stone) ?? "");
        // The number of open lines doubles as the number of the newest one. A stone that goes from
        // one open line to three in one upgrade is told only of the third.
        mLine.Text = $"第{StoneRules.OpenLines(stone.level)}条副属性可以洗练了";
    }
}
