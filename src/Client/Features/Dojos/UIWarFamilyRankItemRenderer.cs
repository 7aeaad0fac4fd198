namespace Sixfold;

/// <summary>A dojo with its best guilds: three places, the lucky one, and one who took part.</summary>
[ForScripts]
[OnTemplate("WarFamily/WarFamilyRankItemRender")]
public sealed class UIWarFamilyRankItemRenderer : Cell<RankFamilyAllValue>
{
    static readonly string[] places = ["第一", "第二", "第三", "幸运", "参与"];

    [Child("Icon")] Sprite mSprIcon;
    [Child("Name")] Label mLblName;
    [Child("Places")] Label mLblRank;
    [Child("Guilds")] Label mLblGuilds;
    [Child("Scores")] Label mLblScore;

    protected override void Show(RankFamilyAllValue dojo)
    {
        if (XmlModel.Get<XmlAllTeamFight>(dojo.dojo) is not { } row)
            return;
        mSprIcon.Picture = $"battle_icon_{row.quality}";
        mLblName.Text = row.name;
        var guilds = dojo.info.Take(places.Length).ToList();
        mLblRank.Text = string.Join('\n', places.Take(guilds.Count));
        mLblGuilds.Text = string.Join('\n', guilds.Select(static guild => Label.LiteralLine(guild.familyName)));
        mLblScore.Text = string.Join('\n', guilds.Select(static guild => guild.score));
    }
}
