/*
 * Draws a costume in the house with its stand, collection level, gains and buttons. Two states
 * steer it: owning the costume now decides stand and brightness, while having ever collected it
 * decides the level text, the colour of the gains and which buttons appear. The taps only send the
 * costume on to eventHandler.
 */
namespace Sixfold;

/// <summary>A costume on its stand. Whoever doesn't have it sees it in the dark, and who never had may ask where it comes from.</summary>
[ForScripts]
[OnTemplate("Dress/DressHouseRender")]
public sealed class DressHouseRender : Cell<XmlDress>
{
    const int lines = 6;

    static readonly Colour dark = new(115, 115, 115);

    [Child("Stage")] Sprite mStage;
    [Child("Image")] Picture mImage;
    [Child("Name")] Label mName;
    [Child("Current")] SceneObject mCurrent;
    [Child("Try")] SceneObject mTry;
    [Child("CollectLv")] Label mLevel;
    [Child("Attribute/Label1")] Label mFirst;
    [Child("Attribute/Label2")] Label mSecond;
    [Child("Output")] SceneObject mOutput;
    [Child("Upgrade")] Button mUpgrade;

    public void OnTry() => eventHandler?.Invoke(DressEventType.CLICK_TRY, Record);

    public void OnOutput() => eventHandler?.Invoke(DressEventType.CLICK_OUTPUT, Record);

    public void OnUpgrade() => eventHandler?.Invoke(DressEventType.CLICK_UPGRADE, Record);

    protected override void Show(XmlDress dress)
    {
        var player = ModelManager.GetModel<GlobalModel>();
        // Owned implies collected, but not the reverse: a costume that is gone stands in the dark,
        // yet keeps its green gains and shows no source button.
        var (isOwned, isCollected) = (player.GetEquipDressByID(dress.id) is not null, player.HasCollected(dress));
        var level = player.GetDressCollectByID(dress.id)?.level ?? 0;
        mStage.Picture = isOwned ? "stage1" : "stage2";
        mImage.Image = AssetManager.Instace.LoadTexture(AssetURI.GetEquipPath(dress.body_img));
        mImage.Tint = isOwned ? Colour.White : dark;
        mName.WriteName(dress.name, dress.quality);
        // If nothing is worn the id is null, which equals no costume, so trying stays possible.
        mCurrent.Active = player.GetSetupDress()?.item_id == dress.id;
        mTry.Active = !mCurrent.Active;
        // Level 2 with a level_attribute of 5 reads +2/5.
        mLevel.Text = isCollected ? $"收集等级 +{ColorConfig.GreenString}{level}[-]/{dress.level_attribute}" : "尚未收集";
        // They go from side to side: life and attack, the two defences, the final ones.
        var gains = CollectionSum.Of(player.GainsOf(dress), lines).ConvertAll(gain => $"{gain.Name}{(isCollected ? ColorConfig.GreenString : "")}{gain.Amount}[-]");
        // Places 0, 2 and 4 go to the left label and 1, 3 and 5 to the right, so the pairs depend
        // on the order that CollectionSum.Of gives.
        mFirst.Text = string.Join('\n', gains.Where(static (_, place) => place % 2 == 0));
        mSecond.Text = string.Join('\n', gains.Where(static (_, place) => place % 2 == 1));
        mOutput.Active = !isCollected;
        mUpgrade.ShowAsMain(isCollected);
        // This comes first, so a costume that can't be raised says so whatever its level is.
        if (dress.if_canup != 1)
            mUpgrade.Refuse("不可升级");
        else if (level >= dress.level_attribute)
            mUpgrade.Refuse(ButtonState.TopReached);
        else
            mUpgrade.Offer("升级");
    }
}
