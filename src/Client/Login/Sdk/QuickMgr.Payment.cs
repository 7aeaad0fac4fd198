using System.Globalization;

namespace Sixfold;

public sealed partial class QuickMgr
{
    /// <summary>Starts a purchase. It counts only once the game server has confirmed it.</summary>
    /// <param name="price">In the channel's money.</param>
    /// <param name="serverCode">Number of the player's server.</param>
    /// <param name="userId">Number of the player there.</param>
    /// <param name="parameter">Row of the recharge table; further items after commas go into the order's number.</param>
    public void Pay(double price, int serverCode, int userId, string parameter)
    {
        Logger.Log($"QuickMgr Pay:{price}|{serverCode}|{userId}|{parameter}");
        var items = parameter.Split(',');
        if (XmlModel.Get<XmlCharge>(items[0]) is not { } charge)
        {
            Logger.LogWarning($"QuickMgr Pay: nothing is sold as \"{items[0]}\"");
            return;
        }

        var extra = string.Concat(items.Skip(1).Select(static item => "_" + item));
        var name = price.ToString(CultureInfo.InvariantCulture) + "元套餐";
        var order = new SdkOrder
        {
            goodsId = items[0],
            goodsName = name,
            goodsDesc = name,
            quantifier = "个",
            count = 1,
            amount = price,
            price = price,
            extrasParams = "extrasParams",
            cpOrderId = WrapCpOrderStr($"{userId}", $"{serverCode}", $"{charge.id}", extra),
        };
        if (EnvUtil.IsChargeTest)
            localPayTest(order, userId, serverCode);
        else
            sdk?.Pay(order, Buyer(WrapQuickRoleId($"{serverCode}", userId)));
    }

    internal static string WrapCpOrderStr(string roleId, string serverId, string goodId, string extraStr)
    {
        var number = $"{roleId}_{serverId}_{TimeHelper.ServerTime}_{goodId}{extraStr}";
        Logger.Log("订单号:" + number);
        return number;
    }

    /// <summary>Test builds without a channel pay nothing, and get what they ask for.</summary>
    internal void localPayTest(SdkOrder order, int userId, int serverId)
    {
        if (!EnvUtil.IsQuickPackage)
            TestPayment.Post(order, userId, serverId, PayTestCallback);
    }

    internal static void PayTestCallback(object? reply)
    {
        if (reply is not string { Length: > 0 } text || text == HttpHelper.Failed)
            return;
        var fields = text.Split(':');
        if (fields[0] == "ok")
            LabelAlert.Show("充值成功");
        else if (fields.Length > 2)
            LabelAlert.Show(fields[2]);
    }
}
