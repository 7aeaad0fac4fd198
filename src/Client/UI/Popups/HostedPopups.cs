namespace Sixfold;

/// <summary>Popups that belong to a screen and go with it.</summary>
static class HostedPopups
{
    /// <summary>A new one, in the middle of a screen that hangs from the top edge.</summary>
    public static T? Host<T>(this Component screen, string template, string module) where T : Component
    {
        if (AssetManager.Instace.LoadAtModule(template, module)?.Make(screen.Object) is not { } popup)
            return null;
        popup.Position = new Vector2(0, -Config.RealHeight / 2f);
        PopupManager.BringBeforeOthers(popup);
        return popup.Get<T>();
    }
}
