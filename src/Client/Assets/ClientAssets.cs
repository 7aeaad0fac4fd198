namespace Sixfold;

/// <summary>Answers what templates ask for: from the bundles, else from what comes with the program.</summary>
sealed class ClientAssets : IAssetSource
{
    public T? Load<T>(string path) where T : class =>
        AssetManager.Instace.GetAssetBundleName(path) is null ? BuiltInAssets.Load<T>(path) : AssetManager.Instace.Load<T>(path);

    public void HearOfDamage() => DownloadController.CheckFilesNextTime();

    public void ReleaseUnused()
    {
        BuiltInAssets.ReleaseUnused();
        AssetManager.Instace.ReleaseUnused();
    }
}
