namespace Sixfold;

/// <summary>Who made the game.</summary>
[ForScripts]
[OnTemplate("Setting/ThanksPopup")]
public sealed class ThanksPopup : Component
{
    [Child("ScrollView/Description")] Label mDescription;
    [Child("Close")] Button mClose;

    protected override void OnStart()
    {
        if (XmlModel.Get<XmlArtistPost>(1) is { } row)
            mDescription.Text = TableText.Lines(row.thank_dec);
        mClose.Clicked.Add(Object.Destroy);
    }
}
