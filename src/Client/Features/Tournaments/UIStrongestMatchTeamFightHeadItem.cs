/*
 * Shows one fighter's hero, name, power and server, and opens his line-up on a touch. Other views
 * of the top fight feed it through Data.
 */
namespace Sixfold;

/// <summary>Somebody in the top fight. A touch shows his line-up. Its look is "topFighter".</summary>
[ForScripts]
public sealed class UIStrongestMatchTeamFightHeadItem : DataView<TopFightTWedndayVO>
{
    [Child("Head")] HeroHead mHead;
    [Child("Name")] Label mName;
    [Child("PowerValue")] Label mPower;
    [Child("ServerName")] Label mServerName;

    protected override void OnStart()
    {
        Object.Clicked.Add(_ => OnClickBody());
        base.OnStart();
    }

    protected override void CommitData()
    {
        // Returns before anything is cleared, so null data or an unknown hero leaves the last
        // fighter in sight.
        if (mData is not { } info || TopFightNames.HeroOf(info.showhero) is not { } hero)
            return;
        mHead.Show(hero);
        mName.Text = TopFightNames.Of(info.nickname);
        mPower.Text = StringHelper.FormatNumber(info.power);
        mServerName.Text = $"S{info.serverid}服";
    }

    void OnClickBody()
    {
        // Needs the data but no known hero, unlike the drawing above.
        if (mData is { } info)
            CheckFormationPopup.Show(0, info.accountid, info.serverid, null);
    }
}
