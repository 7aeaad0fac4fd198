/*
 * Shows a hero between two side cells, with the souls owned for each side. Both cells get the same
 * hero and report taps to OnChoose, which offers a reset, refuses a hero at full level, or asks
 * FormationModel to raise it. The outcome returns as a lineup event: OnChanged then shows a toast,
 * puts the fresh hero into the slot and redraws.
 */
namespace Sixfold;

/// <summary>Where a hero joins one of two sides, and rises in it.</summary>
[ForScripts]
[OnTemplate("Formation/HeroAssociation")]
public sealed class FormationHeroAssociationController : HostedHeroView
{
    const int firstSoul = 12134;
    const int secondSoul = 12135;
    const string rules = "[000000]1.武将可以选择合纵或连横，并消耗对应的魂来提升层次\n2.武将只能选择合纵或连横其中一项，势力化后可以获得加持和提高属性\n3.武将可以重回初始，之前消耗的魂会全额返还";

    [Child("Top/Power")] HeroPowerLabel mPower;
    [Child("Top/Resource/HeroItems")] Label mFirstCount;
    [Child("Top/Resource/HeroItems/Item")] UIGoodsItemRenderer mFirstSoul;
    [Child("Top/Resource/WackItems")] Label mSecondCount;
    [Child("Top/Resource/WackItems/Item")] UIGoodsItemRenderer mSecondSoul;
    [Child("Center")] HeroPicture mPicture;
    [Child("Center/Hero")] UIHeroAssociationItemRenderer mFirst;
    [Child("Center/Wack")] UIHeroAssociationItemRenderer mSecond;

    /// <summary>Another name for the handler.</summary>
    public TypeEventHandler? TypeHandler
    {
        get => Handler;
        set => Handler = value;
    }

    static GlobalModel Player => ModelManager.GetModel<GlobalModel>();

    static FormationModel Lineup => ModelManager.GetModel<FormationModel>();

    protected override void OnStart()
    {
        mFirst.eventHandler = mSecond.eventHandler = OnChoose;
        foreach (var soul in (ReadOnlySpan<UIGoodsItemRenderer>)[mFirstSoul, mSecondSoul])
        {
            soul.eventHandler = UIGoodsItemRenderer.ShowTapped;
            soul.HasNumber = soul.GoodName.Object.Active = false;
        }

        // The level after the change picks the toast: 1 means that the hero has just joined,
        // anything higher that it rose.
        this.Observe(Lineup, FormationEventType.CHOOSE_UP_ASSOCIATION, hero => OnChanged(hero, risen => risen.race_level == 1 ? "选择势力成功" : "势力升级成功"));
        this.Observe(Lineup, FormationEventType.RESET_ASSOCIATON, hero => OnChanged(hero, static _ => "重置势力成功"));
        this.Observe(Player, GlobalEventType.UPDATE_USER_HERO_POWER, _ => ShowPower());
        this.Observe(Player, GlobalEventType.UPDATE_DIRECT, _ => InvalidNow());
        base.OnStart();
    }

    protected override void CommitData()
    {
        mPicture.Show(Hero);
        mFirst.Object.Active = mSecond.Object.Active = Hero is not null;
        mFirst.Data = mSecond.Data = Hero;
        ShowSouls(mFirstCount, mFirstSoul, firstSoul);
        ShowSouls(mSecondCount, mSecondSoul, secondSoul);
        ShowPower();
    }

    public void OnDescription() => ExplainPopup.Show(rules);

    public void OnPicture() => Tell("OnClickBody", Data);

    /// <summary>
    /// A hero without a slot gives 0, which hides the label.
    /// </summary>
    void ShowPower() => mPower.Slot = Data?.hpos ?? 0;

    static void ShowSouls(Label count, UIGoodsItemRenderer cell, int id)
    {
        var owned = Player.GetDirectCountByID(id);
        count.Text = $"{owned}";
        cell.Data = new DirectValue { item_id = id, num = owned };
    }

    void OnChoose(string type, object? data)
    {
        // The tapped cell comes along as data, and its type names the side; the event's name is
        // not looked at.
        if (Hero is not { } hero || data is not UIHeroAssociationItemRenderer { type: var side })
            return;
        // The side is checked before the level. A hero at level 50 on side 1 that taps side 2 is
        // thus offered a reset, not told that it is at its limit.
        if (hero.race_type != 0 && hero.race_type != side)
            OfferReset(hero);
        else if (hero.race_level >= FactionSide.LastLevel)
            LabelAlert.Show("势力已满级");
        else
            Lineup.DoChooseUpAssociation(hero.htid, side);
    }

    /// <summary>
    /// The refund is read for the side and level that the hero has now, not for the cell that was
    /// tapped. The reset is asked for only once the popup is confirmed.
    /// </summary>
    static void OfferReset(HeroValue hero) => FormationHeroAssociationResetPopup.Show(
        ResourceValue.ParseAll(FactionSide.Of(hero.race_type, hero.race_level)?.Refund), _ => Lineup.DoResetAssociation(hero.htid), "重置势力后将会返回以下材料", 95, 0, "确定");

    void OnChanged(object? data, Func<HeroValue, string> toast)
    {
        if (data is not HeroValue changed || !Object.IsShown)
            return;
        LabelAlert.Show(toast(changed));
        // The slot takes the hero that the player's model holds under this htid, or the event's
        // own if there is none. A change to another hero leaves the slot alone.
        if (Data is { hero: { } hero } slot && hero.htid == changed.htid)
            slot.hero = Player.GetHeroByTID(hero.htid) ?? changed;
        InvalidNow();
    }
}
