namespace Sixfold;

/// <summary>What can be read beside the fights. Buttons are named after the popups that they open.</summary>
public sealed class GroupWarNavigation : Component
{
    public void OnOpen(SceneObject button) => this.Host<Component>(button.Name, ModuleName.GroupWar);
}
