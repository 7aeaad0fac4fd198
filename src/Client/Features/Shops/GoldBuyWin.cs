namespace Sixfold;

/// <summary>Asks whether to buy one more attempt.</summary>
[ForScripts]
public static class GoldBuyWin
{
    const int towerReset = 5;

    /// <param name="closeHandler">Hears 1 when the player pays.</param>
    public static void Show(VipPreBuyData data, uint flags, SceneObject? parent, CloseEventHandler? closeHandler) =>
        Alert.Show($"花费{data.gold}元宝购买一次{(data.type == towerReset ? "重置" : "挑战")}？\n今日已购买{data.has_buy}/{data.max_buy}次", "提示", flags, parent, closeHandler);
}
