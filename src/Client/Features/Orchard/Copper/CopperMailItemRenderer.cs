/*
 * Fills one row of a list of fight reports from its record. A moreType of 0 shows the report, any
 * other value the row that asks for more, so the two are never seen together.
 */
namespace Sixfold;

/// <summary>A report, or the row that loads more of them.</summary>
[ForScripts]
[OnTemplate("Copper/CopperMailItemRenderer")]
public class CopperMailItemRenderer : Cell<CopperMailVO>
{
    public const string ITEM_CLICK = "ClickBattleKey";

    [Child("Mail")] SceneObject mMail;
    [Child("Mail/InfoLabel")] Label mText;
    [Child("Mail/DesLabel")] Label mTitle;
    [Child("Mail/DayLabel")] Label mDay;
    [Child("Mail/LookBtn")] SceneObject mLook;
    [Child("MoreType")] protected SceneObject mMoreType;

    protected override void Show(CopperMailVO report)
    {
        mMoreType.Active = report.moreType != 0;
        mMail.Active = report.moreType == 0;
        mText.Text = report.text;
        mTitle.Text = report.mtitle;
        mDay.Text = report.time_str;
        mLook.Active = !string.IsNullOrEmpty(report.battle_key);
    }

    public void OnLook() => eventHandler?.Invoke(ITEM_CLICK, Record);

    /// <summary>
    /// The row raises the event even where the look button is hidden, so a listener can get a
    /// record whose battle_key is empty.
    /// </summary>
    protected override void OnClick() => OnLook();
}
