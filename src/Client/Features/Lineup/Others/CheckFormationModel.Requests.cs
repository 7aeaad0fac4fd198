namespace Sixfold;

public sealed partial class CheckFormationModel
{
    const int partsOfStone = 4;

    /// <summary>The last request of each pair. Answers to earlier ones tell of somebody who is not looked at any more.</summary>
    readonly Dictionary<(int, int), ASObject> mAwaited = [];

    /// <param name="refusal">Said in place of the server's words.</param>
    void On(int module, int command, Action<ASObject> take, string refusal) =>
        Answer<ASObject>(command, (reply, _) => take(reply), ActionResult.Type.NONE, _ => LabelAlert.Show(refusal), module, isOwn: request => IsAwaited(module, command, request));

    bool IsAwaited(int module, int command, ASObject request) => mAwaited.GetValueOrDefault((module, command)) == request;

    /// <summary>A player of this server by id, one of another by account and server.</summary>
    public void DoCheckOthersFormation(int userId, string accountid, string serverid)
    {
        mAwaited.Clear();
        Ask(2, 11, new ASObject { ["check_user_id"] = userId, ["accountid"] = accountid, ["serverid"] = serverid });
    }

    public void DoCheckOthersCollection(int userId) => Ask(36, 6, new ASObject { ["userid"] = userId });

    public void DoCheckOthersTactics(int userId) => Ask(31, 11, new ASObject { ["cuserid"] = userId });

    public void DoCheckOthersStone(int userId) => Ask(31, 12, new ASObject { ["cuserid"] = userId });

    void Ask(int module, int command, ASObject args)
    {
        mAwaited[(module, command)] = args;
        Ask(command, args, module);
    }

    void OnFormation(CheckFormationValue value, ASObject request)
    {
        Take(value);
        // Players of other servers come with their stones.
        if (request["accountid"] is "")
            DoCheckOthersStone(TypeHelper.ToInt32(request["check_user_id"]));
        NotifyAnObserver(FormationEventType.CHECK_OTHERS_FORMATION_SUCCEED);
    }

    void Take(CheckFormationValue value)
    {
        checkFormationValue = value;
        // The number of a hero may be that of one of the player's own.
        foreach (var hero in value.upform.Concat(value.parner))
            hero.isCheckOthers = true;
        foreach (var crystal in value.itemgem ?? [])
            foreach (var treasure in value.treasure)
                if (treasure.etid == crystal.hpos && !treasure.listStone.Contains(crystal))
                    treasure.listStone.Add(crystal);
    }

    void OnStones(ASObject reply)
    {
        var stones = ObjectHelper.Get<List<StoneValue>>(reply["stoneList"]);
        stones.ForEach(Grow);
        checkFormationValue.fushi = stones;
        NotifyAnObserver(FormationEventType.CHECK_OTHERS_STONE_SUCCEED, stones);
    }

    /// <summary>The main attribute comes as it is at level 1.</summary>
    static void Grow(StoneValue stone)
    {
        if (stone.property_add is { } main)
        {
            stone.wash_add = [main];
            main.Raise(stone.level);
        }

        var parts = stone.stone_add_data ?? [];
        Array.Resize(ref parts, partsOfStone);
        stone.stone_add_data = parts;
    }

    void OnTactics(ASObject reply)
    {
        var tactics = ObjectHelper.Get<List<TacticsValue>>(reply["formList"]);
        if (tactics.Count == 0)
            LabelAlert.Show("该玩家没有出战阵法");
        else if (tactics.Find(static tactic => tactic.is_on == 1) is { } active)
            NotifyAnObserver(FormationEventType.CHECK_OTHERS_TACTICS_SUCCEED, active);
    }

    void OnCollection(ASObject reply) =>
        NotifyAnObserver(FormationEventType.CHECK_OTHERS_FORMATION_COLLECTION_SUCCEED, ObjectHelper.Get<CheckFormationCollectionValue>(reply["data"]));
}
