/*
 * Shows a tactic's framed head icon, and its name where the template has a label for it; without a
 * table row both stay as they were.
 */
namespace Sixfold;

[ForScripts]
public class UITacticsIconRender : Cell<TacticsValue>
{
    [Child] FramedIcon mIcon;
    [Child("Name", Optional = true)] Label? mName;

    protected override void Show(TacticsValue tactics)
    {
        if (XmlModel.Get<XmlFormation>(tactics.fid) is not { } row)
            return;
        mIcon.Show(row.head_icon, row.quality);
        mName?.WriteName(row.name, row.quality);
    }

    protected override void OnClick() => eventHandler?.Invoke("Click", Record);
}
