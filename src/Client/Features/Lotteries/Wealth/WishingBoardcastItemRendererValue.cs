namespace Sixfold;

/// <summary>What is told of somebody's offering.</summary>
[ForScripts]
public sealed class WishingBoardcastItemRendererValue
{
    public string boardcast;
}
