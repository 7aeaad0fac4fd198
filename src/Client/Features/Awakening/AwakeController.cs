/*
 * Joins the awakening panels with AwakeModel. Taps reach the handlers set in OnStart and become
 * requests; the model's events come back through the observers there and are handed to the panels.
 * mHeroTid names the hero who is looked at and goes with every request but melting, while hero
 * records and awakening results for somebody else are dropped. The hero's picture is hidden while
 * the bag or the store is open, and whatever closes them has to bring it back.
 */
namespace Sixfold;

/// <summary>Where a hero awakens. It lives in the screens about heroes, and passes on what its panels and the server tell each other.</summary>
[ForScripts]
[OnTemplate("Awake/HeroAwake")]
public sealed class AwakeController : Controller, IHostedView
{
    [Child("AwakeCanvas")] AwakeCanvas mAwakeCanvas;
    [Child("AwakeSkillRandomCanvas")] AwakeSkillRandomCanvas mWash;
    [Child("AwakeSkillChooseCanvas")] AwakeSkillChooseCanvas mChoose;
    [Child("BagCanvas")] AwakeEquipBagCanvas mBag;
    [Child("AwakeSkillPopup")] AwakeSkillPopup mResult;

    /// <summary>
    /// Changes at once when another hero is chosen, while mAHero stays the former one until the
    /// answer comes.
    /// </summary>
    int mHeroTid;
    /// <summary>
    /// The last record accepted from the server; Load compares it with mHeroTid to see whether
    /// another hero is wanted.
    /// </summary>
    AwakeVO? mAHero;
    /// <summary>
    /// Until OnStart has run, setting Data just stores the number, as panels and observers aren't
    /// joined yet.
    /// </summary>
    bool mIsInit;

    /// <summary>The hero's number.</summary>
    public int Data
    {
        set
        {
            mHeroTid = value;
            if (mIsInit)
                Load();
        }
    }

    public bool IsCheckOthers { get; set; }

    static AwakeModel Model => ModelManager.GetModel<AwakeModel>();

    static GlobalModel Player => ModelManager.GetModel<GlobalModel>();

    static FormationModel Lineup => ModelManager.GetModel<FormationModel>();

    void IHostedView.ShowHosted(FormationItemValue? slot, FormationPromoteType type, TypeEventHandler? handler, bool isCheckOthers)
    {
        IsCheckOthers = isCheckOthers;
        Data = slot?.hero?.htid ?? 0;
    }

    protected override void OnStart()
    {
        this.Observe(Model, AwakeEventType.AWAKE_HERO_INFO, OnAwakeHeroInfo);
        this.Observe(Model, AwakeEventType.WASH_AWAKEN_SKILL_RESULT, data => mWash.OnSkillResult(data));
        this.Observe(Model, AwakeEventType.ON_OPEN_AWAKEN_SKILL_WASH, data => mWash.OnOpenSkillResult(data));
        this.Observe(Model, AwakeEventType.DRESS_AWAKEN_ITEM_RESULT, data => mAwakeCanvas.OnClearAwakeEquip(data));
        this.Observe(Model, AwakeEventType.HERO_AWAKEN_RESULT, OnAwakened);
        this.Observe(Model, AwakeEventType.REPLACE_AWAKEN_SKILL_RESULT, OnReplaced);
        this.Observe(Model, AwakeEventType.ON_CLOSE_STORE, OnCloseStore);
        mAwakeCanvas.onTrigger = OnAwakeCanvas;
        // Both panels send the same kind of record, an AwakenSkillVO, and share one handler.
        mWash.onTrigger = mChoose.onTrigger = OnAwakeSkillRandomCanvas;
        mBag.onTrigger = OnAwakeBagCanvas;
        mIsInit = true;
        // Comes last, so that the observers are in place before an answer can arrive.
        this.KeepAsking(Load);
    }

    protected override void OnDestroyed() => Model.HeroTid = 0;

