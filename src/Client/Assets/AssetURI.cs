/*
 * Builds path and address strings; nothing here checks that the target exists. Three kinds must
 * not be mixed: asset paths such as "Sprite/Hero/x.png", which AssetManager looks up in the bundle
 * record by file name first and by whole path second; addresses on the content servers, which
 * start with CdnHost or a prefix given by the caller; and local folders taken from
 * Services.Desktop. Host and folders are worked out anew at each read, so a server address built
 * before Config.XmlPath is set can differ from one built after it.
 */
namespace Sixfold;

/// <summary>Where everything lies: assets in the bundles, files on the content servers, and the local folders.</summary>
[ForScripts]
public static class AssetURI
{
    /// <summary>
    /// Ends the paths of templates here, so a change moves modules, battle scenes, effects and
    /// atlases together and has to match the names in the bundle record.
    /// </summary>
    internal const string TemplateEnding = ".tmpl";

    /// <summary>Root of this game's files on the content servers. It moves once the channel file has named a data path.</summary>
    public static string CdnHost => $"{(string.IsNullOrEmpty(Config.XmlPath) ? Endpoint : Config.XmlPath)}/{GameDefines.PackageFlag}";

    /// <summary>Whether the channel's files and all that they lead to come by https.</summary>
    [NotForScripts]
    public static bool IsEncrypted => Endpoint.StartsWith("https://", StringComparison.Ordinal) && CdnHost.StartsWith("https://", StringComparison.Ordinal);

    public static string streamingAssetsPath => Address(Services.Desktop.ProgramFolder, "file://") + "/";

    public static string streamingAssetsABPath => Address(Services.Desktop.ProgramFolder, "file://") + "/android/assetbundle/";

    public static string persistentDataPath => Address(Services.Desktop.DataFolder, "file:///") + "/";

    /// <summary>
    /// The address form of the folder that AssetManager opens bundles from as localAssetPath +
    /// "assetbundle/"; both have to name the same place.
    /// </summary>
    public static string persistentDataPlatformPath => Address(Services.Desktop.DataFolder, "file:///") + "/assetbundle/";

    /// <summary>Here the first resources are extracted.</summary>
    public static string localAssetPath => Services.Desktop.DataFolder + "/";

    /// <summary>
    /// Has no slash at its end, unlike localAssetPath, so the caller must put one before a file
    /// name.
    /// </summary>
    public static string GetDataPathBySpecial => Services.Desktop.DataFolder;

    public static string FrameworkRoot => Services.Desktop.ProgramFolder + "/Game";

    /// <summary>
    /// The host for the first requests, before Config.XmlPath holds anything; afterwards CdnHost
    /// turns to that path.
    /// </summary>
    static string Endpoint => EnvUtil.IsTestPackage ? BuildSettings.Current.TestContent : BuildSettings.Current.ReleaseContent;

    /// <summary>The resource flag of this build.</summary>
    [NotForScripts]
    public static string GetResFlag() =>
        (EnvUtil.IsTestPackage && EnvUtil.IsQuickPackage ? EnvUtil.GetDefineNameFor(LocalDefines.NW_TEST) : EnvUtil.ChannelName) ?? "";

    public static string GetModulePath(string module, string name) => $"Modules/{module}/{name}{TemplateEnding}";

    /// <summary>
    /// For a module whose template bears its folder's name: "Bag" gives
    /// "Modules/Bag/BagModule.tmpl".
    /// </summary>
    public static string GetModulePath(string name) => GetModulePath(name, name + "Module");

    /// <summary>
    /// Leaves the ending to the caller, because pictures add ".png" while battle scenes go on with
    /// a folder of their own.
    /// </summary>
    public static string GetSpritePath(string type, string name) => $"Sprite/{type}/{name}";

    /// <summary>
    /// The name serves as folder and file: "x" gives "Sprite/Battleground/x/x.tmpl".
    /// </summary>
    public static string GetBattleScenePath(string name) => $"{GetSpritePath("Battleground", name)}/{name}{TemplateEnding}";

    /// <summary>
    /// Here type is the file ending without its dot, not a folder as in GetSpritePath.
    /// </summary>
    public static string GetBattleScenePicPath(string name, string type) => $"{GetSpritePath("Battleground", name)}/{name}.{type}";

    public static string GetBackgroundPath(string name) => GetSpritePath("Background", name) + ".png";

    public static string GetCardFramePath(string name) => GetSpritePath("CardFrame", name) + ".png";

    public static string GetEquipPath(string name) => GetSpritePath("Equip", name) + ".png";

    public static string GetTreasureBodyPath(string name) => GetSpritePath("Treasure", name) + ".png";

    public static string GetHeroPath(string name) => GetSpritePath("Hero", name) + ".png";

