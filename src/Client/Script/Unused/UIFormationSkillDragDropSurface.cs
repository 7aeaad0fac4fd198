namespace Sixfold;

/// <summary>A place for one skill.</summary>
public sealed class UIFormationSkillDragDropSurface : Component
{
    public SceneObject itemRenderer;
    public int position;
}
