using System.Globalization;
using System.Text.Json;

namespace Sixfold;

[ForScripts]
public sealed class VipOnlyModel : Model
{
    /// <summary>With a <see cref="VipOnlyValue"/>.</summary>
    public const string GET_VIP_ONLY_MESSAGE_SUCCEED = "GetVipOnlyMessageSucceed";

    public void DoGetVipOnlyMessage() => HttpHelper.CreatePostHttpResponse(AccountService.Address("/api/loginmsg/getGvipMessage.php"), new Dictionary<string, string>
    {
        ["appid"] = Config.AppID.ToString(CultureInfo.InvariantCulture), ["platform_id"] = Config.Platform.ToString(CultureInfo.InvariantCulture),
    }, OnReply, AccountService.Patience);

    void OnReply(object? reply)
    {
        if (reply is not string text || text == HttpHelper.Failed)
            return;
        var values = new ASObject();
        try
        {
            Json.ReadValues(text, values);
        }
        catch (JsonException)
        {
            Log.Warning("The VIP contact came as something else than JSON");
            return;
        }

        NotifyAnObserver(GET_VIP_ONLY_MESSAGE_SUCCEED, ObjectHelper.Get<VipOnlyValue>(values));
    }
}
