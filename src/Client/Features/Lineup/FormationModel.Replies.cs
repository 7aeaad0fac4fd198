/*
 * Takes the server's replies into the player's store and the slots, then tells listeners what has
 * changed. RegisterReplies ties each command to a handler, and several handlers share UpdateHeroes
 * or UpdateEquips. A changed record goes into the store before its event is sent, so a listener
 * that asks the store finds the new state. isNewPartner, setdownPosition and IsGetPartnerPosState
 * are kept between replies and lowered here, some of them on refusal too.
 */
namespace Sixfold;

// What the server has changed, and who hears of it.
public sealed partial class FormationModel
{
    /// <summary>
    /// The is_on value by which a reply shows that a hero has left his main slot.
    /// </summary>
    const int bench = 8;

    void RegisterReplies()
    {
        // A refusal lowers the flag as OnPartnerPlaces does, so it can't stay up after either
        // outcome.
        Answer<ASObject>(4, OnPartnerPlaces, refused: () => IsGetPartnerPosState = false);
        Answer<ASObject>(5, OnLinedUp, refused: () => NotifyAnObserver(FormationEventType.LINEUP_HERO_FAILED));
        Answer<ASObject>(6, OnPartner);
        Answer<ASObject>(7, OnPartner);
        Answer<ASObject>(8, OnMoved, refused: () => NotifyAnObserver(FormationEventType.POSITIONS_REFUSED));
        // The three commands share one event, and its flag tells the outcome: false from here,
        // true from OnWorn.
        foreach (var command in (int[])[17, 18, 19])
            Answer<ASObject>(command, OnWorn, ActionResult.Type.LABEL, () => NotifyAnObserver(FormationEventType.SETUP_ITEM_SUCCEED, false), of: 3);
        // Command 8 is registered above for moved heroes as well; of: 6 keeps the orb replies
        // apart from those.
        foreach (var command in (int[])[8, 9, 10])
            Answer<ASObject>(command, OnOrbs, refused: () => setdownPosition = 0, of: 6);
        Answer<ASObject>(23, OnAllStrengthened, ActionResult.Type.LABEL, of: 3);
        Answer<ASObject>(20, OnPlaceBought, ActionResult.Type.LABEL);
        // EquipModel has asked, and says why not.
        Answer<ASObject>(2, OnStrengthened, ActionResult.Type.NONE, of: 3);
        Answer<ASObject>(21, reply => OnFaction(reply, FormationEventType.CHOOSE_UP_ASSOCIATION));
        Answer<ASObject>(22, reply => OnFaction(reply, FormationEventType.RESET_ASSOCIATON));
    }

    /// <summary>
    /// Replaces the whole list. InitPartnerHeroItemData matches it to the table by index, so the
    /// order counts, and slots made earlier keep their locks until that runs again.
    /// </summary>
    void OnPartnerPlaces(ASObject reply)
    {
        IsGetPartnerPosState = false;
        mListPartnersPos = Read<FormationStatusValue>(reply, "parnerpos");
        NotifyAnObserver(FormationEventType.GET_HERO_FROM_LIST_SUCCEED);
    }

    void OnLinedUp(ASObject reply)
    {
        HeroValue? placed = null;
        var heroes = Read<HeroValue>(reply, "heroinfo");
        foreach (var hero in UpdateHeroes(heroes))
        {
            // A hero without a place is stored but gets no slot, and the event doesn't carry him.
            if (hero.hpos < 1)
                continue;
            UpdateLineupHero(hero);
            placed = hero;
            // ToArray fixes the matches first, so the loop holds even if UpdateSelected changes
            // Slots.
            foreach (var slot in Slots.Where(slot => slot.hero?.hero_id == hero.hero_id).ToArray())
                UpdateSelected(slot);
        }

        // Counts the records as sent, not the heroes stored. Two records, say one hero in and one
        // out, leave the flag and the reminder alone.
        if (heroes.Count == 1)
            PlaceWasFilled();
        NotifyAnObserver(FormationEventType.LINEUP_HERO_SUCCEED, placed);
    }

