/*
 * Decides where a touch on a hero, an empty place or a partner's place leads. Choose first notes
 * the kind and the slot; then a hero popup or the backup list opens, and OnOperateLineupHero
 * carries out the popup's answer. OnClickOtherBody sorts the events of a hero's page by their
 * names. Places of partners go through OnClickPartnerHead, which also has a purchase confirmed
 * before it is sent.
 */
namespace Sixfold;

// Touches on heroes, on empty places for them, and on the places of partners.
public sealed partial class FormationController
{
    /// <summary>
    /// Taken from hpos to get the XmlLittleFriend row: slot 8 reads row 2.
    /// </summary>
    const int partnerRows = 6;
    /// <summary>
    /// Counted from 0 among the comma-separated fields of spend, so "1,2,50" costs 50.
    /// </summary>
    const int priceField = 2;

    void OnClickChange(string type, object? data) => ChooseHero(data);

    void ChooseHero(object? data)
    {
        if (data is not FormationItemValue slot)
            return;
        Choose(FormationBackupType.Hero, slot.hpos);
        OnShowBackup();
    }

    void Choose(FormationBackupType type, int hpos)
    {
        // Both have to be noted before a popup opens, since an answer such as HERO_SETDOWN works
        // on selectedHPos when it comes.
        mSelectedType = type;
        selectedHPos = hpos;
    }

    /// <summary>What a page about the chosen hero tells.</summary>
    void OnClickOtherBody(string type, object? data)
    {
        switch (type)
        {
            case "OnClickBody":
                OnClickHero(data as FormationItemValue);
                break;
            case "OnClickBodyChange":
                ChooseHero(data);
                break;
            case "OnClickAwake":
                lineupController.ChangeToAwake();
                break;
            case "OnClickCell":
                OnClickCell(data as SceneObject);
                break;
            case "OnClickHeroGenuine":
                OnClickHeroGenuine(data as SceneObject);
                break;
            case "OnClickIntensifyMaster":
                OnClickIntensifyMaster();
                break;
        }

        // Runs after the switch for handled and unknown types alike, so a listener hears of the
        // event once the local reaction is done.
        onEventHandler?.Invoke(type, data);
    }

    void OnClickHero(FormationItemValue? slot)
    {
        // An empty slot goes straight to the list. A null slot takes the same path, but ChooseHero
        // drops it.
        if (slot?.hero is not { } hero)
        {
            ChooseHero(slot);
            return;
        }

        Choose(FormationBackupType.Hero, slot.hpos);
        // Nobody takes the lord's place.
        HeroPopup.Show(hero, hero.is_on == 1 ? HeroPopup.Back : "Replace", OnOperateLineupHero, HeroPopup.Type.Owner, null, null);
    }

    void OnClickPartnerHead(string type, object? data)
    {
        if (data is not FormationItemValue slot)
            return;
        if (type == FormationEventType.BUY_PARTNER_POS)
        {
            // Without a row, or with fewer than three fields in spend, there is no price to name
            // and the touch does nothing. The purchase itself is sent only from the popup's
            // callback.
            if (XmlModel.Get<XmlLittleFriend>(slot.hpos - partnerRows)?.spend.Split(',') is { Length: > priceField } cost)
                BuyConfirmPopup.Show(slot, $"是否花费元宝 {{daoju_05}}{cost[priceField]}\n提前开启额外小武将格位", _ => mFormationModel.DoBuyPartnerPos(slot.hpos));
            return;
        }

        // UIPartnerHeadItemRenderer sends CLICK_HEAD for a locked place only when it belongs to
        // another player, and such a touch ends here.
        if (type != FormationEventType.CLICK_HEAD || slot.isLock)
            return;
        Choose(FormationBackupType.Parner, slot.hpos);
        if (slot.hero is { } hero)
            HeroPopup.Show(hero, "Replace|Setdown", OnOperateLineupHero, HeroPopup.Type.Owner, null, null);
        else
            OnShowBackup();
    }

    void OnPartnerEventType(string type, object? data)
    {
        if (type == FormationEventType.ON_CLOSE_PARTNER)
        {
            lineupController.OnClickOutPantner(false);
        }
        else if (type == FormationEventType.SHOW_HERO_FROM_PARTNER)
        {
            // The popup opens the line-up anew when it closes.
            ModuleManager.GoOn(ModuleName.Home);
            // Hangs on ModuleManager.Parent and not on this screen's Object, as the popups below
            // do, because GoOn has just led away from here.
            HeroPromotePopup.Show(FormationPromoteType.Strengthen, data, ModuleManager.Parent, null, true);
        }
    }

    /// <summary>A button of the popup about a hero, or the end of the one in which he grows.</summary>
    void OnOperateLineupHero(string type, object? data)
    {
        // The popup may outlive this screen, and its answer counts only when it carries a hero.
        if (IsDestroyed || data is not HeroValue hero)
            return;
        switch (type)
        {
            case GlobalEventType.HERO_REPLACE:
                OnShowBackup();
                break;
            case GlobalEventType.HERO_STRENGTHEN:
                HeroPromotePopup.Show(FormationPromoteType.Strengthen, hero, Object, null, true);
                break;
            case GlobalEventType.HERO_RELIVE:
                HeroPromotePopup.Show(FormationPromoteType.Relive, hero, Object, null, true);
                break;
            case GlobalEventType.HERO_SETDOWN:
                // The button for this is offered by OnClickPartnerHead, which has noted the
                // partner's slot in selectedHPos beforehand.
                mFormationModel.DoLineDownParner(selectedHPos, hero.htid);
                break;
        }
    }
}
