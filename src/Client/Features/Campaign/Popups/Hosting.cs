namespace Sixfold;

/// <summary>The campaign's popups, which several screens show.</summary>
static class Hosting
{
    /// <summary>A new one, in the middle of a screen that hangs from the top edge; it goes with that screen.</summary>
    public static T? Host<T>(this Component screen, string template) where T : Component => screen.Host<T>(template, ModuleName.Dungeon);
}
