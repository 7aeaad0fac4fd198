namespace Sixfold;

/// <summary>The screens of the campaign carry their popups themselves.</summary>
static class Hosting
{
    /// <summary>In the middle of a screen that hangs from its top edge.</summary>
    public static T? Host<T>(this Component screen, string template) where T : Component
    {
        if (AssetManager.Instace.LoadAtModule(template, ModuleName.Dungeon)?.Make(screen.Object) is not { } popup)
            return null;
        popup.Position = new Vector2(0, -Config.RealHeight / 2f);
        return popup.Get<T>();
    }
}
