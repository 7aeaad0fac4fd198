/*
 * Pages through the terms the model holds and puts the fighters of one term into the places. It
 * draws at once with what is there, asks the model, and jumps to the last term when the answer
 * comes. Paging goes through ShowTerm, which keeps mCurTermIndex in range; a touched place asks
 * for that fighter's line-up in the term shown.
 */
namespace Sixfold;

/// <summary>The best four of each earlier week.</summary>
[ForScripts]
[OnTemplate("StrongestMatch/StrongestMatchShowView")]
public sealed class StrongestMatchShowView : StrongestMatchView
{
    /// <summary>Where closing leads.</summary>
    public const int ToTheScreen = 0;
    public const int ToTheCity = 1;

    [Child("Top/TermNum")] Label mTermNum;
    [Child("Top/LastTerm")] SceneObject mLastTerm;
    [Child("Top/NextTerm")] SceneObject mNextTerm;
    [Children("ScrollView")] StrongestMatchShowRoleItem[] mPlaces;

    int mCurTermIndex;

    public int CloseType { get; set; }

    public override string CloseEvent => "StrongestMatchShowEvent";

    /// <summary>
    /// Read from the model at each use, and empty until it has a list.
    /// </summary>
    List<TopFightPassTopListVO> Terms => mModel.OpenTopFightPassTopList?.listvo ?? [];

    protected override void OnStart()
    {
        foreach (var place in mPlaces)
            place.eventHandler = OnPlace;
        base.OnStart();
        ShowTerm(0);
        this.Observe(mModel, StrongestMatchEventType.GET_TOP_PLAYER_ONE_SUCCESS, _ => ShowTerm(Terms.Count - 1));
        mModel.DoGetTopPlayerOne();
    }

    void ShowTerm(int index)
    {
        // The inner Max holds the upper bound at 0 when there are no terms, as Clamp throws for a
        // bound of -1. With three terms, 3 becomes 2 and -1 becomes 0.
        mCurTermIndex = Math.Clamp(index, 0, Math.Max(0, Terms.Count - 1));
        mLastTerm.Active = mCurTermIndex > 0;
        mNextTerm.Active = mCurTermIndex < Terms.Count - 1;
        var term = Terms.ElementAtOrDefault(mCurTermIndex);
        mTermNum.Text = term is null ? "" : $"第{term.num}届";
        // A place beyond the end of the list gets null and so shows as empty.
        foreach (var (place, item) in mPlaces.Index())
            item.Data = term?.listvo.ElementAtOrDefault(place);
    }

    public void OnLastTerm() => ShowTerm(mCurTermIndex - 1);

    public void OnNextTerm() => ShowTerm(mCurTermIndex + 1);

    void OnPlace(string type, object? data)
    {
        if (data is TopFightTWedndayVO person)
            mModel.DoCheckTopPlayerInfo(person.accountid, Terms[mCurTermIndex].num);
    }

    public override void OnClose()
    {
        // Hides the module instead of telling the screen through CloseEvent.
        if (CloseType == ToTheCity)
            ModuleManager.Hide();
        else
            base.OnClose();
    }
}
