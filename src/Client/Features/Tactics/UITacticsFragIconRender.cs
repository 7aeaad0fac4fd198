namespace Sixfold;

/// <summary>A scroll of a tactic as an icon.</summary>
[ForScripts]
public sealed class UITacticsFragIconRender : UIItemRenderer
{
    [Child("Color")] Sprite mColor;
    [Child("Icon")] Sprite mIcon;
    [Child("Border")] Sprite mBorder;

    protected override void CommitData()
    {
        if (mData is not TacticsFragmentValue scroll || XmlModel.Get<XmlFormationFragment>(scroll.item_id) is not { } row)
            return;
        mColor.Picture = $"frame_color_{row.quality}";
        mIcon.Picture = row.fargment_pic;
        mBorder.Picture = $"item_frame_{row.quality}";
    }

    protected override void OnClick() => eventHandler?.Invoke("Click", mData);
}
