namespace Sixfold;

/// <summary>Somebody by his points in the siege.</summary>
[ForScripts]
[OnTemplate("GroupWar/GroupWarPlayerRankRender")]
public sealed class UIGroupWarPlayerRankRender : SiegeRankRow<GroupWarPlayerRankValue>
{
    [Child("Person")] Person mPerson;

    protected override void Show(GroupWarPlayerRankValue person)
    {
        ShowPlace(person.order_num, person.win);
        mPerson.Show(person.hero_id, person.nickname, person.level, guild: $"{person.family_name}·{person.platformid}");
    }
}
