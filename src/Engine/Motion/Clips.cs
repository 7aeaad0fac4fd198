namespace Sixfold.Engine;

/// <summary>Named sets of curves for position, turn, scale and alpha of this object's children.</summary>
public sealed class Clips : Motion
{
    public string Play = "";
    public float Speed = 1;

    protected internal override MotionOrder Order => MotionOrder.Clip;

    public bool IsPlaying(string name) => false;

    /// <summary>Length in seconds; 0 for an unknown name.</summary>
    public float LengthOf(string name) => 0;

    public void Add(Clip clip, string name)
    {
    }

    public bool PlayNow(string name) => false;

    public void Rewind(string name)
    {
    }

    public void Stop() => Halt();

    protected override void Advance(float elapsed)
    {
    }
}
