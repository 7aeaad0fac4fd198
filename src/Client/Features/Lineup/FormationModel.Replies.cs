namespace Sixfold;

// What the server has changed, and who hears of it.
public sealed partial class FormationModel
{
    const int bench = 8;

    void RegisterReplies()
    {
        On(2, 4, GetHeroFromListCallback);
        On(2, 5, LineupHeroCallback);
        On(2, 6, ParnerUpFormCallback);
        On(2, 7, ParnerUpFormCallback);
        On(2, 8, ChangePositionCallback);
        On(3, 17, SetupItemCallback);
        On(3, 18, SetupItemCallback);
        On(3, 19, SetupItemCallback);
        On(6, 8, SetupGenuineCallback);
        On(6, 9, SetupGenuineCallback);
        On(6, 10, SetupGenuineCallback);
        On(3, 23, OneKeyIntensifyCallback);
        On(2, 20, OnBuyPartnerPosCallback);
        On(3, 2, OnEquipStrengthCallback);
        On(2, 21, ChooseUpAssociationCallback);
        On(2, 22, ResetAssociationCallback);
    }

    void On(int module, int command, SocketCallback callback) => mSocketManager.RegisterCallback(module, command, callback, isShowConnecting: true);

    void GetHeroFromListCallback(ASObject? reply, ASObject? request)
    {
        IsGetPartnerPosState = false;
        if (!IsDone(reply))
            return;
        mListPartnersPos = Read<FormationStatusValue>(reply, "parnerpos");
        NotifyAnObserver(FormationEventType.GET_HERO_FROM_LIST_SUCCEED);
    }

    void LineupHeroCallback(ASObject? reply, ASObject? request)
    {
        if (!IsDone(reply))
        {
            NotifyAnObserver(FormationEventType.LINEUP_HERO_FAILED);
            return;
        }

        HeroValue? placed = null;
        var heroes = Read<HeroValue>(reply, "heroinfo");
        foreach (var hero in UpdateHeroes(heroes))
        {
            if (hero.hpos < 1)
                continue;
            UpdateLineupHero(hero);
            placed = hero;
            foreach (var slot in Slots.Where(slot => slot.hero?.hero_id == hero.hero_id).ToArray())
                UpdateSelected(slot);
        }

        if (heroes.Count == 1)
            PlaceWasFilled();
        NotifyAnObserver(FormationEventType.LINEUP_HERO_SUCCEED, placed);
    }

    void ParnerUpFormCallback(ASObject? reply, ASObject? request)
    {
        if (!IsDone(reply))
            return;
        var pos = TypeHelper.ToInt32(request?["pos"]);
        var records = Read<HeroValue>(reply, "heroinfo");
        var heroes = UpdateHeroes(records);
        if (pos < firstPartner)
        {
            // The record of who has left doesn't say any more where he stood.
            if (heroes.Exists(static hero => hero.is_on == bench))
                SetSlot(pos, null, FormationEventType.DELETE_LINEUP_HERO);
            if (records.Count == 1)
                PlaceWasFilled();
            NotifyAnObserver(FormationEventType.LINEUP_HERO_SUCCEED);
            return;
        }

        foreach (var hero in heroes.Where(static hero => hero.hpos > 0))
            UpdateLineupHero(hero);
        if (isNewPartner && records.Count == 1 && !heroes.Exists(static hero => hero.hpos == 0))
            PlaceWasFilled();
        NotifyAnObserver(FormationEventType.LINEUP_PARTNER_SUCCEED, pos);
    }

    /// <summary>The city's button has nothing to remind of any more.</summary>
    void PlaceWasFilled()
    {
        isNewPartner = false;
        NavigationHelper.RemoveFlag(ModuleName.Formation);
    }

    void ChangePositionCallback(ASObject? reply, ASObject? request)
    {
        if (!IsDone(reply))
        {
            NotifyAnObserver(FormationEventType.POSITIONS_REFUSED);
            return;
        }

        foreach (var moved in Read<HeroValue>(reply, "heroinfo"))
        {
            if (mGlobalModel.GetHeroByTID(moved.htid) is not { } hero)
                continue;
            hero.form_id = moved.form_id;
            GlobalModel.TellScripts(GlobalEventType.UPDATE_HERO_INFO, hero);
        }
    }

