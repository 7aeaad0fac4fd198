namespace Sixfold;

/// <summary>The opening: moving pictures with a line below them, and the title.</summary>
[ForScripts]
public sealed class GuideAnimation : UIScriptBehaviour
{
    const float longest = 12;
    const float changing = 0.8f;
    const string title = "guide3";

    static readonly Vector2 near = new(1.12f);

    [Child("Picture")] Sprite mPicture;
    [Child("Picture")] UIAnimation mFrames;
    [Child("Label")] Label mSubtitle;
    [Child("Strip")] SceneObject mStrip;
    [Child("Text1")] SceneObject mFirst;
    [Child("Text2")] SceneObject mSecond;

    /// <summary>Plays the pictures of that atlas, which comes slowly nearer.</summary>
    public void Show(string name)
    {
        Object.Active = true;
        mPicture.Atlas = Find(name);
        mFrames.RebuildSpriteList();
        mFrames.ResetToBeginning();
        Fade.Begin(mPicture.Object, changing, 1, from: 0);
        Grow.Begin(mPicture.Object, longest, near, from: Vector2.One).Rate = 30;
    }

    public void ShowSubtitle(string text)
    {
        mSubtitle.Text = text;
        mSubtitle.Object.Active = mStrip.Active = text.Length > 0;
    }

    public void HideSubtitle() => ShowSubtitle("");

    static Atlas? Find(string name) => AssetManager.Instace.LoadUIAtlas(AssetURI.GetAnimationPath(ModuleName.Guide, name) + AssetURI.TemplateEnding);

    /// <summary>The heroes step out of the dark, and the two halves of the title strike like a gong.</summary>
    public void ShowText() => Fade.Begin(mPicture.Object, 1, 0).Ended.AddOnce(() =>
    {
        mFrames.Pause();
        mPicture.Atlas = Find(title);
        mPicture.Picture = "hero";
        Fade.Begin(mPicture.Object, 1, 1).Ended.AddOnce(() => Strike(mFirst, () => Strike(mSecond, null)));
    });

    public void Hide(Action callback) => Fade.Begin(Object, 0.5f, 0).Ended.AddOnce(() =>
    {
        Object.Destroy();
        callback();
    });

    static void Strike(SceneObject text, Action? then)
    {
        AudioManager.GetInstance().PlaySound("wujiangchuxian");
        text.Active = true;
        Grow.Begin(text, 0.2f, Vector2.One, from: new Vector2(2.4f)).Ended.AddOnce(() => then?.Invoke());
    }
}
