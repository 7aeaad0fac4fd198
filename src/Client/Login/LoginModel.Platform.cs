/*
 * Takes the player through the channel's login and handles what the platform reports back.
 * DoPlatformLogin and DoFastLogin start a login; the answer arrives in OnPlatformCallback, and
 * EnterFromPlatform completes it with the account and the host before Login sends it to the
 * server. The same callback also carries logout, the device's number and shares. A share may lead
 * to a reward request, whose answer ends in ShareCallback.
 */
using System.Globalization;

namespace Sixfold;

public sealed partial class LoginModel
{
    /// <summary>Logs in at the channel, whose answer comes to <see cref="OnPlatformCallback"/>.</summary>
    /// <param name="type">Empty, "sdk", "android_qq" or "android_weixin".</param>
    public void DoPlatformLogin(string type)
    {
        // Outside test packages, a server with release 1 stays shut until its opening time; the
        // player is shown that time and the login is reset.
        if (!EnvUtil.IsTestPackage && mChannelValue.release == 1 && mChannelValue.serverTime > TimeHelper.ServerTime)
        {
            LabelAlert.Show(mChannelValue.serverTimeStr + "开服");
            NotifyAnObserver(LoginEventType.ResetLogin);
            return;
        }

        QuickMgr.GetIns().Login(type);
    }

    /// <summary>In with a touch, in guest editions: with the guest's account, or with a new one.</summary>
    public void DoFastLogin(AccountValue account)
    {
        if (account.username.Length == 0)
        {
            mIsAgainGetAccount = true;
            GetVisitorAccount();
            return;
        }

        SetAccount(account);
        DoPlatformLogin("");
    }

    void OnPlatformCallback(string type, object? data)
    {
        // A login or share whose data has another type matches no case and is dropped.
        switch (type)
        {
            case PlatformEventType.SDK_LOGIN when data is ASObject login:
                EnterFromPlatform(login);
                break;
            case PlatformEventType.SDK_LOGOUT:
                GameManager.GetInstance().RetrunLogin();
                break;
            case PlatformEventType.SDK_EXTRA when data is string shared:
                OnShared(shared);
                break;
            case PlatformEventType.SDK_INIT:
                mUdid = data as string;
                break;
        }
    }

    void EnterFromPlatform(ASObject login)
    {
        // Set before the request goes out, because LoginCallback reads it to lead on into the
        // game.
        mIsEnter = true;
        // Only these editions replace the name; in others the one that came with the channel's
        // answer stays.
        if (Edition.IsDefault || Edition.IsAppStore)
            login["userName"] = mLoginAccount.username;
        login["passWord"] = mLoginAccount.password;
        login["domin_name"] = mChannelValue.host;
        Login(login);
    }

    /// <summary>"kind,…,platform,share": something was shared. Kinds 10 to 12 come from the shop, and 11 earns a reward.</summary>
    void OnShared(string text)
    {
        Logger.Log("OnPlatformCallback ----- " + text);
        if (text.Split(',') is not [var kind, _, var sharePlatform, ..] fields || !int.TryParse(kind, CultureInfo.InvariantCulture, out var shareType))
            return;
        Logger.Log($"OnPlatformCallback ----- shareType:{shareType}, sharePlatform:{sharePlatform}");
        if (shareType is < 10 or > 12)
            return;
        Logger.Log("OnPlatformCallback ----- 隐藏二维码");
        NotifyAnObserver(ShopEventType.SHARE_WECHAT);
        if (shareType != 11)
            return;
        Logger.Log("OnPlatformCallback ----- 请求获取奖励");
        var request = new ASObject();
        // The text "11,0,wechat,7" sends stype 1 and share_id "7"; for another platform, or
        // without a fourth field, the request goes out empty.
        if (sharePlatform == "wechat" && fields.Length > 3)
        {
            request["stype"] = 1;
            request["share_id"] = fields[3];
            Logger.Log("OnPlatformCallback ----- 请求获取奖励 : " + fields[3]);
        }

        mSocketManager.PushMessage(25, 19, request);
    }

    void ShareCallback(ASObject? reply, ASObject? request)
    {
        var result = ObjectHelper.Get<ActionResult>(reply);
        if (result.result != ActionResult.OK)
        {
            Alert.Show("分享奖励领取失败！");
            return;
        }

        // The popup needs cold_time 1 and a share_id in the request, so a request sent empty shows
        // none.
        if (result.cold_time == 1 && int.TryParse(request?["share_id"] as string, CultureInfo.InvariantCulture, out var id) && id != 0
            && XmlModel.Get<XmlSNSShare>(id) is { } share)
            RewardPopup.Show(ResourceValue.ParseAll(share.share_reward));
    }
}
