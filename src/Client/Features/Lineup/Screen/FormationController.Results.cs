/*
 * Listens to what the models report and redraws the panels that a change reaches. ObserveResults
 * ties the events to handlers, which share a few helpers for the gear, the tabs, the red dots and
 * the masters. The masters' panel comes from AddMasters and is driven through Data and through
 * methods called by name. The model fields intensifyType and isNeedShowIntensifyAttribute steer
 * what the masters tell; they keep their values between events, so a handler must set what it
 * relies on before it calls UpdateItems.
 */
namespace Sixfold;

// What has changed, and which panels have to know.
public sealed partial class FormationController
{
    // What the masters of strengthening look at.
    const int equipment = 1;
    const int treasures = 2;
    const int both = 3;

    const int fullEquipment = 4;
    const int fullTreasures = 2;

    /// <summary>The masters stand on a panel of their own, once it exists.</summary>
    UIScriptBehaviour? mFormationIntensifyMasterPanel;

    /// <summary>
    /// Slots start at 1, so 0 stands for no selection.
    /// </summary>
    int SelectedSlot => mFormationModel.selectHero?.hpos ?? 0;

    void AddMasters()
    {
        // When the template cannot be loaded or made, the field stays null and the later calls on
        // the panel are skipped.
        if (LoadAtModule("FormationIntensifyMasterPanel", ModuleName.Formation)?.Make(Object, "FormationIntensifyMasterPanel") is not { } panel)
            return;
        panel.Active = false;
        panel.Position = new Vector2(0, Config.RealHeight * -0.5f + 20);
        mFormationIntensifyMasterPanel = panel.Get<UIScriptBehaviour>() ?? ScriptManager.AddScript(panel, "UIFormationIntensifyMasterPanel");
        // Whatever the panel reports, the gear is redrawn and the masters are asked for their
        // gains; type and data are ignored.
        mFormationIntensifyMasterPanel?.onTrigger = (_, _) => UpdateHeroEquip();
        mFormationIntensifyMasterPanel?.Call("InitEvent");
    }

    void ObserveResults()
    {
        this.Observe(mFormationModel, FormationEventType.LINEUP_HERO_SUCCEED, OnLineupHeroSucceed);
        this.Observe(mFormationModel, FormationEventType.SETUP_ITEM_SUCCEED, OnSetupItemSucceed);
        this.Observe(mFormationModel, FormationEventType.LINEUP_PARTNER_SUCCEED, OnLineupPartnerSucceed);
        this.Observe(mFormationModel, FormationEventType.SETUP_GENUINE_SUCCEED, _ => OnOrbsChanged());
        this.Observe(mFormationModel, FormationEventType.UPDATE_SELECTED_HERO, OnUpdateSelecetedHero);
        this.Observe(mFormationModel, FormationEventType.SHOW_INTENSIFYMASTER_LEVELUP, OnShowIntensifyMasterLevelUp);
        var heroes = ModelManager.GetModel<HeroModel>();
        this.Observe(heroes, HeroEventType.STRHENGTHEN_SUCCEED, OnStrengthenHeroSucceed);
        this.Observe(heroes, HeroEventType.RELIVE_SUCCEED, OnReliveHeroSucceed);
        this.Observe(ModelManager.GetModel<BagModel>(), BagEventType.STRENGTHEN_SUCCEED, OnTreasureGrown);
        this.Observe(ModelManager.GetModel<BagModel>(), BagEventType.REFINE_SUCCEED, OnTreasureGrown);
        this.Observe(mGlobalModel, GlobalEventType.ANSWER_LOST, OnAnswerLost);
    }

    void OnLineupHeroSucceed(object? data)
    {
        // The slots are looked up by hero_id, so the selection moves to the record that now holds
        // the placed hero. ToArray finishes the search first, so the loop does not depend on the
        // list staying unchanged while UpdateSelected runs.
        if (data is HeroValue placed)
            foreach (var slot in mFormationModel.LineupHeroesList?.Cast<FormationItemValue>().Where(slot => slot.hero?.hero_id == placed.hero_id).ToArray() ?? [])
                mFormationModel.UpdateSelected(slot);
        ShowSelected();
        ShowUnionActive(mFormationModel.selectHero?.hero);
    }

    void ShowSelected()
    {
        RefreshGear();
        lineupController.OnChangeToggle();
        mFormationModel.UpdateLineUpHeroRedDot();
    }

    void OnSetupItemSucceed(object? data)
    {
        // Only the boolean true counts as success; false, null or anything else changes nothing.
        if (data is not true)
            return;
        // Goes up before UpdateMasters, so that UpdateItems already runs with it. A mere change of
        // the chosen hero lowers it instead, since nothing has been gained then.
        mFormationModel.isNeedShowIntensifyAttribute = true;
        UpdateMasters();
        OnShowLineup();
        mFormationModel.UpdateLineUpHeroRedDot();
        lineupController.OnChangeToggle();
    }

