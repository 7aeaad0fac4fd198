namespace Sixfold.Engine;

/// <summary>Shows the pictures of the sprite's atlas whose names begin with the prefix, in text order.</summary>
public sealed class FrameAnimation : Motion
{
    /// <summary>Pictures a second.</summary>
    public float Rate = 30;
    public bool Loop = true;

    [Copied] string prefix = "";
    string[]? frames;
    Atlas? framesFrom;
    float time;

    public string Prefix
    {
        get => prefix;
        set
        {
            prefix = value;
            frames = null;
        }
    }

    protected internal override MotionOrder Order => MotionOrder.Clip;

    public void Restart()
    {
        time = 0;
        Run();
    }

    protected internal override void OnShown() => Restart();

    protected internal override void OnDestroyed() => framesFrom = null;

    protected override void Advance(float elapsed)
    {
        if (Object.Get<Sprite>() is not { Atlas: { } atlas } sprite || FramesOf(atlas) is not { Length: > 0 } names)
            return;
        // A hair more than the sum of the ticks, or rounding would hold a picture for one tick too long.
        var frame = (int)(time * Rate + 1e-3f);
        time += elapsed;
        sprite.Picture = names[Loop ? frame % names.Length : Math.Min(frame, names.Length - 1)];
        if (!Loop && frame >= names.Length)
            Halt();
    }

    string[] FramesOf(Atlas atlas)
    {
        if (frames is not null && ReferenceEquals(framesFrom, atlas))
            return frames;
        framesFrom = atlas;
        return frames = atlas.FramesOf(prefix);
    }
}
