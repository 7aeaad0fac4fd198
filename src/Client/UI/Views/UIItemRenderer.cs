namespace Sixfold;

/// <summary>A cell of a list.</summary>
[ForScripts]
public class UIItemRenderer : UIScriptBehaviour
{
    /// <summary>Given by the list that owns the cell; hears what the player does with it.</summary>
    public TypeEventHandler? eventHandler;
}
