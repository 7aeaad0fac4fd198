/*
 * Shows the server's leader, the candidates and the strongest players. Open brings up the leader's
 * module and waits for the server's answer, which the samples then change in the client's model or
 * tap on from. The changes do not reach the server.
 */
namespace Sixfold.Workbench.Samples;

static class Leaders
{
    const string Place = "Modules/ServerLeader/";

    /// <summary>
    /// Read from the model at each use, so it is null until the answer has come and follows a later
    /// one.
    /// </summary>
    static OpenDistrictLeaderValue? Value => ModelManager.GetModel<ServerLeaderModel>().OpenDistrictLeaderValue;

    static void Open(ClientHost host)
    {
        host.OpenModule(ModuleName.ServerLeader);
        host.RunUntil(() => Value is not null);
        host.Run(1);
    }

    [Sample("ServerLeader/ServerLeaderModule")]
    static void Leader(ClientHost host) => Open(host);

    [Sample("ServerLeader/ServerLeaderModule", "vacant")]
    static void Vacant(ClientHost host)
    {
        Open(host);
        // An empty candidate takes the leader's place; the field is not set to null.
        Value!.listvo!.leader = new CandinfoValue();
        // The page is open by now, so its observers are told as if the answer had just come, and
        // they get the changed value.
        ModelManager.GetModel<ServerLeaderModel>().NotifyAnObserver(ServerLeaderTypeEvent.OPEN_SERVER_LEADER_SUCCEED, Value);
        host.Run(0.5f);
    }

    [Sample("ServerLeader/ServerLeaderDetailPopup")]
    static void Detail(ClientHost host)
    {
        Open(host);
        host.Tap(Place + "ServerLeaderMainView/Body");
        host.Run(0.5f);
    }

    [Sample("ServerLeader/ServerLeaderBackUpPopup")]
    static void Candidates(ClientHost host)
    {
        Open(host);
        host.Tap(Place + "ServerLeaderMainView/BackUp");
        host.Run(0.5f);
    }

    [Sample("ServerLeader/ServerLeaderBackUpPopup", "signed up")]
    static void SignedUp(ClientHost host)
    {
        Open(host);
        var user = GlobalModel.GetUser();
        // The player is added to the list before the popup opens, so that it finds him there. His
        // entry is copied from the client's user and no sign-up is sent.
        Value!.listvo!.candinfo.Add(new CandinfoValue { cuid = user.id, nickname = user.nickname, hero_id = user.hero_id, level = user.level, powernum = user.battle_num });
        host.Tap(Place + "ServerLeaderMainView/BackUp");
        host.Run(0.5f);
    }

    /// <summary>
    /// Needs neither the module nor a player; the popup gets a plain number.
    /// </summary>
    [Sample("ServerLeader/ServerLeaderAttributeAddPopup")]
    static void Bonus(ClientHost host) => ServerLeaderAttributeAddPopup.Show(3);

    [Sample("AbilityRank/AbilityRankModule")]
    static void Strongest(ClientHost host)
    {
        host.OpenModule(ModuleName.AbilityRank);
        // The order number is above 0 once the ranking has come, so the page is not shown half
        // filled.
        host.RunUntil(static () => ModelManager.GetModel<AbilityRankModel>().OrderNumber > 0);
        host.Run(1);
    }
}
