namespace Sixfold;

/// <summary>A guild with its banner, by what it has won in a dojo.</summary>
[ForScripts]
[OnTemplate("WarFamily/WarFamilyBattleDetaiRankItemRenderer")]
public sealed class UIWarFamilyBattleDetaiRankItemRenderer : Cell<FamilyVO>
{
    [Child("Place")] RankPlace mPlace;
    [Child("Pattern")] UIPatternItemRenderer mPattern;
    [Child("Name")] Label mLblFamilyName;
    [Child("Score")] Label mLblScore;

    protected override void Show(FamilyVO guild)
    {
        mPlace.Show(guild.index);
        mPattern.Data = guild.huid;
        mLblFamilyName.Text = (guild.isMyFamily ? "[ffd36a]" : "") + Label.LiteralLine(guild.familyName);
        mLblScore.Text = $"积分 {guild.score}";
    }
}
