/*
 * Folds out a menu of reward popups; its entries go through Open, which calls OnReview before it
 * opens the template.
 */
namespace Sixfold;

/// <summary>A menu of what the siege is worth, wherever one looks at it.</summary>
public sealed class GroupWarReviews : Component
{
    [Child("OtherNavigations")] SceneObject mOtherNavigations;
    [Child("OtherNavigations/Buttons")] SceneObject mOtherButtons;

    public void OnReview() => mOtherNavigations.Fold(mOtherButtons);

    public void OnRankReview() => Open<GroupWarRankRewardReview>("GroupWarRankRewardReview");

    /// <summary>
    /// Set right after opening, since the popup reads type in its OnStart. Participation keeps the
    /// default 1.
    /// </summary>
    public void OnCompetitionReview() => Open<GroupWarRewardReview>("GroupWarRewardReview")?.type = GroupWarRewardReview.Winning;

    public void OnParticipationReview() => Open<GroupWarRewardReview>("GroupWarRewardReview");

    T? Open<T>(string template) where T : SiegePopup
    {
        OnReview();
        return SiegePopup.Open<T>(this, template);
    }
}
