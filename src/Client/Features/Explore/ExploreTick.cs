namespace Sixfold;

/// <summary>What a travel card is asked to do.</summary>
public static class ExploreTick
{
    public const int Take = 1;
    public const int SetOut = 2;

    /// <summary>For gold.</summary>
    public const int TakeTwice = 3;
}
