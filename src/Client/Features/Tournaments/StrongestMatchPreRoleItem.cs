/*
 * Fills in one fighter's name, power, server and hero; a null row changes nothing, so
 * StrongestMatchPreView hides the whole item when no opponent is left.
 */
namespace Sixfold;

/// <summary>One of the two who are about to fight.</summary>
[ForScripts]
public sealed class StrongestMatchPreRoleItem : DataView<TopFightTusedayVO>
{
    [Child("NameTab/Label")] Label mName;
    [Child("PowerValue")] Label mPower;
    [Child("Server")] Label mServer;
    [Child("Body")] Picture mBody;

    protected override void CommitData()
    {
        if (mData is not { } info)
            return;
        mName.Text = TopFightNames.Of(info.nickname, info.family_name);
        mPower.Text = StringHelper.FormatNumber(info.power);
        mServer.Text = $"S{info.serverid}服";
        mBody.ShowHero(info.showhero);
    }
}
