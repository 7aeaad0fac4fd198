/*
 * Lets a hero gain levels on two pages, one spending the player's hero_soul and one learning from
 * other heroes. Show stores the hero and handler, CommitData draws what both pages share, and
 * ResetSoul or ResetMaterial draws the page in front. Buttons only pass an event to Handler; its
 * owner calls ShowEffect for the animation and Reset for the new state. Preview saves the present
 * attributes in mSaved, which Hit later compares with the hero's.
 */
namespace Sixfold;

/// <summary>Lets a hero rise, for scripts: by what it has of itself, or by learning from others. It asks for nothing itself, its handler does.</summary>
[ForScripts]
[OnTemplate("Controls/HeroStrengthenPopup")]
public sealed partial class HeroStrengthenPopup : SinglePopup<HeroStrengthenPopup>
{
    const int tabGroup = 2;
    const int learning = 1;

    [Child("Content/HeroInfo")] SceneObject mHeroInfo;
    [Child("Content/HeroInfo/Attribute")] HeroStrengthenAttribute mAttribute;
    [Child("Content/SoulInfo")] HeroStrengthenSoulInfo mSoulInfo;
    [Child("Content/Materials")] SceneObject mMaterialArea;
    [Children("Content/Materials")] HeroStrengthenMaterial[] mMaterials = [];
    [Child("Content/Text")] SceneObject mTexts;
    [Child("Content/Text/SilverCost")] Label mSilverCost;
    [Child("Content/Text/ExpCount")] Label mExpCount;
    [Child("Border/Bottom/SoulStrengthen")] Button mSoulStrengthen;
    [Child("Border/Bottom/SoulMultiStrengthen")] Button mSoulMultiStrengthen;
    [Child("Border/Bottom/HeroAutoAdd")] Button mAutoAdd;
    [Child("Border/Bottom/HeroStrengthen")] Button mHeroStrengthen;

    UIHeroBodyRender? mBody;
    Toggle? mHeroTab;
    Toggle? mSoulTab;
    SceneObject? mLocker;
    /// <summary>
    /// Attributes at the last preview; Hit uses them once and clears them.
    /// </summary>
    AttributeValue? mSaved;

    public HeroValue? Data { get; set; }

    public DataTypeEventHandler? Handler { get; set; }

    /// <summary>
    /// NeedOf, below, is null at max_level or outside the cost table. Costs are stored from level
    /// 1, so level 5 reads index 4.
    /// </summary>
    static GlobalModel Player => ModelManager.GetModel<GlobalModel>();

    /// <summary>Experience to the next level; none when there is no next one.</summary>
    static int? NeedOf(HeroValue hero) => hero.hero_level < Player.User.max_level && HeroHelper.LevelCosts(hero) is var steps && hero.hero_level >= 1 && hero.hero_level < steps.Length
        ? steps[hero.hero_level - 1] : null;

    public static void Show(HeroValue hero, DataTypeEventHandler? handler)
    {
        // Heroes without a row, or with level_exp 0, cannot be strengthened.
        if (XmlModel.Get<XmlHero>(hero.hero_id) is not { level_exp: not 0 })
            LabelAlert.Show("此武将不能强化");
        else if (OpenOne() is { } popup)
        {
            (popup.Handler, popup.Data) = (handler, hero);
            popup.InvalidNow();
        }
    }

    /// <summary>The hero has risen.</summary>
    public static void Reset(HeroValue hero)
    {
        if (mInstance.Live() is not { } popup)
            return;
        popup.Data = hero;
        popup.InvalidNow();
        // CommitData writes the present level and Preview the level ahead, so the redraw is asked
        // for first.
        popup.ResetSoul();
    }

    /// <param name="type">1 lets the teachers' strength fly over first.</param>
    public static void ShowEffect(int type, Action? onFinish) => mInstance.Live()?.PlayEffect(type, onFinish);

    protected override void OnStart()
    {
        mHeroTab = ToggleTabController.Show(mHeroInfo, "卡牌强化", 1, tabGroup, 220, 50);
        mSoulTab = ToggleTabController.Show(mHeroInfo, "元气强化", 2, tabGroup, 220, 50);
        mHeroTab?.Object.Position = new Vector2(-110, 206);
        // The learning tab is hidden, so the popup starts with the soul tab alone in view.
        mHeroTab?.Object.Active = false;
        mSoulTab?.Object.Position = new Vector2(0, 206);
        mHeroTab?.Changed.Add(OnChangeHero);
        mSoulTab?.Changed.Add(OnChangeSoul);
        // Set after the listeners are added, so that a change it raises reaches OnChangeSoul and
        // draws the first page.
        mSoulTab?.IsOn = true;
        // The body is optional: if the template cannot be loaded mBody stays null, and its users
        // allow for that.
        mBody = AssetManager.Instace.LoadAtControls("HeroBodyRender")?.Make(mHeroInfo).Get<UIHeroBodyRender>();
        mBody?.Object.Position = new Vector2(-140, -20);
        mBody?.Object.Scale = new Vector2(0.8f);
        base.OnStart();
    }

