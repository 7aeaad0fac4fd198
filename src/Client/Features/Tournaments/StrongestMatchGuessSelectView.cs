namespace Sixfold;

/// <summary>With which of three packs the player backs somebody.</summary>
[ForScripts]
[OnTemplate("StrongestMatch/StrongestMatchGuessSelectView")]
public sealed class StrongestMatchGuessSelectView : Component
{
    [Child("Popup/Title")] Label mTitle;
    [Children("Popup/Grid")] UIStrongestMatchGuessSelectItemRenderer[] mPacks;

    TopFightCheerChalleListVO mCandidate = new();

    [NotForScripts]
    public void Show(TopFightCheerChalleListVO candidate, TopFightCheerSelListVO own)
    {
        mCandidate = candidate;
        mTitle.Text = $"看好{Label.LiteralLine(candidate.userinfo.nickname)}";
        var rows = XmlModel.GetAll<XmlTopFightGuess>();
        foreach (var (index, pack) in mPacks.Index())
        {
            pack.Object.Active = index < rows.Count;
            pack.eventHandler = OnPack;
            pack.SelfGuessData = own;
            pack.Data = rows.ElementAtOrDefault(index);
        }
    }

    void OnPack(string type, object? data)
    {
        if (data is XmlTopFightGuess pack)
            ModelManager.GetModel<StrongestMatchModel>().DoCheerWhoWin(mCandidate.accountid, pack.id);
    }

    public void OnClose() => Object.Destroy();
}
