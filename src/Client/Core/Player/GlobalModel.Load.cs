namespace Sixfold;

public sealed partial class GlobalModel
{
    /// <summary>The load is complete with this many answers; the last lists may arrive afterwards.</summary>
    const int answersToComplete = 15;

    static readonly (int Module, int Command)[] initialRequests =
    [
        (2, 1), (2, 2), (3, 1), (3, 6), (3, 9), (3, 12), (3, 14), (6, 6), (27, 2),
        (31, 1), (31, 6), (36, 1), (36, 4), (36, 13), (3, 35), (24, 12), (3, 41), (36, 11),
    ];

    int mRequestCount;
    int mResponseCount;
    bool mIsAnswerLost;

    void RegisterReplies()
    {
        OnList(2, 1, Heroes, reply =>
        {
            mHeroes.Fill(reply["herolist"]);
            mUser.max_hero = Max(reply);
            LockHeroes();
        });
        OnList(2, 2, HeroDebris, reply => mHeroDebris.Fill(reply["listvo"]));
        mSocketManager.RegisterCallback(2, 12, PowerCallback);
        OnList(3, 1, Equips, reply =>
        {
            mEquips.Fill(reply["itemVO"]);
            mUser.max_equip = Max(reply);
        });
        OnList(3, 6, EquipFragments, reply =>
        {
            mEquipFragments.Fill(reply["itemVO"]);
            mUser.max_equip_fragment = Max(reply);
        });
        OnList(3, 9, EquipDresses, reply =>
        {
            mEquipDresses.Fill(reply["dressList"]);
            mUser.max_dress = Max(reply);
            mUser.collection = ObjectHelper.Get<List<int>>(reply["collection"]);
        });
        OnList(3, 12, Direct, reply =>
        {
            mDirect.Fill(reply["itemVO"]);
            mUser.max_direct = Max(reply);
        });
        OnList(3, 14, Treasures, reply =>
        {
            mTreasures.Fill(reply["listvo"]);
            mUser.max_treasure = Max(reply);
            SetCrystals();
        });
        OnList(6, 6, Genuines, reply =>
        {
            mGenuines.Fill(reply["listvo"]);
            mUser.max_genuine = Max(reply);
        });
        OnList(27, 2, DaohengHeroes, reply =>
        {
            mDaohengHeroes.Fill(reply["heroShenmoList"]);
            DaohengHeroes.Sort(DaoHengComparer.Instance);
        });
        OnList(31, 1, Tactics, reply =>
        {
            mTactics.Fill(reply["formList"]);
            mTacticsFragments.Fill(reply["fargmentList"]);
        });
        OnList(31, 6, Stones, reply =>
        {
            mStones.Fill(reply["stoneList"]);
            Stones.ForEach(FormatStoneWashAddBuyOne);
        });
        OnList(36, 1, EquipCollect, reply => mEquipCollect.Fill(reply["data"]));
        OnList(36, 4, TreasuresCollect, reply => mTreasuresCollect.Fill(reply["data"]));
        OnList(36, 13, DressCollect, reply => mDressCollect.Fill(reply["data"]));
        OnList(36, 11, HandbookAttributes, reply => Fill(HandbookAttributes, reply, "info"));
        mSocketManager.RegisterCallback(3, 35, AwakeEquipsCallback);
        OnList(24, 12, ActivityCollect, reply => Fill(ActivityCollect, reply, "active"));
        OnList(3, 41, TreasureStones, reply =>
        {
            mTreasureStones.Fill(reply["listvo"]);
            SetCrystals();
        });
        OnList(2, 27, Heroes, static _ => { });
    }

    /// <summary>An answer counts toward the load however it went, so that one bad list never holds up the game.</summary>
    void OnList(int module, int command, object list, Action<ASObject> fill) =>
        mSocketManager.RegisterCallback(module, command, (response, _) =>
        {
            try
            {
                if (response is not null && IsSuccess(response))
                    fill(response);
            }
            catch (Exception exception)
            {
                Log.Error($"The list {module}-{command} of the player cannot be read", exception);
            }

            News.Tell(new Listed(list));
            CheckStatus();
        });

    static bool IsSuccess(ASObject response) => ActionResult.Check(response["actionResult"], false);

    static void Fill<T>(List<T> list, ASObject reply, string key) => ObjectHelper.SetValue(list, reply[key]);

    static int Max(ASObject reply) => reply.Int("max");

    void CheckStatus()
    {
        if (++mResponseCount != mRequestCount)
            return;
        News.Tell(new GameEntered());
        NotifyAnObserver(GlobalEventType.COMPLETE);
        AskForTalents();
    }

    /// <summary>Nothing waits for them.</summary>
    void AskForTalents() => mSocketManager.Quietly(() => mSocketManager.Ask(2, 27));

    /// <summary>Asks for everything that the player owns.</summary>
    public void DoInitializeData()
    {
        mRequestCount = answersToComplete;
        foreach (var (module, command) in initialRequests)
            mSocketManager.Ask(module, command);
    }

    /// <summary>Nobody has told what came and went meanwhile. A load that is not complete goes on by itself.</summary>
    void IReconnected.OnReconnected()
    {
        if (mRequestCount == 0 || mResponseCount < mRequestCount)
            return;
        DoInitializeData();
        AskForTalents();
        // Its answer comes last and lets everybody show what has changed.
        DoUpdatePower();
        // Who asks what a payment has brought hears it after all that.
        NotifyAnObserver(GlobalEventType.UPDATE_HASPAY);
    }

    public void DoUpdatePower() => mSocketManager.Ask(2, 12);

    /// <summary>
    /// A change may have been made, and its answer never came. Screens show what is stored, so they hear of it when the lists that were asked for have come.
    /// </summary>
    [NotForScripts]
    public void OnAnswerLost()
    {
        mIsAnswerLost = true;
        DoUpdatePower();
    }

    /// <summary>Asks for the treasure crystals again.</summary>
    public void UpdateTreasureStone() => mSocketManager.Ask(3, 41);

    void PowerCallback(ASObject? response, ASObject? request)
    {
        if (response is not null && IsSuccess(response))
            TakePower(response);
        if (!mIsAnswerLost)
            return;
        mIsAnswerLost = false;
        NotifyAnObserver(GlobalEventType.ANSWER_LOST);
    }

    void TakePower(ASObject response)
    {
        var power = response.Long("power");
        NotifyAnObserver(GlobalEventType.UPDATE_POWER_CHANGE, new ASObject { ["old"] = mUser.battle_num, ["new"] = power });
        mUser.battle_num = power;
        mUser.heroPower = ObjectHelper.Get<List<UserHeroPowerValue>>(response["listvo"]);
        NotifyAnObserver(GlobalEventType.UPDATE_USER_HERO_POWER);
        NotifyAnObserver(GlobalEventType.UPDATE_USER_AFTER);
    }

    void AwakeEquipsCallback(ASObject? response, ASObject? request)
    {
        var reply = ObjectHelper.Get<AwakeBagVO>(response);
        if (!ActionResult.Check(reply.actionResult, false))
            return;
        mAwakeEquips.Fill(response!["itemVO"]);
        CheckStatus();
    }

    /// <summary>The player's locks are kept on this device, as instance ids.</summary>
    void LockHeroes()
    {
        foreach (var piece in Services.Preferences.GetText($"{mUser.id}_{Config.ServerId}").Split('|'))
            if (int.TryParse(piece, out var htid) && GetHeroByTID(htid) is { } hero)
                hero.isLock = 1;
    }
}
