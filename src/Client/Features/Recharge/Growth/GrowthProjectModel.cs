/*
 * Asks for a fund, buys it and claims its gold. The last answer is held in growthProjectValue,
 * whichever fund it was for, and its list text is parsed anew on each call for rows. Buying and
 * claiming share request 8, and OnDone tells them apart by the request's type, then asks for the
 * fund again.
 */
namespace Sixfold;

/// <summary>Three funds, each an event of its own: gold is paid once and comes back with the levels.</summary>
[ForScripts]
public sealed class GrowthProjectModel : RemoteModel
{
    const int buying = 1;
    const int claiming = 2;

    /// <summary>
    /// The order matters: SetRedDot sends the position plus 1, so 79 is told as 2.
    /// </summary>
    static readonly int[] funds = [3, 79, 80];

    public GrowthProjectValue growthProjectValue = new();

    /// <summary>
    /// Funds whose emptying has been told already; a second time isn't told by itself.
    /// </summary>
    readonly HashSet<int> mEmptied = [];
    int mLastEmptied;

    public GrowthProjectModel() : base(24, ActionResult.Type.ALERT)
    {
        Answer<GrowthProjectValue>(7, fund =>
        {
            growthProjectValue = fund;
            NotifyAnObserver(GrowthProjectEventType.GROW_OPEN_TREASURE_SUCCEED, null);
        });
        Answer<ASObject>(8, OnDone);
    }

    public void DoGrowOpenTreasure(int activity_id) => Ask(7, new ASObject { ["activity_id"] = activity_id });

    /// <param name="type">1 buys the fund, 2 claims the gold of a level.</param>
    public void DoGetGrowTreasure(int type, int level, int gold, int activity_id)
    {
        var args = new ASObject { ["type"] = type, ["activity_id"] = activity_id };
        // A purchase passes 0 and so sends no level.
        if (level != 0)
            args["level"] = level;
        Send(8, args);
    }

    /// <summary>
    /// "20|300|1,30|500|0" gives level 20 with 300 gold to claim and level 30 with 500 not reached.
    /// Pieces without exactly three fields are dropped, but a field that is no number throws.
    /// </summary>
    public ListCollection GetRewardListConllection() => new(growthProjectValue.list.Split(',').Select(static row => row.Split('|')).Where(static row => row.Length == 3)
        .Select(static row => new GrowthProjectItemValue { level = int.Parse(row[0]), gold = int.Parse(row[1]), status = int.Parse(row[2]) }).ToArray());

    /// <summary>Tells it again of the fund that was emptied last.</summary>
    public void SetRedDot()
    {
        // Before any fund was emptied the number is 0, which isn't in the list, so nothing is
        // told.
        if (Array.IndexOf(funds, mLastEmptied) is >= 0 and var place)
            NotifyAnObserver(GrowthProjectEventType.SET_RED_DOT, place + 1);
    }

    /// <summary>As the hub calls it.</summary>
    internal static string NameOf(int fund) => ModelManager.GetModel<MoreActivityModel>().GetActivityData(ModuleName.GrowthProject, fund)?.activityName ?? "成长计划";

    internal void Buy(int fund) => DoGetGrowTreasure(buying, 0, 0, fund);

    internal void Claim(GrowthProjectItemValue row, int fund) => DoGetGrowTreasure(claiming, row.level, row.gold, fund);

    void OnDone(ASObject reply, ASObject request)
    {
        NotifyAnObserver(GrowthProjectEventType.GET_GROW_TREASURE_SUCCEED, null);
        // Copied before the next question, so the rows show the state before this claim.
        var (rows, fund) = (GetRewardListConllection().OfType<GrowthProjectItemValue>().ToList(), request.Int("activity_id"));
        if (request.Int("type") == buying)
            LabelAlert.Show($"购买成功\n\n[00ff00]{NameOf(fund)}[-]");
        else if (rows.Find(row => row.level == request.Int("level")) is { } row)
            RewardPopup.Show([row.Gain]);
        DoGrowOpenTreasure(fund);
        // A single claimable row in that older state is the one just claimed, hence nothing is
        // left.
        if (rows.Count(static row => row.status == 1) != 1)
            return;
        mLastEmptied = fund;
        // Add is false for a fund already in the set, which keeps the notice to one per fund;
        // scripts can still call SetRedDot themselves.
        if (mEmptied.Add(fund))
            SetRedDot();
    }
}
