namespace Sixfold;

/// <summary>Somebody by his points in the siege.</summary>
[ForScripts]
[OnTemplate("GroupWar/GroupWarPlayerRankRender")]
public sealed class UIGroupWarPlayerRankRender : SiegeRankRow
{
    [Child("Person")] Person mPerson;

    protected override void CommitData()
    {
        if (mData is not GroupWarPlayerRankValue person)
            return;
        ShowPlace(person.order_num, person.win);
        mPerson.Show(person.hero_id, person.nickname, person.level, guild: $"{person.family_name}·{person.platformid}");
    }
}
