namespace Sixfold;

/// <summary>Somebody by what he has won in the dojos.</summary>
[ForScripts]
[OnTemplate("WarFamily/WarFamilySelfRankItemRender")]
public sealed class UIWarFamilySelfRankItemRenderer : Cell<RankUserAllValue>
{
    [Child("Place")] RankPlace mPlace;
    [Child("Person")] Person mPerson;
    [Child("Heroes")] HeroHeads mHeroes;
    [Child("Reached")] Label mLblReward;

    protected override void Show(RankUserAllValue person)
    {
        mPlace.Show(person.rank);
        mPerson.Show(person.hero_id, person.nickname, person.level, guild: person.familyName);
        mHeroes.Show(HeroHeads.Read(person.herolist));
        mLblReward.Text = $"{person.score}分";
    }
}
