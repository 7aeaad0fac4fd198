namespace Sixfold;

public sealed partial class CheckFormationModel
{
    const int partsOfStone = 4;

    /// <summary>The last request of each pair. Answers to earlier ones tell of somebody who is not looked at any more.</summary>
    readonly Dictionary<(int, int), ASObject> mAwaited = [];

    void RegisterReplies()
    {
        mSocketManager.RegisterCallback(2, 11, OnFormation, true);
        mSocketManager.RegisterCallback(31, 12, OnStones, true);
        mSocketManager.RegisterCallback(31, 11, OnTactics, true);
        mSocketManager.RegisterCallback(36, 6, OnCollection, true);
    }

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
        mSocketManager.Ask(module, command, args);
    }

    bool IsLate(int module, int command, ASObject? request) => mAwaited.GetValueOrDefault((module, command)) != request;

    void OnFormation(ASObject? reply, ASObject? request)
    {
        if (IsLate(2, 11, request) || !ActionResult.Check(reply?["actionResult"], alert: true))
            return;
        Take(ObjectHelper.Get<CheckFormationValue>(reply));
        // Players of other servers come with their stones.
        if (request?["accountid"] is "")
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

    void OnStones(ASObject? reply, ASObject? request)
    {
        if (IsLate(31, 12, request) || IsRefused(reply, "该玩家还没有开启符石功能"))
            return;
        var stones = ObjectHelper.Get<List<StoneValue>>(reply!["stoneList"]);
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

    void OnTactics(ASObject? reply, ASObject? request)
    {
        if (IsLate(31, 11, request) || IsRefused(reply, "该玩家还没有开启阵法功能"))
            return;
        var tactics = ObjectHelper.Get<List<TacticsValue>>(reply!["formList"]);
        if (tactics.Count == 0)
            LabelAlert.Show("该玩家没有出战阵法");
        else if (tactics.Find(static tactic => tactic.is_on == 1) is { } active)
            NotifyAnObserver(FormationEventType.CHECK_OTHERS_TACTICS_SUCCEED, active);
    }

    void OnCollection(ASObject? reply, ASObject? request)
    {
        if (!IsLate(36, 6, request) && !IsRefused(reply, "玩家还没有开启该功能"))
            NotifyAnObserver(FormationEventType.CHECK_OTHERS_FORMATION_COLLECTION_SUCCEED, ObjectHelper.Get<CheckFormationCollectionValue>(reply!["data"]));
    }

    static bool IsRefused(ASObject? reply, string text)
    {
        if (ActionResult.Check(reply?["actionResult"], alert: false))
            return false;
        LabelAlert.Show(text);
        return true;
    }
}
