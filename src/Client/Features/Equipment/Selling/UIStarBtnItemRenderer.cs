namespace Sixfold;

/// <summary>Chooses everything of one quality.</summary>
[ForScripts]
[OnTemplate("Equip/StarBtnItemRenderer")]
public sealed class UIStarBtnItemRenderer : UIItemRenderer
{
    [Child("Select")] SceneObject Select;
    [Child("Label")] Label mBlueBtnLabel;

    protected override void OnClick()
    {
        if (Data is not StarBtnValue button)
            return;
        button.select = !button.select;
        Select.Active = button.select;
        eventHandler?.Invoke(EquipEventType.SELECT_STAR, button);
    }

    protected override void CommitData()
    {
        if (Data is not StarBtnValue button)
            return;
        mBlueBtnLabel.Text = $"{button.quality}";
        Select.Active = button.select;
    }
}
