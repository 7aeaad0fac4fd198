using System.Collections;

namespace Sixfold;

/// <summary>A menu of the guild: a window as high as its buttons.</summary>
static class GuildMenu
{
    /// <summary>What the window needs above and below its buttons.</summary>
    const int frame = 170;

    public static void Fill(Grid buttons, Sprite window, SceneObject head, IList values, Action<string> chosen)
    {
        foreach (var value in values)
            if (AssetManager.Instace.LoadAtModule("ButtonItemRenderer", ModuleName.ArmyGroup)?.Make(buttons.Object).Get<UIButtonItemRenderer>() is { } cell)
            {
                cell.eventHandler = (_, command) => chosen(command as string ?? "");
                cell.Data = value;
            }

        buttons.Place();
        window.Height = frame + (int)(buttons.Cell.Y * ((values.Count + 1) / 2));
        head.Y = window.Height / 2;
    }
}
