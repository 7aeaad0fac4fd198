/*
 * Offers the rows of XmlTopFightGuess as packs for the candidate in Data and sends the chosen
 * pack's id with the candidate's account. StrongestMatchGuessView opens it and sets mSelfGuessData
 * before Data, because CommitData passes it on to the packs.
 */
namespace Sixfold;

/// <summary>With which of three packs the player backs somebody.</summary>
[ForScripts]
[OnTemplate("StrongestMatch/StrongestMatchGuessSelectView")]
public sealed class StrongestMatchGuessSelectView : StrongestMatchView
{
    [Child("Popup/Title")] Label mTitle;
    [Children("Popup/Grid")] UIStrongestMatchGuessSelectItemRenderer[] mPacks;

    /// <summary>What the player has guessed already.</summary>
    public TopFightCheerSelListVO mSelfGuessData = new();

    public override string CloseEvent => "StrongestMatchGuessSelectView";

    protected override void CommitData()
    {
        if (Data is not TopFightCheerChalleListVO candidate)
            return;
        mTitle.Text = $"看好{Label.LiteralLine(candidate.userinfo.nickname)}";
        var rows = XmlModel.GetAll<XmlTopFightGuess>();
        foreach (var (index, pack) in mPacks.Index())
        {
            // With two rows, the pack at index 2 is hidden and gets null as its data.
            pack.Object.Active = index < rows.Count;
            pack.eventHandler = OnPack;
            pack.SelfGuessData = mSelfGuessData;
            pack.Data = rows.ElementAtOrDefault(index);
        }
    }

    void OnPack(string type, object? data)
    {
        if (data is XmlTopFightGuess pack && Data is TopFightCheerChalleListVO candidate)
            mModel.DoCheerWhoWin(candidate.accountid, pack.id);
    }
}
