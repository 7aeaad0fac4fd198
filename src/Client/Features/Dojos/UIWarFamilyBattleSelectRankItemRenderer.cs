/*
 * Draws a guild's place, name, server and score, with the player's own guild in another colour.
 * The place and that mark aren't sent, so SelfInfoValue.Number has to run before the cell is
 * filled.
 */
namespace Sixfold;

/// <summary>A guild among those of a dojo.</summary>
[ForScripts]
[OnTemplate("WarFamily/WarFamilyBattleSelectRankItemRender")]
public sealed class UIWarFamilyBattleSelectRankItemRenderer : Cell<FamilyVO>
{
    [Child("Rank")] Label mRank;
    [Child("Family")] Label mFamily;
    [Child("Server")] Label mServer;
    [Child("Score")] Label mScore;

    protected override void Show(FamilyVO guild)
    {
        mRank.Text = $"{guild.index}";
        mFamily.Text = (guild.isMyFamily ? "[ffd36a]" : "") + UserText.Guild(guild.familyName);
        mServer.Text = $"s{guild.serverid}服";
        mScore.Text = $"{guild.score}";
    }
}
