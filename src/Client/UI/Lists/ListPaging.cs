namespace Sixfold;

/// <summary>Lists that load page by page, with a last row that asks for more.</summary>
static class ListPaging
{
    const float strength = 8;

    /// <summary>
    /// A list that got more rows begins at its first one again. This goes on to the last row that was read before, or as far as there are rows.
    /// </summary>
    /// <param name="before">Rows that were shown when more were asked for; 0 when none were.</param>
    public static void GoOn(UIListContent list, Panel window, int before)
    {
        var count = list.DataProvider?.Count ?? 0;
        if (before == 0 || count <= before)
            return;
        var (length, read, height) = (list.itemSize * count, list.itemSize * (before - 2), window.Clip!.Value.Size.Y);
        var move = length - read > height ? read : MathF.Max(0, length - height);
        Spring.Begin(window.Object, new Vector2(0, window.Object.Y + move), strength);
    }
}
