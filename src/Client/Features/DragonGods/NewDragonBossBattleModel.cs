/*
 * Keeps track of which god the player looks at and turns server answers into events for the
 * screen. The list of kinds comes first: if a god is alive, the model asks for its details by
 * itself, otherwise it reports the list. The details are then completed with counts and gods from
 * that list before observers hear of them. A fallen god, a failed fight or a purchase leads back
 * into the same cycle.
 */
namespace Sixfold;

/// <summary>Gods that the guild has called with its pearls.</summary>
[ForScripts]
public sealed class NewDragonBossBattleModel : RemoteModel
{
    /// <summary>The one that is looked at; 0 for none.</summary>
    int dragon_id;
    /// <summary>
    /// Daily limit and attacks bought, kept from the last list because OnBoss copies them into each
    /// god it reports.
    /// </summary>
    int mnum;
    int bnum;
    List<NewDragonBossData> mBossData = [];

    public NewDragonBossBattleModel() : base(9, ActionResult.Type.ALERT)
    {
        // The god lies under "bossInfo" in the reply and has to be converted before OnBoss can use
        // it.
        Answer<ASObject>(39, reply => OnBoss(ObjectHelper.Get<DragonBossBattleVO>(reply["bossInfo"])));
        Message<BattleFightValue>(42, OnFight);
        Answer<ASObject>(46, reply => NotifyAnObserver(NewDragonBossBattlEventType.GET_DRAGON_TOPTEN_RESULE, BossBattleTopListVO.Read(reply)));
        Answer<NewDragonBossInfoData>(52, OnData);
        Answer<ASObject>(53, _ => OnBought());
    }

    static ASObject About(int dragon) => new() { ["dragon_id"] = dragon };

    public void DoGetDragonDataRequest() => Ask(52);

    /// <param name="obj">With the god as "dragon_id", like the next two.</param>
    public void DoGetFamilyBossInfoRequest(ASObject obj)
    {
        // Remembered before asking, so later answers about fights and purchases know which god
        // they concern.
        dragon_id = obj.Int("dragon_id");
        Ask(39, obj);
    }

    public void DoBeginFamilyDragonFightRequest(ASObject obj)
    {
        dragon_id = obj.Int("dragon_id");
        // The battle model starts the fight; its outcome reaches this model as message 42, in
        // OnFight.
        ModelManager.GetModel<BattleModel>().StartDragonBattle(obj);
    }

    /// <summary>
    /// Leaves dragon_id alone, as looking at the ranking does not change the god in view.
    /// </summary>
    public void DoGetDragonTopTenRequest(ASObject obj) => Ask(46, obj);

    public void DoBuyDragonProcRequest() => Send(53);

    void OnData(NewDragonBossInfoData info)
    {
        (mnum, bnum) = (info.mnum, info.bnum);
        var alive = info.listvo.FindAll(static god => god.alive == 1);
        // The guild's mark is 1 when the player has attacks left and a god is alive; either one
        // missing makes it 0.
        ModelManager.GetModel<ArmyGroupModel>().MyFamilyData.dragon = info.cnum > 0 && alive.Count > 0 ? 1 : 0;
        // The god in view stays if it still lives, otherwise the first living one takes its place.
        // With 7 in view and 3 and 5 alive, 3 is shown.
        if ((alive.Find(god => god.draid == dragon_id) ?? alive.FirstOrDefault()) is not { } shown)
        {
            // With 0, OnFight stays quiet about failed fights and OnBought asks for the list
            // instead of a god.
            dragon_id = 0;
            NotifyAnObserver(NewDragonBossBattlEventType.GET_DRAGONDATA_RESULT, info);
            return;
        }

        // Must be stored before the request, since OnBoss reads it when the details arrive.
        mBossData = info.listvo;
        DoGetFamilyBossInfoRequest(About(shown.draid));
    }

    void OnBoss(DragonBossBattleVO boss)
    {
        // It has fallen meanwhile; there may be others.
        if (boss.boss_hp == 0)
        {
            DoGetDragonDataRequest();
            return;
        }

        (boss.cnum, boss.mnum, boss.bnum, boss.listBoss) = (boss.bproc, mnum, bnum, mBossData);
        // The marks are set before observers are told, because the heads draw their line from
        // select.
        foreach (var god in mBossData)
            god.select = god.draid == boss.boss_id ? 1 : 0;
        NotifyAnObserver(NewDragonBossBattlEventType.GET_FAMILY_BOSSINFO_RESULT, boss);
    }

    void OnFight(BattleFightValue record)
    {
        // A record with battleInfo is a fight that took place, so the god is read again. Without
        // it the list is asked for, provided a god is in view.
        if (record.battleInfo is not null)
            NotifyAnObserver(NewDragonBossBattlEventType.BEGIN_FAMILY_DRAGONFIGHT_RESULT, About(dragon_id));
        else if (dragon_id != 0)
            // Somebody else has felled it, or it has gone.
            DoGetDragonDataRequest();
    }

    void OnBought()
    {
        LabelAlert.Show("购买成功");
        // Counted here because the details of a god take bnum from this field; without it the next
        // price would still be the old one. A later list overwrites it.
        bnum++;
        if (dragon_id == 0)
            DoGetDragonDataRequest();
        else
            NotifyAnObserver(NewDragonBossBattlEventType.BUY_DRAGONPROC_RESULT, About(dragon_id));
    }
}
