/*
 * Shows a stack with its picture, the experience of one scroll and the number held. A click hands
 * the stack to the list's handler, which decides about the selection.
 */
namespace Sixfold;

/// <summary>A stack of scrolls that tactics can learn from.</summary>
[ForScripts]
[OnTemplate("Tactics/TacticsMaterialRender")]
public sealed class UITacticsMaterialRender : Cell<TacticsFragmentValue>
{
    [Child] FramedIcon mIcon;
    [Child("Label")] Label mLabel;
    [Child("Number")] Label mNumber;
    [Child("Selected")] SceneObject mSelected;

    protected override void Show(TacticsFragmentValue scrolls)
    {
        if (XmlModel.Get<XmlFormationFragment>(scrolls.item_id) is not { } row)
            return;
        mIcon.Show(row.fargment_pic, row.quality);
        mLabel.Text = $"经验[00ff00]{row.formation_exp}";
        mNumber.Text = $"{scrolls.num}";
        // Read only when the cell is drawn, so whoever changes the flag must also update the item.
        mSelected.Active = scrolls.selected;
    }

    protected override void OnClick() => eventHandler?.Invoke("Click", Record);
}
