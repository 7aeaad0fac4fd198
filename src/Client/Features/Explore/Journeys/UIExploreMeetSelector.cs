/*
 * Puts one adventure to the player and reports the choice as 1 or 2. Setting Data redraws the
 * popup, and Decide closes it before it tells the listener.
 */
namespace Sixfold;

/// <summary>An adventure, and two ways out of it.</summary>
[ForScripts]
[OnTemplate("Explore/ExploreMeetSelector")]
public sealed class UIExploreMeetSelector : JourneyPopup<UIExploreMeetSelector>
{
    [Child("Title")] Label mName;
    [Child("Description")] Label mDescription;
    [Child("Select1")] Button mSelect1;
    [Child("Select2")] Button mSelect2;

    public ExploreAdvValue? Data
    {
        get;
        set
        {
            field = value;
            InvalidNow();
        }
    }

    public void OnFirst() => Decide(1);

    public void OnSecond() => Decide(2);

    protected override void CommitData()
    {
        // Null Data looks up key 0; without a row the old texts stay.
        if (XmlModel.Get<XmlExploreAdv>(Data?.advid ?? 0) is not { } row)
            return;
        (mName.Text, mDescription.Text) = (row.name, row.dec);
        // Text without a comma leaves both buttons unchanged, and parts after the second are
        // ignored.
        if (row.select_dec.Split(',') is [var first, var second, ..])
            (mSelect1.Text, mSelect2.Text) = (first, second);
    }

    void Decide(int answer)
    {
        Close();
        // Sends the number alone, without the adventure it belongs to.
        Tell(ExploreEventType.DO_MEETING, answer);
    }
}
