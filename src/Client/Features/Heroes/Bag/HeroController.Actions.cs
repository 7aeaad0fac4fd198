using System.Collections;

namespace Sixfold;

// What the player does with his heroes, and what has come of it.
public sealed partial class HeroController
{
    void OnListEvent(string type, object? data)
    {
        switch (type, data)
        {
            case (HeroEventType.CLICK_COMBINE, HeroDebrisValue pieces):
                mHeroModel.DoCombineHero(pieces.etid);
                break;
            case (HeroEventType.CLICK_HERO, HeroValue hero):
                HeroPopup.Show(hero, hero.is_on == 1 ? HeroPopup.Back : "Back|Replace", OnReplaceHero, HeroPopup.Type.Owner, null, null);
                break;
            case (HeroEventType.CLICK_DEBRIS, HeroValue hero):
                HeroPopup.Show(hero, HeroPopup.Back, OnReplaceHero, HeroPopup.Type.Owner, null, null);
                break;
            case (HeroEventType.CLICK_DRESS, _):
                ModuleGate.Open(ModuleName.Dress);
                break;
            case (GlobalEventType.HERO_RELIVE, HeroValue hero) when !(XmlModel.Get<XmlHero>(hero.hero_id)?.awake_consume > 0):
                LabelAlert.Show("该武将无法进阶");
                break;
            case (GlobalEventType.HERO_RELIVE, HeroValue hero):
                HeroPromotePopup.Show(FormationPromoteType.Relive, hero, Object, null, false);
                break;
            case (GlobalEventType.HERO_STRENGTHEN, HeroValue hero):
                HeroPromotePopup.Show(FormationPromoteType.Strengthen, hero, Object, null, false);
                break;
        }
    }

    void OnReplaceHero(string type, object? data)
    {
        if (type != GlobalEventType.HERO_REPLACE)
            return;
        Alert.Show("点击阵容武将可查看武将信息或更换武将", "提示", Alert.YES);
        ModuleGate.Open(ModuleName.Formation);
    }

    public override void OnClickExpand() => AskForRoom(heroBag, mGlobalModel.User.max_hero, "武将", "携带数量已达上限，无法继续购买", mHeroModel.DoExpandHero);

    public override void OnClickSell() =>
        SellItemPopup.Show(mHeroModel.GetAllHeroForSell(), AssetManager.Instace.LoadAtModule("HeroSellItemRenderer", ModuleName.Hero), MajorType.Hero, OnSellHero);

    void OnSellHero(object? data)
    {
        if (data is ArrayList { Count: > 0 } heroes)
            mHeroModel.DoSellHero(string.Concat(heroes.OfType<HeroValue>().Select(static hero => $"{hero.htid}:{hero.num}|")));
        else
            LabelAlert.Show("还没有选择需要出售的武将");
    }

    void OnCombineSucceed(object? data)
    {
        LabelAlert.Show("合成成功");
        AudioManager.GetInstance().PlaySound("use_fragment");
        if (mTabDebris.IsOn)
            KeepPlace(() => Fill(mHeroModel.GetAllDebris(), noPieces));
        Mark(mTabDebris, false);
        CheckDebrisFlag();
    }

    void OnStrengthenSucceed(object? data)
    {
        HeroCelebration.Strengthened(data);
        if (mTabHero.IsOn)
            KeepPlace(() => Fill(mHeroModel.GetAllHero(), noHeroes));
    }

    void OnUpdateHero(object? data)
    {
        if (data is HeroValue hero)
            KeepPlace(() => mHeroModel.UpdateHero(hero.htid));
        UpdateCapacity();
    }

    void OnSellSucceed(object? data)
    {
        LabelAlert.Show("出售成功");
        SellItemPopup.Reset();
        UpdateCapacity();
    }

    /// <summary>Heroes may have come, grown or gone, or not.</summary>
    void OnAnswerLost(object? data)
    {
        mHeroModel.Clear();
        if (mTabHero.IsOn)
            KeepPlace(() => Fill(mHeroModel.GetAllHero(), noHeroes));
        else if (mTabDebris.IsOn)
            KeepPlace(() => Fill(mHeroModel.GetAllDebris(), noPieces));
        if (!SellItemPopup.IsOpen)
            return;
        SellItemPopup.Reset();
        OnClickSell();
    }

    void OnExpandSucceed(object? data)
    {
        LabelAlert.Show("扩充成功");
        UpdateCapacity();
    }
}
