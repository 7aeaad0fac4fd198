namespace Sixfold;

/// <summary>Shows one picture of the folder "Image", such as the greeting after login.</summary>
[OnTemplate("Controls/ImagePopup")]
public sealed class ImagePopup : SinglePopup<ImagePopup>
{
    /// <summary>Of the close button, from both edges of the picture.</summary>
    const int inset = 35;

    [Child("Image")] Picture mImage;
    [Child("Close")] Button mCloseButton;

    public string ImageName { get; set; } = "";

    /// <summary>Hears of the closing.</summary>
    public TypeEventHandler? Handler { get; set; }

    public static void Show(string imageName = "", TypeEventHandler? handler = null)
    {
        if (OpenOne() is not { } popup)
            return;
        popup.Handler = handler;
        popup.ImageName = imageName;
        popup.InvalidNow();
    }

    /// <summary>Editions that hide newer entries make it without showing it.</summary>
    public override void Open(SceneObject? parent = null)
    {
        if (Config.IsHideNewModules)
            Object.Active = false;
        else
            base.Open(parent);
    }

    public void OnClickClose() => Close();

    protected override void OnClosed() => Handler?.Invoke("", null);

    protected override void CommitData()
    {
        mImage.Image = AssetManager.Instace.LoadTexture(AssetURI.GetSpritePath("Image", ImageName));
        var corner = new Vector2((int)mImage.Width / 2, (int)mImage.Height / 2) - new Vector2(inset);
        mCloseButton.Object.Position = mImage.Object.Position + corner;
    }
}
