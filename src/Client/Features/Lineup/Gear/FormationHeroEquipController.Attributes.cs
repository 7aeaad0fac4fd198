/*
 * Keeps the figures of the hero in step with his gear and shows what a change of gear brought.
 * Events of the line-up and of the player's things come in through Listen and redraw only the part
 * they concern. UpdateAttribute then takes one of two ways: own heroes are calculated and compared
 * with the figures kept in FormationModel, another player's are shown as CheckFormationModel holds
 * them.
 */
namespace Sixfold;

// How strong the gear makes the hero, and what changes that.
public sealed partial class FormationHeroEquipController
{
    void Listen()
    {
        this.Observe(lineup, FormationEventType.UPDATE_LINEUP_HERO, _ => WhenOwn(InvalidNow));
        this.Observe(lineup, FormationEventType.UPDATE_SETUP_EQUIP, _ => WhenOwn(UpdateEquipCellRender));
        this.Observe(lineup, FormationEventType.UPDATE_SETUP_TREASURE, _ => WhenOwn(UpdateTreasureCellRender));
        this.Observe(lineup, FormationEventType.UPDATE_SETUP_GENUINE, _ => WhenOwn(UpdateGenuineCellRender));
        this.Observe(lineup, FormationEventType.SETUP_ITEM_SUCCEED, _ => WhenOwn(UpdateAttribute));
        this.Observe(lineup, FormationEventType.SETUP_GENUINE_SUCCEED, _ => WhenOwn(UpdateAttribute));
        this.Hear<Change<EquipValue>>(_ => WhenOwn(UpdateEquipCellRender));
        this.Hear<Change<TreasureValue>>(_ => WhenOwn(UpdateTreasureCellRender));
        this.Observe(Player, GlobalEventType.UPDATE_USER_AFTER, _ => WhenOwn(ShowStrengthenPrice));
        this.Hear<LevelReached>(_ => Fill());
    }

    /// <summary>
    /// Updates that come while the view is hidden or shows another player are dropped, not kept for
    /// later.
    /// </summary>
    void WhenOwn(Action update)
    {
        if (!IsCheckOthers && Object.IsShown)
            update();
    }

    public void UpdateAttribute()
    {
        if (Hero is not { } hero)
            return;
        if (IsCheckOthers)
            ShowOthersAttributes(hero);
        else
            ShowOwnAttributes(hero);
    }

    void ShowOwnAttributes(HeroValue hero)
    {
        var sum = HeroHelper.CalculateAttribute(hero);
        var now = new AttributeByHtidValue { htid = hero.htid, hp = sum.hp, damage = sum.damage, phyDefend = sum.phyDefend, magDefend = sum.magDefend };
        // A popup needs figures of the same hero to compare with: 1200 hp before and 1350 now give
        // 150. After a redraw htid is 0, so the first pass only records the figures, and the flag
        // stays raised until a comparison is made.
        if (lineup.nowAttribute.htid == hero.htid && lineup.isShowAttributeChange)
        {
            lineup.newAttribute = now;
            attributes.GetAttributeChange(lineup.nowAttribute, now);
            lineup.isShowAttributeChange = false;
        }

        // Recorded even when nothing was shown, so that the next change is measured from here.
        lineup.nowAttribute = now;
        Write($"{hero.hero_level}/{Player.User.level}", sum);
        attributes.SetUnion(CheckFormationModel.Overlay(HeroHelper.GetHeroUnions(hero, true)));
    }

    void ShowOthersAttributes(HeroValue hero)
    {
        // Some heroes come without values.
        if (others.GetCheckHeroValue() is { } told)
            Write($"{hero.hero_level}/{others.MainHero?.hero_level}", new AttributeValue { hp = told.hp, damage = told.attack, phyDefend = told.physical_defend, magDefend = told.magic_defend });
        // Set even when the hero came without values; his figures then stay as CommitData emptied
        // them.
        attributes.SetUnion(others.GetHeroUnion());
    }

    void Write(string level, AttributeValue sum)
    {
        attributes.SetLevel(level);
        attributes.SetHP(sum.hp);
        attributes.SetDamage(sum.damage);
        attributes.SetPhyDefend(sum.phyDefend);
        attributes.SetMagDefend(sum.magDefend);
    }

    public void ShowChangeAttribute() => attributes.ChangeAttribute(lineup.changeAttribute);
}
