/*
 * Shows one candidate with the money bet on him, and passes the record on when the button is
 * pressed.
 */
namespace Sixfold;

/// <summary>Somebody who may win, and what people have bet on him.</summary>
[ForScripts]
[OnTemplate("StrongestMatch/StrongestMatchGuessItemRender")]
public sealed class UIStrongestMatchGuessItemRenderer : Cell<TopFightCheerChalleListVO>
{
    [Child("Head")] UIStrongestMatchTeamFightHeadItem mHead;
    [Child("GoldNum/Label")] Label mGold;
    [Child("GuessBtn")] Button mGuess;

    protected override void Show(TopFightCheerChalleListVO row)
    {
        mGold.Text = StringHelper.Short(row.money);
        mHead.Data = row.userinfo;
        // A vote for somebody else gives true and false here, a vote for this one true twice. An
        // empty guess table counts as vip 0.
        mGuess.ShowGuess(row.vote_accountid.Length > 0, row.vote_accountid == row.accountid, XmlModel.GetAll<XmlTopFightGuess>().FirstOrDefault()?.vip ?? 0);
    }

    public void OnGuess() => eventHandler?.Invoke("StrongestMatchItemGuess", Record);
}
