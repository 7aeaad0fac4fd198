/*
 * Draws one row of the list of forgeable pieces, from the piece's own values and its item row.
 * Touches leave by two ways: OnSetup sends the record to the list's eventHandler as the chosen
 * piece, while OnClickItem opens its details directly.
 */
namespace Sixfold;

/// <summary>A piece that can be forged.</summary>
[ForScripts]
[OnTemplate("ForgeEquip/ForgeEquipListItemRenderer")]
public sealed class UIForgeEquipListItemRenderer : EquipRowRenderer<EquipValue>
{
    [Child("Level")] Label mLevel;
    [Child("Quality/Label")] Label mQuality;
    [Child("Qualification/Label")] Sprite mQualification;
    [Child("Type/Icon")] Sprite mType;
    [Child("LineupTips")] WearerLabel mWearer;
    [Child("AttributeLeft")] Label mAttributeLeft;
    [Child("AttributeRight")] Label mAttributeRight;
    [Child("Refine")] Label mRefine;

    public void OnSetup() => eventHandler?.Invoke(ForgeEquipEventType.CHOOSE_FORGE_EQUIP, Record);

    public void OnClickItem()
    {
        if (Record is { } piece)
            EquipPopup.Show(piece, EquipPopup.None, null, EquipPopup.Type.Owner);
    }

    protected override void Show(EquipValue piece)
    {
        // Without an item row nothing is drawn, and the former content stays.
        if (XmlModel.Get<XmlItemArm>(piece.item_id) is not { } row)
            return;
        Paint(piece);
        mLevel.Text = $"Lv.{piece.level}";
        mQuality.Text = $"{row.quality}";
        mQualification.Picture = $"qualification_{row.qualifications}";
        // Comes after the picture is set, because the size is taken from it.
        mQualification.UseNaturalSize();
        mType.Picture = TypePicture(row);
        // Zero is dropped before rounding, so 0.4 still gives a line reading 0. Halves go to the
        // even number: 2.5 becomes 2.
        var lines = EquipHelper.CalculateAttribute(piece).Labelled().Where(static line => line.Value != 0).Select(static line => line.Label + Math.Round((double)line.Value, MidpointRounding.ToEven).ToString("0")).ToArray();
        // Five lines split into two on the left and three on the right.
        mAttributeLeft.Text = string.Join('\n', lines.Take(2));
        mAttributeRight.Text = string.Join('\n', lines.Skip(2));
        mRefine.Text = EquipHelper.GetForgeAttributeString(piece);
        mWearer.Show(piece.hpos);
    }
}
