namespace Sixfold;

/// <summary>The city's button of the hero show; its data is a <see cref="HeroShowActivityRewardVO"/>.</summary>
[ForScripts]
public sealed class HeroShowBtnController : UIScriptBehaviour
{
}
