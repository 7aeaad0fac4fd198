using System.IO.Compression;

namespace Sixfold;

/// <summary>Extracts archives whose entries may carry checksums in their names.</summary>
public static class Zip
{
    /// <summary>Throws on a damaged archive, on a name that leads out of the folder, and when a file can't be written.</summary>
    public static void UnZipDirectory(Stream stream, string folder, Action<float> progress, int bufferSize)
    {
        using var archive = new ZipArchive(stream, ZipArchiveMode.Read);
        var total = Math.Max(1, archive.Entries.Sum(static entry => entry.Length));
        long done = 0;
        foreach (var entry in archive.Entries)
        {
            var name = entry.FullName.Replace('\\', '/');
            if (!name.EndsWith('/'))
                Extract(entry, SafePath.Below(folder, Util.GetFileNameWithoutMD5(name)), bufferSize);
            done += entry.Length;
            progress(Math.Min(0.999f, (float)done / total));
        }

        progress(1);
    }

    static void Extract(ZipArchiveEntry entry, string path, int bufferSize)
    {
        Directory.CreateDirectory(Path.GetDirectoryName(path)!);
        using var from = entry.Open();
        // A link there is replaced, never written through.
        Util.MakeWayForFile(path);
        File.Delete(path);
        using var to = File.Create(path);
        from.CopyTo(to, bufferSize);
    }
}
