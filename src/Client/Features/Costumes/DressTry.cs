namespace Sixfold;

/// <summary>The player's own hero in a costume of the house.</summary>
[ForScripts]
[OnTemplate("Dress/DressTry")]
public sealed class DressTry : AboutDress<DressTry>
{
    [Child("Image")] Picture mImage;
    [Child("Words")] Label mWords;

    protected override void CommitData()
    {
        base.CommitData();
        mImage.Image = HeroFigure.OfLord(Dress);
        mWords.Text = Dress.info;
    }
}
