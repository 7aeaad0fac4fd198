/*
 * Offers one shared object, made on first use, that passes configuration text to VTDecryptorUtil,
 * and the package password from BuildSettings.
 */
namespace Sixfold;

public sealed class CfgMgr
{
    static CfgMgr? instance;

    public static CfgMgr Ins => instance ??= new CfgMgr();

    /// <summary>Of the package with tables and scripts.</summary>
    public static string zipPassword => BuildSettings.Current.PackagePassword;

    public Dictionary<string, string> ParseConfigTxt(string configTxt) => VTDecryptorUtil.ParseConfigTxt(configTxt);
}
