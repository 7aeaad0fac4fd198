namespace Sixfold;

/// <summary>Using what lies in the bag.</summary>
[ForScripts]
public sealed class BagModel : Model
{
    const int longBatch = 20;

    static readonly Dictionary<string, string> units = new()
    {
        [ResourceType.Silver] = " 铜币",
        [ResourceType.Gold] = " 元宝",
        [ResourceType.Order] = " 点体力",
        [ResourceType.Endurace] = " 点耐力",
    };

    readonly SocketManager mSocketManager = SocketManager.GetInstance();

    public BagModel() => mSocketManager.RegisterCallback(3, 13, UseDirectCallback);

    /// <summary>Uses so many of a stored thing; inkey is the choice from a gift.</summary>
    public void DoUseDirect(int tid, long num, int inkey)
    {
        mSocketManager.PushMessage(3, 13, new ASObject { ["etid"] = tid, ["num"] = num, ["inkey"] = inkey });
        if (num > longBatch)
            WaitAlert.Show((int)num);
    }

    /// <summary>Requests with a type are those of lucky boxes.</summary>
    void UseDirectCallback(ASObject? response, ASObject? request)
    {
        WaitAlert.Hide();
        if (response is null || request?.ContainsKey("type") == true || !ActionResult.Check(response["actionResult"], true))
            return;
        var gains = ObjectHelper.Get<List<ResourceValue>>(response["list"]);
        if (gains is [{ ctype: { } kind } only] && units.TryGetValue(kind, out var unit))
            LabelAlert.Show($"您获得了 {only.num}{unit}");
        else
            RewardPopup.Show(gains);
        NotifyAnObserver("UseItemSucceed");
    }
}
