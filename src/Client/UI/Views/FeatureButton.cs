namespace Sixfold;

/// <summary>A button that leads to a feature. As long as the player hasn't come far enough it is dim and shows from which level on it opens.</summary>
[ForScripts]
public sealed class FeatureButton : Component
{
    /// <summary>The feature's name among the conditions.</summary>
    public string feature = "";

    /// <summary>Picture of the open button.</summary>
    public string picture = "";

    /// <summary>The dim one; without a name of its own it has "_D" behind the other's.</summary>
    public string? closedPicture;

    [Child("OpenFlag")] SceneObject mLock;
    [Child("Number")] NumberSprite mLevel;
    [Child("Shine", Optional = true)] SceneObject? mShine;

    Button mButton;

    public Handlers<Button> Clicked => mButton.Clicked;

    protected override void OnCreated() => mButton = Object.Get<Button>()!;

    protected override void OnStart() => this.Hear<LevelReached>(_ => Refresh());

    protected override void OnShown() => Refresh();

    public void Refresh()
    {
        var isClosed = FeatureLock.Show(feature, mLock, mLevel);
        mButton.Normal = isClosed ? closedPicture ?? picture + "_D" : picture;
        mShine?.Active = !isClosed;
    }
}
