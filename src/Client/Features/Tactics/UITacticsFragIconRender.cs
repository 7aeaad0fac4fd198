/*
 * Shows a scroll's picture framed by its quality, both from the table row of its item_id; without
 * a row the icon stays as it was.
 */
namespace Sixfold;

/// <summary>A scroll of a tactic as an icon.</summary>
[ForScripts]
public sealed class UITacticsFragIconRender : Cell<TacticsFragmentValue>
{
    [Child] FramedIcon mIcon;

    protected override void Show(TacticsFragmentValue scroll)
    {
        if (XmlModel.Get<XmlFormationFragment>(scroll.item_id) is { } row)
            mIcon.Show(row.fargment_pic, row.quality);
    }

    protected override void OnClick() => eventHandler?.Invoke("Click", Record);
}
