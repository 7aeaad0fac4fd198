namespace Sixfold;

/// <summary>All of the player's heroes, and the pieces of those who are still to come.</summary>
[ForScripts]
[OnTemplate("Hero/HeroModule")]
public sealed partial class HeroController : BagScreen
{
    const int heroBag = 7;
    const int rowHeight = 162;
    const string noHeroes = "当前未有武将";
    const string noPieces = "当前未有武将碎片";

    [Child("HeroBuffPanel")] HeroBuffController mHeroBuff;

    readonly HeroModel mHeroModel = ModelManager.GetModel<HeroModel>();
    readonly GlobalModel mGlobalModel = ModelManager.GetModel<GlobalModel>();
    Toggle mTabHero;
    Toggle mTabDebris;
    Toggle mTabBuff;

    protected override SceneObject Collection => mHeroBuff.Object;

    protected override (bool IsSold, bool CanGrow, bool IsLimited) Bag => mListTab == mTabHero ? (true, true, true) : default;

    protected override (int Carried, int Most) Room => (mGlobalModel.Heroes.Count, mGlobalModel.User.max_hero);

    protected override void OnStart()
    {
        mListContent.eventHandler = OnListEvent;
        this.Observe(mHeroModel, HeroEventType.COMBINE_SUCCEED, OnCombineSucceed);
        this.Observe(mHeroModel, HeroEventType.STRHENGTHEN_SUCCEED, OnStrengthenSucceed);
        this.Observe(mHeroModel, HeroEventType.RELIVE_SUCCEED, HeroCelebration.NewLife);
        this.Observe(mHeroModel, HeroEventType.SELL_SUCCEED, OnSellSucceed);
        this.Observe(mHeroModel, HeroEventType.EXPAND_SUCCEED, OnExpandSucceed);
        this.Observe(mGlobalModel, GlobalEventType.UPDATE_HERO, OnUpdateHero);
        this.Hear<Change<HeroValue>>(change => mListContent.DataProvider?.UpdateItem(change.After));
        this.Observe(mGlobalModel, GlobalEventType.ANSWER_LOST, OnAnswerLost);
        MakeTabs();
        base.OnStart();
    }

    protected override void OnDestroyed()
    {
        if (NavigationHelper.HasFlag(ModuleName.Hero))
        {
            NavigationHelper.RemoveFlag(ModuleName.Hero);
            NavigationHelper.RemoveHeroRelive();
        }

        if (NavigationHelper.HasNewFlag(ModuleName.Hero))
            NavigationHelper.RemoveNew(ModuleName.Hero);
        NavigationHelper.RemoveHeroNew();
        mHeroModel.Clear();
    }

    void MakeTabs()
    {
        mTabHero = MakeTab("武将", () => ShowList(mTabHero, LoadRow("HeroItemRenderer"), rowHeight, mHeroModel.GetAllHero(), noHeroes));
        mTabDebris = MakeTab("武将碎片", () => ShowList(mTabDebris, LoadRow("HeroDebrisItemRenderer"), rowHeight, mHeroModel.GetAllDebris(), noPieces));
        mTabBuff = MakeTab("武将收集", OnChangeBuff);
        mTabBuff.Object.Active = Config.IsShowVip;
        // It shows its list when it starts itself.
        TabPlace.Open(Object, mTabHero, mTabDebris, mTabBuff);
        Mark(mTabBuff, NavigationHelper.CanCollectHeroes());
        if (NavigationHelper.HasFlag(ModuleName.Hero))
            CheckDebrisFlag();
    }

    static Template? LoadRow(string name) => AssetManager.Instace.LoadAtModule(name, ModuleName.Hero);

    void OnChangeBuff()
    {
        if (ShowCollection(mTabBuff, "HeroCollect"))
            mHeroBuff.InvalidNow();
    }

    void CheckDebrisFlag()
    {
        if (mGlobalModel.HeroDebris.Exists(static pieces => XmlModel.Get<XmlHerosDebris>(pieces.id) is { } row && pieces.num >= row.compose_num))
            Mark(mTabDebris, true);
    }
}