    /// <summary>
    /// The requested place picks the branch: 3 is a main slot, 7 and above are partner places.
    /// </summary>
    void OnPartner(ASObject reply, ASObject request)
    {
        var pos = request.Int("pos");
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
        // With isNewPartner set, a single record with hpos 9 means that a place was filled. A
        // single one with hpos 0 is a partner who stepped down, so the reminder stays.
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

    /// <summary>
    /// Copies only form_id onto the stored hero and leaves his other fields as they are. UpdateHero
    /// isn't called, so scripts are told here; an unknown htid is passed over.
    /// </summary>
    void OnMoved(ASObject reply)
    {
        foreach (var moved in Read<HeroValue>(reply, "heroinfo"))
        {
            if (mGlobalModel.GetHeroByTID(moved.htid) is not { } hero)
                continue;
            hero.form_id = moved.form_id;
            GlobalModel.TellScripts(GlobalEventType.UPDATE_HERO_INFO, hero);
        }
    }

    void OnWorn(ASObject reply)
    {
        UpdateEquips(reply);
        foreach (var treasure in Read<TreasureValue>(reply, "treasurevo"))
            if (mGlobalModel.UpdateTreasure(treasure) is { } stored)
                NotifyAnObserver(FormationEventType.UPDATE_SETUP_TREASURE, stored);
        // Both flags are set before SETUP_ITEM_SUCCEED goes out, so a listener that reads them
        // finds them true.
        isShowAttributeChange = true;
        isAfterOneKeyIntensify = true;
        AudioManager.GetInstance().PlaySound("equip");
        NotifyAnObserver(FormationEventType.SETUP_ITEM_SUCCEED, true);
        // The message lies under its own key here, while OnPlaceBought reads it from the reply
        // itself.
        LabelAlert.Show(ObjectHelper.Get<ActionResult>(reply["actionResult"]).msg);
    }

    /// <summary>How many pieces the reply tells of.</summary>
    int UpdateEquips(ASObject reply)
    {
        var equips = Read<EquipValue>(reply, "itemvo");
        foreach (var equip in equips)
            if (mGlobalModel.UpdateEquip(equip) is { } stored)
                NotifyAnObserver(FormationEventType.UPDATE_SETUP_EQUIP, stored);
        // Counts the records read, even those for which the store gave nothing back: three read
        // and two stored give 3, with two events.
        return equips.Count;
    }

    void OnOrbs(ASObject reply)
    {
        foreach (var orb in Read<GenuineValue>(reply, "listvo"))
            if (mGlobalModel.UpdateGenuine(orb) is { } stored)
                NotifyAnObserver(FormationEventType.UPDATE_SETUP_GENUINE, stored);
        isShowAttributeChange = true;
        NotifyAnObserver(FormationEventType.SETUP_GENUINE_SUCCEED);
        // Cleared after the events, so listeners can still read the place; sooner, they would find
        // 0.
        setdownPosition = 0;
    }

    void OnAllStrengthened(ASObject reply)
    {
        var changed = UpdateEquips(reply);
        isShowAttributeChange = true;
        isAfterOneKeyIntensify = true;
        intensifyType = 1;
        // A reply without equipment sends false, though the label below still reports success.
        NotifyAnObserver(FormationEventType.SHOW_INTENSIFYMASTER_LEVELUP, changed > 0);
        LabelAlert.Show("一键强化成功");
    }

    /// <summary>
    /// A reply without a single itemvo record changes nothing. Unlike UpdateEquips, this sends the
    /// reply's own record, even when the store gives nothing back.
    /// </summary>
    void OnStrengthened(ASObject reply)
    {
        if (reply["itemvo"] is not ASObject record)
            return;
        var equip = ObjectHelper.Get<EquipValue>(record);
        mGlobalModel.UpdateEquip(equip);
        NotifyAnObserver(FormationEventType.UPDATE_SETUP_EQUIP, equip);
    }

    void OnPlaceBought(ASObject reply, ASObject request)
    {
        LabelAlert.Show(ObjectHelper.Get<ActionResult>(reply).msg);
        var pos = request.Int("pos");
        // Looks through both groups of partner slots. A place in neither, as when the slots
        // haven't been made yet, gets a slot of its own, so the event still has one to carry.
        var slot = mPartnerHeroCollection.Cast<FormationItemValue>().Concat(mExtraPartnerHeroCollection.Cast<FormationItemValue>())
            .LastOrDefault(slot => slot.hpos == pos) ?? new FormationItemValue { hpos = pos, isEmpty = true };
        slot.isLock = false;
        NotifyAnObserver(FormationEventType.BUY_PARTNER_POS_SUCCESS, slot);
    }

    /// <summary>The store first: whoever asked may be gone by now.</summary>
    void OnFaction(ASObject reply, string happened)
    {
        var hero = ObjectHelper.Get<HeroValue>(reply["heroinfo"]);
        mGlobalModel.UpdateHero(hero);
        // Listeners get the record from the reply, whether or not the store knew the hero.
        NotifyAnObserver(happened, hero);
    }

    static List<T> Read<T>(ASObject reply, string key) => ObjectHelper.Get<List<T>>(reply[key]);

    /// <summary>Only heroes that the player owns.</summary>
    List<HeroValue> UpdateHeroes(List<HeroValue> records) => records.Select(mGlobalModel.UpdateHero).OfType<HeroValue>().ToList();
}
