using System.Globalization;

namespace Sixfold;

/// <summary>An order that the account service carries out without money, as test builds place it.</summary>
public static class TestPayment
{
    internal static void Post(SdkOrder order, int userId, int serverId, EventHandler answered)
    {
        var time = $"{TimeHelper.ServerTime}";
        var form = new Dictionary<string, string>
        {
            ["roleid"] = $"{userId}",
            ["account"] = GlobalModel.GetUser().accountId ?? "",
            ["order_id"] = order.cpOrderId,
            ["pay_money"] = order.price.ToString(CultureInfo.InvariantCulture),
            ["pay_gold"] = (order.price * 100).ToString(CultureInfo.InvariantCulture),
            ["ptime"] = time,
            ["sever_id"] = $"{serverId}",
            ["platform_id"] = "1",
            ["gold_give"] = order.amount.ToString(CultureInfo.InvariantCulture),
            ["product_id"] = order.goodsId,
            ["pay_model_type"] = "1",
            ["gameLimitIdShow"] = "0",
            ["ticket"] = Ticket(userId, time),
        };
        var address = AccountService.Address("/api/centerpay/gs_pay_mol.php");
        Logger.Log($"localPayTest:{address}|{string.Join(", ", form.Keys)}");
        // One at a time: who touches twice pays once.
        ModelManager.GetModel<LoginModel>().Post(address, answered, [.. form.Select(static field => (field.Key, field.Value))]);
    }

    /// <summary>Shows the account service that the order comes from a build that it knows.</summary>
    public static string Ticket(int userId, string time) => MD5.GetMd5String($"{BuildSettings.Current.PayTestKey}{userId}{time}");
}
