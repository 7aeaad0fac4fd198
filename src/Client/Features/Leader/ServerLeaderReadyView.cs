/*
 * Fills the panel for the vacant seat with the model's bonus text for level 1 and type 3, compares
 * the coins in Data with the price, and sends the request to take the seat once the player has
 * confirmed.
 */
namespace Sixfold;

/// <summary>The vacant seat: what it costs, and what it brings.</summary>
[ForScripts]
[OnTemplate("ServerLeader/ServerLeaderReadyView")]
public sealed class ServerLeaderReadyView : UIScriptBehaviour
{
    const int price = 2000;

    [Child("Attribute/Label")] Label mBonus;
    [Child("Price")] Label mPrice;
    [Child("Control")] Button mTake;

    readonly ServerLeaderModel mModel = ModelManager.GetModel<ServerLeaderModel>();

    protected override void CommitData()
    {
        mBonus.Text = mModel.Describe(1, 3);
        // Data of another type, or with no listvo, fails the pattern too and dims the button;
        // exactly 2000 coins are enough.
        mTake.IsDim = Data is not OpenDistrictLeaderValue { listvo.coins: >= price };
        mPrice.Text = (mTake.IsDim ? CostText.Red : "") + price;
    }

    public void OnTake() => Alert.Ask($"成为天下共主将花费{price}共主币，是否确认?", () => mModel.DoBuildLeader(1), "成为天下共主");
}
