/*
 * Makes tabs of the "ToggleTab" shape through the inherited Make; both ways of making one
 * overwrite the same static field, so it holds only the latest result.
 */
namespace Sixfold;

/// <summary>A tab at the top of a screen.</summary>
[ForScripts]
public class ToggleTabController : TabController
{
    /// <summary>The tab made last.</summary>
    public static Toggle? mInstance;

    protected override string NormalPicture => "botton6";

    protected override string SelectedPicture => "botton5";

    public static Toggle? Show(SceneObject parent, object? data, int index, int group, int width, int height) =>
        mInstance = Make<ToggleTabController>(new TabShape("ToggleTab", parent, data, group, width, height)
        {
            Name = "ToggleTab" + index,
        });

    /// <summary>
    /// Sets a font size but, unlike Show, no name: it takes no index that could tell the tabs of a
    /// group apart.
    /// </summary>
    public static Toggle? Show2(SceneObject parent, object? data, int group, int width, int height, int fontSize) =>
        mInstance = Make<ToggleTabController>(new TabShape("ToggleTab", parent, data, group, width, height)
        {
            FontSize = fontSize,
        });
}
