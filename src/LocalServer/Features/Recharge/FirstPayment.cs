/*
 * Shows the first payment's gifts, which VipRank.Rise takes from the same row.
 */
namespace Sixfold.LocalServer.Features;

static class FirstPayment
{
    [Answers(24, 11)]
    static object Show(Player player) => new { reward = Goods.Read(player.World.Tables.Get<XmlVipLevel>(0).rewards_desc) };
}
