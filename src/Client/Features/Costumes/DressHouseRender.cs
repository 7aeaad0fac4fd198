namespace Sixfold;

[ForScripts]
[OnTemplate("Dress/DressHouseRender")]
public sealed class DressHouseRender : UIItemRenderer
{
    [Child("Image")] Picture mImage;
    [Child("Name")] Label mName;
    [Child("CollectLv")] Label mLevel;
    [Child("Attribute")] Label mAttribute;
    [Child("Upgrade")] Button mUpgrade;

    public void OnTry() => eventHandler?.Invoke(DressEventType.CLICK_TRY, Data);

    public void OnUpgrade() => eventHandler?.Invoke(DressEventType.CLICK_UPGRADE, Data);

    protected override void CommitData()
    {
        if (mData is not XmlDress dress)
            return;
        var player = ModelManager.GetModel<GlobalModel>();
        var isCollected = player.HasCollected(dress);
        var level = player.GetDressCollectByID(dress.id)?.level ?? 0;
        mImage.Image = AssetManager.Instace.LoadTexture(AssetURI.GetEquipPath(dress.body_img));
        mImage.Tint = isCollected ? Colour.White : new Colour(115, 115, 115);
        mName.WriteName(dress.name, dress.quality);
        mLevel.Text = isCollected ? $"收集等级 [00ff00]{level}[-]/{dress.level_attribute}" : $"来自{dress.gain}";
        mAttribute.Text = DressText.Lines(DressText.Read(dress.collect_give).Zip(DressText.Read(dress.list_attribute3, level),
            static (once, grown) => (once.Attribute, once.Value + grown.Value)), isCollected ? "[00ff00]" : "");
        if (!isCollected)
            mUpgrade.Refuse("未获得");
        else if (dress.if_canup != 1 || level >= dress.level_attribute)
            mUpgrade.Refuse(ButtonState.TopReached);
        else
            mUpgrade.Offer("升级");
    }
}
