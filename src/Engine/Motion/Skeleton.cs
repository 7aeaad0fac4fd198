namespace Sixfold.Engine;

/// <summary>A jointed figure: parts with parent, picture and curves. Track 0 loops, track 1 queues.</summary>
public sealed class Skeleton : Motion
{
    public SkeletonData? Data;
    public string Skin = "";

    protected internal override MotionOrder Order => MotionOrder.Skeleton;

    protected override void Advance(float elapsed)
    {
    }
}

/// <summary>The parts and motions of a jointed figure.</summary>
public sealed class SkeletonData;
