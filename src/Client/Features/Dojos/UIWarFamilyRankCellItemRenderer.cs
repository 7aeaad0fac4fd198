namespace Sixfold;

/// <summary>A guild of a dojo: three places, the lucky one, and those who took part.</summary>
[ForScripts]
[OnTemplate("WarFamily/WarFamilyRankCellItemRender")]
public sealed class UIWarFamilyRankCellItemRenderer : Cell<FamilyVO>
{
    [Child("Rank")] DojoPlace mPlace;
    [Child("Name")] Label mLblName;
    [Child("Score")] Label mLblScore;

    protected override void Show(FamilyVO guild)
    {
        mPlace.Show(guild.index);
        mLblName.Text = $"{Label.LiteralLine(guild.familyName)}\n{ColorConfig.OrangeString}{Label.LiteralLine($"[{guild.serverid}]")}";
        mLblScore.Text = $"{guild.score}";
    }
}
