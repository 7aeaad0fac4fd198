namespace Sixfold;

/// <summary>The archive that came with the program and saves the first start all downloads.</summary>
static class FirstPackage
{
    const int bufferSize = 81920;

    public static void Extract(byte[] bytes, string folder, Action<float> progress)
    {
        Log.Info("开始线程解压缩包");
        var contents = AesTool.Decrypt(bytes, 0, bytes.Length, Config.Secret);
        using var archive = new MemoryStream(contents.Array!, contents.Offset, contents.Count, writable: false);
        Zip.UnZipDirectory(archive, folder, progress, bufferSize);
    }
}
