using System.Collections;

namespace Sixfold;

/// <summary>One gift: a row with "round", its title, the "rewardList" and the "flag".</summary>
[ForScripts]
public class LevelGiftItemRenderer : RewardRow<ASObject>
{
    protected override string GetEvent => "clickReward";

    protected override void Show(ASObject row)
    {
        var state = row.Int("flag") switch { 1 => 2, 2 => 1, _ => 0 };
        Show((string)row["round"]!, (IList)row["rewardList"]!, state);
        if (state == 0)
            mGet.Refuse("未达成");
    }
}
