namespace Sixfold;

/// <summary>One of the player's own matches: whom he has met, in which round, and how it ended.</summary>
[ForScripts]
[OnTemplate("MatchMagical/MatchMyGameItemRenderer")]
public sealed class MatchMyGameItemRenderer : Cell<MatchMagicalMyGameVO>
{
    [Child("Player")] Person mPlayer;
    [Child("Match")] Label mMatch;
    [Child("Results")] Sprite mResults;

    protected override void Show(MatchMagicalMyGameVO game)
    {
        mPlayer.Show(game.hero_id, game.hf_nickname, game.hf_level, guild: game.hf_fname);
        mMatch.Text = XmlModel.Get<XmlDuelRule>(game.round)?.duel_round ?? "";
        mResults.Picture = game.win == 1 ? "win" : "lose";
    }

    public void OnPlay()
    {
        if (Record is { } game)
            ModelManager.GetModel<ReportModel>().DoReport(game.battle_key);
    }
}
