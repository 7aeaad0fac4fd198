using System.IO.Compression;
using System.Security.Cryptography;

namespace Sixfold.ContentBuilder.Steps;

/// <summary>The archive that comes with the program and saves the first start all downloads.</summary>
sealed class FirstResources : IBuildStep
{
    public int Order => 10;

    public void Run(ContentBuild build)
    {
        var key = Cache.KeyOf("1", build.Keys.Settings.ArchivePassword, Cache.KeyOf(build.FileList));
        build.Outputs.Write("program/android.varn3d", key, () => Encrypt(Archive(build), build.Keys.Settings));
    }

    static byte[] Archive(ContentBuild build)
    {
        using var file = new MemoryStream();
        using (var archive = new ZipArchive(file, ZipArchiveMode.Create))
        {
            foreach (var name in build.Bundles.Keys)
                Add(archive, $"assetbundle/{name}", File.ReadAllBytes(build.Outputs.PathOf($"{Bundler.Folder}/{name}")));

            // Last, since its presence tells that everything was extracted.
            Add(archive, "files.txt", build.FileList);
        }

        return file.ToArray();
    }

    static void Add(ZipArchive archive, string name, byte[] data)
    {
        var entry = archive.CreateEntry(name, CompressionLevel.Fastest);
        entry.LastWriteTime = new DateTimeOffset(2020, 1, 1, 0, 0, 0, TimeSpan.Zero);
        using var stream = entry.Open();
        stream.Write(data);
    }

    static byte[] Encrypt(byte[] data, BuildSettings settings)
    {
        using var aes = Aes.Create();
        aes.Key = System.Text.Encoding.UTF8.GetBytes(AesTool.FmtPassword(settings.ArchivePassword, settings.ArchiveFill));
        return aes.EncryptEcb(data, PaddingMode.PKCS7);
    }
}
