namespace Sixfold;

/// <summary>
/// The stage of a fight: it brings the cards of both sides on, wave by wave, and plays the record of the server step by step.
/// The battle screen and the fights of the home screen share it.
/// </summary>
[ForScripts]
public abstract partial class FightController : Component
{
    public const float MOVE_TIME = 0.15f;
    public const float TRACK_SPEED = 2250;
    public const int ANIMATE_FPS = 12;

    /// <summary>Of one picture of an effect at speed 1.</summary>
    public const float FRAME_TIME = 1f / ANIMATE_FPS;

    /// <summary>Where own cards stand.</summary>
    public SceneObject ownerTransform;

    /// <summary>Foes stand on the scene and scroll with it.</summary>
    public SceneObject enemyTransform;

    /// <summary>Effects, numbers and emblems; it stands still.</summary>
    public SceneObject effectTransform;

    /// <summary>Scene and cards, which a linkage pushes back.</summary>
    public SceneObject battleground;
    public SceneObject top;
    public SceneObject bottom;
    public BattleSceneController sceneController;
    public BattleRewardController? rewardController;

    [Child("Battleground")] BattleSceneShaker mShaker;
    [Child("Foreground/Top/Key")] Label mKey;
    [Child("Foreground/Start")] Button mStart;
    [Child("Foreground/Bottom/Skip")] Button mSkip;
    [Child("Foreground/Mask")] Widget mLinkageMask;

    readonly FightClock clock = new();

    Playback playback = null!;
    CoursePlayer courses = null!;

    /// <summary>The fight that is shown.</summary>
    internal abstract FightModel Model { get; }

    internal Playback Playback => playback;

    internal BattleSceneShaker Shaker => mShaker;

    /// <summary>For all that happens later in the fight.</summary>
    internal FightClock Clock => clock;

    /// <summary>A fight beside which the player does other things.</summary>
    internal virtual bool IsSilent => false;

    /// <summary>Between both sides; what fills the whole picture stands there.</summary>
    internal virtual Vector2 Centre => Vector2.Zero;

    /// <summary>Of effects and words, for stages with smaller figures.</summary>
    internal virtual float Size => 1;

    /// <summary>Dims the figures while a linkage charges.</summary>
    internal SceneObject LinkageMask => mLinkageMask.Object;

    /// <summary>Divides every duration.</summary>
    internal float Speed => Model.TimeScale;

    internal SkillPlayer Skills { get; private set; } = null!;

    internal EffectPlayer Effects { get; private set; } = null!;

    internal DamagePlayer Damage { get; private set; } = null!;

    bool CanSkip
    {
        get => mSkip.Usable;
        set
        {
            mSkip.Usable = value;
            // Greyed alone, its dark disc would look the same.
            mSkip.Object.Get<Sprite>()!.Alpha = value ? 1 : 0.4f;
        }
    }

    protected override void OnCreated()
    {
        Skills = new SkillPlayer(this);
        Effects = new EffectPlayer(this);
        Damage = new DamagePlayer(this);
        courses = new CoursePlayer(this);
        playback = Start(Playback.Phase.Ended);
    }

    protected override void OnStart()
    {
        CanSkip = false;
        ShowSpeed(Model.TimeStep);
        this.Observe(Model, BattleEventType.BATTLE_START, OnBattleStart);
        this.Observe(Model, BattleEventType.BATTLE_ERROR, OnBattleError);
    }

    protected override void OnFrame(float elapsed) => clock.Advance(elapsed);

    /// <summary>An effect on the stage at the speed of the fight; none when nobody has drawn it.</summary>
    public UIMovableSpriteAnimation? CreateAnimation(string id)
    {
        if (BattleEffects.Make(id, effectTransform) is not { } effect)
            return null;
        effect.framerate = (int)(Speed * ANIMATE_FPS);
        effect.Object.Scale *= Size;
        return effect;
    }

    /// <summary>A number over a card; healing has the sign "+".</summary>
    public void ShowDamageNumber(Vector2 position, long number, char sign, bool isCritical = false)
    {
        if (TakeNumber(position) is not { } renderer)
            return;
        renderer.SetPrefix(sign == '+' ? "gre_" : "red_");
        renderer.SetNumber(sign, number);
        renderer.StartTween(Speed);
    }

    /// <summary>One sound of the fight, higher the faster it goes.</summary>
    internal void PlaySound(string name, float pitch, float delay = 0)
    {
        if (!IsSilent)
            AudioManager.GetInstance().PlaySound("Battle", name, pitch, delay);
    }

    /// <summary>A voice, which doesn't cut off the sounds of the blow.</summary>
    internal virtual void PlayVoice(string name)
    {
    }

    public void Shake(float duration) => mShaker.Shake(duration, BattleSceneShaker.Type.Vertical);

    protected abstract FightNumber? TakeNumber(Vector2 position);

    /// <summary>A copy of one of the templates of fights.</summary>
    internal virtual SceneObject? Make(string template, SceneObject parent, string module = "Battle") => AssetManager.Instace.LoadAtModule(template, module)?.Make(parent);

    void CreateKey(string? key)
    {
        mKey.Object.Active = Config.IsDebugVersion && !string.IsNullOrEmpty(key);
        mKey.Text = key ?? "";
    }
}
