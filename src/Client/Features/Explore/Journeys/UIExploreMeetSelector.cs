namespace Sixfold;

/// <summary>An adventure, and two ways out of it.</summary>
[ForScripts]
[OnTemplate("Explore/ExploreMeetSelector")]
public sealed class UIExploreMeetSelector : SinglePopup<UIExploreMeetSelector>
{
    [Child("Title")] Label mName;
    [Child("Description")] Label mDescription;
    [Child("Select1")] Button mSelect1;
    [Child("Select2")] Button mSelect2;

    ExploreAdvValue? mAdventure;

    public static void Show(ExploreAdvValue adventure)
    {
        if (OpenOne() is not { } popup)
            return;
        popup.mAdventure = adventure;
        popup.InvalidNow();
    }

    public void OnFirst() => Decide(1);

    public void OnSecond() => Decide(2);

    protected override void CommitData()
    {
        if (XmlModel.Get<XmlExploreAdv>(mAdventure?.advid ?? 0) is not { } row)
            return;
        (mName.Text, mDescription.Text) = (row.name, row.dec);
        if (row.select_dec.Split(',') is [var first, var second, ..])
            (mSelect1.Text, mSelect2.Text) = (first, second);
    }

    void Decide(int answer)
    {
        var adventure = mAdventure!.idx;
        Close();
        ModelManager.GetModel<ExploreModel>().DoMeeting(adventure, answer);
    }
}
