namespace Sixfold;

[ForScripts]
public class UITacticsIconRender : UIItemRenderer
{
    [Child] FramedIcon mIcon;
    [Child("Name", Optional = true)] Label? mName;

    protected override void CommitData()
    {
        if (mData is not TacticsValue tactics || XmlModel.Get<XmlFormation>(tactics.fid) is not { } row)
            return;
        mIcon.Show(row.head_icon, row.quality);
        mName?.WriteName(row.name, row.quality);
    }

    protected override void OnClick() => eventHandler?.Invoke("Click", mData);
}
