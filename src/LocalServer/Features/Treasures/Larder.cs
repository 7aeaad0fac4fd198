namespace Sixfold.LocalServer.Features;

/// <summary>Food for treasures lies in stacks. Players have some that came one by one, from before it did.</summary>
static class Larder
{
    [AtEntry]
    static void Tidy(Player player)
    {
        var treasures = player.Things.Treasures;
        foreach (var same in treasures.Where(static treasure => treasure.hpos == 0).GroupBy(static treasure => treasure.item_id).ToList())
        {
            var most = player.World.Tables.Find<XmlItemTreasure>(same.Key)?.max_stack ?? 1;
            var (rows, left) = (same.ToList(), same.Sum(static treasure => treasure.num));
            if (most <= 1 || rows.Count <= (left + most - 1) / most)
                continue;
            foreach (var row in rows)
            {
                row.num = Math.Min(left, most);
                left -= row.num;
            }

            treasures.RemoveAll(row => row.num == 0 && rows.Contains(row));
        }
    }
}
