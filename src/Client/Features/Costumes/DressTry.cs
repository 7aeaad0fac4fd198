namespace Sixfold;

/// <summary>The player's own hero in a costume of the house.</summary>
[ForScripts]
[OnTemplate("Dress/DressTry")]
public sealed class DressTry : SinglePopup<DressTry>
{
    [Child("Image")] Picture mImage;
    [Child("Name")] Label mName;
    [Child("Words")] Label mWords;

    XmlDress mDress;

    public static void Show(XmlDress dress)
    {
        if (OpenOne() is not { } popup)
            return;
        popup.mDress = dress;
        popup.InvalidNow();
    }

    /// <summary>Without a costume, or with one that nobody has drawn, he stands there as he is.</summary>
    internal static void ShowFigure(Picture place, XmlDress? dress)
    {
        var figure = (dress is null ? null : XmlModel.Get<XmlHero>(DressRules.FigureOf(dress))) ?? XmlModel.Get<XmlHero>(GlobalModel.GetUser().hero_id);
        if (figure is not null)
            place.Image = AssetManager.Instace.LoadTexture(AssetURI.GetHeroPath(figure.body_img));
    }

    public void OnClose()
    {
        AudioManager.PlayButtonSound();
        Close();
    }

    protected override void CommitData()
    {
        ShowFigure(mImage, mDress);
        mName.WriteName(mDress.name, mDress.quality);
        mWords.Text = mDress.info;
    }
}
