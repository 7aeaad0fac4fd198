/*
 * Sends command 18 and stores the answer in boxPresentsValue before observers hear of it, so that
 * the base's reward list, built from Presents, matches what they were told.
 */
namespace Sixfold;

/// <summary>Rewards for opening boxes.</summary>
[ForScripts]
public sealed class BoxPresentsModel : PresentsModel
{
    const int Progress = 18;

    /// <summary>As the last answer told it.</summary>
    public PresentsValue? boxPresentsValue;

    public BoxPresentsModel() => Answer<PresentsValue>(Progress, presents => NotifyAnObserver(BoxPresentsType.GET_BOX_PRESNETS_VALUE_SUCCEED, boxPresentsValue = presents));

    protected override PresentsValue? Presents => boxPresentsValue;

    public void DoGetBoxPresents() => Ask(Progress);
}
