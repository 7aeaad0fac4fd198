/*
 * Shows a hero's level, what the next one adds and what one or five levels cost, and sends the
 * request to rise. CommitData chooses between the buttons and the lord's note, then calls Write
 * for a hero or Clear for none. Write also keeps the hero's full attributes in mSaveAttribute, and
 * OnStrengthenHeroSucceed measures the risen hero against them before it redraws. PriceOf serves
 * both the price tags and the checks in Rise.
 */
namespace Sixfold;

/// <summary>Where a hero rises by levels, for silver.</summary>
[ForScripts]
[OnTemplate("Formation/HeroStrengthen")]
public sealed class FormationHeroStrengthenController : HostedHeroView
{
    const int more = 5;

    /// <summary>Set by scripts that add to the view.</summary>
    public ScriptFunction? onAddRender;

    [Child("Center")] HeroPicture mPicture;
    [Child("Center/HeroInfo")] FormationHeroInfoController mHeroInfo;
    [Child("Center/Awake")] FeatureButton mAwake;
    [Child("Center/Effect/Sprite")] UIAnimation mEffect;
    [Child("Bottom/Level")] Label mLevel;
    [Child("Bottom/Once")] Button mOnce;
    [Child("Bottom/More")] Button mMore;
    [Child("Bottom/Once/Price")] PriceTag mPrice;
    [Child("Bottom/More/Price")] PriceTag mMorePrice;
    [Child("Bottom/Lord")] SceneObject mLord;
    [Child("Bottom/NowAttribute/Title")] Label mNowTitle;
    [Child("Bottom/NewAttribute/Title")] Label mNewTitle;
    [Children("Bottom/NowAttribute/Grid")] UIHeroReliveAttributeItemRenderer[] mNow = [];
    [Children("Bottom/NewAttribute/Grid")] UIHeroReliveAttributeItemRenderer[] mNew = [];

    /// <summary>
    /// The full attributes at the last drawing, from which the floating gains are counted. Null
    /// until a hero has been written.
    /// </summary>
    AttributeValue? mSaveAttribute;

    static GlobalModel Player => ModelManager.GetModel<GlobalModel>();

    protected override void OnStart()
    {
        this.Observe(ModelManager.GetModel<HeroModel>(), HeroEventType.STRHENGTHEN_SUCCEED, OnStrengthenHeroSucceed);
        this.Hear<LevelReached>(_ => InvalidNow());
        // More silver buys more of the five.
        this.Observe(Player, GlobalEventType.UPDATE_USER_AFTER, _ => WritePrices());
        mEffect.onFinished = () => mEffect.Object.Active = false;
        mHeroInfo.Handler = Tell;
        base.OnStart();
    }

    protected override void CommitData()
    {
        mPicture.Show(Hero);
        mHeroInfo.Object.Active = Hero is not null;
        var canGrow = Hero is not null && !IsCheckOthers;
        mAwake.Object.Active = canGrow;
        // Without a hero the left side is null, which equals no id, so isLord is false.
        var isLord = Hero?.hero_id == Player.User.hero_id;
        mOnce.Object.Active = mMore.Object.Active = canGrow && !isLord;
        mLord.Active = canGrow && isLord;
        if (Hero is { } hero)
            Write(hero);
        else
            Clear();
    }

    public void OnOnce() => Rise(1);

    public void OnMore() => Rise(more);

    public void OnPicture() => Tell("OnClickBody", Data);

    void Write(HeroValue hero)
    {
        // The length of the price table is also the highest level.
        var top = HeroHelper.LevelCosts(hero).Length;
        mLevel.Text = $"等级: [FFFF00]{hero.hero_level}/{Player.User.level}[-]";
        mNowTitle.Text = "当前属性";
        mNewTitle.Text = hero.hero_level >= top ? "已到上限" : "升级效果";
        var now = HeroHelper.CalculateLevelupAttribute(hero, hero.hero_level);
        // With a top of 100, level 40 is compared with 41 and level 100 with itself, giving zero
        // gains. The inner Max keeps a hero at 105 on 105 instead of comparing it with a lower
        // level.
        var next = HeroHelper.CalculateLevelupAttribute(hero, Math.Min(hero.hero_level + 1, Math.Max(top, hero.hero_level)));
        Array.ForEach(mNow, cell => cell.Data = now);
        Array.ForEach(mNew, cell => cell.Data = HeroGain.Between(now, next));
        WritePrices();
        mSaveAttribute = HeroHelper.CalculateAttribute(hero);

        (mHeroInfo.Type, mHeroInfo.IsCheckOthers) = (FormationPromoteType.Strengthen, IsCheckOthers);
        mHeroInfo.Data = Data;
    }

