namespace Sixfold;

/// <summary>Affection of heroes: feeding them, and entering them into the collection.</summary>
[ForScripts]
public sealed class DaoHengModel : RemoteModel
{
    public const string FOOD_LISTED = "OpenDaohengListResult";
    public const string FED = "EetFoodResult";
    public const string FED_ALL = "EatAllFoodResult";
    public const string ACTIVATED = "ActivateHeroResult";
    public const string HERO_CHOSEN = "checkDaoHengHero";

    const int inLineup = 2;

    readonly GlobalModel mGlobalModel = ModelManager.GetModel<GlobalModel>();

    public DaoHengModel() : base(27, ActionResult.Type.ALERT)
    {
        Answer<ASObject>(1, OnFood);
        Answer<ASObject>(3, (reply, request) => OnFed(FED, reply, request));
        Answer<ASObject>(4, (reply, request) => OnFed(FED_ALL, reply, request));
        Answer<ASObject>(5, OnActivated, ActionResult.Type.LABEL);
    }

    /// <summary>The hero that the affection screen shows.</summary>
    public int HeroTid { get; set; }

    /// <summary>Who was fed last; the player may look at another hero by the time of the answer.</summary>
    [NotForScripts]
    public int FedTid { get; private set; }

    /// <summary>The template that it shows, for scripts.</summary>
    public int Game { get; set; }

    /// <summary>The list of what affection gives is on its way to a row.</summary>
    public bool IsRolling { get; set; }

    /// <summary>What the player can feed, as last heard.</summary>
    public List<DaoHengFood> DaoHengFood { get; set; } = [];

    public List<DaoHengHeroValue> DaoHengHeroVO => mGlobalModel.DaohengHeroes;

    public void DoOpenDaohengListRequest() => Ask(1);

    /// <param name="args">"hero_id", "tid" of the hero itself, and "food_id", which is 0 for a gift of gold.</param>
    public void DoEatFoodRequest(ASObject args) => Send(3, args);

    /// <param name="args">"hero_id" and "tid".</param>
    public void DoEatAllFoodRequest(ASObject args) => Send(4, args);

    /// <param name="args">"hero_id" and "tid".</param>
    public void DoActivateHeroRequest(ASObject args) => Send(5, args);

    /// <summary>Everybody whom the player has ever won, those who fight first.</summary>
    public List<DaoHengHeroValue> GetHaveHero()
    {
        foreach (var affection in DaoHengHeroVO)
            affection.is_on = mGlobalModel.Heroes.Exists(hero => hero.hero_id == affection.hero_id && hero.is_on == inLineup) ? 1 : 0;
        var owned = DaoHengHeroVO.FindAll(static affection => affection.is_have == 1);
        owned.Sort(DaoHengValueComparer.Instance);
        return owned;
    }

    public void RemoveDaoHengFood(int id)
    {
        if (DaoHengFood.Find(food => food.id == id) is not { } gone)
            return;
        gone.num = 0;
        DaoHengFood.Remove(gone);
    }

    /// <summary>Who lacks something for the collection is led to it.</summary>
    protected override bool IsFine(object status, ActionResult.Type say) => say == ActionResult.Type.LABEL ? base.IsFine(status, say) : ActionResult.CheckPlain(status, say);

    void OnFood(ASObject reply)
    {
        DaoHengFood = ObjectHelper.Get<List<DaoHengFood>>(reply["foodList"]);
        DaoHengFood.Sort(DaoHengFoodComparer.Instance);
        NotifyAnObserver(FOOD_LISTED);
    }

    /// <summary>Who hears of it compares the hero with what it was, so the store learns of it last.</summary>
    void OnFed(string type, ASObject reply, ASObject request)
    {
        Eat(request.Int("food_id"));
        var affection = ObjectHelper.Get<DaoHengHeroValue>(reply["afterEatFoodList"]);
        FedTid = request.Int("tid");
        NotifyAnObserver(type, affection);
        // Of several heroes of one name, the fondest speaks for all.
        if (IsFondest(affection))
            mGlobalModel.UpdateDaohengHero(affection);
        else
            Befriend(FedTid, affection);
        FedTid = 0;
    }

    bool IsFondest(DaoHengHeroValue affection) => !mGlobalModel.Heroes.Exists(other => other.hero_id == affection.hero_id && other.htid != FedTid
        && GrowthOf(other).CompareTo((affection.daoheng_lv, affection.now_exp)) > 0);

    void Eat(int id)
    {
        if (DaoHengFood.Find(food => food.id == id) is { num: > 1 } food)
            food.num--;
        else
            RemoveDaoHengFood(id);
    }

    void OnActivated(ASObject reply, ASObject request)
    {
        mGlobalModel.CollectHero(request.Int("hero_id"));
        NotifyAnObserver(ACTIVATED);
        LabelAlert.Show("激活成功");
    }

    /// <summary>Affection is kept for each template; the hero that was fed has it, too.</summary>
    [Hears]
    static void OnAffection(Change<DaoHengHeroValue> change)
    {
        var model = ModelManager.GetModel<DaoHengModel>();
        if (change is { IsNew: false, After: { } affection })
            model.Befriend(model.FedTid > 0 ? model.FedTid : model.HeroTid, affection);
    }

    /// <summary>Who leaves, or forgets the player, takes his affection with him. The fondest of his name who is left speaks for all.</summary>
    [Hears]
    static void OnHero(Change<HeroValue> change)
    {
        var player = ModelManager.GetModel<GlobalModel>();
        if (change.Before is not { } before || GrowthOf(change.After).CompareTo(GrowthOf(before)) >= 0
            || player.GetDaohengHeroByID(before.hero_id) is not { } affection || AffectionTable.Of(before.hero_id, XmlModel.GetInstance()) is not { } table)
            return;
        (affection.daoheng_lv, affection.now_exp) = player.Heroes.Where(hero => hero.hero_id == before.hero_id).Select(GrowthOf).DefaultIfEmpty().Max();
        (affection.need_exp, affection.baoji) = (table.Need(affection.daoheng_lv), table.SayChance(affection.daoheng_lv, affection.now_exp));
    }

    static (int Level, int Experience) GrowthOf(HeroValue? hero) => (hero?.daoheng_lv ?? 0, hero?.now_exp ?? 0);

    void Befriend(int tid, DaoHengHeroValue affection)
    {
        if (mGlobalModel.GetHeroByTID(tid) is not { } hero || hero.hero_id != affection.hero_id)
            return;
        hero = ObjectHelper.Copy(hero);
        (hero.daoheng_lv, hero.now_exp) = (affection.daoheng_lv, affection.now_exp);
        mGlobalModel.UpdateHero(hero);
    }
}
