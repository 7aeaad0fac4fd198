namespace Sixfold;

/// <summary>A place for a crystal that is to become a point.</summary>
[ForScripts]
public sealed class UISkillTreeGemMaterialItemRenderer : UIItemRenderer
{
    [Child("Default")] SceneObject mDefault;
    [Child("Stone")] SceneObject mStone;
    [Child("Stone/Color")] Sprite mColor;
    [Child("Stone/Icon")] Sprite mIcon;
    [Child("Stone/Border")] Sprite mBorder;

    protected override void CommitData()
    {
        var row = mData is TreasureStoneValue crystal ? XmlModel.Get<XmlItemTreasureGem>(crystal.item_id) : null;
        mDefault.Active = row is null;
        mStone.Active = row is not null;
        if (row is null)
            return;
        mIcon.Picture = row.icon;
        mColor.Picture = $"frame_color_{row.quality}";
        mBorder.Picture = $"item_frame_{row.quality}";
    }

    protected override void OnClick() => eventHandler?.Invoke("OnClickItem", mData);
}
