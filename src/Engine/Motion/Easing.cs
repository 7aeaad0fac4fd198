namespace Sixfold.Engine;

public enum Easing
{
    Linear,
    In,
    Out,
    InOut,
    BounceIn,
    BounceOut,
}

public enum Repeat
{
    Once,
    Loop,
    PingPong,
}

/// <summary>When a motion of a template begins.</summary>
public enum Play
{
    /// <summary>At every showing, after the start steps.</summary>
    Shown,
    Code,
}
