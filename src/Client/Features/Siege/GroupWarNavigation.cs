namespace Sixfold;

/// <summary>What can be read beside the fights. Buttons are named after what they open.</summary>
public sealed class GroupWarNavigation : Component
{
    public void OnOpen(SceneObject button) => SiegePopup.Open<SiegePopup>(this, button.Name);

    /// <summary>It fills the screen.</summary>
    public void OnRecord() => SiegePopup.Open<GroupWarRecord>(this, "GroupWarRecord")?.Object.Position = Vector2.Zero;
}
