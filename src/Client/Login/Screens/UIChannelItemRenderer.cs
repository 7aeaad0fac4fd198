/*
 * Draws a server's name, flag and mark, and hands the record to the owner's handler on a click.
 */
namespace Sixfold;

/// <summary>One server in a list.</summary>
[ForScripts]
[OnTemplate("Login/ChannelItemRenderer")]
public class UIChannelItemRenderer : Cell<ChannelValue>
{
    /// <summary>
    /// The parts may be absent; Show skips those that are null.
    /// </summary>
    public SceneObject? normal;
    public SceneObject? select;
    public Label? label;
    public Sprite? sprite;

    protected override void Show(ChannelValue server)
    {
        label?.Text = server.name ?? "";
        normal?.Active = !server.isSelected;
        select?.Active = server.isSelected;
        sprite?.Picture = "flag_" + server.flag;
        sprite?.UseNaturalSize();
    }

    protected override void OnClick() => eventHandler?.Invoke("Selected", Record);
}
