/*
 * Offers two ways to pay for a new guild, gold as ctype 0 and silver as ctype 1. CommitData shows
 * both prices from the records in mData; OnPay checks the name, asks with the price and only then
 * gives ctype and name to the model.
 */
namespace Sixfold;

/// <summary>Where a guild gets its name, and is paid for.</summary>
[ForScripts]
[OnTemplate("ArmyGroup/ArmyGroupListWin", "CreateWin")]
public sealed class CreateArmyGroupWin : UIItemRenderer
{
    [Child("Input")] Input input;
    [Child("GoldPrice")] PriceTag mGoldPrice;
    [Child("SilverPrice")] PriceTag mSilverPrice;

    protected override void CommitData()
    {
        mGoldPrice.Show(ResourceValue.Gold(Price(0)));
        mSilverPrice.Show(ResourceValue.Silver(Price(1)));
    }

    public void OnGold() => OnPay(0);

    public void OnSilver() => OnPay(1);

    /// <summary>
    /// Gives 0 when mData isn't an array of these records or none has the wanted type.
    /// </summary>
    int Price(int ctype) => Array.Find(mData as BuildSpendValue[] ?? [], way => way.type == (ctype == 0 ? "gold" : "silver"))?.num ?? 0;

    void OnPay(int ctype)
    {
        // Trimmed first, so a name of blanks counts as empty and the model gets the trimmed one.
        var name = input.Text.Trim();
        if (name.Length == 0)
            Alert.Show("请先输入军团名字");
        else
            Alert.Ask($"确实花费[ffff00]{StringHelper.Short(Price(ctype))}[-]{(ctype == 0 ? "元宝" : "铜币")}创建{Label.LiteralLine(name)}军团吗？",
                () => ModelManager.GetModel<ArmyGroupModel>().OnCreateFamily(new ASObject { ["ctype"] = ctype, ["family_name"] = name }), "提示");
    }

    public void OnClose() => Object.Active = false;
}
