/*
 * Shows the player's panel and popup, once with the data as entered and once with extreme values.
 * Exaggerate enters and overwrites the client's user before the view is made, so the view is built
 * from the large values.
 */
namespace Sixfold.Workbench.Samples;

static class PlayerInfo
{
    [Sample("City/User", "own")]
    static void Panel(ClientHost host)
    {
        host.Enter();
        PutPanel(host);
    }

    [Sample("City/User", "long name, huge numbers, level cap")]
    static void FullPanel(ClientHost host)
    {
        Exaggerate(host);
        PutPanel(host);
    }

    [Sample("Controls/UserPopup", "own")]
    static void Popup(ClientHost host)
    {
        host.Enter();
        UserPopup.Show();
    }

    [Sample("Controls/UserPopup", "long name, huge numbers, level cap")]
    static void FullPopup(ClientHost host)
    {
        Exaggerate(host);
        UserPopup.Show();
    }

    static void PutPanel(ClientHost host) => host.Put("City/User").Position = new Vector2(0, Config.RealHeight / 2);

    /// <summary>
    /// Gold stays just below the 32-bit limit of 2,147,483,647, while silver and battle_num go far
    /// beyond it. Orders stand at 1200 of 200, over their own maximum, and endurance is exactly
    /// full at 30 of 30.
    /// </summary>
    static void Exaggerate(ClientHost host)
    {
        host.Enter("断桥不断雪呀");
        var user = GlobalModel.GetUser();
        (user.level, user.gold, user.silver, user.battle_num) = (user.max_level, 2_000_000_000, 98_765_432_100, 123_456_789_012);
        (user.hero_soul, user.seyen, user.vip_lv, user.huid, user.cname, user.family_name) = (2_000_000_000, 2_000_000_000, 18, "8", "1", "天下第一大军团");
        (user.orders, user.orders_max, user.endurace, user.endu_max) = (1200, 200, 30, 30);
    }
}
