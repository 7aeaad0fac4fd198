/*
 * Plays the light effect and shows the popup that compares a hero before and after its step. The
 * two are separate: ShowEffect only runs its callback at the end, and the caller opens the popup
 * from there. Show stores its values on the single popup and asks for a redraw; CommitData
 * computes both columns and starts the fall of the card and title.
 */
namespace Sixfold;

/// <summary>Celebrates a hero's new life, or the lord's new star: the card flies in, and numbers stand beside what they were.</summary>
[ForScripts]
[OnTemplate("Controls/HeroReliveSuccPopup")]
public sealed class HeroReliveSuccPopup : SinglePopup<HeroReliveSuccPopup>
{
    const string lordsStep = "MainHero";
    const int effectRate = 12;

    [Child("Light")] SceneObject mLight;
    [Child("Light/RefineSuccess")] Sprite mTitle;
    [Child("Attribute/SourceAttribute")] HeroReliveSuccAttribute mSource;
    [Child("Attribute/TargetAttribute")] HeroReliveSuccAttribute mTarget;
    [Child("Attribute/UnlockSkill")] Label mTalent;

    UIHeroBodyRender? mBody;
    HeroValue? mData;
    HeroValue? mBefore;
    string mReliveType = "Hero";

    public HeroValue? Data
    {
        set => mData = value;
    }

    public string ReliveType
    {
        set => mReliveType = value;
    }

    protected override bool IsModal => false;

    /// <param name="type">"Hero" for a new life, "MainHero" for the lord's new star.</param>
    public static void Show(HeroValue value, string type, bool reliveLevelIsShow) => Show(value, type, null);

    /// <param name="before">The hero as it was; without one, what it was a life ago.</param>
    [NotForScripts]
    public static void Show(HeroValue value, string type, HeroValue? before)
    {
        if (OpenOne() is not { } popup)
            return;
        (popup.mData, popup.mReliveType, popup.mBefore) = (value, type, before);
        popup.InvalidNow();
    }

    /// <summary>Lets light break over the whole picture. Nothing can be touched until it is gone.</summary>
    public static void ShowEffect(Action onFinish, SceneObject? pos)
    {
        // Without a root the callback is never run, so whatever a caller put into it doesn't
        // happen either.
        if (PopupManager.Root is not { } root)
            return;
        var effect = EffectManager.Show("RefineSucceed", "", 99, root, 10);
        effect.width = (int)Config.RealWidth;
        effect.height = 957;
        effect.framerate = effectRate;
        effect.loop = false;
        effect.Object.Position = pos.Live()?.Position ?? Vector2.Zero;
        AudioManager.GetInstance().PlaySound("upup");
        var blocker = EffectManager.LockScreen(root);
        // Set before Play, so the end can't be missed. The blocker goes before onFinish runs, so
        // that a popup opened there can be touched at once. The effect's parent is destroyed, and
        // the effect with it.
        effect.onFinished = () =>
        {
            effect.Object.Parent!.Destroy();
            blocker.Destroy();
            onFinish();
        };
        effect.Play();
    }

    protected override void OnStart()
    {
        mBody = AssetManager.Instace.LoadAtControls("HeroBodyRender")?.Make(mLight).Get<UIHeroBodyRender>();
        mBody?.BonarSortOrder = 5;
        base.OnStart();
    }

    protected override void CommitData()
    {
        if (mData is not { } hero || XmlModel.Get<XmlHero>(hero.hero_id) is not { } row)
            return;
        mBody?.Data = hero;
        mSource.SetLevel(hero.hero_level);
        // Without an earlier hero the old values are worked out from the present one, a life back:
        // level 3 is compared with 2. Max keeps a hero at 0 from asking for life -1.
        mSource.SetAttribute(mBefore is { } before ? HeroHelper.CalculateAwakeAttribute(before, before.relive_level)
            : HeroHelper.CalculateAwakeAttribute(hero, Math.Max(0, hero.relive_level - 1)));
        // Both columns show the same level, as it is taken from the present hero in either case.
        mTarget.SetLevel(hero.hero_level);
        mTarget.SetAttribute(HeroHelper.CalculateAwakeAttribute(hero, hero.relive_level));
        mTalent.Text = "天赋解锁: " + (ReliveStep.TalentOf(row, hero.relive_level)?.name ?? "无");
        mTalent.Object.Active = mReliveType != lordsStep;
        mTitle.Picture = mReliveType == lordsStep ? "star_up" : "relive_succ";
        // The size is taken anew after each change of picture, or the title would keep the
        // measures of the one before.
        mTitle.UseNaturalSize();
        Celebration.Fall(mBody?.Object, mTitle.Object);
    }

    protected override void OnClosed()
    {
        // With no hero left, a later CommitData returns at once until Show brings a new one.
        mData = null;
        ModelManager.GetModel<HeroModel>().NotifyAnObserver(HeroEventType.ON_CLOSE_HERO_RELIVE_SUCC_POPUP);
    }
}
