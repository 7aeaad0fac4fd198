namespace Sixfold;

/// <summary>The screens of the campaign carry its popups themselves.</summary>
static class Hosting
{
    public static T? Host<T>(this Component screen, string template) where T : Component => screen.Host<T>(template, ModuleName.Dungeon);
}
