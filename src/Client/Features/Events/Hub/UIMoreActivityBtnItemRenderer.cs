/*
 * Draws an event's button and reports a tap on it. Size, box and red dot follow select and status
 * at each Show, so whoever changes those must have the cell updated.
 */
namespace Sixfold;

/// <summary>The button of an event, a <see cref="MoreActivityBtnValue"/>. Its picture says what it is.</summary>
[ForScripts]
[OnTemplate("MoreActivity/MoreActivityBtnItemRenderer")]
public sealed class UIMoreActivityBtnItemRenderer : Cell<MoreActivityBtnValue>
{
    const int size = 95;
    const int chosenSize = 90;

    [Child("ActivityIcon")] Sprite mActivityIcon;
    [Child("ActivityName")] Label mActivityName;
    [Child("ActivityBox")] Sprite mActivityBox;
    [Child("RedDot")] Sprite mRedDot;

    protected override void OnStart()
    {
        // Show doesn't write the name, so the template's text is cleared here.
        mActivityName.Text = "";
        base.OnStart();
    }

    protected override void Show(MoreActivityBtnValue button)
    {
        var isChosen = button.select == 1;
        mActivityIcon.Picture = button.activityIcon;
        mActivityIcon.Size = new Vector2(isChosen ? chosenSize : size);
        mActivityBox.Object.Active = isChosen;
        mRedDot.Object.Active = button.status == 1;
    }

    protected override void OnClick()
    {
        if (Record is not { } button)
            return;
        (button.select, button.status) = (1, 0);
        // The hub compares references to see whether this event is already open, so it must get
        // the record itself, not a copy.
        eventHandler?.Invoke(MoreActivityEventType.CLICK_ACTIVITY_BUTTON, button);
    }
}
