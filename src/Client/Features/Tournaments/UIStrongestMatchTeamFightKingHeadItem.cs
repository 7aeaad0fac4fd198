/*
 * Shows the winner of the bracket, or the question mark while no hero can be found for the data.
 */
namespace Sixfold;

/// <summary>Who has won the bracket; a question mark until then.</summary>
[ForScripts]
public sealed class UIStrongestMatchTeamFightKingHeadItem : DataView<TopFightTWedndayVO>
{
    [Child("Head")] HeroHead mHead;
    [Child("Name")] Label mName;
    [Child("PowerValue")] Label mPower;
    [Child("Sprite")] SceneObject mSprite;

    protected override void CommitData()
    {
        // Data that is null and a showhero that doesn't begin with a known id both end as null
        // here.
        var hero = TopFightNames.HeroOf(mData?.showhero ?? "");
        mSprite.Active = hero is null;
        mHead.Show(hero);
        (mName.Text, mPower.Text) = mData is { } champion ? (TopFightNames.Of(champion.nickname, champion.family_name), StringHelper.FormatNumber(champion.power)) : ("", "");
    }
}
