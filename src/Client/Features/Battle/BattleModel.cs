namespace Sixfold;

/// <summary>Starts battles and knows whether one is running.</summary>
[ForScripts]
public sealed class BattleModel : Model, IInterrupted
{
    const int ReportModule = 20;
    const int FriendModule = 13;
    const int FriendBattle = 10;

    /// <summary>From the request that starts a battle until its screen has ended it.</summary>
    public bool IsBattle;

    public BattleModel()
    {
        SocketManager.GetInstance().RegisterProtocol(ReportModule, 1, typeof(BattleFightValue));
        SocketManager.GetInstance().RegisterProtocol(FriendModule, FriendBattle, typeof(BattleFightValue));
        SocketManager.GetInstance().RegisterCallback(ReportModule, 1, OnBattle, true);
        SocketManager.GetInstance().RegisterCallback(FriendModule, FriendBattle, OnBattle, true);
    }

    /// <summary>A duel among friends.</summary>
    public void StartFriendBattle(string userId) =>
        SocketManager.GetInstance().PushMessage(FriendModule, FriendBattle, new ASObject { ["df_userid"] = userId });

    /// <summary>Shows a battle of the past again.</summary>
    public void StartReportBattle(string key) =>
        SocketManager.GetInstance().Ask(ReportModule, 1, new ASObject { ["battle_key"] = key });

    bool IInterrupted.IsBusy => IsBattle;

    void IInterrupted.Break(object? detail) => ErrorBattle(detail);

    /// <summary>Ends the battle without a result.</summary>
    public void ErrorBattle(object? detail) => NotifyAnObserver("BattleError", 0);

    static void OnBattle(ASObject? response, ASObject? request) =>
        ActionResult.Check((response?.GetValueOrDefault("data") as BattleFightValue)?.actionResult, alert: false, label: true);
}
