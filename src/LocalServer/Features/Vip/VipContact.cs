using System.Text.Json;

namespace Sixfold.LocalServer.Features;

/// <summary>Somebody in town who looks after the best customers.</summary>
static class VipContact
{
    /// <summary>VIP level of those who are invited.</summary>
    const int Invited = 6;

    /// <summary>In money: as much as the level takes.</summary>
    const int Price = 1000;

    [Posted("/api/loginmsg/getGvipMessage.php")]
    static string Tell(World world)
    {
        var host = world.People.MaxBy(static person => person.Vip)!;
        return JsonSerializer.Serialize(new
        {
            money = $"{Price}", wx = host.Name, message = "有事在聊天里喊一声，灯亮着人就在。", imageid = world.Tables.Get<XmlHero>(host.Hero).body_img,
            content = "城里最老的主顾，肯替熟客跑腿。\n路怎么走、钱怎么花，都可以问。",
        });
    }

    [AtEntry]
    public static void Invite(Player player) => player.Mark(Marks.VipOnly, player.User.vip_lv >= Invited ? 1 : 0, ModuleName.VipOnly);
}
