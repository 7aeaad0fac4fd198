namespace Sixfold;

/// <summary>Qualities that rules speak of. They go from 1, white, to 8.</summary>
public static class Quality
{
    /// <summary>The first that counts as good; what is below is plain.</summary>
    public const int Purple = 4;
}
