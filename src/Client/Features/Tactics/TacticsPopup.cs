/*
 * Shows one tactic's name, type, descriptions and attributes. Show stores the value before it
 * calls InvalidNow, so that CommitData finds it when it draws.
 */
namespace Sixfold;

/// <summary>All about one tactic.</summary>
[ForScripts]
[OnTemplate("Tactics/TacticsPopup")]
public sealed class TacticsPopup : SinglePopup<TacticsPopup>
{
    [Child("Info/Name")] Label mName;
    [Child("Info/Type")] Label mType;
    [Child("Info/Description")] Label mDescription;
    [Child("Info/Attribute")] ScrollView mScroll;
    [Child("Info/Attribute/Label")] Label mAttribute;
    [Child("Info/Getting")] Label mGetting;
    [Child("Info/IconRender")] UITacticsIconRender mIcon;

    TacticsValue? mData;

    public static void Show(TacticsValue value)
    {
        var popup = OpenOne();
        popup?.mData = value;
        popup?.InvalidNow();
    }

    protected override void CommitData()
    {
        if (mData is null || XmlModel.Get<XmlFormation>(mData.fid) is not { } row)
            return;
        mIcon.Data = mData;
        mName.WriteName(row.name, row.quality);
        mType.Text = row.formation_type;
        // Stands 12 to the right of the printed name, so the name must be written first: at 40 and
        // 100 wide, the type goes to 152.
        mType.Object.X = mName.Object.X + mName.PrintedSize.X + 12;
        mDescription.Text = row.desc;
        mGetting.Text = row.re_desc.Replace('|', '\n');
        mAttribute.Text = TacticsText.Unlocked(mData, row);
        // The new text can have another height, so the view is measured before it goes back to its
        // start.
        mScroll.MeasureAgain();
        mScroll.Reset();
        mScroll.Sway(-100, 30, 30);
    }
}