    void SetupItemCallback(ASObject? reply, ASObject? request)
    {
        var status = ObjectHelper.Get<ActionResult>(reply?["actionResult"]);
        if (ActionResult.Check(status, false, true))
        {
            UpdateEquips(reply);
            foreach (var treasure in Read<TreasureValue>(reply, "treasurevo"))
                if (mGlobalModel.UpdateTreasure(treasure) is { } stored)
                    NotifyAnObserver(FormationEventType.UPDATE_SETUP_TREASURE, stored);
            isShowAttributeChange = true;
            isAfterOneKeyIntensify = true;
        }

        NotifyAnObserver(FormationEventType.SETUP_ITEM_SUCCEED, status.result == ActionResult.OK);
        LabelAlert.Show(status.msg);
    }

    /// <summary>How many pieces the reply tells of.</summary>
    int UpdateEquips(ASObject? reply)
    {
        var equips = Read<EquipValue>(reply, "itemvo");
        foreach (var equip in equips)
            if (mGlobalModel.UpdateEquip(equip) is { } stored)
                NotifyAnObserver(FormationEventType.UPDATE_SETUP_EQUIP, stored);
        return equips.Count;
    }

    void SetupGenuineCallback(ASObject? reply, ASObject? request)
    {
        if (IsDone(reply))
        {
            foreach (var orb in Read<GenuineValue>(reply, "listvo"))
                if (mGlobalModel.UpdateGenuine(orb) is { } stored)
                    NotifyAnObserver(FormationEventType.UPDATE_SETUP_GENUINE, stored);
            isShowAttributeChange = true;
            NotifyAnObserver(FormationEventType.SETUP_GENUINE_SUCCEED);
        }

        setdownPosition = 0;
    }

    void OneKeyIntensifyCallback(ASObject? reply, ASObject? request)
    {
        if (!ActionResult.Check(reply?["actionResult"], ActionResult.Type.LABEL))
            return;
        var changed = UpdateEquips(reply);
        isShowAttributeChange = true;
        isAfterOneKeyIntensify = true;
        intensifyType = 1;
        NotifyAnObserver(FormationEventType.SHOW_INTENSIFYMASTER_LEVELUP, changed > 0);
        LabelAlert.Show("一键强化成功");
    }

    void OnEquipStrengthCallback(ASObject? reply, ASObject? request)
    {
        if (!ActionResult.Check(reply?["actionResult"], ActionResult.Type.LABEL) || reply!["itemvo"] is not ASObject record)
            return;
        var equip = ObjectHelper.Get<EquipValue>(record);
        mGlobalModel.UpdateEquip(equip);
        NotifyAnObserver(FormationEventType.UPDATE_SETUP_EQUIP, equip);
    }

    // The status stands in the reply itself.
    void OnBuyPartnerPosCallback(ASObject? reply, ASObject? request)
    {
        if (!ActionResult.Check(reply, ActionResult.Type.LABEL))
            return;
        LabelAlert.Show(ObjectHelper.Get<ActionResult>(reply).msg);
        var pos = TypeHelper.ToInt32(request?["pos"]);
        var slot = mPartnerHeroCollection.Cast<FormationItemValue>().Concat(mExtraPartnerHeroCollection.Cast<FormationItemValue>())
            .LastOrDefault(slot => slot.hpos == pos) ?? new FormationItemValue { hpos = pos, isEmpty = true };
        slot.isLock = false;
        NotifyAnObserver(FormationEventType.BUY_PARTNER_POS_SUCCESS, slot);
    }

    void ChooseUpAssociationCallback(ASObject? reply, ASObject? request) => TakeFaction(reply, FormationEventType.CHOOSE_UP_ASSOCIATION);

    void ResetAssociationCallback(ASObject? reply, ASObject? request) => TakeFaction(reply, FormationEventType.RESET_ASSOCIATON);

    /// <summary>The store first: whoever asked may be gone by now.</summary>
    void TakeFaction(ASObject? reply, string happened)
    {
        if (!IsDone(reply))
            return;
        var hero = ObjectHelper.Get<HeroValue>(reply!["heroinfo"]);
        mGlobalModel.UpdateHero(hero);
        NotifyAnObserver(happened, hero);
    }

    static bool IsDone(ASObject? reply) => ActionResult.Check(reply?["actionResult"], alert: true);

    static List<T> Read<T>(ASObject? reply, string key) => ObjectHelper.Get<List<T>>(reply?[key]);

    /// <summary>Only heroes that the player owns.</summary>
    List<HeroValue> UpdateHeroes(List<HeroValue> records) => records.Select(mGlobalModel.UpdateHero).OfType<HeroValue>().ToList();
}
