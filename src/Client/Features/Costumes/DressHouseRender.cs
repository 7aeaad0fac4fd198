namespace Sixfold;

/// <summary>A costume on its stand. Whoever doesn't have it sees it in the dark, and who never had may ask where it comes from.</summary>
[ForScripts]
[OnTemplate("Dress/DressHouseRender")]
public sealed class DressHouseRender : Cell<XmlDress>
{
    static readonly Colour dark = new(115, 115, 115);

    [Child("Stage")] Sprite mStage;
    [Child("Image")] Picture mImage;
    [Child("Name")] Label mName;
    [Child("Current")] SceneObject mCurrent;
    [Child("Try")] SceneObject mTry;
    [Child("CollectLv")] Label mLevel;
    [Child("Attribute")] Label mAttribute;
    [Child("Output")] SceneObject mOutput;
    [Child("Upgrade")] Button mUpgrade;

    public void OnTry() => eventHandler?.Invoke(DressEventType.CLICK_TRY, Record);

    public void OnOutput() => eventHandler?.Invoke(DressEventType.CLICK_OUTPUT, Record);

    public void OnUpgrade() => eventHandler?.Invoke(DressEventType.CLICK_UPGRADE, Record);

    protected override void Show(XmlDress dress)
    {
        var player = ModelManager.GetModel<GlobalModel>();
        var (isOwned, isCollected) = (player.GetEquipDressByID(dress.id) is not null, player.HasCollected(dress));
        var level = player.GetDressCollectByID(dress.id)?.level ?? 0;
        mStage.Picture = isOwned ? "stage1" : "stage2";
        mImage.Image = AssetManager.Instace.LoadTexture(AssetURI.GetEquipPath(dress.body_img));
        mImage.Tint = isOwned ? Colour.White : dark;
        mName.WriteName(dress.name, dress.quality);
        mCurrent.Active = player.GetSetupDress()?.item_id == dress.id;
        mTry.Active = !mCurrent.Active;
        mLevel.Text = isCollected ? $"收集等级 {ColorConfig.GreenString}{level}[-]/{dress.level_attribute}" : "尚未收集";
        mAttribute.Text = DressText.Lines(player.GainsOf(dress).Select(static gain => (gain.Attribute, (float)gain.Amount)), isCollected ? ColorConfig.GreenString : "");
        mOutput.Active = !isCollected;
        mUpgrade.Object.Active = isCollected;
        if (dress.if_canup != 1)
            mUpgrade.Refuse("不可升级");
        else if (level >= dress.level_attribute)
            mUpgrade.Refuse(ButtonState.TopReached);
        else
            mUpgrade.Offer("升级");
    }
}
