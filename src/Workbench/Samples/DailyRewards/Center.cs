/*
 * Shows the reward centre with six stored rewards, or as the player has it. Full gives the rewards
 * on the server and then goes through Empty, which opens the module.
 */
using Sixfold.LocalServer.Features;

namespace Sixfold.Workbench.Samples;

static class Center
{
    [Sample("RewardCenter/RewardCenterModule", "six")]
    static void Full(ClientHost host)
    {
        host.Enter();
        host.Do(static player =>
        {
            // Rewards are triples parted by bars; one name gets five of them, the others two.
            foreach (var name in new[] { "积天红包", "限时神将", "充值反馈", "全服冲刺", "开箱有礼", "抽将有礼" })
                RewardCenter.Give(player, name, $"“{name}”已经结束，您还没有领的奖励都替您收着。", name == "限时神将" ? "7,13005,1|9,99902,5000|6,12071,200|6,12130,5|9,99901,8000000" : "9,99902,100|6,12130,1");
        });
        Empty(host);
    }

    [Sample("RewardCenter/RewardCenterModule", "empty")]
    static void Empty(ClientHost host)
    {
        host.Enter();
        host.OpenModule(ModuleName.RewardCenter);
        host.Run(0.5f);
    }
}
