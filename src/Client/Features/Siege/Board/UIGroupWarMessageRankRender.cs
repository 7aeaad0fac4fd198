/*
 * Draws one row of the guild table, coloured by its place.
 */
namespace Sixfold;

/// <summary>A guild among those whose fights go on.</summary>
[ForScripts]
[OnTemplate("GroupWar/GroupWarMessageRankRender")]
public sealed class UIGroupWarMessageRankRender : Cell<GroupWarMessageRankValue>
{
    [Child("FamilyName")] Label mFamilyName;
    [Child("Score")] Label mScore;
    [Child("Survival")] Label mSurvival;
    [Child("Nickname")] Label mNickname;

    protected override void Show(GroupWarMessageRankValue guild)
    {
        // GroupWarMessager sets the rank from 0 before drawing: the first is red, the second and
        // third are orange, and from rank 3 on no tag is added.
        var colour = guild.rank switch { 0 => "[ff0000]", 1 or 2 => "[ff6600]", _ => "" };
        mFamilyName.Text = colour + Label.LiteralLine($"{guild.family_name} [{guild.platformid}]");
        mScore.Text = colour + guild.score;
        mSurvival.Text = colour + guild.cur_num;
        mNickname.Text = colour + Label.LiteralLine(guild.nickname);
    }
}
