/*
 * Links the screens of the guild's gods to the server. Requests go out through the Do methods, and
 * answers and pushes come back as the events named here. The id of the present god is kept from
 * the last answer to request 39 and goes into attacks and the top ten. Calls, certain pushes and
 * finished fights don't carry the god's state to the screens; they make the model ask for it
 * again, so that it reaches them by one path.
 */
namespace Sixfold;

/// <summary>The guild's gods, called by hand and attacked by heroes who go by themselves.</summary>
[ForScripts]
public sealed class DragonBossBattleModel : RemoteModel
{
    public const string BOSS = "GetFamilyBossInfoResule";
    /// <summary>
    /// Sent when request 39 is refused.
    /// </summary>
    public const string NO_BOSS = "GetFamilyBossInfoResuleFalse";
    public const string CALLED = "CallDragonResule";
    public const string INSPIRED = "FamilyInspirProcResule";
    public const string REVIVED = "FamilyDragonDecColdResule";
    public const string AUTOMATIC = "FamilyDragonAutoAttackResult";
    public const string NOT_AUTOMATIC = "StopDragonAutoAttackResult";
    public const string TOP_TEN = "GetDragonTopTenResule";
    public const string HIT = "getBossHP";
    public const string OVER = "getDragonBossFinish";

    const int news = 100;
    const int fights = 130;

    /// <summary>The one that is there; 0 for none.</summary>
    int mBoss;

    public DragonBossBattleModel() : base(9, ActionResult.Type.ALERT)
    {
        Answer<ASObject>(39, OnBoss, refused: () => NotifyAnObserver(NO_BOSS));
        Answer<ASObject>(40, _ => OnCalled());
        // Differs from the ALERT given to the base, for this answer alone.
        Answer<ASObject>(41, INSPIRED, ActionResult.Type.LABEL);
        Message<BattleFightValue>(42, OnFight);
        Answer<ASObject>(43, REVIVED);
        Answer<ASObject>(44, AUTOMATIC);
        Answer<ASObject>(45, NOT_AUTOMATIC);
        Answer<ASObject>(46, reply => NotifyAnObserver(TOP_TEN, BossBattleTopListVO.Read(reply)));
        // A push is known by its number together with the group given as "of".
        Hear<ASObject>(1, push => NotifyAnObserver(HIT, push), of: fights);
        Hear<BossBattleNormalRewardVO>(117, result => NotifyAnObserver(OVER, result), of: news);
        // Serves only as a signal; the screens hear of it through BOSS or NO_BOSS.
        Hear<ASObject>(118, _ => DoGetFamilyBossInfoRequest(), of: news);
    }

    public void DoGetFamilyBossInfoRequest() => Ask(39);

    /// <param name="obj">With the god as "dragon_id".</param>
    public void DoCallDragonRequest(ASObject obj) => Send(40, obj);

    /// <param name="obj">With 2 as "proc_type": for gold.</param>
    public void DoFamilyInspirProcRequest(ASObject obj) => Send(41, obj);

    /// <summary>
    /// Uses the id from the last answer, so the god must have been asked for before; until then it
    /// is 0.
    /// </summary>
    public void DoBeginFamilyDragonFightRequest() => ModelManager.GetModel<BattleModel>().StartDragonBattle(new ASObject { ["dragon_id"] = mBoss });

    public void DoFamilyDragonDecColdRequest() => Send(43);

    public void DoFamilyDragonAutoAttackRequest() => Send(44);

    public void DoStopDragonAutoAttackRequest() => Send(45);

    public void DoGetDragonTopTenRequest() => Ask(46, new ASObject { ["dragon_id"] = mBoss });

    void OnBoss(ASObject reply)
    {
        var boss = ObjectHelper.Get<DragonBossBattleVO>(reply["bossInfo"]);
        // Kept before the event, because an observer may attack at once and needs the new id.
        mBoss = boss.boss_id;
        NotifyAnObserver(BOSS, boss);
    }

    void OnCalled()
    {
        // Told first, so that the arrival can begin before the god's data is there.
        NotifyAnObserver(CALLED);
        DoGetFamilyBossInfoRequest();
    }

    void OnFight(BattleFightValue record)
    {
        // Only a record with a battle can have changed the god, so others ask nothing.
        if (record.battleInfo is not null)
            DoGetFamilyBossInfoRequest();
    }
}
