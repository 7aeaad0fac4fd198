namespace Sixfold;

public sealed partial class AssetManager
{
    const string StartScreen = "Download";

    /// <summary>A new screen of this module, named like it. The start-up screen comes with the program, all others from the bundles.</summary>
    public SceneObject? LoadModule(string name)
    {
        var path = AssetURI.GetModulePath(name);
        var template = name == StartScreen ? BuiltInAssets.Load<Template>(path) : Load<Template>(path);
        template?.Prepare();
        return template?.Make(null, name);
    }

    [NotForScripts]
    public T? LoadResources<T>(string path) where T : class => Load<T>(path);

    /// <summary>The kind follows from the path's ending.</summary>
    public object? LoadResources(string path) => Path.GetExtension(path) switch
    {
        ".tmpl" => Load<Template>(path),
        ".png" => Load<Image>(path),
        ".mp3" => Load<SoundClip>(path),
        ".anim" => Load<Clip>(path),
        ".asset" => Load<SkeletonData>(path),
        _ => Load<byte[]>(path),
    };

    /// <summary>Message boxes may be needed before there are bundles; they come with the program, too.</summary>
    [NotForScripts]
    public T? LoadAtCommon<T>(string name) where T : class => Assets.Load<T>(AssetURI.GetModulePath("Common", name));

    public Template? LoadAtCommon(string name) => LoadAtCommon<Template>(name);

    [NotForScripts]
    public T? LoadAtControls<T>(string name) where T : class => Load<T>(AssetURI.GetModulePath("Controls", name));

    public Template? LoadAtControls(string name) => LoadAtControls<Template>(name);

    public Template? LoadAtPopup(string name) => LoadAtModule(name, "Popup");

    /// <summary>The template itself, not a copy.</summary>
    public Template? LoadAtModule(string name, string module) => Load<Template>(AssetURI.GetModulePath(module, name));

    /// <summary>The kind is not looked at.</summary>
    public object? LoadAtModule(string name, string module, object? type) => LoadResources(AssetURI.GetModulePath(module, name));

    public Template? LoadAsset(string path) => Load<Template>(path);

    public Image? LoadTexture(string path) => Load<Image>(path);

    public Image? LoadSprite(string path) => Load<Image>(path);

    public SoundClip? LoadAudioClip(string path) => Load<SoundClip>(path);

    public Clip? LoadAnimationClip(string path) => Load<Clip>(path);

    /// <summary>The atlas at this path, or the one that the sprite of the template there shows.</summary>
    public Atlas? LoadUIAtlas(string path)
    {
        if (GetAssetBundleName(path) is { } name && GetAssetBundle(name)?.Load<Atlas>(Path.GetFileNameWithoutExtension(path)) is { } atlas)
            return atlas;
        return Load<Template>(path)?.Tree.Get<Sprite>()?.Atlas;
    }

    /// <summary>One of the atlases that all screens share, such as "Controls" or "HeadIcon".</summary>
    public Atlas? LoadCommonAtlas(string name) => LoadUIAtlas(AssetURI.GetModulePath("Common", name));

    public byte[]? LoadTextAsset(string path) => Load<byte[]>(path);

    public SkeletonData? LoadSkeletonAsset(string path) => Load<SkeletonData>(path);

    /// <summary>Nothing here is drawn with materials of its own, so no bundle holds any.</summary>
    public object? LoadMaterialAsset(string path) => null;
}
