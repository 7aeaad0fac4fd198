namespace Sixfold;

/// <summary>What the city's button of the hero show tells.</summary>
[ForScripts]
public sealed class HeroShowActivityRewardVO
{
    public HeroShowOnlineVO heroShowOnlineVO;

    /// <summary>What the running events put on the stage.</summary>
    public List<ResourceValue> listRes = [];
}
