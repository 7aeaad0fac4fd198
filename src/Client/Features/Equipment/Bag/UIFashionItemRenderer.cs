/*
 * Shows one costume, with its base attributes spread over three texts. The texts share
 * mDttributeIndex, which the first resets and Write raises by one for each line, and the second
 * and third appear only once enough lines have been counted. They must therefore be made in the
 * order one, two, three, as Show does, and for the same costume.
 */
namespace Sixfold;

/// <summary>A costume in a list. No screen of the client has one; scripts can.</summary>
[ForScripts]
[OnTemplate("Equip/FashionItemRenderer")]
public sealed class UIFashionItemRenderer : EquipRowRenderer<CopyEquipDressValue>
{
    [Child("Level")] Label mLevel;
    [Child("Attribute/LLabel")] Label mLAttribute;
    [Child("Attribute/CLabel")] Label mCAttribute;
    [Child("Attribute/RLabel")] Label mRAttribute;
    [Child("Quality/Label")] Label mQuality;
    [Child("Qualification/Grade")] Sprite mQualification;
    [Child("SetupTips")] WearerLabel mWearer;

    /// <summary>Lines that the columns before have written.</summary>
    int mDttributeIndex;

    public string GetAttributeStringOne(XmlDress dress)
    {
        mDttributeIndex = 0;
        // Values of zero or less give no line and are not counted, so the count depends on the
        // costume.
        return Write(("体力+", dress.base_physical), ("力量+", dress.base_strength), ("法力+", dress.base_magic), ("生命+", dress.base_hp),
            ("法防+", dress.base_magic_defend), ("物防+", dress.base_physical_defend), ("攻击力+", dress.base_attack));
    }

    /// <summary>
    /// With strength, life and attack above zero the first text counts 3 lines, so this one is
    /// written, with life and attack, and brings the count to 5.
    /// </summary>
    public string GetAttributeStringTwo(XmlDress dress) => mDttributeIndex < 3 ? ""
        : Write(("生命+", dress.base_hp), ("法防+", dress.base_magic_defend), ("物防+", dress.base_physical_defend), ("攻击力+", dress.base_attack));

    /// <summary>
    /// Needs 6 lines from the two texts before; a count of 5 leaves it empty.
    /// </summary>
    public string GetAttributeStringThree(XmlDress dress) => mDttributeIndex < 6 ? "" : Write(("攻击力+", dress.base_attack));

    public void OnClickItem() => eventHandler?.Invoke(EquipEventType.SHOW_DRESS_ITEM, Record);

    public void OnDress() => ModuleGate.Open(ModuleName.Dress);

    protected override void Show(CopyEquipDressValue dress)
    {
        // Without a table row nothing is painted, and the cell keeps what it showed.
        if (XmlModel.Get<XmlDress>(dress.item_id) is not { } row)
            return;
        Paint(dress.GetEquipDressValue());
        mQuality.Text = $"{row.quality}";
        mLevel.Text = $"{dress.level}";
        mLAttribute.Text = GetAttributeStringOne(row);
        mCAttribute.Text = GetAttributeStringTwo(row);
        mRAttribute.Text = GetAttributeStringThree(row);
        mQualification.Picture = $"qualification_{row.qualifications}";
        mWearer.Show(dress.hpos);
    }

    string Write(params ReadOnlySpan<(string Label, int Value)> lines)
    {
        var text = "";
        foreach (var (label, value) in lines)
            if (value > 0)
            {
                text += $"{label}{value}\n";
                // Counts on across calls; only GetAttributeStringOne starts again at zero.
                mDttributeIndex++;
            }

        return text;
    }
}
