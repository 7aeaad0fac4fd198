namespace Sixfold;

/// <summary>Plays the pictures of its sprite's atlas whose names begin with a prefix.</summary>
[ForScripts]
public class UIAnimation : Component
{
    public Action? onFinished;

    /// <summary>Pictures a second.</summary>
    public int framerate = 30;
    public string prefix = "";
    public bool loop = true;

    /// <summary>Sizes the sprite to each picture.</summary>
    public bool pixelSnap;
    public bool destroyOnFinish;
    public bool isPlay;

    Sprite? mSprite;
    float mDelta;
    int mIndex;
    bool mIsBuild;
    List<string> mSpriteNames = [];
    Dictionary<int, Action>? mFrameEvent;

    public bool isPlaying => isPlay;

    public IReadOnlyList<string> SpriteNames => mSpriteNames;

    public int width
    {
        get => (int)(FindSprite()?.Width ?? 0);
        set => FindSprite()?.Size = new Vector2(value, height);
    }

    public int height
    {
        get => (int)(FindSprite()?.Height ?? 0);
        set => FindSprite()?.Size = new Vector2(width, value);
    }

    public int depth
    {
        set => FindSprite()?.Depth = value;
    }

    /// <summary>The picture changes with the next frame step.</summary>
    public int CurrentFrame
    {
        set => mIndex = value;
    }

    public void Play() => isPlay = true;

    public void Pause() => isPlay = false;

    public void ResetToBeginning()
    {
        mIndex = 0;
        isPlay = true;
        ShowFrame();
    }

    /// <summary>Shows it, and plays it from its first picture.</summary>
    internal void ShowAnew()
    {
        Object.Active = true;
        ResetToBeginning();
    }

    public void Create()
    {
    }

    public void RebuildSpriteList()
    {
        mIsBuild = true;
        mSpriteNames = [.. FindSprite()?.Atlas?.FramesOf(prefix) ?? []];
        mIndex = 0;
        ShowFrame();
    }

    /// <summary>Takes pictures out of the row.</summary>
    public void RemoveFreames(int index, int count)
    {
        RebuildSpriteList();
        mSpriteNames.RemoveRange(Math.Clamp(index, 0, mSpriteNames.Count), Math.Clamp(count, 0, mSpriteNames.Count - Math.Clamp(index, 0, mSpriteNames.Count)));
        ShowFrame();
    }

    /// <summary>Called when an animation that doesn't loop reaches a picture; only the first one for each picture counts.</summary>
    public void AddEvent(int frame, Action callback)
    {
        if (frame > mSpriteNames.Count)
            Logger.Log($"Error: {Object.Name} Wrong event callback!");
        (mFrameEvent ??= []).TryAdd(frame, callback);
    }

    public void ClearFrameEvent() => mFrameEvent = null;

    protected override void OnStart()
    {
        if (!mIsBuild)
            RebuildSpriteList();
    }

    protected override void OnFrame(float elapsed)
    {
        if (!isPlay || mSpriteNames.Count < 2 || framerate < 1)
            return;
        mDelta += elapsed;
        // Rounding must not hold a picture for one tick too long.
        if (mDelta + 1e-5f < 1f / framerate)
            return;
        mDelta -= 1f / framerate;
        Next();
    }

    void Next()
    {
        mIndex++;
        if (mIndex >= mSpriteNames.Count)
        {
            mIndex = 0;
            if (!loop)
                Finish();
        }

        if (!loop && mFrameEvent?.GetValueOrDefault(mIndex) is { } reached)
            reached();
        if (isPlay)
            ShowFrame();
    }

    void Finish()
    {
        isPlay = false;
        onFinished?.Invoke();
        if (destroyOnFinish)
            Object.Destroy();
    }

    void ShowFrame()
    {
        if (FindSprite() is not { } sprite || mIndex >= mSpriteNames.Count)
            return;
        sprite.Picture = mSpriteNames[mIndex];
        if (pixelSnap)
            sprite.UseNaturalSize();
    }

    Sprite? FindSprite() => mSprite ??= Object.Get<Sprite>();
}
