namespace Sixfold.Engine;

/// <summary>The picture has one size whatever the window's: resizing scales it as a whole.</summary>
public static class Screen
{
    public const int Width = 640;
    public const int Height = 1138;
}
