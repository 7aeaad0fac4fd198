namespace Sixfold.Engine;

/// <summary>Shows the pictures of the sprite's atlas whose names begin with the prefix, in text order.</summary>
public sealed class FrameAnimation : Motion
{
    public string Prefix = "";
    public float Rate = 30;
    public bool Loop = true;

    protected internal override MotionOrder Order => MotionOrder.Clip;

    public void Restart()
    {
    }

    public void Stop() => Halt();

    protected override void Advance(float elapsed)
    {
    }
}
