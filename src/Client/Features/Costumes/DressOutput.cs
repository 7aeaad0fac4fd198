/*
 * Fills a small view with the icon, framed by quality, and the text from the gain column of the
 * costume's template.
 */
namespace Sixfold;

/// <summary>Says where a costume comes from.</summary>
[ForScripts]
[OnTemplate("Dress/DressOutput")]
public sealed class DressOutput : AboutDress<DressOutput>
{
    [Child("Dress")] FramedIcon mIcon;
    [Child("Description")] Label mDescription;

    protected override void CommitData()
    {
        base.CommitData();
        mIcon.Show(Dress.head_icon, Dress.quality, AssetManager.Instace.LoadCommonAtlas("EquipIcon"));
        mDescription.Text = Dress.gain;
    }
}
