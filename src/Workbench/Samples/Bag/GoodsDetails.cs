/*
 * Shows the popups that describe a single thing, for values made up on the spot, so no player has
 * to own them. Direct and Alert load the tables before they show their popup, because the values
 * carry little more than an id and a count.
 */
namespace Sixfold.Workbench.Samples;

static class GoodsDetails
{
    [Sample("Controls/DirectPopup", "consumable")]
    static void Consumable(ClientHost host) => Direct(host, new DirectValue { item_id = 12301, num = 1 });

    /// <summary>
    /// Ten digits, close to the largest 32-bit number, show how the popup copes with long amounts.
    /// </summary>
    [Sample("Controls/DirectPopup", "resource")]
    static void Resource(ClientHost host) => Direct(host, new ResourceValue { id = 99902, num = 2_000_000_000 });

    [Sample("Controls/DirectPopup", "choice of 4")]
    static void Choice(ClientHost host) => Direct(host, new DirectValue { item_id = 12304, num = 3 });

    [Sample("Controls/DirectPopup", "choice of 9")]
    static void LongChoice(ClientHost host)
    {
        // Not left to Direct, since the row is changed between loading the tables and showing the
        // popup.
        host.LoadTables();
        var row = XmlModel.Get<XmlItemDirect>(12304)!;
        // The first nine heroes take the place of the row's own choices, written as "7,id,1" and
        // joined by "|".
        row.preview = string.Join('|', XmlModel.GetAll<XmlHero>().Take(9).Select(hero => $"7,{hero.id},1"));
        DirectPopup.Show(new DirectValue { item_id = 12304, num = 99 });
    }

    [Sample("Controls/GoodsAlert", "equipment")]
    static void Equipment(ClientHost host) => Alert(host, new EquipValue { item_id = 21005, num = 1 });

    [Sample("Controls/GoodsAlert", "hero")]
    static void Hero(ClientHost host) => Alert(host, new HeroValue { hero_id = 11008 });

    [Sample("Controls/GoodsAlert", "pieces")]
    static void Pieces(ClientHost host) => Alert(host, new EquipFragmentValue { item_id = 26006, num = 12 });

    static void Direct(ClientHost host, object thing)
    {
        host.LoadTables();
        DirectPopup.Show(thing);
    }

    static void Alert(ClientHost host, object thing)
    {
        host.LoadTables();
        GoodsAlert.Show(thing);
    }
}
