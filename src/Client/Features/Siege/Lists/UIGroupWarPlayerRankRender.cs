/*
 * Draws one person of the ranking, with his guild, his town in brackets, his points and his place.
 */
namespace Sixfold;

/// <summary>Somebody by his points in the siege.</summary>
[ForScripts]
[OnTemplate("GroupWar/GroupWarPlayerRankRender")]
public sealed class UIGroupWarPlayerRankRender : SiegeRankRow<GroupWarPlayerRankValue>
{
    [Child("Person")] Person mPerson;
    [Child("Person/Name")] Label mName;
    [Child("Server")] Label mServer;

    protected override void Show(GroupWarPlayerRankValue person)
    {
        mPerson.Show(person.hero_id, person.nickname, person.level, guild: person.family_name);
        mServer.Text = Label.LiteralLine($"[{person.platformid}]");
        // Comes last, because it puts the colour of the place before the name that mPerson has
        // written.
        ShowPlace(person.order_num, person.win, mName);
    }
}
