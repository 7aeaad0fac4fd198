namespace Sixfold;

/// <summary>All heroes, gear and treasures there are, and which of them the player has ever owned.</summary>
[ForScripts]
public sealed class ChartModel : RemoteModel
{
    public const string GET_CHART_PANEL_RESULT = "GetChartPanelResult";
    public const string GET_FUBEN_MAX_RESULT = "GetFubenMaxResult";

    /// <summary>Under which the server answers the campaign.</summary>
    const int campaign = 4;

    public ChartModel() : base(11)
    {
        var all = XmlModel.GetAll<XmlDropSearch>().ConvertAll(static row => new ChartVO { dropSearch = row });
        Heros = all.FindAll(static entry => entry.dropSearch.major_type == ResourceType.HeroBid);
        Equips = all.FindAll(static entry => entry.dropSearch.major_type == ResourceType.EquipBid);
        Treasures = all.FindAll(static entry => entry.dropSearch.major_type == ResourceType.TreasureBid);
        Answer<ASObject>(1, OnPanel, ActionResult.Type.ALERT);
        Answer<ChartFubenMaxVO>(27, GET_FUBEN_MAX_RESULT, ActionResult.Type.ALERT, of: campaign);
    }

    public List<ChartVO> Heros { get; }

    public List<ChartVO> Equips { get; }

    public List<ChartVO> Treasures { get; }

    /// <summary>For scripts: where the player was led last, until he looks again.</summary>
    public object? Copy { get; set; }

    public void DoGetChartPanelRequest() => Ask(1);

    public void DoGetFubenMax() => Ask(27, of: campaign);

    void OnPanel(ASObject reply)
    {
        Copy = null;
        Take(Heros, reply["herodata"]);
        Take(Equips, reply["itemdata"]);
        Take(Treasures, reply["treasuredata"]);
        NotifyAnObserver(GET_CHART_PANEL_RESULT);
    }

    /// <summary>Pairs of number and state; who isn't named stays as he was.</summary>
    static void Take(List<ChartVO> entries, object? pairs)
    {
        var states = new Dictionary<int, int>();
        foreach (var pair in ObjectHelper.Get<List<int[]>>(pairs))
            if (pair is [var id, var state, ..])
                states[id] = state;
        foreach (var entry in entries)
            entry.state = states.GetValueOrDefault(entry.dropSearch.id, entry.state);
    }
}
