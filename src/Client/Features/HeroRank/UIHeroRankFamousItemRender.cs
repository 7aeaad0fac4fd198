/*
 * Shows a player's head, name, guild, server and power, and opens CheckFormationPopup for the same
 * account and server on request.
 */
namespace Sixfold;

/// <summary>One of last week's best, with a way to his line-up.</summary>
[ForScripts]
[OnTemplate("HeroRank/HeroRankFamousItemRender")]
public sealed class UIHeroRankFamousItemRender : Cell<HeroRankFamousItemValue>
{
    [Child("Head")] HeroHead mHead;
    [Child("Name")] Label mName;
    [Child("Server")] Label mServer;
    [Child("Power")] Label mPower;

    protected override void Show(HeroRankFamousItemValue row)
    {
        var info = row.info;
        mHead.Show(info.heroid);
        // The guild follows the closing colour tag, so that it keeps a colour of its own.
        mName.Text = $"[FFCC33]{Label.LiteralLine(info.nickname)}[-]" + UserText.Guild(info.familyName, "[a9b4d8]", " ");
        mServer.Text = $"服务器: {row.serverName}";
        mPower.Text = $"战力 {StringHelper.FormatNumber((long)info.power)}";
    }

    public void OnBattle()
    {
        // Despite its name, the handler starts no fight; without a Record it does nothing.
        if (Record is { info: var info })
            CheckFormationPopup.Show(0, info.accountid, info.serverid, null);
    }
}
