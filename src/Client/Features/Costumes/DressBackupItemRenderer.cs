namespace Sixfold;

[ForScripts]
[OnTemplate("Dress/DressBackupItemRenderer")]
public sealed class DressBackupItemRenderer : UIItemRenderer
{
    [Child("Item")] UIGoodsItemRenderer mItem;
    [Child("Name")] Label mName;
    [Child("Attribute")] Label mAttribute;

    public void OnSetup() => eventHandler?.Invoke(DressEventType.SETUP_DRESS, Data);

    protected override void OnStart()
    {
        mItem.eventHandler = (_, _) => eventHandler?.Invoke(DressEventType.SHOW_DRESS, Data);
        base.OnStart();
    }

    protected override void CommitData()
    {
        if (mData is not EquipDressValue dress || XmlModel.Get<XmlDress>(dress.item_id) is not { } row)
            return;
        mItem.Data = dress;
        mName.WriteName($"{row.name} +{dress.level}", row.quality);
        mAttribute.Text = DressText.Lines(DressRules.Values(row, dress.level).Take(3), "[00ff00]");
    }
}