    void OnOrbsChanged()
    {
        OnShowLineup();
        ShowSelected();
    }

    void OnLineupPartnerSucceed(object? data)
    {
        // The number is the slot of a line-up hero whose bonds may have woken through the new
        // partner. Without a number only the panels are refreshed.
        if (data is int hpos)
            ShowUnionActive(mGlobalModel.GetHeroByHPos(hpos));
        OnShowLineup();
        lineupController.UpdatePartnerHead();
        lineupController.UpdatePartnerUnion();
        FormationOthersViewPopup.UpdateHero(mFormationModel.selectHero);
    }

    void OnUpdateSelecetedHero(object? data)
    {
        mFormationModel.isNeedShowIntensifyAttribute = false;
        // With both, ShowMasters checks neither count, until a touch on equipment or a treasure
        // narrows it again.
        mFormationModel.intensifyType = both;
        UpdateMasters();
        lineupController.ResetFormationToggleActive();
    }

    void OnShowIntensifyMasterLevelUp(object? data)
    {
        if (data is not true)
            return;
        Gear?.ShowAutoStrengthEffect();
        OnShowLineup();
        ShowMasters();
        // The silver is gone.
        mFormationModel.UpdateLineUpHeroRedDot();
    }

    void OnStrengthenHeroSucceed(object? data)
    {
        OnHeroGrown();
        HeroCelebration.Strengthened(data);
    }

    void OnReliveHeroSucceed(object? data)
    {
        OnHeroGrown();
        HeroCelebration.NewLife(data);
    }

    void OnHeroGrown()
    {
        // Growth changes the numbers and not what is worn, so the cells need no redrawing.
        Gear?.UpdateAttribute();
        mFormationModel.UpdateLineUpHeroRedDot();
    }

    void OnTreasureGrown(object? data)
    {
        Gear?.UpdateAttribute();
        mFormationModel.UpdateLineUpHeroRedDot();
    }

    /// <summary>A change may have happened or not. The store has been loaded anew when the battle power comes.</summary>
    void OnAnswerLost(object? data)
    {
        // Without a selection SelectedSlot is 0 and Max makes it 1, the lord's slot; slot 4 stays
        // 4. It is noted before OnShowLineup, so that the line-up can come back to the same hero.
        mFormationModel.FormationOpenHPos = Math.Max(1, SelectedSlot);
        OnShowLineup();
        lineupController.ShowHeads();
        ShowSelected();
    }

    /// <summary>Floats the names of the bonds that the hero has woken.</summary>
    static void ShowUnionActive(HeroValue? hero)
    {
        if (hero is null)
            return;
        var names = HeroHelper.GetActiveUnion(hero).Keys.Select(static id => $"{ColorConfig.GreenString}激活-{XmlModel.Get<XmlUnion>(id)?.name}");
        // A hero without woken bonds joins to an empty text, and then no popup opens.
        if (string.Join('\n', names) is { Length: > 0 } text)
            LabelPopup.Show(text);
    }

    void OnClickIntensifyMaster()
    {
        // The masters open only for a slot that wears all four pieces. With no selection the count
        // is asked for slot 0.
        if (mGlobalModel.GetEquipsByHPos(SelectedSlot).Count != fullEquipment)
        {
            LabelAlert.Show("穿戴满四件装备即可开启强化大师!");
            return;
        }

        // Opening the panel is no gain, so the flag is lowered before it shows.
        mFormationModel.isNeedShowIntensifyAttribute = false;
        mFormationIntensifyMasterPanel?.Call("Show");
        mFormationIntensifyMasterPanel?.Data = SelectedSlot;
    }

    void UpdateHeroEquip()
    {
        RefreshGear();
        mFormationModel.isAfterOneKeyIntensify = false;
        ShowMasters();
    }

    /// <summary>Tells what the masters have gained, as soon as the slot wears enough for them.</summary>
    void ShowMasters()
    {
        // With intensifyType 1 and three pieces worn, 3 is below 4 and nothing is told; with 2, a
        // single treasure ends it in the same way.
        if ((mFormationModel.intensifyType == equipment && mGlobalModel.GetEquipsByHPos(SelectedSlot).Count < fullEquipment)
            || (mFormationModel.intensifyType == treasures && mGlobalModel.GetTreasuresByHPos(SelectedSlot).Count < fullTreasures))
            return;
        mFormationModel.isNeedShowIntensifyAttribute = true;
        mFormationIntensifyMasterPanel?.Call("UpdateItems");
    }

    void UpdateMasters()
    {
        // Set before UpdateItems, so that the panel works on the slot chosen now; without a
        // selection it gets 0.
        mFormationIntensifyMasterPanel?.Data = SelectedSlot;
        mFormationIntensifyMasterPanel?.Call("UpdateItems");
    }
}
