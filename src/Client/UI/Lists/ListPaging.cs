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
        if (before > 0 && list.DataProvider?.Count > before)
            GoTo(list, window, before - 2);
    }

    /// <summary>Brings a row of a list that has just been filled to the top of its window, or as near as there are rows.</summary>
    public static void GoTo(UIListContent list, Panel window, int row)
    {
        if (SocketManager.IsUnasked)
            return;
        var (length, read, height) = (list.Step * list.DataProvider!.Count, list.Step * row, window.Clip!.Value.Size.Y);
        var move = length - read > height ? read : MathF.Max(0, length - height);
        Spring.Begin(window.Object, new Vector2(0, window.Object.Y + move), strength);
    }
}
