/*
 * Opens a popup with the rewards, drawn by PassRewards, and runs the caller's callback once it has
 * closed.
 */
namespace Sixfold;

/// <summary>What the stars of the last passes have brought.</summary>
[ForScripts]
[OnTemplate("HellBattle/HellBattleReward")]
public sealed class HellBattleRewardController : SinglePopup<HellBattleRewardController>
{
    [Child] PassRewards mRewards;

    Action? mClosed;

    [NotForScripts]
    public static void Show(List<ResourceValue> rewards, string about, int stars, Action closed)
    {
        // Without a popup the callback isn't stored, so closed doesn't run.
        if (OpenOne() is not { } popup)
            return;
        popup.mClosed = closed;
        popup.mRewards.Show(rewards, about, stars);
    }

    protected override void OnClosed() => mClosed?.Invoke();
}
