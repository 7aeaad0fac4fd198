namespace Sixfold;

/// <summary>What the passes that were skipped have brought, as if each had been won with all stars.</summary>
[ForScripts]
[OnTemplate("HellBattle/HellBattleOneClickReward")]
public sealed class HellBattleRewardOneClickController : SinglePopup<HellBattleRewardOneClickController>
{
    public const string CLOSED = "OnClose";

    const int allStars = 3;

    [Child] PassRewards mRewards;

    EventHandler? mHandler;

    /// <summary>Does nothing while it is open.</summary>
    /// <param name="eventHandler">Hears "OnClose".</param>
    public static void Show(List<ResourceValue> data, SceneObject parent, EventHandler? eventHandler)
    {
        if (IsOpen || OpenOne(parent) is not { } popup)
            return;
        popup.Object.Position = new Vector2(0, -Config.RealHeight / 2);
        popup.mHandler = eventHandler;
        var model = ModelManager.GetModel<HellBattleModel>();
        popup.mRewards.Show(data, $"{model.Floor + 1}至{model.TopFloor}关得星数：", (model.TopFloor - model.Floor) * allStars);
    }

    protected override void OnClosed() => mHandler?.Invoke(CLOSED);
}
