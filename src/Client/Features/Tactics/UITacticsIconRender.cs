namespace Sixfold;

/// <summary>A tactic as an icon.</summary>
[ForScripts]
public class UITacticsIconRender : UIItemRenderer
{
    [Child("Color")] Sprite mColor;
    [Child("Icon")] Sprite mIcon;
    [Child("Border")] Sprite mBorder;
    [Child("Name", Optional = true)] Label? mName;

    protected override void CommitData()
    {
        if (mData is not TacticsValue tactics || XmlModel.Get<XmlFormation>(tactics.fid) is not { } row)
            return;
        mColor.Picture = $"frame_color_{row.quality}";
        mIcon.Picture = row.head_icon;
        mBorder.Picture = $"item_frame_{row.quality}";
        mName?.WriteName(row.name, row.quality);
    }

    protected override void OnClick() => eventHandler?.Invoke("Click", mData);
}
