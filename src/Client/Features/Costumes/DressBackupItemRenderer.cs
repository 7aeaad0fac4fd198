namespace Sixfold;

[ForScripts]
[OnTemplate("Dress/DressBackupItemRenderer")]
public sealed class DressBackupItemRenderer : Cell<EquipDressValue>
{
    const int half = 3;

    [Child("Item")] UIGoodsItemRenderer mItem;
    [Child("Name")] Label mName;
    [Child("Attribute1")] Label mFirst;
    [Child("Attribute2")] Label mSecond;

    public void OnSetup() => eventHandler?.Invoke(DressEventType.SETUP_DRESS, Record);

    protected override void OnStart()
    {
        mItem.eventHandler = (_, _) => eventHandler?.Invoke(DressEventType.SHOW_DRESS, Record);
        base.OnStart();
    }

    protected override void Show(EquipDressValue dress)
    {
        if (XmlModel.Get<XmlDress>(dress.item_id) is not { } row)
            return;
        mItem.Data = dress;
        mName.WriteName($"{row.name} +{dress.level}  资质{row.qualifications}", row.quality);
        var values = DressRules.Values(row, dress.level).Where(static value => value.Value > 0).ToList();
        mFirst.Text = DressText.Lines(values.Take(half), ColorConfig.GreenString);
        mSecond.Text = DressText.Lines(values.Skip(half), ColorConfig.GreenString);
    }
}
