/*
 * Fills the description with thank_dec from XmlArtistPost 1, put through TableText.Lines; without
 * that row the label is left as it is.
 */
namespace Sixfold;

/// <summary>Who made the game.</summary>
[ForScripts]
[OnTemplate("Setting/ThanksPopup")]
public sealed class ThanksPopup : Component
{
    [Child("ScrollView/Description")] Label mDescription;

    protected override void OnStart()
    {
        if (XmlModel.Get<XmlArtistPost>(1) is { } row)
            mDescription.Text = TableText.Lines(row.thank_dec);
    }

    public void OnClose() => Object.Destroy();
}
