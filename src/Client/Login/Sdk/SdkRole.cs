/*
 * Plain data that QuickMgr fills and hands to the kit with reports and orders. Numbers travel as
 * text, and whatever the builder leaves out stays null, such as partyId for a buyer.
 */
namespace Sixfold;

/// <summary>A character as channels want to hear of it.</summary>
sealed class SdkRole
{
    public string? serverId;
    public string? serverName;
    public string? gameRoleId;
    public string? gameRoleName;
    public string? gameRoleLevel;
    public string? vipLevel;
    public string? gameRoleBalance;
    public string? gameRoleGender;
    public string? partyName;
    public string? partyId;
    public string? partyRoleId;
    public string? partyRoleName;
    public string? profession;
    public string? professionId;
    public string? gameRolePower;
    public string? roleCreateTime;
    public string? friendlist;
}
