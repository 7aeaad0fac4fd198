namespace Sixfold;

/// <summary>
/// The tall picture behind a fight, in two halves. It scrolls from one wave to the next, and knows where the cards of both sides stand.
/// </summary>
[ForScripts]
public class BattleSceneController : UIAutoCommitBehaviour
{
    public const int BackgroundHeight = 2400;

    /// <summary>Units a second at speed 1.</summary>
    public const float MoveSpeed = 300;

    [Child("Background")] SceneObject mBackground;
    [Child("Background/Part1")] Sprite mPart1;
    [Child("Background/Part2")] Sprite mPart2;

    /// <summary>The same by next to no light, behind it: what is seen while one scene goes and the other comes.</summary>
    [Child("Dusk/Part1")] Sprite mDusk1;
    [Child("Dusk/Part2")] Sprite mDusk2;

    Action? onMoveFinished;
    float mMoveTime;
    float mTimeScale = 1;
    Vector2 mMoveSpeed;
    Vector2 mMoveTarget;
    int mMoveIndex = 1;
    BattleSceneValue? mData;

    public BattleSceneValue? Data
    {
        set
        {
            mData = value;
            InitPosition();
            InvalidNow();
        }
    }

    /// <summary>A scroll under way goes on at the new speed.</summary>
    public float TimeScale
    {
        set => mTimeScale = value;
    }

    /// <summary>Distance of two cards beside each other, and of two rows.</summary>
    protected virtual float Gap => 180;

    /// <summary>From the screen's lower edge to the middle of the own side.</summary>
    protected virtual float BottomCentre => 203;

    /// <summary>Below the screen's middle, as it is negative: here the picture shows its upper end.</summary>
    static float Highest => Config.RealHeight - BackgroundHeight;

    protected override void OnStart()
    {
        base.OnStart();
        Enabled = mMoveTime > 0;
    }

    protected override void CommitData()
    {
        if (mData is null)
            return;
        Change(mData.name);
        PlayMusic(mData.music);
    }

    protected virtual void PlayMusic(string name) => AudioManager.GetInstance().PlayMusic(name, false);

    protected override void OnDestroyed() => AudioManager.GetInstance().PlayMusicBack();

    public void InitPosition() => Object.Position = new Vector2(0, mData?.action switch
    {
        BattleSceneValue.Action.MOVE_NONE => Highest,
        BattleSceneValue.Action.MOVE_ONE or BattleSceneValue.Action.MOVE_GUIDE => Highest / 3 * 2,
        _ => 0,
    });

    /// <summary>Shows another scene at once.</summary>
    public void Change(string name)
    {
        var atlas = AssetManager.Instace.LoadUIAtlas(AssetURI.GetBattleScenePath(name));
        if (atlas is null)
            return;
        foreach (var half in (Sprite[])[mPart1, mDusk1])
            (half.Atlas, half.Picture) = (atlas, name + "_1");
        foreach (var half in (Sprite[])[mPart2, mDusk2])
            (half.Atlas, half.Picture) = (atlas, name + "_2");
    }

    /// <summary>Fades to another scene.</summary>
    public void ChangeScene(string name, float scale, float speed, Action? onFinish)
    {
        FadeTo(0, speed, () =>
        {
            Change(name);
            mBackground.Scale = new Vector2(scale);
            FadeTo(1, speed, onFinish);
        });
    }

    /// <summary>Scrolls to the next stop.</summary>
    public void Move(float timeScale, Action? onFinished)
    {
        var action = mData?.action ?? BattleSceneValue.Action.MOVE_NONE;
        if (action == BattleSceneValue.Action.MOVE_NONE || (action == BattleSceneValue.Action.MOVE_GUIDE && mMoveIndex is 1 or 3))
        {
            mMoveIndex += action == BattleSceneValue.Action.MOVE_NONE ? 0 : 1;
            onFinished?.Invoke();
            return;
        }

        mMoveTarget = GetMovePosition(mMoveIndex++);
        var way = mMoveTarget - Object.Position;
        mTimeScale = timeScale;
        mMoveTime = way.Length() / MoveSpeed;
        mMoveSpeed = way == Vector2.Zero ? way : Vector2.Normalize(way) * MoveSpeed;
        onMoveFinished = onFinished;
        Enabled = true;
    }

    /// <summary>Where the picture stands at a stop, counted from 1.</summary>
    public Vector2 GetMovePosition(int index) => new(0, mData?.action switch
    {
        BattleSceneValue.Action.MOVE_THREE when index <= 3 => index * (Highest / 3),
        BattleSceneValue.Action.MOVE_FOUR when index <= 4 => index * (Highest / 4),
        BattleSceneValue.Action.MOVE_GUIDE when index == 1 => Highest / 3 * 2,
        _ => Highest,
    });

    /// <summary>Of the own side; 1 to 3 stand in front.</summary>
    public Vector2 GetBottomCardPosition(int pos) => new(Column(pos), Gap - Row(pos) * Gap);

    /// <summary>Of a wave's foes, on the part of the picture that comes into view with them.</summary>
    public Vector2 GetTopCardPosition(int pos, int index) =>
        new Vector2(Column(pos), Config.RealHeight * 0.5f - 263 + Row(pos) * Gap) - GetMovePosition(index);

    public Vector2 GetBottomCenerPosition() => new(0, -Config.RealHeight * 0.5f + BottomCentre);

    public Vector2 GetTopCenterPosition() => new(0, Config.RealHeight * 0.5f - 233);

    protected override void OnFrame(float elapsed)
    {
        var step = elapsed * mTimeScale;
        mMoveTime -= step;
        if (mMoveTime > 0)
        {
            Object.Position += mMoveSpeed * step;
            return;
        }

        Enabled = false;
        Object.Position = mMoveTarget;
        var finished = onMoveFinished;
        onMoveFinished = null;
        finished?.Invoke();
    }

    float Column(int pos) => -Gap + (pos - 1) % 3 * Gap;

    static int Row(int pos) => (pos - 1) / 3;

    void FadeTo(float alpha, float speed, Action? onFinish)
    {
        Fade.Begin(mPart1.Object, 0.25f / speed, alpha);
        var last = Fade.Begin(mPart2.Object, 0.25f / speed, alpha);
        last.Ended.Clear();
        if (onFinish is not null)
            last.Ended.AddOnce(onFinish);
    }
}
