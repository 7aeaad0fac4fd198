namespace Sixfold;

/// <summary>The six sockets of a hero, and what the stones in them give together. Another player's hero can only be looked at.</summary>
[ForScripts]
[OnTemplate("Stone/StoneModule", "Insert")]
public sealed partial class StoneInsertController : UIScriptBehaviour
{
    /// <summary>Changes of stones after which everything is drawn anew.</summary>
    static readonly string[] changes =
    [
        StoneEventType.INSERT_SUCCEED, StoneEventType.DROP_SUCCEED, StoneEventType.UPGRADE_SUCCESS, StoneEventType.REPLACE_STONE_WASH_SUCCESS, StoneEventType.RETSET_STONE_PROPERY_SUCCESS,
        StoneEventType.CHANGE_STONE_PROPERY_SUCCESS, StoneEventType.REFINE_SUCCEED, StoneEventType.FORGE_SUCCEED, StoneEventType.MULTI_FORGE_SUCCEED, StoneEventType.DECOM_SUCCESS, StoneEventType.SELL_SUCCEED,
    ];

    [Child("Top/Heroes/Image")] HeroPicture mPicture;
    [Child("Top/Heroes/Name")] Label mHeroName;
    [Child("Top/Heroes/Power")] HeroPowerLabel mHeroPower;
    [Child("Top/Heroes/ScrollView/Grid")] Grid mHeadGrid;

    readonly List<UIStoneHeroHeadRender> mHeroHead = [];
    readonly StoneModel mModel = ModelManager.GetModel<StoneModel>();
    readonly GlobalModel mGlobalModel = ModelManager.GetModel<GlobalModel>();
    HeroValue? mHero;

    /// <summary>The screen that holds this one; none when it is a module of its own.</summary>
    public TypeEventHandler? Handler { get; set; }

    public bool IsCheckOthers { get; set; }

    /// <summary>The line-up of the player himself or, where nothing can be changed, of the one who is looked at.</summary>
    List<HeroValue> Heroes => IsCheckOthers ? ModelManager.GetModel<CheckFormationModel>().GetLineupHeroesByList() : mGlobalModel.GetLineupHeroes();

    protected override void OnStart()
    {
        foreach (var part in mStoneParts)
            part.Object.Clicked.Add(_ => OnClickInsertStone(part));
        foreach (var change in changes)
            this.Observe(mModel, change, _ => ShowAgain());
        this.Observe(ModelManager.GetModel<ExploreModel>(), ExploreEventType.EXCHANGE_SUCCEED, _ => ShowAgain());
        this.Observe(mGlobalModel, GlobalEventType.UPDATE_USER_HERO_POWER, _ => ShowPower());
        this.Observe(mGlobalModel, GlobalEventType.ANSWER_LOST, _ => ShowAgain());
        this.Observe(ModelManager.GetModel<FormationModel>(), FormationEventType.LINEUP_HERO_SUCCEED, _ => ShowLineup());
        mGlobalModel.DoUpdatePower();
        if (mHero is null)
            ShowLineup();
        base.OnStart();
        Handler?.Invoke("InitComplete", null);
    }

    public void OnDesc() => ExplainPopup.Show(rules);

    public void OnSuit() => UIStoneSuitDescPopup.Show();

    /// <summary>Chooses one of the player's own heroes.</summary>
    public void ChangeFormationHero(HeroValue data)
    {
        if (mHeroHead.Count == 0)
            MakeHeads();
        if (mHeroHead.Find(head => ((HeroCheckValue)head.Data!).hero.hero_id == data.hero_id) is { } found)
            Choose(((HeroCheckValue)found.Data!).hero);
    }

    /// <summary>Shows a hero of the player who is looked at.</summary>
    public void ChangeCheckOhersHero(HeroValue data) => ChangeHero(data, StonesOf(data));

    List<StoneValue>? StonesOf(HeroValue hero) =>
        IsCheckOthers ? ModelManager.GetModel<CheckFormationModel>().GetStoneByHPos(hero.hpos) : mGlobalModel.GetStoneByHPos(hero.hpos);

    public void ChangeHero(HeroValue hero, List<StoneValue>? stones)
    {
        mHero = hero;
        mPicture.Show(hero);
        mHeroName.WriteName(HeroHead.NameOf(hero, XmlModel.Get<XmlHero>(hero.hero_id)), XmlModel.Get<XmlHero>(hero.hero_id)?.quality ?? 1);
        ShowPower();
        ShowStones(stones ?? []);
    }

    /// <summary>Only the player's own is known.</summary>
    void ShowPower() => mHeroPower.Slot = IsCheckOthers ? 0 : mHero?.hpos ?? 0;

    /// <summary>With the stones that the hero has now.</summary>
    void ShowAgain()
    {
        if (mHero is { } hero)
            ChangeHero(hero, StonesOf(hero));
    }

    /// <summary>Heroes have come or gone. The stones stay with the slot, and so does the look at them.</summary>
    internal void ShowLineup()
    {
        MakeHeads();
        if ((mHeroHead.Find(head => ((HeroCheckValue)head.Data!).hero.hpos == mHero?.hpos) ?? mHeroHead.FirstOrDefault())?.Data is HeroCheckValue shown)
            Choose(shown.hero);
    }

    void MakeHeads()
    {
        mHeroHead.ForEach(static head => head.Object.Destroy());
        mHeroHead.Clear();
        foreach (var hero in Heroes.Order(FormationHeroComparer.Instance))
            if (AssetManager.Instace.LoadAtModule("StoneHeroHeadRender", ModuleName.Stone)?.Make(mHeadGrid.Object).Get<UIStoneHeroHeadRender>() is { } head)
            {
                head.eventHandler = (_, data) => Choose(((HeroCheckValue)data!).hero);
                head.Data = new HeroCheckValue { hero = hero };
                mHeroHead.Add(head);
            }

        mHeadGrid.Place();
    }

    void Choose(HeroValue hero)
    {
        foreach (var head in mHeroHead)
            if (head.Data is HeroCheckValue data && data.isSelected != (data.hero == hero))
            {
                data.isSelected = !data.isSelected;
                head.InvalidNow();
            }

        if (mHero != hero)
            ChangeHero(hero, StonesOf(hero));
    }
}
