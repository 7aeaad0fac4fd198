using System.Globalization;

namespace Sixfold;

/// <summary>The bridge of the channels' common edition.</summary>
public sealed class QuickAndroidPlatform : DevicePlatform
{
    /// <summary>Names this device at the push service; nobody else's business.</summary>
    string pushClientId = "";

    protected override PlatformTarget Target => PlatformTarget.Quick;

    protected override string NoGuild => "暂无社团";

    public static QuickAndroidPlatform Create() => Create<QuickAndroidPlatform>();

    public override void DvcSDKPay(double price, int serverCode, int roleId, string parameter)
    {
        if (int.TryParse(chanelType, CultureInfo.InvariantCulture, out var channel))
            Pay(price, serverCode, roleId, "", ProductOf(parameter, channel));
    }

    public override void DvcSDKExtraFuntion(string code)
    {
        if (code.Split(',')[0] == "RecordPhoneData")
            DoRecordPhoneData();
        else
            base.DvcSDKExtraFuntion(code);
    }

    /// <summary>Lets the account service send notices to this device.</summary>
    public void DoRecordPhoneData()
    {
        Logger.Log($"DoRecordPhoneData, push id of {pushClientId.Length} characters");
        var user = GlobalModel.GetUser();
        var login = ModelManager.GetModel<LoginModel>().Parameter;
        var server = $"{login?.server_id ?? 0}";
        HttpHelper.CreatePostHttpResponse(AccountService.Address("/api/gameapi/recordPhoneData.php"), new Dictionary<string, string>
        {
            ["key"] = pushClientId,
            ["serverid"] = server,
            ["type"] = "2",
            ["user_id"] = $"{login?.user_id ?? 0}",
            ["accountid"] = $"{user.id}",
            ["order"] = $"{user.orders}",
            ["enduce"] = $"{user.endurace}",
            ["sign"] = MD5.GetMd5String(pushClientId + server + BuildSettings.Current.PhoneDataSalt),
            ["log_time"] = $"{TimeHelper.GetLocalTimestamp2()}",
        }, null, AccountService.Patience);
    }

    protected override void OnInit(string[] device, string? extra)
    {
        base.OnInit(device, extra);
        Config.Channel = chanelType;
        pushClientId = extra ?? pushClientId;
    }

    protected override void OnLogin(ASObject login, string text, string? extra)
    {
        pushClientId = extra ?? pushClientId;
        Tell(PlatformEventType.SDK_LOGIN, login);
    }

    /// <summary>Three channels have names of their own for what the recharge table sells.</summary>
    internal static string ProductOf(string charge, int channel)
    {
        charge = charge switch
        {
            "3901" => "3907",
            "3904" => "3910",
            "3906" => "3912",
            _ => charge,
        };
        if (!int.TryParse(charge, CultureInfo.InvariantCulture, out var number) || number is < 3907 or > 3914)
            return charge;
        var place = number - 3907;
        return channel switch
        {
            43 => $"{place + 1}",
            29 => $"{61939 + place}",
            147 => $"C000{2945 + 2 * place}",
            _ => charge,
        };
    }
}
