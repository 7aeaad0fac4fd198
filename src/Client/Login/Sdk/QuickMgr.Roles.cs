/*
 * Builds the character records that the channel receives and reports creation, entry and level-up.
 * Known fills in what the user model and the chosen server supply; CreateRole adds power, time and
 * fixed party and profession texts for reports, while Buyer adds the little that a purchase
 * carries. Reports go out only in builds with a channel package.
 */
using System.Globalization;

namespace Sixfold;

public sealed partial class QuickMgr
{
    /// <summary>The character's number at the channel, which is one for all servers.</summary>
    public string WrapQuickRoleId(string serverId, int userId)
    {
        // A server id that is no number leaves 0 here, and the user id then passes through
        // unchanged.
        _ = int.TryParse(serverId, CultureInfo.InvariantCulture, out var server);
        // The remainder is taken first, then multiplied: server 203 and user 15 give 3 * 1,000,000
        // + 15 = 3000015.
        return $"{userId + server % 200 * 1_000_000}";
    }

    public string WrapQuickRoleId() => WrapQuickRoleId(LoginModel.ChannelValue.serverid ?? "", GlobalModel.GetUser().id);

    public void UpRoleInfoCreate(int serverId, int userId, string nickname, int sex)
    {
        if (!EnvUtil.IsQuickPackage || EnvUtil.IsEditor)
            return;
        // CreateRole reads the user model; name, id and gender are then replaced by the arguments,
        // while level, VIP level and power stay the model's.
        var role = CreateRole();
        role.gameRoleName = nickname;
        role.gameRoleId = WrapQuickRoleId($"{serverId}", userId);
        role.gameRoleGender = Gender(sex);
        sdk?.ReportCreated(role);
    }

    public void UpRoleInfoEnterGame()
    {
        if (EnvUtil.IsQuickPackage)
            sdk?.ReportEntered(CreateRole());
    }

    public void UpRoleInfoLevelUp()
    {
        // Level-ups before InitCheck has run are not reported.
        if (_inited && EnvUtil.IsQuickPackage)
            sdk?.ReportChanged(CreateRole());
    }

    /// <summary>The player's character.</summary>
    internal SdkRole CreateRole()
    {
        var role = Known(WrapQuickRoleId());
        role.partyName = "暂无军团";
        role.roleCreateTime = $"{TimeHelper.ServerTime}";
        role.gameRolePower = GlobalModel.GetUser().battle_num.ToString(CultureInfo.InvariantCulture);
        role.partyId = "1100";
        role.professionId = "11";
        role.profession = "无";
        role.partyRoleId = "1";
        role.partyRoleName = "无";
        role.friendlist = "无";
        Logger.Log("CreateRole:" + Json.Write(role));
        return role;
    }

    static SdkRole Buyer(string roleId)
    {
        var role = Known(roleId);
        role.partyName = "default";
        role.roleCreateTime = "roleCreateTime";
        return role;
    }

    static SdkRole Known(string roleId)
    {
        var user = GlobalModel.GetUser();
        return new SdkRole
        {
            gameRoleBalance = "0",
            gameRoleId = roleId,
            gameRoleLevel = $"{user.level}",
            gameRoleName = user.nickname,
            serverId = LoginModel.ChannelValue.serverid,
            serverName = LoginModel.ChannelValue.name,
            vipLevel = $"{user.vip_lv}",
            gameRoleGender = Gender(user.sex),
        };
    }

    /// <summary>
    /// Only 1 gives "男"; every other number gives "女".
    /// </summary>
    static string Gender(int sex) => sex == 1 ? "男" : "女";
}