    protected override void OnClosed()
    {
        // Kept aside because the fields are cleared first; the handler then hears of the closing
        // with no hero.
        var handler = Handler;
        (Handler, Data) = (null, null);
        mSelected.Clear();
        handler?.Invoke(GlobalEventType.CLOSE_HERO_STRENGTHEN, null, null);
    }

    protected override void CommitData()
    {
        if (Data is not { } hero)
            return;
        mBody?.Data = hero;
        mAttribute.SetLevel(hero.hero_level);
        mAttribute.SetAttribute(HeroHelper.CalculateAttribute(hero));
        // The dot calls the player from the other tab when hero_soul covers the rest of the level:
        // with a need of 100 and 40 gained, 60 are enough. The hero must also be below the
        // player's level.
        if (mSoulTab is not null)
            RedDot.Show(mSoulTab.Object, mHeroTab?.IsOn == true && hero.hero_level < Player.User.level && NeedOf(hero) is { } need && Player.User.hero_soul >= need - hero.exp);
    }

    public void OnSoulStrengthen() => Handler?.Invoke(GlobalEventType.DO_HERO_STRENGTHEN_SOUL, Data, 0);

    public void OnSoulMultiStrengthen() => Handler?.Invoke(GlobalEventType.DO_HERO_STRENGTHEN_SOUL_FIVE, Data, null);

    void OnChangeSoul()
    {
        // Acts only when this tab is on; being switched off must not bring its page back.
        if (mSoulTab?.IsOn != true)
            return;
        ShowPage(isSoul: true);
        ResetSoul();
    }

    void OnChangeHero()
    {
        if (mHeroTab?.IsOn != true)
            return;
        ShowPage(isSoul: false);
        ResetMaterial();
    }

    void ShowPage(bool isSoul)
    {
        mSoulInfo.Object.Active = mSoulStrengthen.Object.Active = mSoulMultiStrengthen.Object.Active = isSoul;
        // The exact opposite of the line above, so one page's objects are never shown with the
        // other's.
        mMaterialArea.Active = mTexts.Active = mAutoAdd.Object.Active = mHeroStrengthen.Object.Active = !isSoul;
    }

    void ResetSoul()
    {
        if (Data is not { } hero)
            return;
        var need = NeedOf(hero);
        // With a need of 100, exp 40 and 25 souls, the cost is 60 and the gain 25: the bar stands
        // at 0.4 and the light at 0.65. Experience beyond the need costs 0, not less.
        var cost = Math.Max(0, (need ?? 0) - hero.exp);
        var gain = need is null ? 0 : Math.Max(0, Math.Min(Player.User.hero_soul, cost));
        mSoulInfo.SetSoulCount(Player.User.hero_soul);
        mSoulInfo.SetSoulCost(need is null ? 0 : cost);
        mSoulInfo.SetExpCount(gain);
        // Silver is shown for the level's whole need, 100 in that example, not for the 60 still
        // missing.
        mSoulInfo.SetSilverCost(need ?? 0);
        mAttribute.SetExpProgress(need is > 0 ? (float)hero.exp / need.Value : 1);
        mAttribute.SetExpLight(need is > 0 ? (float)(gain + hero.exp) / need.Value : 0);
        // One level is previewed even when the souls do not reach it, as long as there is a next
        // one.
        Preview(hero, need is null ? 0 : 1);
    }

    /// <summary>Shows what so many levels would add.</summary>
    void Preview(HeroValue hero, int levels)
    {
        mAttribute.SetAttributeChangeActive(levels > 0);
        // Replaces the present level by the one ahead: 12 with one level to gain reads 13, and
        // with none stays 12.
        mAttribute.SetLevel(hero.hero_level + levels);
        // Saved even when no level is gained, since Hit needs a sum to compare with.
        mSaved = HeroHelper.CalculateAttribute(hero);
        if (levels > 0)
            mAttribute.SetAttributeChange(HeroGain.Between(mSaved, HeroHelper.CalculateLevelupAttribute(hero, hero.hero_level + levels)));
    }

    void PlayEffect(int type, Action? onFinish)
    {
        // Made on first use and kept; Hit only switches it off, so each effect can switch it on
        // again.
        mLocker ??= EffectManager.LockScreen(Object);
        mLocker.Active = true;
        if (type == learning)
            StartRoutine(Learn(onFinish));
        else
            Hit(onFinish);
    }

    /// <summary>
    /// Entering a module hides the popup.
    /// </summary>
    [Hears]
    static void OnModule(ModuleEntered module) => Hide();
}
