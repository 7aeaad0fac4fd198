namespace Sixfold.LocalServer.Features;

/// <summary>Using consumables: boxes give what their table row says, others what stands in their preview.</summary>
static class Use
{
    const int MostAtOnce = 50;
    const int GiftOfChoice = 7;

    /// <param name="is_free">A kind of <see cref="LuckyBoxes"/>, of which nothing is owned.</param>
    [Answers(3, 13)]
    static object UseDirect(Player player, int etid = 0, long num = 1, int inkey = 0, int is_free = 0)
    {
        if (is_free > 0)
            return new { list = player.Add(LuckyBoxes.OpenFree(player, is_free)) };
        var named = player.Own<DirectValue>(etid);
        // A key opens the best box that it fits.
        var stack = player.Things.Directs.Where(box => RowOf(box).need_item == named.item_id).MaxBy(box => RowOf(box).quality) ?? named;
        var row = RowOf(stack);
        if (num < 1 || num > (row.minor_type == GiftOfChoice ? stack.num : MostAtOnce))
            throw new Refusal("数量不正确");
        var contents = Contents(row, inkey);
        if (contents.Length == 0)
            throw new Refusal("该物品不能直接使用");
        player.Use(stack, num);
        if (row.need_item > 0)
        {
            player.Pay(ResourceType.DirectBid, row.need_item, Math.Max(row.need_item_num, 1) * num);
            Deeds.Count(player, "boxes", num);
        }

        return new { list = player.Add(contents, num) };

        XmlItemDirect RowOf(DirectValue item) => player.World.Tables.Get<XmlItemDirect>(item.item_id);
    }

    static string Contents(XmlItemDirect row, int choice)
    {
        if (row.minor_type != GiftOfChoice)
            return row.use_box.Length > 0 ? row.use_box : row.preview;
        var choices = row.preview.Split('|');
        return choice >= 0 && choice < choices.Length ? choices[choice] : throw new Refusal("请选择奖励");
    }
}
