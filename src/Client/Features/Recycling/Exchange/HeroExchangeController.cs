/*
 * Lets the player put in a hero, see who is offered for him, and exchange him for the one aimed
 * at. Choose stores the hero, draws an empty offer and calls Ask; the model's answer goes to Draw,
 * which shows the targets, prices and refreshes left. KeepAsking repeats Ask, so Draw may run at
 * any time and has to keep the player's aim. A finished exchange shows the new hero and clears the
 * page.
 */
namespace Sixfold;

[ForScripts]
[OnTemplate("HeroExchange/HeroExchangeModule")]
public sealed class HeroExchangeController : Component
{
    const int fine = 5;

    /// <summary>
    /// Half the width and half the height of the ellipse on which the targets stand.
    /// </summary>
    static readonly Vector2 ring = new(249, 196);

    /// <summary>
    /// The selection popup filters a single choice by CanRecast, so this copy narrows the list to
    /// untouched heroes of quality 5 or more and leaves the shared kind as it is.
    /// </summary>
    static readonly RecycledKind heroes = RecycledKind.Heroes with
    {
        Row = "HeroExchange/HeroExchangeSelectItemRenderer",
        CanRecast = static thing => thing is HeroValue hero && hero.IsUntouched() && RecycledKind.QualityOf(hero) >= fine,
    };

    [Child("Slot")] DragonMaterial mSlot;
    [Child("HeroName")] Label mName;
    [Child("Targets")] SceneObject mTargets;
    [Child("Left")] Label mLeft;
    [Child("RefreshPrice")] PriceTag mRefreshPrice;
    [Child("Refresh")] Button mRefresh;
    [Child("Price")] PriceTag mPrice;

    readonly HeroExchangeModel mModel = ModelManager.GetModel<HeroExchangeModel>();
    HeroValue? mHero;
    /// <summary>
    /// 0 while nobody is aimed at.
    /// </summary>
    int mTarget;

    int Aptitude => XmlModel.Get<XmlHero>(mHero?.hero_id ?? 0)?.qualifications ?? 0;

    public void OnRefresh()
    {
        if (HasHero())
            mModel.DoPutHeroIntoExchange(mHero!.htid, 1, 1);
    }

    public void OnDisplace()
    {
        if (!HasHero())
            return;
        // Copied first, because a new offer can change mHero or mTarget while the question is
        // open. What the player agrees to is what was asked.
        var (number, target) = (mHero!.htid, mTarget);
        if (target == 0)
            LabelAlert.Show("请先选择目标置换武将");
        else if (mHero.isLock != 0)
            Alert.Ask("该武将已锁定，是否确定置换？", () => mModel.DoPutHeroExchange(number, target), "提示");
        else
            mModel.DoPutHeroExchange(number, target);
    }

    public void OnAll()
    {
        if (HasHero())
            HeroExchangeListPopup.Show(Aptitude, null);
    }

    /// <summary>
    /// Tells the player itself when no hero is there, so callers need only stop.
    /// </summary>
    bool HasHero()
    {
        if (mHero is null)
            LabelAlert.Show("请先选择被置换武将");
        return mHero is not null;
    }

    internal void Clear() => Choose(null);

    protected override void OnStart()
    {
        foreach (var target in mTargets.GetBelow<UIHeroExchangeTargetItemRender>())
            target.eventHandler = (_, hero) => Aim((int)hero!);
        this.Observe(mModel, HeroExchangeType.ON_PUT_HERO_INTO_EXCHANGE_SUCCEED, offer =>
        {
            // Another tab may have taken him out meanwhile.
            if (mHero is not null)
                Draw((HeroExchangeValue)offer!);
        });
        this.Observe(mModel, HeroExchangeType.ON_PUT_HERO_EXCHANGE_SUCCEED, _ =>
        {
            // Comes before Clear, which draws an empty offer and thereby sets mTarget to 0.
            RewardPopup.Show([new ResourceValue { bid = ResourceType.HeroBid, id = mTarget, num = 1 }], tittle: "置换成功");
            Clear();
        });
        Clear();
        this.KeepAsking(Ask, atOnce: false);
    }

    public void OnSlot() => DragonSelectController.Show([heroes], heroes, mHero is null ? [] : [mHero], true, (_, chosen) => Choose((HeroValue?)chosen.FirstOrDefault()));

    void Choose(HeroValue? hero)
    {
        mHero = hero;
        mSlot.SetData(hero);
        mName.Object.Active = hero is not null;
        if (hero is not null && XmlModel.Get<XmlHero>(hero.hero_id) is { } row)
            mName.WriteName(HeroHead.NameOf(hero, row), row.quality);
        // Takes the last hero's targets and prices away until the answer for this one arrives.
        Draw(new HeroExchangeValue());
        Ask();
    }

    /// <summary>Who has been exchanged without a word is gone.</summary>
    void Ask()
    {
        if (mHero is not { } hero)
            return;
        if (ModelManager.GetModel<GlobalModel>().GetHeroByTID(hero.htid) is null)
            Clear();
        else
            mModel.DoPutHeroIntoExchange(hero.htid, 1, 0);
    }

    void Draw(HeroExchangeValue offer)
    {
        var (targets, exchange, refresh) = offer.For(Aptitude);
        mTargets.ShowEach<UIHeroExchangeTargetItemRender>(targets);
        Spread(targets.Count);
        // The aim survives a new offer if that hero is still in it, and is dropped otherwise.
        Aim(targets.Contains(mTarget) ? mTarget : 0);
        // Stays usable without a hero, so that a tap can tell the player to choose one.
        mRefresh.Usable = mHero is null || offer.num > 0;
        mPrice.Object.Active = mRefreshPrice.Object.Active = targets.Count > 0;
        mPrice.Show(ResourceValue.Gold(exchange));
        mRefreshPrice.Show(ResourceValue.Gold(refresh));
        mLeft.Text = targets.Count == 0 ? "放入一位没有练过的橙色以上武将"
            : HasOthers(targets) ? $"当日剩余刷新次数: [00ff00]{offer.num}[-]" : "这个资质的武将都在这里了";
    }

    /// <summary>All around whom they would replace, however many they are.</summary>
    void Spread(int count)
    {
        // Starts half a step left of the top and goes clockwise. Two targets stand at 180 and 0
        // degrees, so at (-249, 0) and (249, 0); four start at 135 degrees; a single one stands at
        // 270, straight below. With none the loop does not run, so nothing is divided by 0.
        for (var i = 0; i < count; i++)
        {
            var (sine, cosine) = MathF.SinCos(MathF.PI / 2 + (0.5f - i) * MathF.Tau / count);
            mTargets.Children[i].Position = ring * new Vector2(cosine, sine);
        }
    }

    /// <summary>Whether asking again could bring somebody else.</summary>
    bool HasOthers(List<int> targets) =>
        XmlModel.GetAll<XmlHeroExchange>().Any(row => row.quality == Aptitude && row.hero_id != mHero?.hero_id && !targets.Contains(row.hero_id));

    void Aim(int hero)
    {
        mTarget = hero;
        foreach (var target in mTargets.GetBelow<UIHeroExchangeTargetItemRender>())
            target.IsChosen = target.Hero == hero;
    }
}
