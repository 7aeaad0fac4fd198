/*
 * Lets the player choose a number of the goods in mData, shows the price for it and sends the
 * purchase. CommitData sets the form's limit from what the player owns, and the form calls
 * ShowPrice when the number changes.
 */
namespace Sixfold;

/// <summary>Asks how many to buy. It stays for the next goods.</summary>
[ForScripts]
[OnTemplate("Explore/ExploreExchange")]
public sealed class UIExploreExchange : UIScriptBehaviour
{
    const int mostAtOnce = 20;

    [Child("Form")] CountForm mForm;
    [Child("Form/Name")] Label mName;
    [Child("Form/Price")] Label mPrice;

    protected override void OnStart()
    {
        mForm.onChange = ShowPrice;
        base.OnStart();
    }

    protected override void CommitData()
    {
        if (mData is not ExploreShopValue { xml: var goods })
            return;
        mName.WriteName(goods.name, goods.quality);
        // A paper price above 0 decides the currency. With 70 papers at 30 each the limit is 2;
        // with 900 it would be 30 and is cut to 20. Math.Max keeps a gold price of 0 from dividing
        // by zero.
        var affordable = goods.exchange_cost > 0
            ? ModelManager.GetModel<GlobalModel>().GetDirectCountByID(StoneRules.Paper) / goods.exchange_cost
            : GlobalModel.GetUser().gold / Math.Max(goods.exchange_costyb, 1);
        mForm.Begin((int)Math.Min(affordable, mostAtOnce));
    }

    void ShowPrice(int count)
    {
        if (mData is ExploreShopValue { xml: var goods })
            mPrice.Text = $"共需 {count * (goods.exchange_cost > 0 ? goods.exchange_cost : goods.exchange_costyb)} {(goods.exchange_cost > 0 ? "黄符纸" : "元宝")}";
    }

    public void OnConfirm()
    {
        if (mData is ExploreShopValue { xml: var goods })
            ModelManager.GetModel<ExploreModel>().DoExchange(goods.id, mForm.Count);
        Close();
    }

    /// <summary>
    /// Only hides the object, so the same form can serve the next goods.
    /// </summary>
    public void Close() => Object.Active = false;
}
