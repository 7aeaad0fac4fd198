/*
 * Makes tabs of the "ToggleTabSmall" shape with their own two pictures, and keeps the latest in a
 * static field separate from that of ToggleTabController.
 */
namespace Sixfold;

/// <summary>The smaller tab.</summary>
[ForScripts]
public class ToggleTabControllerTwo : TabController
{
    /// <summary>The tab made last.</summary>
    public static Toggle? mInstance;

    protected override string NormalPicture => "biaoqianlan";

    protected override string SelectedPicture => "biaoqianlanxuanzhongzhuangtai";

    /// <summary>
    /// The index goes only into the name: 3 gives "ToggleTabSmall3".
    /// </summary>
    public static Toggle? Show(SceneObject parent, object? data, int index, int group, int width, int height, int fontSize) =>
        mInstance = Make<ToggleTabControllerTwo>(new TabShape("ToggleTabSmall", parent, data, group, width, height)
        {
            Name = "ToggleTabSmall" + index,
            FontSize = fontSize,
            SelectedGrowth = 5,
        });
}
