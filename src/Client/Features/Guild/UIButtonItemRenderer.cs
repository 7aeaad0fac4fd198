namespace Sixfold;

/// <summary>A button of a menu, made from its record.</summary>
[ForScripts]
public sealed class UIButtonItemRenderer : UIItemRenderer
{
    public const string CLICK = "Click_manage_button";

    public Button button = null!;
    public Label buttonName = null!;

    protected override void OnStart()
    {
        button.Clicked.Add(Press);
        base.OnStart();
    }

    protected override void CommitData() => buttonName.Text = (mData as ManageButtonValue)?.name ?? "";

    void Press() => eventHandler?.Invoke(CLICK, (mData as ManageButtonValue)?.ctype);
}
