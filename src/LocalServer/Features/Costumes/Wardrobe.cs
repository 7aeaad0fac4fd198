/*
 * Puts the lord's costume on and off, strengthens single costumes, and raises the collection entry
 * of a costume once owned. A costume is worn when its hpos is above 0, and Wear keeps that to one
 * at a time. Strengthen works on the level of an owned piece, while Raise works on a separate
 * entry in DressCollect, found by the costume's table id.
 */
namespace Sixfold.LocalServer.Features;

/// <summary>The costume that the player's own hero wears, and what makes costumes better.</summary>
[Needs(ModuleName.Dress)]
static class Wardrobe
{
    const int Lord = 1;
    const int Owned = 1;

    /// <summary>The lord in the costume that he wears; none in his own clothes.</summary>
    public static XmlHero? FigureOf(Tables tables, Things things) =>
        things.Dresses.Find(static dress => dress.hpos > 0) is { } worn && tables.Find<XmlDress>(worn.item_id) is { } row ? tables.Find<XmlHero>(DressRules.FigureOf(row)) : null;

    [Answers(3, 10)]
    static object Wear(Player player, int etid)
    {
        var dress = player.Own<EquipDressValue>(etid);
        // Looked up before anything changes, because the costume takes over the lord's place in
        // the line-up; without a place there is no value to give it.
        var lord = player.Things.Heroes.Find(static hero => hero is { is_on: Lord, hpos: > 0 }) ?? throw new Refusal("主角没有上阵");
        // The costume itself is left out, so putting on what is already worn neither clears it nor
        // lists it twice. The list holds the same objects, so the answer shows them with hpos 0.
        var before = player.Things.Dresses.FindAll(other => other.hpos > 0 && other != dress);
        before.ForEach(static other => other.hpos = 0);
        dress.hpos = lord.hpos;
        return new { dressList = before.Append(dress) };
    }

    [Answers(3, 11)]
    static object TakeOff(Player player, int etid)
    {
        var dress = player.Own<EquipDressValue>(etid);
        dress.hpos = 0;
        return new { dressList = new[] { dress } };
    }

    [Answers(3, 22)]
    static object Strengthen(Player player, int etid)
    {
        var dress = player.Own<EquipDressValue>(etid);
        // No next level means no price, and the refusal is thrown before the payment is called.
        player.Pay(DressRules.NextLevel(player.World.Tables, dress) ?? throw new Refusal("已经是最高等级"));
        dress.level++;
        return new { dressList = new[] { dress } };
    }

    /// <summary>What a costume that was once owned gives to everybody in the line-up.</summary>
    [Answers(36, 12)]
    static void Raise(Player player, int itemid)
    {
        var row = player.World.Tables.Get<XmlDress>(itemid);
        if (!player.HasOwned(ResourceType.DressBid, itemid))
            throw new Refusal("还没有得到过这件皮肤");
        var entry = player.Things.DressCollect.Find(entry => entry.id == itemid);
        // Without an entry the level comparison is with null and thus false, so a costume raised
        // for the first time passes.
        if (row.if_canup != 1 || entry?.level >= row.level_attribute)
            throw new Refusal("该皮肤已升至满级");
        player.Pay(row.cost_attribute);
        // The new entry is also assigned to the variable, so that the increment below serves first
        // and later raises alike.
        if (entry is null)
            player.Things.DressCollect.Add(entry = new CollectInfoVO { id = itemid, activate = Owned, buff = "", type = "" });
        entry.level++;
    }
}
