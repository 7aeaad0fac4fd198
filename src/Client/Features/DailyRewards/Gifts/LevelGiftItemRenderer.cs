using System.Collections;

namespace Sixfold;

/// <summary>One gift: a row with "round", its title, the "rewardList" and the "flag".</summary>
[ForScripts]
public class LevelGiftItemRenderer : RewardRow
{
    protected override string GetEvent => "clickReward";

    protected override void CommitData()
    {
        if (Data is ASObject row)
            Show((string)row["round"]!, (IList)row["rewardList"]!, row.Int("flag") switch { 1 => 2, 2 => 1, _ => 0 });
    }
}