    /// <summary>Shows what is known, and asks for the rest.</summary>
    void Load()
    {
        // Set even when the hero isn't found below; OnDestroyed puts it back to 0.
        Model.HeroTid = mHeroTid;
        if (Player.GetHeroByTID(mHeroTid) is not { } hero)
            return;
        // For another hero the panels close and the stored record bridges the wait. For the same
        // hero the open panels stay and the question is merely asked again.
        if (mAHero?.heroinfo?.htid != mHeroTid)
        {
            CloseAll();
            // Goes before the new Data, since CommitData draws nothing while an effect is marked
            // as playing.
            mAwakeCanvas.EndEffect();
            mAwakeCanvas.Data = new AwakeVO { heroinfo = hero };
        }

        Model.DoAddAwakenHeroRequest(new ASObject { ["etid"] = mHeroTid });
    }

    void CloseAll()
    {
        foreach (var panel in (ReadOnlySpan<UIScriptBehaviour>)[mWash, mChoose, mBag, mResult])
            panel.Object.Active = false;
        // The bag may have hidden the picture, and its own closing event isn't sent on this way.
        ShowHero(true);
    }

    void ShowHero(bool shown) => mAwakeCanvas.HeroBody.Active = shown;

    /// <summary>The player may look at another hero by now.</summary>
    bool IsShown(object? data) => data is AwakeVO { heroinfo: { } hero } && hero.htid == mHeroTid;

    void OnAwakeHeroInfo(object? data)
    {
        if (!IsShown(data))
            return;
        // IsShown has proved the type, so the cast can't fail.
        mAHero = (AwakeVO)data!;
        // Goes before ShowSkillAnew, which compares the open panels with the skills that the
        // canvas holds.
        mAwakeCanvas.Data = mAHero;
        if (SocketManager.IsUnasked)
            ShowSkillAnew();
        if (ModuleManager.Current.Live()?.Name == ModuleName.Formation)
            Lineup.UpdateLineUpHeroRedDot();
    }

    /// <summary>After a lost answer, what was tried for or chosen may be there.</summary>
    void ShowSkillAnew()
    {
        // A panel showing id 7 and wash 0 while the canvas has id 7 and wash 12 takes the canvas's
        // record; equal pairs are left alone. If mWash differs, mChoose is closed before its turn
        // and then skipped, so one question at most goes out.
        foreach (var pool in (ReadOnlySpan<AwakeSkillPool>)[mWash, mChoose])
            if (pool is { Object.Active: true, Data: AwakenSkillVO shown } && mAwakeCanvas.SkillAt(shown.place) is { } skill && (skill.id, skill.wash) != (shown.id, shown.wash))
            {
                pool.Data = skill;
                // The choice is made; another one has to be earned.
                mChoose.Object.Active = false;
                Wash(skill, 0);
            }
    }

    void OnAwakened(object? data)
    {
        if (IsShown(data))
            mAwakeCanvas.PlayEffect(data);
    }

    void OnReplaced(object? data)
    {
        Show(mResult, data);
        // Gives the washing panel the new record without changing whether it is visible.
        mWash.Data = data;
        mChoose.Object.Active = false;
    }

    void OnCloseStore(object? data)
    {
        ShowHero(true);
        // Reads the player's counts again, which may have changed in the store.
        mAwakeCanvas.InvalidNow();
    }

    void OnAwakeCanvas(string type, object? data)
    {
        switch (type)
        {
            case AwakeEventType.ON_CLICK_AWAKE_BAG:
                OpenBag(data, ResourceType.AwakenEquipBid);
                break;
            case AwakeEventType.ON_CLICK_AWAKEN_HERO:
                OpenBag(data, ResourceType.HeroBid);
                break;
            case AwakeEventType.ON_CLICK_AWAKE_EQUIP:
                AwakeEquipPopup.Show(data as AwakeBagValue, OnAwakeEquipPopup);
                break;
            case AwakeEventType.ON_CLICK_AWAKEN_HERO_TO_AWAKE:
                Model.DoHeroAwakenRequest(new ASObject { ["etid"] = mHeroTid });
                break;
            case AwakeEventType.ON_CLICK_AWAKEN_SKILL when data is AwakenSkillVO skill:
                Show(mWash, skill);
                // Op 0 goes out on opening, and op 1 when the player taps to wash.
                Wash(skill, 0);
                break;
            case AwakeEventType.AWAKE_HERO_INFO:
                // Sent by the canvas when its effect is over; the same record that was skipped
                // during the effect is now drawn.
                OnAwakeHeroInfo(data);
                break;
            case AwakeEventType.HERO_AWAKEN_CLEAR:
                Show(mResult, data);
                break;
            case AwakeEventType.ON_CLICK_STORE:
                OpenStore();
                break;
        }
    }

