namespace Sixfold.Engine;

/// <summary>What fills the window's pixels.</summary>
interface IWindowSurface : IDisposable
{
    /// <summary>Shows the stage's present picture.</summary>
    /// <param name="width">Of the window in pixels, as its height.</param>
    /// <param name="isNew">Whether what was shown before may be lost.</param>
    void Show(Stage stage, int width, int height, bool isNew);
}
