namespace Sixfold;

// Lists are sorted when they are made, and then only lose heroes: a screen's order holds until it is opened again.
public sealed partial class HeroModel
{
    const int bestForSale = 4;

    ListCollection? mHeroCollection;
    ListCollection? mHeroDebrisCollection;
    ListCollection? mHeroSellCollection;

    public ListCollection GetAllHero() => mHeroCollection ??= new ListCollection(mGlobalModel.Heroes.Order(HeroValueComparer.Instance).ToArray());

    public ListCollection GetAllDebris() => mHeroDebrisCollection ??= new ListCollection(mGlobalModel.HeroDebris.Order(HeroDebrisValueComparer.Instance).ToArray());

    /// <summary>Plain heroes that nobody has raised; none that the player has locked.</summary>
    public ListCollection GetAllHeroForSell()
    {
        var heroes = mGlobalModel.GetBackupHeroes().FindAll(static hero =>
            hero.isLock == 0 && HeroForSale.IsUntouched(hero) && XmlModel.Get<XmlHero>(hero.hero_id) is { quality: <= bestForSale, sell_able: 1 });
        return mHeroSellCollection = new ListCollection(heroes.Order(HeroValueComparer.Instance).Select(static hero => new HeroCheckValue { hero = hero }).ToArray());
    }

    public void Clear()
    {
        mHeroCollection?.Clear();
        mHeroDebrisCollection?.Clear();
        mHeroSellCollection?.Clear();
        mHeroCollection = mHeroDebrisCollection = mHeroSellCollection = null;
    }

    internal void UpdateHero(int tid) => Update(mHeroCollection, tid, static entry => (HeroValue)entry);

    void UpdateHeroForSell(int tid) => Update(mHeroSellCollection, tid, static entry => ((HeroCheckValue)entry).hero);

    /// <summary>One who has left goes from the list, any other is drawn anew.</summary>
    static void Update(ListCollection? list, int tid, Func<object, HeroValue> heroOf)
    {
        for (var i = (list?.Count ?? 0) - 1; i >= 0; i--)
        {
            if (heroOf(list![i]!) is not { } hero || hero.htid != tid)
                continue;
            if (hero.num != 0)
                list.UpdateItem(list[i]);
            else
                list.RemoveAt(i);
        }
    }
}
