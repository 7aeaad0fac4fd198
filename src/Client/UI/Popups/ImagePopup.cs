namespace Sixfold;

/// <summary>Shows one picture of the folder "Image", such as the greeting after login.</summary>
[OnTemplate("Controls/ImagePopup")]
public sealed class ImagePopup : UIAutoCommitBehaviour
{
    /// <summary>Of the close button, from both edges of the picture.</summary>
    const int inset = 35;

    static ImagePopup? mInstance;

    [Child("Image")] Picture? mImage;
    [Child("Close")] Button? mCloseButton;

    public string ImageName { get; set; } = "";

    /// <summary>Hears of the closing.</summary>
    public TypeEventHandler? Handler { get; set; }

    public static void Show(string imageName = "", TypeEventHandler? handler = null)
    {
        if (mInstance == null)
        {
            if (AssetManager.Instace.LoadAtControls("ImagePopup")?.Make() is not { } made)
                return;
            mInstance = made.Get<ImagePopup>()!;
            mInstance.Open();
        }

        mInstance!.Handler = handler;
        mInstance.ImageName = imageName;
        mInstance.InvalidNow();
    }

    /// <summary>Editions that hide newer entries make it without showing it.</summary>
    public void Open()
    {
        if (!Config.IsHideNewModules)
            PopupManager.AddPopup(Object, true, true);
    }

    public void OnClickClose()
    {
        AudioManager.PlayButtonSound();
        Close();
    }

    public void Close()
    {
        var handler = Handler;
        Handler = null;
        mInstance = null;
        PopupManager.RemovePopup(Object);
        handler?.Invoke("", null);
    }

    protected override void OnStart()
    {
        mCloseButton?.Clicked.Add(_ => OnClickClose());
        base.OnStart();
    }

    protected override void CommitData()
    {
        if (mImage is null)
            return;
        mImage.Image = AssetManager.Instace.LoadTexture(AssetURI.GetSpritePath("Image", ImageName));
        var corner = new Vector2((int)mImage.Size.X / 2, (int)mImage.Size.Y / 2) - new Vector2(inset);
        mCloseButton?.Object.Position = mImage.Object.Position + corner;
    }
}
