/*
 * Draws a spare costume with its level, grade and attributes, and sends taps on the row and on the
 * wearing button to eventHandler as different events.
 */
namespace Sixfold;

/// <summary>A costume that nobody wears.</summary>
[ForScripts]
[OnTemplate("Dress/DressBackupItemRenderer")]
public sealed class DressBackupItemRenderer : EquipRowRenderer<EquipDressValue>
{
    const int half = 3;

    [Child("Level")] Label mLevel;
    [Child("Quality/Label")] Label mQuality;
    [Child("Qualification/Grade")] Sprite mQualification;
    [Child("Attribute/Label1")] Label mFirst;
    [Child("Attribute/Label2")] Label mSecond;

    public void OnClickItem() => eventHandler?.Invoke(DressEventType.SHOW_DRESS, Record);

    public void OnSetup() => eventHandler?.Invoke(DressEventType.SETUP_DRESS, Record);

    protected override void Show(EquipDressValue dress)
    {
        // Without a table row nothing is painted, and the cell keeps what it showed before.
        if (XmlModel.Get<XmlDress>(dress.item_id) is not { } row)
            return;
        Paint(dress);
        mLevel.Text = $"+{dress.level}";
        mQuality.Text = $"{row.quality}";
        mQualification.Picture = $"qualification_{row.qualifications}";
        // Zeros are dropped before the split, so five values left over fill the first label with
        // three and the second with two.
        var values = DressRules.Values(row, dress.level).Where(static value => value.Value > 0).ToList();
        mFirst.Text = DressText.Lines(values.Take(half), ColorConfig.GreenString);
        mSecond.Text = DressText.Lines(values.Skip(half), ColorConfig.GreenString);
    }
}