    void OpenBag(object? data, int kind)
    {
        // AwakeEquipBagCanvas reads both keys: bid chooses between items and heroes, and data
        // tells which hero to leave out.
        Show(mBag, new ASObject { ["data"] = data, ["bid"] = kind });
        ShowHero(false);
    }

    void OpenStore()
    {
        // Without the store's template the player gets a message and the hero stays visible.
        if (LoadAtModule("GroupWarStore", "GroupWar") is not { } store)
        {
            LabelAlert.Show("还在搭台，后续版本开放");
            return;
        }

        // The page itself may have opened over popups.
        PopupManager.AddScreen(store.Make(), Object);
        ShowHero(false);
    }

    void OnAwakeEquipPopup(string type, object? data)
    {
        if (data is not AwakeBagValue item)
            return;
        // The key etid changes its meaning: for dressing it is the item and the hero goes as htid,
        // for buying it is the hero and the place alone tells what is bought.
        if (type == AwakeEventType.ON_CLICK_AWAKE_EQUIP_TO_AWAKE)
            Model.DoDressAwakenItemRequest(new ASObject { ["place"] = item.place, ["etid"] = item.etid, ["htid"] = mHeroTid });
        else if (type == AwakeEventType.ON_CLICK_AWAKE_EQUIP_TO_BUY)
            Model.DoBuyDressAwakenItem(new ASObject { ["place"] = item.place, ["etid"] = mHeroTid });
    }

    void OnAwakeBagCanvas(string type, object? data)
    {
        switch (type, data)
        {
            case (AwakeEventType.ON_CLICK_AWAKEN_HERO_TO_AWAKE, HeroValue hero):
                // Loads the chosen hero, and through CloseAll also shuts the bag and brings the
                // picture back.
                Data = hero.htid;
                if (Lineup.GetFormationItemValueByHtid(hero.htid) is { } slot)
                    FormationOthersViewPopup.UpdateHero(slot);
                break;
            case (AwakeEventType.ON_CLICK_AWAKE_EQUIP_SELL, AwakeBagValue item):
                BagUseWindowController.Show(item, OnSellAwakeEquip);
                break;
            case (AwakeEventType.ON_CLICK_CLOSE_AWAKE_EQUIP_BAG, _):
                // The bag hides itself; just the picture is left to do.
                ShowHero(true);
                break;
        }
    }

    static void OnSellAwakeEquip(object? data)
    {
        // The window hands back the item under data and the chosen count under num.
        if (data is ASObject chosen && chosen["data"] is AwakeBagValue item)
            Model.DoMeltingAwakenItemRequest(new ASObject { ["num"] = chosen.Int("num"), ["etid"] = item.etid });
    }

    void OnAwakeSkillRandomCanvas(string type, object? data)
    {
        if (data is not AwakenSkillVO skill)
            return;
        switch (type)
        {
            case AwakeEventType.ON_CLICK_AWAKEN_SKILL_WASH:
                Wash(skill, 1);
                break;
            case AwakeEventType.ON_CLICK_TO_CHOOSE_AWAKEN_SKILL:
                Show(mChoose, skill);
                // Choosing takes the place of washing, so the two aren't open together.
                mWash.Object.Active = false;
                break;
            case AwakeEventType.ON_CLICK_CHANGE_AWAKEN_SKILL or AwakeEventType.ON_CLICK_CHOOSE_AWAKEN_SKILL:
                // Sends skid, the skill to put in, and not id, the one that the place holds.
                Model.DoReplaceAwakenSkillRequest(new ASObject { ["place"] = skill.place, ["etid"] = mHeroTid, ["skid"] = skill.skid });
                break;
        }
    }

    void Wash(AwakenSkillVO skill, int op) => Model.DoWashAwakenSkillRequest(new ASObject { ["place"] = skill.place, ["etid"] = mHeroTid, ["op"] = op });

    static void Show(UIScriptBehaviour panel, object? data)
    {
        panel.Object.Active = true;
        panel.Data = data;
    }
}
