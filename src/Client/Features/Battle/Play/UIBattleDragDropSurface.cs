namespace Sixfold;

/// <summary>The place of one slot while own cards can be dragged.</summary>
[ForScripts]
[OnTemplate("Battle/BattleDragDropSurface")]
public sealed class UIBattleDragDropSurface : Component
{
    /// <summary>The card that stood here when the dragging began.</summary>
    public SceneObject? itemRenderer;
    public int position;

    /// <summary>Of cards that stand here.</summary>
    public int depth;
}
