namespace Sixfold;

/// <summary>Shows a single picture until it is closed.</summary>
[ForScripts]
[OnTemplate("Controls/ImagePopup")]
public sealed class ImagePopup : UIAutoCommitBehaviour
{
    /// <summary>From the picture's edges to the middle of the button that closes it.</summary>
    const int Inside = 35;

    static ImagePopup? mInstance;

    [Child("Image")] Picture? mImage;
    [Child("Close")] Button? mCloseButton;

    public TypeEventHandler? Handler { get; set; }

    public string ImageName { get; set; } = "";

    /// <param name="imageName">A file of the folder Sprite/Image.</param>
    /// <param name="handler">Told when the player closes it.</param>
    public static void Show(string imageName = "", TypeEventHandler? handler = null)
    {
        if (Config.IsHideNewModules)
            return;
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

    public void Open() => PopupManager.AddPopup(Object, true, true);

    public void OnClickClose()
    {
        AudioManager.PlayButtonSound();
        Close();
    }

    /// <summary>The handler comes last, since it may open the next one.</summary>
    public void Close()
    {
        var closed = Handler;
        Handler = null;
        mInstance = null;
        PopupManager.RemovePopup(Object);
        closed?.Invoke("", null);
    }

    protected override void OnStart()
    {
        mCloseButton?.Clicked.Add(OnClickClose);
        base.OnStart();
    }

    protected override void CommitData()
    {
        if (mImage is null)
            return;
        mImage.Image = AssetManager.Instace.LoadResources<Image>("Sprite/Image/" + ImageName);
        var corner = new Vector2(MathF.Floor(mImage.Size.X / 2), MathF.Floor(mImage.Size.Y / 2)) - new Vector2(Inside);
        mCloseButton?.Object.Position = mImage.Object.Position + corner;
    }
}
