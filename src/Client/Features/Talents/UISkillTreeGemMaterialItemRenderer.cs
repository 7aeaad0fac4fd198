/*
 * Draws a crystal's framed icon, or the empty place when the data is no crystal or its row isn't
 * found.
 */
namespace Sixfold;

/// <summary>A place for a crystal that is to become a point.</summary>
[ForScripts]
public sealed class UISkillTreeGemMaterialItemRenderer : UIItemRenderer
{
    [Child("Default")] SceneObject mDefault;
    [Child("Stone")] FramedIcon mStone;

    protected override void CommitData()
    {
        var row = mData is TreasureStoneValue crystal ? XmlModel.Get<XmlItemTreasureGem>(crystal.item_id) : null;
        mDefault.Active = row is null;
        mStone.Object.Active = row is not null;
        if (row is not null)
            mStone.Show(row.icon, row.quality);
    }

    /// <summary>
    /// An empty place reports its click too, so the listener has to expect null data.
    /// </summary>
    protected override void OnClick() => eventHandler?.Invoke("OnClickItem", mData);
}
