/*
 * Asks for the state of the surprise, claims it and remembers whether one is ready. The reply to a
 * claim carries the rewards itself, so the popup needs nothing from the screen.
 */
namespace Sixfold;

/// <summary>The surprises of the hero show.</summary>
[ForScripts]
public sealed class HeroShowActivityModel : RemoteModel
{
    public const string STATE = "HeroShowActivity";
    public const string REWARD = "HeroShowActivityReward";

    const int State = 3;
    const int Claim = 4;

    const int ready = 1;

    bool mIsReady;

    public HeroShowActivityModel() : base(23, ActionResult.Type.NONE)
    {
        Answer<HeroShowOnlineVO>(State, state =>
        {
            // Set before observers are told, so that whatever they check already sees the new
            // state.
            mIsReady = state.cget == ready;
            NotifyAnObserver(STATE, state);
        });
        Answer<HeroShowOnlineVO>(Claim, state =>
        {
            mIsReady = false;
            RewardPopup.Show(state.awardvo);
            NotifyAnObserver(REWARD);
        }, refused: static () =>
        {
            // The box goes all the same.
            if (SocketManager.IsAnswerLost)
                LabelAlert.Show(SocketManager.NoAnswer);
        });
    }

    /// <summary>
    /// Reads the last known state without asking, so it is false until an answer has come.
    /// </summary>
    [Waits(ModuleName.HeroShowActivity)]
    static bool IsSurpriseReady() => ModelManager.GetModel<HeroShowActivityModel>().mIsReady;

    public void DoHeroShowAcitvityRequest() => Ask(State);

    public void DoHeroShowAcitvityRewardRequest() => Send(Claim);
}
