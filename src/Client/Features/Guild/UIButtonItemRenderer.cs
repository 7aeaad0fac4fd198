/*
 * Shows a menu entry's name and sends its ctype with CLICK when pressed. Whoever builds the button
 * must set both public fields before OnStart, which uses them.
 */
namespace Sixfold;

/// <summary>A button of a menu, made from its record.</summary>
[ForScripts]
public sealed class UIButtonItemRenderer : Cell<ManageButtonValue>
{
    public const string CLICK = "Click_manage_button";

    public Button button = null!;
    public Label buttonName = null!;

    protected override void OnStart()
    {
        button.Clicked.Add(Press);
        base.OnStart();
    }

    protected override void Show(ManageButtonValue entry) => buttonName.Text = entry.name;

    void Press() => eventHandler?.Invoke(CLICK, Record?.ctype);
}
