/*
 * Shows one spoken line and is used again for the next. Show keeps all six values and has them
 * drawn at once by CommitData, which picks the side, fills its figure and name, and lets the sheet
 * grow in. Hide only switches the object off, so the next Show replaces everything.
 */
namespace Sixfold;

/// <summary>Somebody who says a line: his figure at the left or the right, his name, and what he says on a sheet below.</summary>
[ForScripts]
public sealed class GuideTalker : UIAutoCommitBehaviour
{
    const float coming = 0.15f;
    const float shaking = 0.15f;
    const string ink = "[4a190a]";

    [Child("Overlay")] SceneObject mOverlay;
    [Child("LeftBody")] Picture mLeftBody;
    [Child("RightBody")] Picture mRightBody;
    [Child("Background")] Sprite mBackground;
    [Child("LeftName")] Label mLeftName;
    [Child("RightName")] Label mRightName;
    [Child("Description")] Label mDescription;

    string mBody = "";
    string mName = "";
    string mDesc = "";
    int mType;
    bool mShake;
    bool mDark;

    /// <summary>Where he stands.</summary>
    [ForScripts]
    public static class Type
    {
        public const int Left = 1;
        public const int Right = 2;
    }

    public void Show(string body, string name, string desc, int type, bool shake, bool dark)
    {
        Object.Active = true;
        (mBody, mName, mDesc, mType, mShake, mDark) = (body, name, desc, type, shake, dark);
        InvalidNow();
    }

    public void Hide() => Object.Active = false;

    protected override void CommitData()
    {
        // Any type but Left stands at the right.
        var isLeft = mType == Type.Left;
        var (figure, name) = isLeft ? (mLeftBody, mLeftName) : (mRightBody, mRightName);
        mOverlay.Active = mDark;
        mLeftBody.Object.Active = mLeftName.Object.Active = isLeft;
        mRightBody.Object.Active = mRightName.Object.Active = !isLeft;
        // Without a picture's name the figure is emptied, or the speaker before would still stand
        // there.
        figure.Image = mBody.Length > 0 ? AssetManager.Instace.LoadSprite(AssetURI.GetHeroPath(mBody)) : null;
        name.Text = mName;
        mDescription.Text = ColorConfig.FormatText(mDesc, ink);
        mBackground.IsFlipped = !isLeft;
        Grow.Begin(mBackground.Object, coming, Vector2.One, from: new Vector2(0.94f)).Ease = Easing.Out;
        // Only the figure of the chosen side shakes, at once and for 0.15 seconds; with 0.05
        // between jumps that is just a few.
        if (mShake)
            figure.Object.Get<GuideShaker>()?.Shake(0, shaking);
    }
}
