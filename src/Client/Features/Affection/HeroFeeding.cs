namespace Sixfold;

/// <summary>A hero at table: how fond it is of the player, what there is to eat, and what a gift brings. Every screen that feeds heroes has one.</summary>
public sealed class HeroFeeding : Component
{
    const int goodsOfShop = 1;
    const int exchangeOfArena = 2;

    /// <summary>What affection gives.</summary>
    public AffectionBonuses bonuses;

    /// <summary>Plays over the hero while it eats.</summary>
    public UIAnimation effect;

    /// <summary>Where food can be had besides the shop.</summary>
    public string exchange = "";

    [Child("LabelExp")] Label mExperience;
    [Child("LabelExp/ProgressBg")] Bar mProgress;
    [Child("LabelExp/Level")] Label mLevel;
    [Child("LabelDesc")] Label mChance;
    [Child("Scrollview/ItemList")] Grid mFood;
    [Child("Button")] SceneObject mWays;
    [Child("Button/Label")] Label mWaysText;
    [Child("Button/BtnShop")] Button mShop;
    [Child("Button/BtnArena")] Button mExchange;
    [Child("BtnEatAll")] Button mAll;

    /// <summary>The guest can't become fonder.</summary>
    bool mIsFondest;

    /// <summary>Hears of each gift while the hero is still what it was before.</summary>
    [NotForScripts]
    public Action<HeroValue, DaoHengHeroValue>? Fed { get; set; }

    /// <summary>Asked before everything is given away.</summary>
    [NotForScripts]
    public Action<Action>? Confirm { get; set; }

    static DaoHengModel Model => ModelManager.GetModel<DaoHengModel>();

    static GlobalModel Player => ModelManager.GetModel<GlobalModel>();

    /// <summary>Who sits at the table.</summary>
    public static HeroValue? Guest => Player.GetHeroByTID(Model.HeroTid);

    protected override void OnStart()
    {
        this.Observe(Model, DaoHengModel.FOOD_LISTED, _ => ShowFood());
        this.Observe(Model, DaoHengModel.FED, OnFed);
        this.Observe(Model, DaoHengModel.FED_ALL, OnFedAll);
        // The guest may have eaten without a word.
        this.Observe(Player, GlobalEventType.ANSWER_LOST, _ => Show());
        mShop.Clicked.Add(OnShop);
        mExchange.Clicked.Add(OnExchange);
        mAll.Clicked.Add(() => Confirm?.Invoke(FeedAll));
        mExchange.Text = XmlModel.Get<XmlOpenConditions>(exchange)?.name ?? "";
        mWaysText.Text = $"可前往商店购买食品\n或前往{mExchange.Text}兑换食品";
        effect.onFinished = () => effect.Object.Active = false;
        ShowFood();
        this.KeepAsking(Model.DoOpenDaohengListRequest);
    }

    /// <summary>Draws the guest as it is now.</summary>
    public void Show()
    {
        if (Guest is { } hero)
            Write(hero.hero_id, hero.daoheng_lv, hero.now_exp);
    }

    /// <summary>Pays what is missing to the next level.</summary>
    public void GiveGold() => Feed(0);

    void Write(int heroId, int level, int experience)
    {
        Model.Game = heroId;
        if (AffectionTable.Of(heroId, XmlModel.GetInstance()) is not { } table)
            return;
        var need = table.Need(level);
        mIsFondest = need == 0;
        mExperience.Text = need > 0 ? $"{experience}/{need}" : "到达上限";
        mProgress.Value = need > 0 ? (float)experience / need : 1;
        mLevel.Text = $"Lv.{level}";
        mChance.Text = mIsFondest ? "" : "[ffffff]情义值越高，赠礼时直接升级的几率越大，当前几率：" + ColorConfig.GreenString + table.SayChance(level, experience);
        ShowWhetherAll();
        bonuses.Show(heroId, level);
    }

    void ShowFood()
    {
        var food = Model.DaoHengFood;
        mFood.Object.ShowEach<DaoHengFoodItemRendererController>(food);
        foreach (var cell in mFood.Object.GetBelow<DaoHengFoodItemRendererController>())
            cell.eventHandler = OnClickFood;
        mFood.Place();
        mWays.Active = food.Count == 0;
        Object.Find("Tips")?.Active = food.Count > 0;
        ShowWhetherAll();
    }

    void ShowWhetherAll() => mAll.Usable = Model.DaoHengFood.Count > 0 && !mIsFondest;

    void OnClickFood(string type, object? data)
    {
        if (type == DaoHengFoodItemRendererController.CLICK && data is DaoHengFood food)
            Feed(food.id);
    }

    void Feed(int food)
    {
        if (Guest is not { } hero)
            return;
        AudioManager.GetInstance().PlaySound("xilian");
        Model.DoEatFoodRequest(new ASObject { ["hero_id"] = hero.hero_id, ["food_id"] = food, ["tid"] = hero.htid });
    }

    void FeedAll()
    {
        if (Guest is { } hero)
            Model.DoEatAllFoodRequest(new ASObject { ["hero_id"] = hero.hero_id, ["tid"] = hero.htid });
    }

    void OnFedAll(object? data)
    {
        Model.DoOpenDaohengListRequest();
        OnFed(data);
    }

    void OnFed(object? data)
    {
        ShowFood();
        // The answer may be about somebody who has left the table.
        if (data is not DaoHengHeroValue affection || Guest is not { } hero || Model.FedTid != hero.htid)
            return;
        effect.ShowAnew();
        Write(affection.hero_id, affection.daoheng_lv, affection.now_exp);
        if (affection.daoheng_lv > hero.daoheng_lv)
            FloatText.show(GainsOf(hero, affection.daoheng_lv), 40, ColorConfig.GreenString);
        Fed?.Invoke(hero, affection);
    }

    /// <summary>"获得240点情义值，好感等级+2".</summary>
    public static void Toast(HeroValue before, DaoHengHeroValue after)
    {
        var levels = after.daoheng_lv - before.daoheng_lv;
        var experience = AffectionTable.Of(after.hero_id, XmlModel.GetInstance())?.Between(before.daoheng_lv, before.now_exp, after.daoheng_lv, after.now_exp);
        LabelAlert.Show($"获得{experience}点情义值" + (levels > 0 ? $"，好感等级+{levels}" : ""));
    }

    /// <summary>The first thing that each new level gives.</summary>
    static string GainsOf(HeroValue hero, int level) => string.Join('\n', DaoHengImprovement.Of(hero.hero_id, level)
        .Where(gain => gain.is_on && gain.level > hero.daoheng_lv).DistinctBy(static gain => gain.level).Select(static gain => $"{gain.name}+{gain.value}"));

    static void OnShop()
    {
        if (ModuleGate.Open(ModuleName.Shop))
            ModelManager.GetModel<ShopModel>().ShowType = goodsOfShop;
    }

    void OnExchange()
    {
        if (ModuleGate.Open(exchange) && exchange == ModuleName.Arena)
            ModelManager.GetModel<ArenaModel>().ShowType = exchangeOfArena;
    }
}
