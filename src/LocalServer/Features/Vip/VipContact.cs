using System.Text.Json;

namespace Sixfold.LocalServer.Features;

/// <summary>A woman in town who looks after the best customers, and has a present for those who make friends with her.</summary>
static class VipContact
{
    /// <summary>VIP level of those who hear of her.</summary>
    const int Invited = 4;

    /// <summary>In money, for who wants to know her.</summary>
    const int Price = 1000;

    const int PointsForMoney = 10;
    const string Present = "6,12130,3|6,12071,60|9,99901,500000";

    public sealed class State
    {
        public bool IsWelcomed;
    }

    [Posted("/api/loginmsg/getGvipMessage.php")]
    static string Tell(World world) => JsonSerializer.Serialize(new
    {
        money = $"{Price}", wx = Host(world).Name, message = "有事在聊天里喊一声，灯亮着人就在。", imageid = world.Tables.Get<XmlHero>(Host(world).Hero).body_img,
        content = "城里人头最熟的姑娘，肯替熟客跑腿。\n路怎么走、钱怎么花，都可以问。",
    });

    [AtEntry]
    public static void Invite(Player player)
    {
        player.Mark(Marks.VipOnly, player.User.vip_lv >= Invited ? 1 : 0, ModuleName.VipOnly);
        Welcome(player);
    }

    /// <summary>Whoever may know her and is her friend finds the present in the reward center, once.</summary>
    public static void Welcome(Player player)
    {
        var state = player.Part<State>();
        if (state.IsWelcomed || player.User.vip_point < Price * PointsForMoney || !Friends.IsFriend(player, Host(player.World).Id))
            return;
        state.IsWelcomed = true;
        RewardCenter.Give(player, "神秘大礼包", $"{Host(player.World).Name}：加了好友就是自己人，这份礼物请收好。", Present);
    }

    /// <summary>She makes friends with whoever asks. Women have odd numbers.</summary>
    static Person Host(World world) => world.People.Where(static person => person.IsFriendly && person.Hero % 2 == 1).MaxBy(static person => person.Vip)!;
}