    void Clear()
    {
        mLevel.Text = "等级: ???/???";
        mNewTitle.Text = "下一等级";
        foreach (var cell in mNow.Concat(mNew))
            cell.Data = null;
    }

    /// <summary>Of one level, and of so many more as there are and the silver is enough for; none at the last one.</summary>
    static int? PriceOf(HeroValue hero, int levels = 1)
    {
        var prices = HeroHelper.LevelCosts(hero);
        // Entry level - 1 holds the price of leaving that level, so level 0 has none. At the
        // length of the table there is nothing further to buy.
        if (hero.hero_level < 1 || hero.hero_level >= prices.Length)
            return null;
        // The level at which buying stops, limited by the player's level and the table. Level 10
        // with five more and a player at 13 gives 13, so the entries 9, 10 and 11 are added up.
        var last = Math.Min(Math.Min(hero.hero_level + levels, Player.User.level), prices.Length);
        var price = prices[hero.hero_level - 1];
        // The first level is priced even when it can't be paid, so that there is a price to show.
        // Further ones count only while the sum stays within the silver: at 100 each and 250
        // silver the result is 200.
        for (var level = hero.hero_level + 1; level < last && price + prices[level - 1] <= Player.User.silver; level++)
            price += prices[level - 1];
        return price;
    }

    void WritePrices()
    {
        if (Hero is not { } hero)
            return;
        mPrice.isClosed = mMorePrice.isClosed = hero.hero_level >= Player.User.level;
        mPrice.ShowStep("升一级", PriceOf(hero));
        mMorePrice.ShowStep("升五级", PriceOf(hero, more));
    }

    /// <summary>
    /// The checks go from the player's level to the top level to silver, and the first that fails
    /// is the one told. Silver is compared with the price of a single level even for five, so a
    /// player who can pay for two still sends a request for five.
    /// </summary>
    void Rise(int levels)
    {
        AudioManager.GetInstance().PlaySound("xilian");
        if (Hero is not { } hero)
            return;
        if (hero.hero_level >= Player.User.level)
            LabelAlert.Show("武将的等级不能超过主角");
        else if (PriceOf(hero) is not { } price)
            LabelAlert.Show("已到上限");
        else if (Player.User.silver < price)
            ItemAlert.Show(ItemAlert.SILVER, 0);
        else
            ModelManager.GetModel<HeroModel>().DoSoulStrengthen(hero.htid, levels, 0);
    }

    public void OnClickAwake()
    {
        if (!ModuleGate.IsOpen(ModuleName.Awake))
            return;
        // Without a hero there is nothing to check, and the host is told all the same.
        if (Hero is { } hero && !AwakeGate.IsReady(hero))
            LabelAlert.Show(AwakeGate.Reason);
        else
            Tell("OnClickAwake", null);
    }

    void OnStrengthenHeroSucceed(object? data)
    {
        if (!Object.IsShown || data is not ASObject reply || reply["hero"] is not HeroValue risen)
            return;
        mEffect.ShowAnew();
        // The effect above plays for whichever hero has risen; the rest is only for the one shown
        // here.
        if (Data is not { hero: { } hero } slot || hero.htid != risen.htid)
            return;
        slot.hero = risen;
        if (ModuleManager.Current.Live()?.Name == ModuleName.Formation)
            ModelManager.GetModel<FormationModel>().UpdateLineUpHeroRedDot();
        // This must come before InvalidNow, because the redraw leads to Write, which replaces
        // mSaveAttribute with the new values and would leave no gain to show.
        if (mSaveAttribute is { } before)
            HeroGain.Float(before, HeroHelper.CalculateAttribute(risen));
        InvalidNow();
    }

    /// <summary>Tells the scripts at the end of the tick that the view stands.</summary>
    public void NoticeLuaAddRender(object?[]? args) => StartRoutine(AddedRender.Tell(() => onAddRender, args));
}
