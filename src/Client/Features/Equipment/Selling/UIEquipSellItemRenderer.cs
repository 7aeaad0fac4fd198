/*
 * Draws one piece of equipment in the sell list and opens its popup when clicked. Show reads fixed
 * traits from the XmlItemArm row and level and wearer from the copy, while the attributes are
 * calculated from the EquipValue made of it. Columns spreads these over two labels.
 */
namespace Sixfold;

/// <summary>A piece that can be sold.</summary>
[ForScripts]
[OnTemplate("Equip/EquipSellItemRenderer")]
public sealed class UIEquipSellItemRenderer : EquipTickRow<CopyEquipValue>
{
    [Child("Item/Effect")] SceneObject mEffect;
    [Child("Level/Label")] Label mLevel;
    [Child("Attribute/LLabel")] Label mLAttribute;
    [Child("Attribute/RLabel")] Label mRAttribute;
    [Child("Quality/Label")] Label mQuality;
    [Child("Qualification/Sprite")] Sprite mQualification;
    [Child("SetupTips")] WearerLabel mWearer;
    [Child("Type")] Sprite mType;

    public void OnClickItem()
    {
        if (Record is { } copy)
            EquipPopup.Show(copy.GetEquipValue(), EquipPopup.None, null, EquipPopup.Type.Owner);
    }

    protected override void Show(CopyEquipValue copy)
    {
        if (XmlModel.Get<XmlItemArm>(copy.item_id) is not { } row)
            return;
        var piece = copy.GetEquipValue();
        Paint(piece);
        ShowTick(copy);
        mEffect.Active = false;
        mLevel.Text = $"Lv.{copy.level}";
        mQuality.Text = $"[FFFFFF]{row.quality}";
        mQualification.Picture = $"qualification_{row.qualifications}";
        mType.Picture = TypePicture(row);
        mWearer.Show(copy.hpos);
        var (left, right) = Columns(EquipHelper.CalculateAttribute(piece), copy.property_add);
        mLAttribute.Text = "[FFFFFF]" + left;
        mRAttribute.Text = "[FFFFFF]" + right;
    }

    /// <summary>The left column ends with the defence at which it holds two attributes or more.</summary>
    static (string Left, string Right) Columns(AttributeValue value, AttributeAddValue? add)
    {
        // place counts each label, zero amounts too; written counts the lines really written.
        var (left, right, written, place, isFull) = ("", "", 0, 0, false);
        foreach (var (label, amount) in value.Labelled())
        {
            place++;
            if (amount > 0)
                Write($"{label}{Math.Round((double)amount, MidpointRounding.ToEven):0}\n");
            written += amount > 0 ? 1 : 0;
            // Set after the line is written, so the line that fills the left column still stands
            // in it. Amounts 100, 0, 50, 20 put 100 and 50 on the left, as the third place brings
            // the second line, and 20 on the right.
            isFull |= amount > 0 && place > 2 && written > 1;
        }

        // A missing add compares as false and writes nothing. These lines go right only if the
        // left column was filled above.
        if (add?.def_reduce > 0)
            Write($"最终免伤: +{add.def_reduce}\n");
        if (add?.attack_add > 0)
            Write($"最终伤害: +{add.attack_add}\n");
        return (left, right);

        void Write(string line)
        {
            if (isFull)
                right += line;
            else
                left += line;
        }
    }
}
