/*
 * Handles what fights, one-key attempts and composing bring, and asks for the list again
 * afterwards. Compose sends the request, and OnComposed plays the effect before it shows the gain.
 */
namespace Sixfold;

public sealed partial class SnatchTreasureController
{
    /// <summary>Whoever has won the piece is done with its owners.</summary>
    void OnFight(bool isWon) => ModelManager.GetModel<BattleModel>().AfterFight(_ =>
    {
        // The callback waits for the fight to end, and the screen may be gone by then.
        if (Object.IsDestroyed)
            return;
        if (isWon)
            SnatchTreasureEnemyListPopup.Hide();
        Refresh();
    });

    void OnAttempts(bool areForAll)
    {
        var attempts = mModel.snatchTreasureOneKeyRewardList;
        // The owners' list closes only if an attempt names the piece it was opened for.
        if (attempts.Exists(attempt => attempt.fragmentid == mModel.selectFragId))
            SnatchTreasureEnemyListPopup.Hide();
        SnatchTreasureOneKeyController.Show(attempts, areForAll);
        Refresh();
    }

    void Compose(bool isAll)
    {
        if (mSelected is not { Complete: > 0 } treasure)
            LabelAlert.Show("碎片还没有凑齐");
        else if (isAll)
            mModel.DoOneKeyCompse(treasure.treaid);
        else
        {
            // Stays up until the effect has ended or the request has failed; composing all doesn't
            // raise it.
            mOverlay.Active = true;
            mModel.DoFragmentSynthesis(treasure.treaid);
        }
    }

    void OnComposed(int count)
    {
        // Draw clears the selection, so an answer can find none. No effect will end then, and the
        // overlay has to go here.
        if (mSelected is not { } treasure)
        {
            mOverlay.Active = false;
            return;
        }

        AudioManager.GetInstance().PlaySound("use_fragment");
        // The callback keeps this treasure, so the popup names the right one even if the selection
        // changes meanwhile.
        SnatchTreasureComposeEffectController.Show(treasure.frag.Count, _ =>
        {
            mOverlay.Active = false;
            if (count == 1)
                TreasurePopup.Show(new TreasureValue { item_id = treasure.treaid, num = 1 }, TreasurePopup.Confirm, null);
            else
                RewardPopup.Show([new ResourceValue { bid = ResourceType.TreasureBid, id = treasure.treaid, num = count }]);
            Refresh();
        }, BodyOf(treasure).Object);
    }
}
