namespace Sixfold;

/// <summary>Buys a truce, with a tablet or with gold. It stays open, so that several can follow one another.</summary>
[ForScripts]
public sealed class SnatchTreasureOpenNoWarController : Component
{
    const int gold = 20;

    [Child("HaveMedalNumber")] Label mTablets;
    [Child("UseNoWarMedal")] Button mUseTablet;
    [Child("Price")] PriceTag mPrice;

    /// <summary>How many tablets the player has.</summary>
    public int Data
    {
        set
        {
            mTablets.Text = $"[00FF00]当前拥有:{value}[-]个";
            mUseTablet.IsDim = value < 1;
        }
    }

    static SnatchTreasureModel Model => ModelManager.GetModel<SnatchTreasureModel>();

    public void OnClose() => Object.Active = false;

    public void OnTablet() => Model.DoOpenNoWar(1);

    public void OnGold()
    {
        if (GlobalModel.GetUser().gold < gold)
            MoneyAlert.Show();
        else
            Model.DoOpenNoWar(2);
    }

    protected override void OnStart() => mPrice.Show(ResourceValue.Gold(gold));
}
