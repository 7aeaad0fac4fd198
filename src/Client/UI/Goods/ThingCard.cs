/*
 * Loads frame and body as textures by path and sets the grade mark and the stars, all from the
 * three values that a derived card passes to `Show`.
 */
namespace Sixfold;

/// <summary>A thing as a card: its picture in its frame, grade and stars.</summary>
[ForScripts]
public abstract class ThingCard : UIScriptBehaviour
{
    [Child("Frame")] Picture mFrame;
    [Child("Body")] Picture mBody;
    [Child("Qualification")] Sprite mQualification;
    [Child("Stars")] Grid mStars;

    protected void Show(string picture, int quality, int grade)
    {
        mFrame.Image = AssetManager.Instace.LoadTexture(AssetURI.GetCardFramePath($"item_{quality}"));
        mBody.Image = AssetManager.Instace.LoadTexture(picture);
        mQualification.Picture = $"qualification_{grade}";
        mQualification.UseNaturalSize();
        // Quality 3 leaves the first three children on and turns the others off, so the template's
        // number of stars is the upper limit.
        var place = 0;
        foreach (var star in mStars.Object.Children)
            star.Active = place++ < quality;
        mStars.Place();
    }
}
