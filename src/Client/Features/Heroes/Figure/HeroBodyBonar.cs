/*
 * Builds a hero's figure under a given parent and plays its motions. Show creates the scene
 * object, adds the skeleton and either loads its joints or hangs a flat picture there instead.
 * CommitData starts the stored motion, so the skeleton must be in place before InvalidNow is
 * called.
 */
using System.Globalization;

namespace Sixfold;

/// <summary>A hero's jointed figure. One that nobody has given joints to stands still.</summary>
public sealed class HeroBodyBonar : UIAutoCommitBehaviour
{
    public const string ATTACK = "atk";
    public const string IDLE = "idle";
    public const string DEAD = "dead";
    public const string HIT = "hit";
    const float scale = 120;

    static HeroBodyBonar? mInstance;

    Skeleton mSkeleton;
    string mAnimation = IDLE;

    /// <summary>The figure made last.</summary>
    public static HeroBodyBonar? Instance => mInstance.Live();

    public int HeroId { get; private set; }

    /// <param name="direction">Where it looks.</param>
    public static HeroBodyBonar? Show(SceneObject parent, int heroid, int direction, int sortingOrder)
    {
        if (XmlModel.Get<XmlHero>(heroid) is not { } row)
            return null;
        // The table's own factor multiplies the common scale: 1.5 gives 180. A factor that cannot
        // be read, or is not above zero, leaves 120.
        var size = float.TryParse(row.model_scale, CultureInfo.InvariantCulture, out var own) && own > 0 ? scale * own : scale;
        var place = new SceneObject("HeroBodyItemRenderer", parent) { Scale = new Vector2(size) };
        var body = mInstance = place.Add<HeroBodyBonar>();
        body.HeroId = heroid;
        body.mSkeleton = place.Add<Skeleton>();
        // Joints are loaded only if the setting allows it and a bundle is known for this body and
        // direction.
        if (Config.IsShowVip && AssetManager.Instace.GetAssetBundleName(AssetURI.GetBonarSkeletonPath(row.body_img, direction)) is not null)
            body.mSkeleton.Data = AssetManager.Instace.LoadSkeletonAsset(AssetURI.GetBonarSkeletonPath(row.body_img, direction));
        else
            StandStill(place, row, 1 / size);
        place.Add<BonarEventController>().eventHandler = body.Handler;
        body.InvalidNow();
        return body;
    }

    /// <summary>Plays a motion after the present one.</summary>
    public void SetAnimation(string anim, bool loop) => mSkeleton.Play(anim, 1, loop);

    public void SetDefaultData(int heroid, string anim, bool loop)
    {
        (HeroId, mAnimation) = (heroid, IDLE);
        InvalidNow();
    }

    public void SetBonarSkin(string name) => mSkeleton.Skin = name;

    /// <summary>
    /// Both events are only logged, and other names are passed over.
    /// </summary>
    public void Handler(string name, object? data)
    {
        if (name == BonarEventController.Attack)
            Log.Info("Attack!");
        else if (name == BonarEventController.Hurt)
            Log.Info("Hurt!");
    }

    protected override void CommitData()
    {
        // A still figure has a skeleton without data, so there is nothing to play.
        if (mSkeleton.Data is not null)
            mSkeleton.Play(mAnimation);
    }

    static void StandStill(SceneObject place, XmlHero row, float scale)
    {
        // The scale passed in is the inverse of the parent's and cancels it: under 120 the picture
        // gets 1/120 and keeps its own size. The offset is scaled likewise and comes out as 85.
        var body = new SceneObject("HeroBody", place) { Scale = new Vector2(scale), Position = new Vector2(0, 85 * scale) }.Add<Picture>();
        body.Image = AssetManager.Instace.LoadTexture(AssetURI.GetHeroPath(row.body_img));
        body.Size = new Vector2(360);
        body.Depth = 6;
    }
}
