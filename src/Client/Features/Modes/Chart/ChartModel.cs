namespace Sixfold;

/// <summary>All heroes, gear and treasures there are, and which of them the player has ever owned.</summary>
[ForScripts]
public sealed class ChartModel : RemoteModel
{
    public const string GET_CHART_PANEL_RESULT = "GetChartPanelResult";

    public ChartModel() : base(11)
    {
        var all = XmlModel.GetAll<XmlDropSearch>().ConvertAll(static row => new ChartVO { dropSearch = row });
        Heros = all.FindAll(static entry => entry.dropSearch.major_type == ResourceType.HeroBid);
        Equips = all.FindAll(static entry => entry.dropSearch.major_type == ResourceType.EquipBid);
        Treasures = all.FindAll(static entry => entry.dropSearch.major_type == ResourceType.TreasureBid);
        Answer<ASObject>(1, OnPanel, ActionResult.Type.ALERT);
    }

    public List<ChartVO> Heros { get; }

    public List<ChartVO> Equips { get; }

    public List<ChartVO> Treasures { get; }

    public void DoGetChartPanelRequest() => Ask(1);

    void OnPanel(ASObject reply)
    {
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
