/*
 * Leads the player through a long journey, from the choice of a place to its end. Every popup is
 * given OnWish as its handler and tells by name what the player wants; OnWish opens the next popup
 * or calls the model, and leaves what it does not know to OnAdventure. Two fields carry the choice
 * of one popup over to the answer of the next.
 */
namespace Sixfold;

// Long journeys: their popups tell what the player wants, and it is done here.
public sealed partial class ExploreController
{
    /// <summary>Where the next one leads, and the adventure that is being decided.</summary>
    int mArea;
    /// <summary>
    /// The idx of the adventure opened last; Open sets it before DO_MEETING can come.
    /// </summary>
    int mAdventure;

    /// <summary>The present one, or the choice where to go.</summary>
    public void OnJourney()
    {
        // An area_id of 0 means that no team is on a journey.
        if (mModel.Area.area_id != 0)
            UIExploreArea.Show(OnWish);
        else
            UIExploreAreas.Show(OnWish);
    }

    void OnWish(string wish, object? data)
    {
        // A wish whose data is of another type misses its case, falls through to OnAdventure and
        // ends there without effect.
        switch (wish)
        {
            case ExploreEventType.CLICK_START when data is ExploreNodeValue area:
                // Kept because the popup for the time tells only the length.
                mArea = area.area_id;
                UIExploreTimeSelector.Show(OnWish);
                break;
            case ExploreEventType.DO_EXPLORE when data is int length:
                mModel.DoStartExplore(mArea, length);
                break;
            case ExploreEventType.CLOSE_AREA:
                UIExploreArea.Hide();
                break;
            case ExploreEventType.CLICK_REFRESH:
                mModel.DoRefresh();
                break;
            case ExploreEventType.CLICK_TOTAL:
                UIExploreTotal.Show(OnWish);
                break;
            case ExploreEventType.CLICK_REPORT:
                UIExploreReport.Show(OnWish);
                break;
            case ExploreEventType.DO_CHECK_REPORT when data is ExploreReportValue report:
                ModelManager.GetModel<ReportModel>().DoReport(report.battle_key);
                break;
            case ExploreEventType.CLICK_FINISH:
                Finish();
                break;
            default:
                OnAdventure(wish, data);
                break;
        }
    }

    void OnAdventure(string wish, object? data)
    {
        switch (wish)
        {
            // A single adventure opens at once; the list is shown only when there are none or
            // several.
            case ExploreEventType.CLICK_MEETING when mModel.Advs is [var only]:
                Open(only);
                break;
            case ExploreEventType.CLICK_MEETING:
                UIExploreMeeting.Show(OnWish);
                break;
            case ExploreEventType.SELECT_MEET when data is ExploreAdvValue adventure:
                Open(adventure);
                break;
            case ExploreEventType.DO_MEETING when data is int answer:
                mModel.DoMeeting(mAdventure, answer);
                break;
        }
    }

    void Open(ExploreAdvValue adventure)
    {
        mAdventure = adventure.idx;
        // The popup may be missing, and then there is nothing to fill.
        UIExploreMeetSelector.Show(OnWish)?.Data = adventure;
    }

    /// <summary>Adventures bring something, too, and are gone with the journey.</summary>
    void Finish()
    {
        if (mModel.Advs.Count == 0)
        {
            mModel.DoFinish();
            return;
        }

        LabelAlert.Show("路上的奇遇还等着你决定");
        // Takes the same way as a tap: with one adventure left it opens directly, with three the
        // list comes up.
        OnWish(ExploreEventType.CLICK_MEETING, null);
    }
}
