namespace Sixfold;

public sealed partial class DungeonModel
{
    const int Module = 4;

    int Chapter => mCurDungeonVO?.dungeon_id ?? 0;

    public void DoInitializeGeneralDungeon() => mSocketManager.Ask(Module, 1);

    /// <summary>Several fights of a beaten place at once.</summary>
    public void DoQuickBattle(int type_army, int npc_id)
    {
        if (type_army < 1)
            return;
        mQuickBattleTimes = User.orders / Cost;
        mSocketManager.PushMessage(Module, 3, Node(type_army, npc_id));
    }

    public void DoInitializeEliteDungeon() => mSocketManager.Ask(Module, 4);

    public void DoRankList() => mSocketManager.Ask(Module, 6);

    public void DoChallengeNpc(int type_army, int npc_id)
    {
        if (type_army > 0)
            mSocketManager.PushMessage(Module, 7, Node(type_army, npc_id));
    }

    public void DoChallengeEliteNpc(int elite_id) => Send(8, "elite_id", elite_id);

    public void DoGetStarReward(int cstar)
    {
        if (cstar > 0)
            mSocketManager.PushMessage(Module, 10, new ASObject { ["dungeon_id"] = Chapter, ["cstar"] = cstar });
    }

    public void DoGetActivityFuben() => mSocketManager.Ask(Module, 11);

    public void DoChallengeActivityNpc(int dungeon_id) => Send(12, "dungeon_id", dungeon_id);

    public void DoPreBuyFuben(int ftype)
    {
        if (ftype > 0)
            mSocketManager.Ask(Module, 14, new ASObject { ["ftype"] = ftype });
    }

    public void DoBuyFuben(int ftype) => Send(15, "ftype", ftype);

    public void DoCleanQuickProc() => mSocketManager.PushMessage(Module, 16);

    public void DoDungeonSweepData() => mSocketManager.Ask(Module, 17);

    public void DoDungeonCollectStar() => mSocketManager.Ask(Module, 18);

    public void DoDungeonCollectStarReward(int stars, int isGold)
    {
        if (stars > 0)
            mSocketManager.PushMessage(Module, 19, new ASObject { ["star"] = stars, ["is_gold"] = isGold });
    }

    public void DoDungeonGetChallengeProc() => mSocketManager.Ask(Module, 20);

    public void DoDungeonBuyChallengeProc(int dungeonId, int npcId)
    {
        if (dungeonId > 0 && npcId > 0)
            mSocketManager.PushMessage(Module, 21, new ASObject { ["dungeon_id"] = dungeonId, ["npc_id"] = npcId });
    }

    public void DoEliteDungeonBatch(int dungeonID) => mSocketManager.PushMessage(Module, 28, new ASObject { ["dungeon_id"] = dungeonID, ["batch"] = 1 });

    ASObject Node(int degree, int place) => new() { ["dungeon_id"] = Chapter, ["npc_id"] = place, ["type_army"] = degree };

    void Send(int command, string name, int value)
    {
        if (value > 0)
            mSocketManager.PushMessage(Module, command, new ASObject { [name] = value });
    }
}