    public static string GetBodyPath(string name) => GetSpritePath("Body", name) + ".png";

    public static string GetLinkagePath(string name) => GetSpritePath("Linkage", name) + ".png";

    public static string GetTexturePath(string module, string name) => $"Texture/{module}/{name}.png";

    public static string GetActivityPath(string name) => GetTexturePath("Activity", name);

    public static string GetAudioPath(string type, string name) => $"Audio/{type}/{name}.mp3";

    public static string GetAnimationPath(string type, string name) => $"Animations/{type}/{name}";

    public static string GetActionPath(string name) => GetAnimationPath("Action", name) + ".anim";

    public static string GetEffectPath(string name) => $"{GetAnimationPath("Effect", name)}/{name}{TemplateEnding}";

    public static string GetUIEffectsPath(string name) => $"{GetAnimationPath("UIEffect", name)}/{name}{TemplateEnding}";

    /// <summary>
    /// Gives the same path as GetUIEffectZhenqiPath: for "a" both return
    /// "Animations/UIEffect/zhenqi/a.tmpl". Unlike GetUIEffectsPath, the effect has no folder of
    /// its own.
    /// </summary>
    public static string GetZhenQiEffectPath(string name) => $"{GetAnimationPath("UIEffect", "zhenqi")}/{name}{TemplateEnding}";

    public static string GetUIEffectZhenqiPath(string name) => GetAnimationPath("UIEffect/zhenqi", name) + TemplateEnding;

    public static string GetTacticsPath(string name) => GetAnimationPath("TacticsEffect", name) + TemplateEnding;

    public static string GetAtlasPath(string module, string name) => $"Atlases/{module}/{name}{TemplateEnding}";

    public static string GetBonarPath(string name) => $"Bonar/{name}/{name}";

    /// <summary>
    /// The direction becomes part of folder and file alike: "x" and 2 give
    /// "Bonar/x_2/x_2_SkeletonData.asset".
    /// </summary>
    public static string GetBonarSkeletonPath(string name, int direction) => GetBonarPath($"{name}_{direction}") + "_SkeletonData.asset";

    public static string GetConfigName() => EnvUtil.IsQuickPackage ? "ConfigQuick.xml" : "ConfigSelf.xml";

    /// <summary>The channel configuration.</summary>
    public static string GetConfigPath() => $"{CdnHost}/Channel/{GetConfigName()}{Fresh()}";

    /// <summary>The channel file.</summary>
    public static string GetChannelXmlPath()
    {
        // A test package goes by one of two test names, whatever its channel: the white one if its
        // define is NW_TEST_WHITE, else that of NW_TEST. Other packages use their channel's name.
        var name = !EnvUtil.IsTestPackage ? EnvUtil.ChannelName
            : EnvUtil.GetDefineNameFor(EnvUtil.ChannelDefine == LocalDefines.NW_TEST_WHITE ? LocalDefines.NW_TEST_WHITE : LocalDefines.NW_TEST);
        return $"{CdnHost}/Channel/{name}.xml{Fresh()}";
    }

    /// <summary>The server list.</summary>
    public static string GetChannelPackageCfgPath(string name) => $"{CdnHost}/Servers/{name}.xml{Fresh()}";

    /// <summary>
    /// Ends with a slash so that a bundle name can follow directly. The flag from GetResFlag keeps
    /// the bundles of different builds apart.
    /// </summary>
    public static string GetResBundlePath(string prefix) => $"{prefix}/res/android_{GetResFlag()}/assetbundle/";

    /// <summary>
    /// The version is part of the file name, so each version has its own address and needs no
    /// random number against caches.
    /// </summary>
    public static string GetUpdateFilePath(string prefix, int version) => $"{prefix}/res/android_{GetResFlag()}/files{version}.txt";

    /// <summary>The package with tables and scripts.</summary>
    public static string GetXmlZipPath(string prefix, int version)
    {
        Logger.Log("GetXmlZipPath:" + prefix);
        // The file name stays the same for all versions; only the query changes, which makes a new
        // version a new address.
        return $"{prefix}/xml/{GetResFlag()}_64bit.vt?version={version}";
    }

    /// <summary>
    /// The resource addresses above spell "android" themselves and don't follow a change made here.
    /// </summary>
    public static string GetOS() => "android";

    /// <summary>
    /// Adds the scheme only where the folder doesn't contain it yet, so a folder already given as
    /// an address isn't prefixed twice.
    /// </summary>
    static string Address(string folder, string scheme) => folder.Contains(scheme, StringComparison.Ordinal) ? folder : scheme + folder;

    /// <summary>Makes the address a new one for every cache on the way.</summary>
    static string Fresh() => $"?rnd={Services.Random.Next(100000)}";
}
