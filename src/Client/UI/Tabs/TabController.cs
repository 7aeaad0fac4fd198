/*
 * Makes tabs from shared templates and keeps their captions and pictures. Make copies the
 * template, sets the toggle's group, gives the controller its width and caption and sizes the
 * parts; OnStart finds the labels and sprites by name, and CommitData writes the caption. Derived
 * classes name the two pictures, which ShowPictures puts on the sprites.
 */
namespace Sixfold;

/// <summary>What the two tabs share: a toggle of a group with a caption and a background for each state, and a red dot named "Flag".</summary>
[ForScripts]
public abstract class TabController : UIScriptBehaviour
{
    protected Label? mLblNormal;
    protected Label? mLblSelect;
    protected Sprite? mSprNormal;
    protected Sprite? mSprSelect;
    protected int mLabelWidth;
    protected bool mIsEnable = true;

    protected abstract string NormalPicture { get; }

    protected abstract string SelectedPicture { get; }

    public int labelWidth
    {
        get => mLabelWidth;
        set => mLabelWidth = value;
    }

    /// <summary>One that is not enabled looks the same selected or not.</summary>
    public bool isEnable
    {
        // May be set before OnStart: ShowPictures does nothing while the sprites are missing, and
        // OnStart calls it again with the value kept here.
        set
        {
            mIsEnable = value;
            ShowPictures();
        }
    }

    protected override void OnStart()
    {
        mLblNormal = Object.Find<Label>("LabelNormal");
        mLblSelect = Object.Find<Label>("LabelSelect");
        mSprNormal = Object.Find<Sprite>("SpriteNormal");
        mSprSelect = Object.Find<Sprite>("SpriteSelect");
        // Takes away the template's own text, so that it isn't seen before a caption is written.
        if (mLblNormal is not null)
            mLblNormal.Text = "";
        if (mLblSelect is not null)
            mLblSelect.Text = "";
        ShowPictures();
        base.OnStart();
    }

    protected override void CommitData()
    {
        // Both labels are needed: when the template lacks one, the other stays empty too.
        if (Data is not string caption || mLblNormal == null || mLblSelect == null)
            return;
        // Leaves 10 of the tab's width free, so a tab of 100 has labels of 90.
        mLblNormal!.Width = mLabelWidth - 10;
        mLblSelect!.Width = mLblNormal.Width;
        mLblNormal.Text = caption;
        mLblSelect.Text = caption;
    }

    /// <summary>Makes a tab of a shared template; none when it is missing.</summary>
    private protected static Toggle? Make<T>(TabShape shape) where T : TabController
    {
        // A missing template is logged and gives null, so the caller has to expect no toggle.
        if (AssetManager.Instace.LoadAtControls(shape.Template) is not { } template)
        {
            Logger.LogError($"The tab template {shape.Template} is missing");
            return null;
        }

        var tab = template.Make(shape.Parent, shape.Name);
        tab.Position = Vector2.Zero;
        var toggle = tab.Get<Toggle>()!;
        toggle.Group = shape.Group;
        var controller = tab.Get<T>()!;
        // The width goes before the caption, because CommitData takes the label width from it.
        controller.labelWidth = shape.Width;
        controller.Data = shape.Caption;
        tab.Get<Widget>()?.Size = new Vector2(shape.Width, shape.Height);
        Resize(tab.Find<Sprite>("SpriteNormal"), shape.Width, shape.Height);
        // Height 40 with a growth of 6 makes the selected sprite 46 high, while the tab itself and
        // the normal sprite stay at 40.
        Resize(tab.Find<Sprite>("SpriteSelect"), shape.Width, shape.Height + shape.SelectedGrowth);
        // Without a FontSize the labels keep the size from the template.
        foreach (var name in (ReadOnlySpan<string>)["LabelNormal", "LabelSelect"])
            if (shape.FontSize is { } size && tab.Find<Label>(name) is { } label)
                label.FontSize = size;
        RedDot.Prepare(tab);
        return toggle;
    }

    static void Resize(Sprite? sprite, int width, int height)
    {
        if (sprite is not null)
            sprite.Size = new Vector2(width, height);
    }

    void ShowPictures()
    {
        if (mSprNormal == null || mSprSelect == null)
            return;
        mSprNormal!.Picture = NormalPicture;
        // A tab that is not enabled gets the normal picture on both sprites, so selecting it
        // changes nothing in its background.
        mSprSelect!.Picture = mIsEnable ? SelectedPicture : NormalPicture;
    }
}

/// <summary>How a tab is to be made.</summary>
sealed record TabShape(string Template, SceneObject Parent, object? Caption, int Group, int Width, int Height)
{
    /// <summary>None keeps the name that the copy got.</summary>
    public string? Name { get; init; }

    public int? FontSize { get; init; }

    /// <summary>
    /// Added to the height of the selected sprite, not to its width; 0 unless set.
    /// </summary>
    public int SelectedGrowth { get; init; }
}
