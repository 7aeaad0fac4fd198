using System.Collections;

namespace Sixfold;

/// <summary>A step of a ladder: an <see cref="ASObject"/> with "round", its title, "rewardList", and "flag": 0 not reached, 1 ready, 2 claimed. Events show it, too; "isOver" is for what can't be reached any more.</summary>
[ForScripts]
[OnTemplate("AccPay/AccPayGiftItemRenderer")]
public sealed class AccPayGiftItemRenderer : RewardRow<ASObject>
{
    protected override string GetEvent => "clickReward";

    protected override void Show(ASObject row)
    {
        if (row["rewardList"] is IList rewards)
            Show(row["round"] as string ?? "", rewards, row.Int("flag"), row["note"] as string ?? "");
        if (row.GetValueOrDefault("isOver") is true)
            mGet.Refuse(ButtonState.Over);
    }
}
