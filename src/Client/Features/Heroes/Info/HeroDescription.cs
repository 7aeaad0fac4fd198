namespace Sixfold;

/// <summary>What people tell of a hero.</summary>
[ForScripts]
public sealed class HeroDescription : Component
{
    public Label desc;
    public UIAutoSize autoSize;

    public void SetDesc(string text)
    {
        desc.Text = text;
        autoSize.Resize();
    }
}
