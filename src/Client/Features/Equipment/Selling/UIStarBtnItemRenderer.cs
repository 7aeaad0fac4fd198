/*
 * Shows one quality as a button and, on a click, flips select in its record and reports
 * SELECT_STAR.
 */
namespace Sixfold;

/// <summary>Chooses everything of one quality.</summary>
[ForScripts]
[OnTemplate("Equip/StarBtnItemRenderer")]
public sealed class UIStarBtnItemRenderer : Cell<StarBtnValue>
{
    [Child("Select")] SceneObject Select;
    [Child("Label")] Label mBlueBtnLabel;

    protected override void OnClick()
    {
        if (Record is not { } button)
            return;
        // Flipped before the event goes out, because StarToSellWin.OnStar reads the new state from
        // the record.
        button.select = !button.select;
        Select.Active = button.select;
        eventHandler?.Invoke(EquipEventType.SELECT_STAR, button);
    }

    protected override void Show(StarBtnValue button)
    {
        mBlueBtnLabel.Text = $"{button.quality}";
        Select.Active = button.select;
    }
}
