/*
 * Plays out an answer of the wheel: the pointer turns first, and the prize is shown when the turn
 * has ended. Finish then lowers the gambling flag, which until that moment keeps the buttons from
 * starting another draw.
 */
namespace Sixfold;

// The pointer turns to what has been won, and then it is shown.
public sealed partial class TreasureStoneGamble
{
    const float radius = 186;
    const float spinTime = 1;
    /// <summary>
    /// Two and a half turns that point at no prize, since a batch wins many at once.
    /// </summary>
    const float batchTurn = -900;

    /// <summary>
    /// One full turn and then 45 degrees for each place after the first: id 3 gives -360 - 45 * 2 =
    /// -450.
    /// </summary>
    void OnGambleStoneSucceed(object? data)
    {
        if (data is TreasureGambleValue won)
            Spin(-360 - 360f / places * (won.id - 1), () => ShowPrize(won));
    }

    void Spin(float angle, Action finished)
    {
        var turn = Turn.Begin(mPointer, spinTime, angle, 0);
        turn.Ease = Easing.Out;
        turn.Ended.AddOnce(finished);
    }

    void ShowPrize(TreasureGambleValue won)
    {
        var prize = XmlModel.Get<XmlGemReward>(won.id);
        switch (won.id)
        {
            // These prizes are shards, so the text shows the gain that the model worked out from
            // the old and new totals.
            case 2 or 6:
                LabelAlert.Show($"{prize?.info}:{won.culianzhi}");
                AudioManager.GetInstance().PlaySound("reward");
                break;
            case 3 or 5:
                TreasureStoneRewardPopup.Show(won.listvo, (_, _) => mModel.OpenPacks(won.listvo), "[ffd800]恭喜你获得结晶礼包！是否打开？");
                break;
            case places:
                LabelAlert.Show($"{prize?.name},{prize?.info}");
                break;
            default:
                RewardPopup.Show(won.listvo);
                break;
        }

        Finish();
    }

    void OnGambleGemBatchSucceed(object? data)
    {
        if (data is GemGlabelBatchResultValue won)
            Spin(batchTurn, () =>
            {
                TreasureStoneGambleBatchRewardPopup.Show(won);
                Finish();
            });
    }

    void Finish()
    {
        mModel.IsGambling = false;
        Lay(null, []);
        Data = mModel.CuilianZhi;
    }
}
