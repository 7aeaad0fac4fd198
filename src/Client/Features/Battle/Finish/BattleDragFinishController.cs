/*
 * Shows how the fight ended for both sides, with silver and experience, and after a victory has
 * the player turn one card before the buttons work. CommitData fills the screen and branches: a
 * win goes to OfferCards, which locks the buttons, wires the cards and starts the Hint routine,
 * anything else shows the growth ways. A click comes back through the card's eventHandler to Pick,
 * which deals the rewards, unlocks the buttons and turns the other cards later. The flag isPicked
 * ties these together: it ends the hint and refuses a second pick.
 */
namespace Sixfold;

/// <summary>Ends fights over ranks and treasures: the winner turns one of three cards.</summary>
[ForScripts]
[OnTemplate("Battle/BattleDragFinish")]
public sealed class BattleDragFinishController : FinishScreen
{
    const float hintPause = 0.7f;
    const float untilOthersTurn = 0.6f;

    [Child("Victory")] SceneObject mVictory;
    [Child("Victory/Items")] SceneObject mItems;
    [Child("Defeat")] SceneObject mDefeat;
    [Child("Defeat/Navigation")] GrowthWays mWays;
    [Child("Background/Title/Text")] FinishTitle mTitle;
    [Child("UserInfo")] FinishSides mSides;
    [Child("Reward/Title")] Label mTitleLabel;
    [Child("Reward/Silver")] Label mSilver;
    [Child("Reward/Exp")] Label mExp;
    [Child("Victory/Hint")] SceneObject mHint;
    [Child("Button")] Grid mButtons;
    [Child("Button/Again")] Button mAgain;
    [Child("Button/Confirm")] Button mConfirm;
    [Child("Button/Replay")] Button mReplay;

    UIBattleDrawItemRender[] cards = [];
    bool isPicked;

    bool IsSnatch => Reward?.type == BattleType.Snatch;

    protected override void CommitData()
    {
        if (Reward is not { } reward)
            return;
        mVictory.Active = IsWon;
        mDefeat.Active = !IsWon;
        ShowBackground(IsWon);
        mTitle.Show(reward.result);
        mSides.Show(reward);
        mSilver.Text = $"[ffffff]铜币:[-][00ff00] +{reward.silver}";
        mExp.Text = $"[ffffff]EXP:[-][00ffff] +{reward.exp}";
        mAgain.Object.Active = IsSnatch;
        mButtons.Place();
        if (IsWon)
            OfferCards(reward);
        else
            ShowWays(mWays);
    }

    public void OnAgain() => Choose(BattleEventType.FINISH_SNATCH_AGAIN);

    void OfferCards(BattleRewardValue reward)
    {
        // Pick unlocks them again, so the player can't leave through these buttons while no card
        // is turned.
        mAgain.Usable = mConfirm.Usable = mReplay.Usable = false;
        if (IsSnatch)
            ShowFragment(reward.fragment);
        cards = [.. mItems.Children.Select(static child => child.Get<UIBattleDrawItemRender>()).OfType<UIBattleDrawItemRender>()];
        // A card calls this before it turns itself, so Pick has already dealt its reward when the
        // face shows.
        foreach (var card in cards)
            card.eventHandler = (_, picked) => Pick((UIBattleDrawItemRender)picked!);
        StartRoutine(Hint());
    }

    void ShowFragment(int fragment)
    {
        mTitleLabel.Text = fragment == 0 ? "没有抢到碎片" : $"抢到: {XmlModel.Get<XmlItemTreasureFragment>(fragment)?.name ?? $"{fragment}"}";
        mTitleLabel.Tint = fragment == 0 ? Palette.Words : Palette.Of(ColorConfig.Yellow);
    }

    /// <summary>The cards take turns in asking to be chosen.</summary>
    IEnumerator<Wait?> Hint()
    {
        // Without cards the loop ends at once, which also keeps the remainder from dividing by
        // zero. With three cards, next runs 0, 1, 2, 0.
        for (var next = 0; cards.Length > 0; next = (next + 1) % cards.Length)
        {
            yield return Wait.Seconds(hintPause);
            // Asked after the pause, so a card picked meanwhile isn't made to swell again.
            if (isPicked)
                yield break;
            cards[next].ShowScale();
        }
    }

    /// <summary>Whichever card it is, the first reward lies under it.</summary>
    void Pick(UIBattleDrawItemRender picked)
    {
        if (isPicked)
            return;
        isPicked = true;
        mHint.Active = false;
        mAgain.Usable = mConfirm.Usable = mReplay.Usable = true;
        // The order of the list decides who gets what. With rewards A, B, C and the second of
        // three cards picked, that one shows A, the first card B and the third C.
        var rewards = new Queue<ResourceValue>((Reward?.rewards ?? []).OfType<ResourceValue>());
        Give(picked, rewards);
        foreach (var card in cards)
        {
            card.ClickEnable = false;
            if (card != picked)
                Give(card, rewards);
        }

        // The picked card turns itself in its own OnClick; the rest follow here, dimmed and
        // without light.
        UIDelayCall.Begin(Object, untilOthersTurn, () =>
        {
            foreach (var card in cards)
                if (card != picked)
                    card.ShowRotation(false);
        });
    }

    static void Give(UIBattleDrawItemRender card, Queue<ResourceValue> rewards)
    {
        // With fewer rewards than cards, the cards left over keep the Data they had.
        if (rewards.TryDequeue(out var reward))
            card.Data = RewardCells.ByKind(reward);
    }
}
