using System.Globalization;

namespace Sixfold;

/// <summary>The contest for the town's highest seat.</summary>
[ForScripts]
public sealed class ServerLeaderModel : RemoteModel
{
    const float thousandth = 1000;

    public ServerLeaderModel() : base(21, ActionResult.Type.ALERT)
    {
        Answer<OpenDistrictLeaderValue>(9, value => NotifyAnObserver(ServerLeaderTypeEvent.OPEN_SERVER_LEADER_SUCCEED, OpenDistrictLeaderValue = value));
        // A no means that somebody else was faster.
        Answer<ASObject>(10, (_, request) => NotifyAnObserver(ServerLeaderTypeEvent.BUILD_SERVER_LEADER_SUCCEED, request.Int("type")), refused: _ => DoEnterLeaderPanel());
        Answer<ASObject>(11, _ => NotifyAnObserver(ServerLeaderTypeEvent.WORSHIP_SERVER_LEADER_SUCCEED));
        Answer<ChallengeDistrictLeaderValue>(12, fight => NotifyAnObserver(ServerLeaderTypeEvent.CHALLENGE_SERVER_LEADER_SUCCEED, fight), refused: DoEnterLeaderPanel);
        Answer<ASObject>(13, (_, request) => NotifyAnObserver(ServerLeaderTypeEvent.SET_SERVER_LEADER_BROCAST_SUCCEED, request.Int("type")));
    }

    /// <summary>None before the first answer.</summary>
    public OpenDistrictLeaderValue? OpenDistrictLeaderValue { get; private set; }

    public void DoEnterLeaderPanel() => Ask(9);

    /// <param name="type">1 takes the vacant seat, 0 signs up for it.</param>
    public void DoBuildLeader(int type) => Send(10, new ASObject { ["type"] = type });

    public void DoWorshipLeader() => Send(11);

    public void DoChallengeLeader() => Send(12);

    public void DoSetLeaderBrocast(int type) => Send(13, new ASObject { ["type"] = type });

    /// <summary>By attribute. Rates come as parts of the whole.</summary>
    /// <param name="type">1 what the leader gets, 2 what everybody does, 3 what is promised.</param>
    public Dictionary<int, float> GetLeaderAttribute(int level, int type)
    {
        var bonus = new Dictionary<int, float>();
        if (XmlModel.Get<XmlLeaderAdd>(level) is not { } row)
            return bonus;
        foreach (var part in (type switch { 1 => row.leader_add, 2 => row.all_add, _ => row.own_add }).Split('|').Select(static part => part.Split(',')))
            if (part is [var name, var amount] && int.TryParse(name, CultureInfo.InvariantCulture, out var id)
                && float.TryParse(amount, CultureInfo.InvariantCulture, out var value) && XmlModel.Get<XmlNumericBaseCell>(id) is { } cell)
                bonus[id] = bonus.GetValueOrDefault(id) + (cell.num_type == 1 ? value : value / thousandth);
        return bonus;
    }

    /// <summary>A line for each attribute.</summary>
    [NotForScripts]
    public string Describe(int level, int type) =>
        string.Join('\n', GetLeaderAttribute(level, type).Select(static one => $"{XmlModel.Get<XmlNumericBaseCell>(one.Key)!.display} [00ff00]+{Write(one)}[-]"));

    /// <summary>An attribute's amount, or its rate.</summary>
    internal static string Write(KeyValuePair<int, float> bonus) =>
        XmlModel.Get<XmlNumericBaseCell>(bonus.Key) is { num_type: 1 } ? $"{bonus.Value:0}" : $"{bonus.Value * 100:0.#}%";
}
