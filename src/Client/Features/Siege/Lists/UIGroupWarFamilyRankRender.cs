/*
 * Draws one guild of the ranking from its banner, name, town, points and place.
 */
namespace Sixfold;

/// <summary>A guild by its points in the siege.</summary>
[ForScripts]
[OnTemplate("GroupWar/GroupWarFamilyRankRender")]
public sealed class UIGroupWarFamilyRankRender : SiegeRankRow<GroupWarFamilyRankValue>
{
    [Child("Guild")] SiegeGuild mGuild;
    [Child("Guild/Name")] Label mName;

    protected override void Show(GroupWarFamilyRankValue guild)
    {
        mGuild.Show(guild.pattern, guild.family_name, guild.platformid);
        // Comes after mGuild.Show, because it puts the colour before the text already in mName.
        ShowPlace(guild.order_num, guild.score, mName);
    }
}
