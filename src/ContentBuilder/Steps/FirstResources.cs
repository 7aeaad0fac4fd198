using System.IO.Compression;
using System.Security.Cryptography;

namespace Sixfold.ContentBuilder.Steps;

/// <summary>The archive that comes with the program and saves the first start all downloads.</summary>
sealed class FirstResources : IBuildStep
{
    /// <summary>For the names and places of what is in the archive.</summary>
    const int spare = 1 << 20;

    public int Order => 10;

    public void Run(ContentBuild build)
    {
        var key = Cache.KeyOf("2", build.Keys.Settings.ArchivePassword, Cache.KeyOf(build.FileList));
        build.Outputs.Write("program/android.varn3d", key, () => Encrypt(Archive(build), build.Keys.Settings));
    }

    /// <summary>More than a hundred megabytes: one room is taken for them at once, and nothing is copied.</summary>
    static ReadOnlySpan<byte> Archive(ContentBuild build)
    {
        var file = new MemoryStream((int)build.Bundles.Values.Sum(static bundle => bundle.Size) + build.FileList.Length + spare);
        using (var archive = new ZipArchive(file, ZipArchiveMode.Create, leaveOpen: true))
        {
            foreach (var name in build.Bundles.Keys)
                Add(archive, $"assetbundle/{name}", File.ReadAllBytes(build.Outputs.PathOf($"{Bundler.Folder}/{name}")));

            // Last, since its presence tells that everything was extracted.
            Add(archive, "files.txt", build.FileList);
        }

        return file.GetBuffer().AsSpan(0, (int)file.Length);
    }

    static void Add(ZipArchive archive, string name, byte[] data)
    {
        var entry = archive.CreateEntry(name, CompressionLevel.NoCompression);
        entry.LastWriteTime = new DateTimeOffset(2020, 1, 1, 0, 0, 0, TimeSpan.Zero);
        using var stream = entry.Open();
        stream.Write(data);
    }

    static byte[] Encrypt(ReadOnlySpan<byte> data, BuildSettings settings)
    {
        using var aes = Aes.Create();
        aes.Key = System.Text.Encoding.UTF8.GetBytes(AesTool.FmtPassword(settings.ArchivePassword, settings.ArchiveFill));
        return aes.EncryptEcb(data, PaddingMode.PKCS7);
    }
}
