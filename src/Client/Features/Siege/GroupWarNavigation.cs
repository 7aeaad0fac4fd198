namespace Sixfold;

/// <summary>What can be read beside the fights. Buttons are named after what they open.</summary>
public sealed class GroupWarNavigation : Component
{
    public void OnOpen(SceneObject button) => this.Host<Component>(button.Name, ModuleName.GroupWar);

    /// <summary>It fills the screen.</summary>
    public void OnRecord() => this.Host<GroupWarRecord>("GroupWarRecord", ModuleName.GroupWar)?.Object.Position = Vector2.Zero;
}
