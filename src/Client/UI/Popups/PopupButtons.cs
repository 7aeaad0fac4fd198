namespace Sixfold;

/// <summary>The row of buttons at the foot of a popup about a thing.</summary>
static class PopupButtons
{
    const int fewButtons = 3;

    /// <summary>What most players open such a popup for comes first.</summary>
    static readonly string[] byWeight =
    [
        PopupBtnType.Strengthen, PopupBtnType.Replace, PopupBtnType.Relive, PopupBtnType.Forge, PopupBtnType.Refine, PopupBtnType.DropSearch, PopupBtnType.Confirm, PopupBtnType.Back,
    ];

    /// <summary>Replaces the row. The handler hears <see cref="PopupBtnItemRendererController.CLICK"/> with the button's data.</summary>
    /// <param name="types">Names of <see cref="PopupBtnType"/> with "|" between them.</param>
    /// <param name="change">Whether something better could take the thing's place; none when that is nobody's question.</param>
    public static void Fill(Grid row, string types, TypeEventHandler clicked, bool? change = null)
    {
        Util.ClearChild(row.Object);
        var names = types.Split('|');
        row.Cell = row.Cell with { X = names.Length > fewButtons ? 150 : 200 };
        var main = Array.Find(byWeight, names.Contains);
        foreach (var name in names)
        {
            var template = AssetManager.Instace.LoadAtControls(name == main ? "PopupBtnItemRenderer" : "PopupPlainBtnItemRenderer");
            if (template?.Make(row.Object).Get<PopupBtnItemRendererController>() is not { } cell)
                return;
            cell.Object.Scale = new Vector2(names.Length > fewButtons ? 0.76f : 1);
            cell.eventHandler = clicked;
            cell.Data = change is { } isBetterThere ? new ASObject { ["type"] = name, ["change"] = isBetterThere } : new ASObject { ["type"] = name };
        }

        row.Place();
    }

    /// <summary>The name of the button that was pressed; none for other events.</summary>
    public static string? Pressed(string type, object? data) =>
        type == PopupBtnItemRendererController.CLICK && data is ASObject button ? button.GetValueOrDefault("type") as string : null;
}
