namespace Sixfold;

/// <summary>A player's figure in his lane. It waits at its home, steps forward to clash, and comes back, or doesn't.</summary>
[ForScripts]
[OnTemplate("BattleTeam/BattleTeamHeroRender")]
public sealed class UIBattleTeamHeroRender : UIScriptBehaviour
{
    public const float MoveSpeed = 200;

    const float standby = 200;
    const float clash = 80;
    const float beyond = 700;
    const float lowHealth = 0.2f;

    [Child("Root/Puppet/Body")] Picture mBody;
    [Child("Root/Name")] FighterName mNickName;
    [Child("Root/HP")] Bar mHPProgressBar;
    [Child("Root/HP/Fill")] Sprite mProgressSprite;
    [Child("Root/ExitTips")] SceneObject mExitTips;
    [Child("Root/Streak")] Label mStreak;
    [Child("Root")] Clips mAnimation;

    /// <summary>Told once when the present walk ends.</summary>
    public Action? onMoveFinish;

    Vector2 mSavePosition;
    bool mIsWalking;
    long mMaxHP;
    long mCurrentHP;
    int mWinStreak;

    public string Nickname { get; set; } = "";

    public BattleDirection Direction { get; set; }

    /// <summary>The lane that it fights in.</summary>
    public int Channel { get; set; }

    /// <summary>It has won, and may help elsewhere.</summary>
    public bool Idle { get; set; }

    /// <summary>The hero whose figure it has.</summary>
    public int Image { get; set; }

    public bool IsDead { get; private set; }

    public bool IsGone { get; private set; }

    /// <summary>Seconds of walking that are left.</summary>
    public float MoveTime => mIsWalking ? Vector2.Distance(mSavePosition, Object.Position) / MoveSpeed : 0;

    /// <summary>-1 below, 1 above.</summary>
    int Side => Direction == BattleDirection.Owner ? -1 : 1;

    public static float LaneX(int channel) => channel % BattleTeamModel.Lanes * 180 - 180;

    /// <summary>Walks to its place in the lane; returns how long that takes.</summary>
    public float Enter() => WalkTo(Side * standby);

    /// <summary>Walks off the field; returns how long that takes.</summary>
    public float Leave()
    {
        IsGone = true;
        ShowExit();
        return WalkTo(Side * (Config.RealHeight / 2f + 340));
    }

    public void ShowExit() => mExitTips.Active = true;

    /// <summary>Where it stands is its home from now on.</summary>
    public void SavePosition() => mSavePosition = Object.Position;

    /// <summary>Walks to its new home.</summary>
    public void MoveTo(Vector2 target)
    {
        mSavePosition = target;
        mIsWalking = true;
        mAnimation.Start("CardMove");
        var move = Move.Begin(Object, MoveTime, target);
        move.Ease = Easing.Linear;
        move.Ended.Clear();
        move.Ended.AddOnce(Arrive);
    }

    public void MoveToCenter(Action? arrived = null)
    {
        var move = Glide(new Vector2(mSavePosition.X, Side * clash), Easing.In);
        if (arrived is not null)
            move.Ended.AddOnce(arrived);
    }

    public void MoveToOriginal() => Glide(mSavePosition, Easing.Out);

    /// <summary>Crosses over to help.</summary>
    public void MoveToChannel(int channel)
    {
        mSavePosition = new Vector2(LaneX(channel), Side * standby);
        Glide(mSavePosition, Easing.Out);
    }

    public void MoveToDead()
    {
        IsDead = true;
        Turn.Begin(Object, 0.3f, Side * -360, 0).Repeat = Repeat.Loop;
        var flight = Move.Begin(Object, 1.5f, new Vector2(Object.Position.X, Side * beyond));
        flight.Ease = Easing.Out;
        flight.Ended.Clear();
        flight.Ended.AddOnce(Object.Destroy);
    }

    public void SetHP(long value)
    {
        mCurrentHP = value;
        mHPProgressBar.Value = (float)((double)mCurrentHP / mMaxHP);
        if (mHPProgressBar.Value < lowHealth)
            mProgressSprite.Picture = "hpline";
    }

    public void SetMaxHP(long value)
    {
        mMaxHP = value;
        mHPProgressBar.Value = (float)((double)mCurrentHP / mMaxHP);
    }

    public void SetWinStreak(bool isShown) => mStreak.Object.Active = isShown;

    /// <summary>One more that it has won.</summary>
    public void Streak()
    {
        if (Direction == BattleDirection.Owner)
            mStreak.Text = $"连胜：[00ff00]{++mWinStreak}/4[-]";
    }

    /// <summary>In the space of another object.</summary>
    public Vector2 GetPosition(SceneObject parent) => parent.FromWorld(Object.WorldPosition);

    protected override void CommitData()
    {
        if (mData is not BattleCardValue card)
            return;
        (mMaxHP, mCurrentHP) = (Math.Max(card.maxHp, card.hp), card.hp);
        mHPProgressBar.Value = (float)((double)mCurrentHP / mMaxHP);
        mNickName.Show(Nickname);
        if (XmlModel.Get<XmlHero>(Image) is not { } hero)
            return;
        mNickName.Quality = hero.quality;
        mBody.Image = HeroFigure.OfUser(int.TryParse(card.userid, out var user) ? user : 0, Image);
        mBody.IsFlipped = Direction == BattleDirection.Enemy;
    }

    float WalkTo(float y)
    {
        MoveTo(new Vector2(Object.Position.X, y));
        return MoveTime;
    }

    void Arrive()
    {
        mIsWalking = false;
        mAnimation.Rewind("CardMove");
        var told = onMoveFinish;
        onMoveFinish = null;
        told?.Invoke();
    }

    Move Glide(Vector2 target, Easing ease)
    {
        if (mIsWalking)
            Arrive();
        var move = Move.Begin(Object, 0.3f, target);
        move.Ended.Clear();
        move.Ease = ease;
        return move;
    }
}
