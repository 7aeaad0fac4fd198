namespace Sixfold;

/// <summary>Who fights for what, the duels that are going on, and those of the day, page by page.</summary>
public sealed partial class GroupWarModel
{
    /// <summary>So many pages come at once, and then the list is shown.</summary>
    const int pagesAtOnce = 3;

    /// <summary>What requests for towns and the palace call the duels of all, of the player, of his guild and of somebody by name.</summary>
    static readonly int[] recordRounds = [1, 8, 16, 32];

    static readonly int[] strongholdRecords = [2, 4, 5, 6];

    /// <summary>A list for each page of duels.</summary>
    readonly ListCollection mRecords = new();

    bool mIsEnd;

    /// <summary>The page that is awaited. What an earlier list still brings is dropped.</summary>
    ASObject? mRecordRequest;

    /// <summary>The same for duels that go on: whoever watches another fight by now sees none of the former one.</summary>
    ASObject? mDuelRequest;

    /// <summary>The town or stronghold that is being looked at.</summary>
    int mPlace;

    enum About
    {
        Holders,
        Duels,
        Records,
    }

    /// <summary>The last page of duels that has come.</summary>
    public int RecordPage { get; private set; } = 1;

    /// <summary>Whether the preliminaries that are being looked at are over.</summary>
    public bool PreliminaryFinish { get; private set; }

    /// <summary>Whether the player's guild can sign up for a stronghold: 0 no, 1 yes, 2 it has done so; -1 before any answer.</summary>
    public int FinalSignStatus { get; private set; } = -1;

    /// <summary>For which one it has signed up; 0 for none.</summary>
    internal int ChosenStronghold { get; private set; }

    /// <summary>1 the player can go to the banquet, 2 he was there, 0 or less there is none.</summary>
    public int PartyStatus { get; private set; } = -1;

    /// <summary>Seconds until the next duel. Whoever shows them counts.</summary>
    public int CountTime { get; set; }

    /// <summary>Seconds until the palace's final. Whoever shows them counts.</summary>
    public int FinalTime { get; set; }

    /// <summary>Whether there may be more pages after that one.</summary>
    internal bool IsLast(List<GroupWarReportValue> page) => !mIsEnd && mRecords.Count >= pagesAtOnce && ReferenceEquals(mRecords[^1], page);

    /// <summary>Before another list of duels is asked for.</summary>
    public void ResetRecord()
    {
        (mIsEnd, RecordPage, mRecordRequest) = (false, 1, null);
        mRecords.Clear();
    }

    /// <param name="type">1 the present duels; of the day's duels 2 all, 3 the guild's, 4 the player's, 5 those of the one with that nickname.</param>
    public void DoGetPreliminary(int day, int type, int page, string nickname) =>
        Ask(8, type > 1 ? About.Records : About.Duels, new ASObject { ["day"] = day, ["type"] = type, ["page"] = page, ["nickname"] = nickname });

    /// <summary>The towns' day.</summary>
    /// <param name="cityid">0 for all of them.</param>
    /// <param name="round">Without a town: 0 who holds them; of the day's duels 1 all, 16 the guild's, 8 the player's, 32 those of the one named next.</param>
    /// <param name="ak_unique">With a town: one of two guilds whose duels are wanted.</param>
    public void DoGetFinal1(int cityid, int round, int page, string ak_unique, string df_unique) =>
        Ask(9, cityid == 0 && recordRounds.Contains(round) ? About.Records : cityid != 0 && ak_unique.Length > 0 ? About.Duels : About.Holders,
            new ASObject { ["cityid"] = cityid, ["round"] = round, ["page"] = page, ["ak_unique"] = ak_unique, ["df_unique"] = df_unique });

    /// <summary>The strongholds' day.</summary>
    /// <param name="type">0 who holds them, 1 the duels at one, 3 who signed up for it; of the day's duels 2 all, 5 the guild's, 4 the player's, 6 by name.</param>
    public void DoGetFinal2(int cityid, int type, int page, string nickname) =>
        Ask(10, strongholdRecords.Contains(type) ? About.Records : type == 1 ? About.Duels : About.Holders,
            new ASObject { ["cityid"] = cityid, ["type"] = type, ["page"] = page, ["nickname"] = nickname });

    /// <summary>Signs the player's guild up for a stronghold.</summary>
    public void DoSignFinal2(int cityid) => Send(11, new ASObject { ["cityid"] = cityid });

    /// <summary>The palace's day.</summary>
    /// <param name="round">0 who fights for it, 4 and 2 the duels of that round; of the day's duels as for towns.</param>
    /// <param name="ctype">Which of that round's fights: 1 and 2 the semi-finals, 3 the final.</param>
    public void DoGetFinal3(int round, int page, int ctype, string nickname) =>
        Ask(12, recordRounds.Contains(round) ? About.Records : round == 0 ? About.Holders : About.Duels,
            new ASObject { ["round"] = round, ["page"] = page, ["ctype"] = ctype, ["nickname"] = nickname });

    void Ask(int command, About about, ASObject request)
    {
        if (about == About.Records && mIsEnd)
            return;
        if (about == About.Records)
            mRecordRequest = request;
        else if (about == About.Duels)
            mDuelRequest = request;
        if (request.Int("cityid") is not 0 and var place)
            mPlace = place;
        Ask(command, request);
    }

