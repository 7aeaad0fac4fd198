namespace Sixfold;

/// <summary>Celebrates a new level. It closes at a tap or by itself, and then lets the caller go on.</summary>
[ForScripts]
[OnTemplate("Controls/LevelupPopup")]
public sealed class LevelupPopup : SinglePopup<LevelupPopup>
{
    const string effectName = "130135";
    const float lifetime = 5;
    const float pulseEvery = 0.7f;
    const float pulseTime = 0.1f;
    const int normalDepth = 8;

    /// <summary>Behind the band, so that its text can be read from the first moment.</summary>
    const int effectDepth = 1;

    /// <summary>Set by scripts that add to the popup.</summary>
    public static Action<SceneObject>? onShow;

    [Child("Center/Effect")] SceneObject mGoEffect;
    [Child("Center/Grid")] Grid mGrid;
    [Child("Center/LevelNumber/Value")] Label mLevel;
    [Child("Center/LevelNumber/NewValue")] Label mNewLevel;
    [Child("Center/Grid/EnduNumber/Label")] Label mTitle;
    [Child("Center/Grid/EnduNumber/Start")] Label mStartEnduNum;
    [Child("Center/Grid/EnduNumber/End")] Label mEndEnduNum;
    [Child("Center/Grid/HeroNumber")] SceneObject mHeroNumber;
    [Child("Center/Grid/HeroNumber/Start")] Label mStartHeroNum;
    [Child("Center/Grid/HeroNumber/End")] Label mEndHeroNum;
    [Children("Center/Text")] Sprite[] mTexts = [];

    int mTweenIndex;

    public VoidEventHandler? onClose;

    public TypeEventHandler? LuaHandler;

    /// <summary>One that was open before a fight began is hidden until that is over.</summary>
    internal static bool IsSeen => mInstance.Live() is { Object.IsShown: true };

    protected override bool IsModal => false;

    public static void Show(VoidEventHandler? onClose = null)
    {
        if (OpenOne() is not { } popup)
            return;
        popup.onClose = onClose;
        popup.InvalidNow();
        onShow?.Invoke(popup.Object);
    }

    /// <summary>For scripts that complete a popup which the client has opened.</summary>
    public static void SetLuaHandler(TypeEventHandler handler)
    {
        if (mInstance.Live() is { } popup)
            popup.LuaHandler ??= handler;
    }

    public void OnClickClose() => Close();

    protected override void OnClosed()
    {
        LuaHandler?.Invoke("Close", "Close");
        News.Tell(new LevelCelebrated());
        onClose?.Invoke();
    }

    protected override void OnStart()
    {
        mInvalidate = true;
        base.OnStart();
        Pulse();
    }

    protected override void CommitData()
    {
        var user = GlobalModel.GetUser();
        var (before, now) = ($"{user.level - 1}", $"{user.level}");
        var (fewer, more) = (user.GetLineupHeroCount(user.level - 1), user.GetLineupHeroCount(-1));
        mLevel.Text = before;
        mNewLevel.Text = now;
        mTitle.Text = "武将等级上限: ";
        mStartEnduNum.Text = before;
        mEndEnduNum.Text = now;
        mHeroNumber.Active = fewer != more;
        mStartHeroNum.Text = $"{fewer}";
        mEndHeroNum.Text = $"{more}";
        mGrid.Place();
        PlayEffect();
        UIDelayCall.Begin(Object, lifetime, Close);
    }

    void PlayEffect()
    {
        if (AssetManager.Instace.LoadAsset(AssetURI.GetEffectPath(effectName)) is not { } template)
            return;
        var effect = template.Make(mGoEffect);
        if (effect.Get<UIAnimation>() is not { } animation)
            return;
        animation.height = (int)Config.RealHeight;
        animation.depth = effectDepth;
        animation.Play();
    }

    /// <summary>The words swell one after the other. Their timer is their own, since the popup's closes it.</summary>
    void Pulse()
    {
        if (mTexts.Length == 0)
            return;
        var text = mTexts[mTweenIndex];
        mTweenIndex = (mTweenIndex + 1) % mTexts.Length;
        text.Depth = normalDepth + 1;
        var grow = Grow.Begin(text.Object, pulseTime, new Vector2(1.5f));
        grow.Ease = Easing.In;
        grow.Ended.AddOnce(() =>
        {
            Grow.Begin(text.Object, pulseTime, Vector2.One).Ease = Easing.Out;
            text.Depth = normalDepth;
        });
        UIDelayCall.Begin(text.Object.Parent!, pulseEvery, Pulse);
    }
}
