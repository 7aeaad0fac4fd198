/*
 * Opens the partner view of another player's line-up and answers touches on heroes, gear and orbs
 * with popups. OnClickEnterPartner sets up the partner controller, has the model build its slots
 * and fills both grids with heads. Touches arrive as a type and a loose object in OnPartnerEvent
 * or OnClickOtherBody, which match on both and pass them on; a pair that fits no case is ignored.
 */
namespace Sixfold;

// Partners, and popups about what is touched.
public sealed partial class CheckFormationPopup
{
    [Child("Lineup/FormationPartner/Content/PartnerControl/PartnerHero/ScrollView/Grid")] Grid mPartnerHeroGrid;
    [Child("Lineup/FormationPartner/Content/PartnerControl/PartnerHero/ExtraHeadScrollView/Grid")] Grid mExtraPartnerHeroGrid;

    public void OnClickEnterPartner()
    {
        // Flag and listener go in before CommitData, so that whatever it draws finds them set.
        mFormationPartnerController.IsCheckOthers = true;
        mFormationPartnerController.onTrigger = OnPartnerEvent;
        ShowPartners(true);
        mFormationPartnerController.CommitData();
        // Each opening needs fresh slots: the two calls below drop the empty ones, and another
        // player's partners may stand in just those.
        mCheckFormationModel.InitPartnerHeroItemData();
        Fill(mPartnerHeroGrid, mCheckFormationModel.GetPartnerHerosData());
        Fill(mExtraPartnerHeroGrid, mCheckFormationModel.GetExtraPartnerHerosData());
    }

    void ShowPartners(bool shown) => mFormationPartnerController.Object.Active = shown;

    void Fill(Grid grid, ListCollection slots)
    {
        // Heads from an earlier opening would otherwise stay beside the new ones.
        Util.ClearChild(grid.Object);
        // A slot whose head can't be loaded or has no renderer is left out, and the rest go on.
        // The handler ignores the event's type, so any event from a head shows its hero.
        foreach (var slot in slots)
            if (AssetManager.Instace.LoadAtModule("PartnerHeadItemRenderer", ModuleName.Formation)?.Make(grid.Object).Get<UIPartnerHeadItemRenderer>() is { } head)
                (head.eventHandler, head.Data) = ((_, data) => ShowHero((data as FormationItemValue)?.hero), slot);
        grid.Place();
    }

    void OnPartnerEvent(string type, object? data)
    {
        switch (type, data)
        {
            case (FormationEventType.ON_CLOSE_PARTNER, _):
                ShowPartners(false);
                break;
            case ("OnClickPartnerHead", ParnerHeadItemValue { hero: { } template }):
                HeroPopup.Show(template, HeroPopup.Back, null, HeroPopup.Type.Owner, null, null);
                break;
            // Any other event that carries a HeroValue ends here, whatever its type; the closing
            // one is matched first.
            case (_, HeroValue hero):
                ShowHero(hero);
                break;
        }
    }

    void OnClickOtherBody(string type, object? data)
    {
        switch (type, data)
        {
            case ("OnClickBody", FormationItemValue slot):
                ShowHero(slot.hero);
                break;
            case ("OnClickCell", SceneObject cell):
                OnClickCell(cell);
                break;
            case ("OnClickHeroGenuine", SceneObject cell):
                OnClickHeroGenuine(cell);
                break;
        }
    }

    /// <summary>With the values that the server has told of him; without them nobody can say how strong he is.</summary>
    void ShowHero(HeroValue? hero)
    {
        // An empty slot passes null and opens nothing. The hero is matched by hero_id, not by
        // place.
        if (hero is null || mCheckFormationModel.checkFormationValue.heroinfo.Find(info => info.hero_id == hero.hero_id) is not { } info)
            return;
        var values = new AttributeValue { hp = info.hp, damage = info.attack, phyDefend = info.physical_defend, magDefend = info.magic_defend };
        HeroPopup.Show(hero, HeroPopup.Back, null, HeroPopup.Type.Other, values, info.union_info);
    }

    public void OnClickCell(SceneObject cell)
    {
        // A cell without a renderer, or with nothing in it, fits no case, so the touch has no
        // effect.
        switch (cell.Get<UIItemRenderer>()?.Data)
        {
            case EquipValue equip:
                EquipPopup.Show(equip, EquipPopup.None, null, EquipPopup.Type.Other);
                break;
            case TreasureValue treasure:
                TreasurePopup.Show(treasure, TreasurePopup.Confirm, null);
                break;
        }
    }

    public void OnClickHeroGenuine(SceneObject cell)
    {
        // A locked or free place fails the pattern, so only an orb that is really there opens the
        // alert.
        if (cell.Get<UIItemRenderer>()?.Data is FormationGenuineItemValue { isLock: false, genuine: { } orb })
            GenuineAlert.Show(orb, null, "升级", "关闭", false, "");
    }
}
