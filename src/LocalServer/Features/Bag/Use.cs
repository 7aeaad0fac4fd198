/*
 * Opens consumables and adds their contents to the player's things. UseDirect picks the stack,
 * checks the number and contents, takes the boxes and any keys, and leaves the giving to Open,
 * which adds the preview and draws from use_box. A free box goes straight to Open.
 */
namespace Sixfold.LocalServer.Features;

/// <summary>Using consumables: they give what stands in their preview, and some boxes one more thing by chance.</summary>
static class Use
{
    const int MostAtOnce = 50;
    const int GiftOfChoice = 7;

    /// <param name="is_free">A kind of <see cref="LuckyBoxes"/>, of which nothing is owned.</param>
    [Answers(3, 13)]
    static object UseDirect(Player player, int etid = 0, long num = 1, int inkey = 0, int is_free = 0)
    {
        if (is_free > 0)
            return new { list = Open(player, LuckyBoxes.TakeFree(player, is_free)) };
        var named = player.Own<DirectValue>(etid);
        // A key opens the best box that it fits.
        var stack = player.Things.Directs.Where(box => RowOf(box).need_item == named.item_id).MaxBy(box => RowOf(box).quality) ?? named;
        var row = RowOf(stack);
        // Gifts of choice are limited by the stack alone, others by MostAtOnce, whatever the stack
        // holds.
        if (num < 1 || num > (row.minor_type == GiftOfChoice ? stack.num : MostAtOnce))
            throw new Refusal("数量不正确");
        // Settled before anything is used, so a bad choice or an empty preview costs nothing.
        var contents = Contents(row, inkey);
        if (contents.Length == 0)
            throw new Refusal("该物品不能直接使用");
        player.Use(stack, num);
        if (row.need_item > 0)
        {
            // A need_item_num of 0 counts as 1. Three boxes that need 2 keys each take 6.
            player.Pay(ResourceType.DirectBid, row.need_item, Math.Max(row.need_item_num, 1) * num);
            Deeds.Count(player, "boxes", num);
        }

        return new { list = Open(player, row, contents, num) };

        XmlItemDirect RowOf(DirectValue item) => player.World.Tables.Get<XmlItemDirect>(item.item_id);
    }

    static List<ResourceValue> Open(Player player, XmlItemDirect box) => Open(player, box, box.preview, 1);

    static List<ResourceValue> Open(Player player, XmlItemDirect row, string contents, long num)
    {
        var found = player.Add(contents, num);
        // Draws once for each box and adds equal results together: five boxes might give one thing
        // three times and another twice.
        if (row.use_box.Split('|', StringSplitOptions.RemoveEmptyEntries) is { Length: > 0 } chances)
            foreach (var (thing, boxes) in Enumerable.Range(0, (int)num).Select(_ => player.World.Pick(chances)).CountBy(static thing => thing))
                found.AddRange(player.Add(thing, boxes));
        return found;
    }

    static string Contents(XmlItemDirect row, int choice)
    {
        if (row.minor_type != GiftOfChoice)
            return row.preview;
        // The choice counts from 0, so inkey 1 takes the second part of the preview.
        var choices = row.preview.Split('|');
        return choice >= 0 && choice < choices.Length ? choices[choice] : throw new Refusal("请选择奖励");
    }
}
