/*
 * Turns calls on the model into numbered commands for the server, with the arguments packed by
 * name into an ASObject. Several calls check first that an id or amount is positive, and otherwise
 * drop the request without telling the caller. Fights at a place and star rewards take their
 * chapter from mCurDungeonVO, so EnterDungeonMap has to run before them.
 */
namespace Sixfold;

public sealed partial class DungeonModel
{
    /// <summary>
    /// Read anew for each request, so it follows the map that was opened last; 0 while none is
    /// open.
    /// </summary>
    int Chapter => mCurDungeonVO?.dungeon_id ?? 0;

    public void DoInitializeGeneralDungeon() => Ask(1);

    /// <summary>Several fights of a beaten place at once.</summary>
    public void DoQuickBattle(int type_army, int npc_id)
    {
        if (type_army < 1)
            return;
        // Whole fights that the orders in hand pay for, fixed before the request goes out: 23 at a
        // Cost of 5 give 4, and 4 give 0.
        mQuickBattleTimes = User.orders / Cost;
        Send(3, Node(type_army, npc_id));
    }

    public void DoInitializeEliteDungeon() => Ask(4);

    public void DoRankList() => Ask(6);

    public void DoChallengeNpc(int type_army, int npc_id)
    {
        if (type_army > 0)
            Send(7, Node(type_army, npc_id));
    }

    public void DoChallengeEliteNpc(int elite_id) => Send(8, "elite_id", elite_id);

    public void DoGetStarReward(int cstar)
    {
        if (cstar > 0)
            Send(10, new ASObject { ["dungeon_id"] = Chapter, ["cstar"] = cstar });
    }

    public void DoGetActivityFuben() => Ask(11);

    public void DoChallengeActivityNpc(int dungeon_id) => Send(12, "dungeon_id", dungeon_id);

    public void DoPreBuyFuben(int ftype)
    {
        if (ftype > 0)
            Ask(14, new ASObject { ["ftype"] = ftype });
    }

    public void DoBuyFuben(int ftype) => Send(15, "ftype", ftype);

    public void DoCleanQuickProc() => Send(16);

    public void DoDungeonSweepData() => Ask(17);

    public void DoDungeonCollectStar() => Ask(18);

    public void DoDungeonCollectStarReward(int stars, int isGold)
    {
        if (stars > 0)
            Send(19, new ASObject { ["star"] = stars, ["is_gold"] = isGold });
    }

    public void DoDungeonGetChallengeProc() => Ask(20);

    public void DoDungeonBuyChallengeProc(int dungeonId, int npcId)
    {
        if (dungeonId > 0 && npcId > 0)
            Send(21, new ASObject { ["dungeon_id"] = dungeonId, ["npc_id"] = npcId });
    }

    public void DoEliteDungeonBatch(int dungeonID) => Send(28, new ASObject { ["dungeon_id"] = dungeonID, ["batch"] = 1 });

    ASObject Node(int degree, int place) => new() { ["dungeon_id"] = Chapter, ["npc_id"] = place, ["type_army"] = degree };

    /// <summary>
    /// Zero and negative values end here, which is why the one-line callers above have no check of
    /// their own.
    /// </summary>
    void Send(int command, string name, int value)
    {
        if (value > 0)
            Send(command, new ASObject { [name] = value });
    }
}