    /// <summary>Once for each question. After a lost connection equal ones share an answer, so their fields count.</summary>
    static bool IsAwaited(ref ASObject? awaited, ASObject request)
    {
        if (awaited is null || awaited.Except(request).Any())
            return false;
        awaited = null;
        return true;
    }

    void AnswerFights()
    {
        Answer<ASObject>(8, OnPreliminary);
        Answer<ASObject>(9, OnTowns);
        Answer<ASObject>(10, OnStrongholds);
        Answer<ASObject>(11, reply =>
        {
            Say(reply);
            NotifyAnObserver(GroupWarEventType.STRONGHOLD_SIGN_SUCCEED);
        });
        Answer<ASObject>(12, OnPalace);
    }

    void OnPreliminary(ASObject reply, ASObject request)
    {
        if (request.Int("type") > 1)
            OnRecords(8, reply, request);
        else if (request.Int("type") == 1)
            OnDuels(GroupWarEventType.GET_PRELIMINARY_THREE_SUCCEED, reply, request);
    }

    void OnTowns(ASObject reply, ASObject request)
    {
        var round = request.Int("round");
        if (request.Int("cityid") is not 0 and var town)
        {
            if (town != mPlace)
                return;
            if (reply["battlelist"] is object?[] and [var guilds, ..])
                NotifyAnObserver(GroupWarEventType.GET_CITY_INFO_SUCCEED, ObjectHelper.Get<List<GroupWarGroupInfoValue>>(guilds));
            if (request["ak_unique"] is string { Length: > 0 })
                OnDuels(GroupWarEventType.GET_CITY_FIGHT_SUCCEED, reply, request);
        }
        else if (recordRounds.Contains(round))
            OnRecords(9, reply, request);
        else if (round == 0)
            NotifyAnObserver(GroupWarEventType.GET_CITY_MASTER_SUCCEED, Buildings(reply));
    }

    void OnStrongholds(ASObject reply, ASObject request)
    {
        var (type, city) = (request.Int("type"), request.Int("cityid"));
        if (strongholdRecords.Contains(type))
            OnRecords(10, reply, request);
        else if (type == 1)
            OnDuels(GroupWarEventType.GET_STRONGHOLD_FIGHT_SUCCEED, reply, request);
        else if (type is 0 or 3)
        {
            var signed = ObjectHelper.Get<GroupWarSigndataValue>(reply["signdata"]);
            FinalSignStatus = signed.signf;
            if (city != 0 && city != mPlace)
                return;
            if (type == 3)
                NotifyAnObserver(GroupWarEventType.GET_STRONGHOLD_SIGN_SUCCEED, signed);
            else if (city == 0)
            {
                ChosenStronghold = signed.signInfo is [var own, ..] ? own.cityid : 0;
                NotifyAnObserver(GroupWarEventType.GET_STRONGHOLD_MASTER_SUCCEED, Buildings(reply));
            }
            else
                NotifyAnObserver(GroupWarEventType.GET_STRONGHOLD_INFO_SUCCEED, new GroupWarStrongholdMasterValue
                {
                    building_info = Buildings(reply).Find(building => building.cityid == city),
                    five_hero = ObjectHelper.Get<List<GroupWarStrongholdHeroValue>>(reply["herovo"]),
                });
        }
    }

    void OnPalace(ASObject reply, ASObject request)
    {
        PartyStatus = reply.Int("canget");
        var round = request.Int("round");
        if (recordRounds.Contains(round))
            OnRecords(12, reply, request);
        else if (round == 0)
        {
            FinalTime = reply.Int("downtime");
            NotifyAnObserver(GroupWarEventType.GET_PALACE_MASTER_SUCCEED, Buildings(reply));
            NotifyAnObserver(GroupWarEventType.GET_PALACE_INFO_SUCCEED, ObjectHelper.Get<List<GroupWarGroupInfoValue>>(reply["battlelist"]));
        }
        else
            OnDuels(GroupWarEventType.GET_PALACE_FIGHT_SUCCEED, reply, request);
    }

    static List<GroupWarBuildingInfoValue> Buildings(ASObject reply) => ObjectHelper.Get<List<GroupWarBuildingInfoValue>>(reply["citylist"]);

    void OnDuels(string happened, ASObject reply, ASObject request)
    {
        if (!IsAwaited(ref mDuelRequest, request))
            return;
        PreliminaryFinish = reply.Int("finish") == 1;
        CountTime = reply.Int("ctime");
        NotifyAnObserver(happened, ObjectHelper.Get<List<GroupWarReportValue>>(reply["listvo"]));
    }

    void OnRecords(int command, ASObject reply, ASObject request)
    {
        if (!IsAwaited(ref mRecordRequest, request))
            return;
        var page = request.Int("page");
        var duels = ObjectHelper.Get<List<GroupWarReportValue>>(reply["listvo"]);
        mIsEnd = page == reply.Int("pagecount") || duels.Count == 0;
        RecordPage = page;
        if (duels.Count > 0)
            mRecords.Add(duels);
        if (page < pagesAtOnce && !mIsEnd)
            Ask(command, About.Records, new ASObject(request) { ["page"] = page + 1 });
        else if (page <= pagesAtOnce)
            NotifyAnObserver(GroupWarEventType.GET_BATTLE_RECORD_SUCCEED, mRecords);
    }
}
