/*
 * Checks that what PackageWriter packs is read back by VTDecryptorUtil, and that damaged or older
 * packages are dealt with as well. The usual path is to write the sample files, decrypt, and take
 * out tables and scripts in separate calls. The test of the older layout builds its container by
 * hand, since the writer is not used for it.
 */
using System.Text;
using Sixfold.ContentBuilder.Package;

namespace Sixfold.Tests;

public sealed class PackageTests : IDisposable
{
    static readonly BuildSettings settings = new() { PackagePassword = "plum blossom", PackageVector = "0123456789abcdef", ArchivePassword = "", PublicKey = "" };

    /// <summary>
    /// The samples cover compressed and plain entries, text beyond ASCII, bytes that are no text,
    /// and an empty file.
    /// </summary>
    static readonly PackageFile[] files =
    [
        new("Config.txt", "xml", Encoding.UTF8.GetBytes(" hero = XmlHero \n?old.xml=XmlOld\nempty=\nbag.xml=XmlBag=Add"), IsCompressed: true),
        new("hero.xml", "xml", Encoding.UTF8.GetBytes(string.Concat(Enumerable.Repeat("<data name=\"赵铁山\"/>", 999)))),
        new("start.lua", "lua", [27, 0, 255], IsCompressed: true),
        new("notes.md", "text", []),
    ];

    readonly ClientLog log = new();

    public PackageTests() => BuildSettings.Current = settings;

    public void Dispose() => log.Dispose();

    [Fact]
    public void WhatTheBuilderPacksComesOutAgain()
    {
        var package = PackageWriter.Write(files, settings);
        Assert.Equal(files.Where(file => file.Type == "xml").Select(file => new XmlData(file.Name, Encoding.UTF8.GetString(file.Data))),
            VTDecryptorUtil.ParseVTRBinFile(package, settings.PackagePassword, useAes: true));
        Assert.Equal([27, 0, 255], Assert.Single(VTDecryptorUtil.ExtractVTLuaBytes(package, settings.PackagePassword, useAes: true)!).Value);
        // Names are trimmed and get ".xml" if they lack it. Lines that begin with "?" or have no
        // value are dropped, and only the first "=" divides, which leaves "XmlBag=Add" whole.
        Assert.Equal(new Dictionary<string, string> { ["hero.xml"] = "XmlHero", ["bag.xml"] = "XmlBag=Add" },
            VTDecryptorUtil.ParseConfigTxt(Encoding.UTF8.GetString(files[0].Data)));
    }

    [Fact]
    public void AMarkBeforeATableIsNoPartOfIt()
    {
        var marked = PackageWriter.Write([new PackageFile("bag.xml", "xml", [.. Encoding.UTF8.Preamble, .. "<table/>"u8])], settings);
        Assert.Equal("<table/>", VTDecryptorUtil.ParseVTRBinFile(marked, settings.PackagePassword, useAes: true)!.Single().data);
    }

    /// <summary>Other packers need not say how long their list of files is, nor mark its end.</summary>
    [Fact]
    public void AStreamWithoutSizeOrEndIsReadToItsLastByte()
    {
        var packed = PackageWriter.Compress(files[1].Data);
        // In the LZMA header, one byte of properties and four of dictionary size come first. The
        // next eight hold the unpacked size, and all bits set mean that it is unknown.
        packed.AsSpan(5, 8).Fill(255);
        Assert.Equal(files[1].Data, VTDecryptorUtil.DecompressLzmaAlone(packed, expectedSize: 0));
    }

    /// <summary>Cut anywhere, and with any one byte changed, a package gives its files or nothing, and never takes the client down.</summary>
    [Fact]
    public void DamageEndsInNothing()
    {
        var package = PackageWriter.Write(files, settings);
        Assert.Null(VTDecryptorUtil.ParseVTRBinFile(package, "another word", useAes: true));
        // Starts at length 0, so an empty package is tried too.
        for (var length = 0; length < package.Length; length += 97)
            Assert.Null(VTDecryptorUtil.ParseVTRBinFile(package[..length], settings.PackagePassword, useAes: true));
        // Decrypts first, so that each changed byte hits the container itself instead of being
        // scattered by decryption.
        var plain = VTDecryptorUtil.AESDecrypt(package, settings.PackagePassword)!;
        for (var place = 0; place < 400; place++)
        {
            var damaged = (byte[])plain.Clone();
            damaged[place] ^= 0x55;
            // The result is not checked, since a changed byte may or may not matter. The test
            // fails if a call throws.
            VTDecryptorUtil.ParseVTRBinFile(damaged, "", useAes: false);
            VTDecryptorUtil.ExtractVTLuaBytes(damaged, "", useAes: false);
        }
    }

    [Fact]
    public void TheOlderLayoutIsRead()
    {
        using var container = new MemoryStream();
        using var writer = new BinaryWriter(container);
        var xml = new byte[13].Concat(Encoding.UTF8.GetBytes("""{"Config.txt":"hero=XmlHero\ngone=XmlGone","hero.xml":"<data/>"}""")).ToArray();
        writer.Write("VTRB"u8);
        writer.Write(1);
        // The tables start at 24: four letters and five numbers of four bytes each make up the
        // header.
        writer.Write(24);
        writer.Write(xml.Length);
        writer.Write(24 + xml.Length);
        // The length of the script part: 11 bytes for "a" (4 + 1 + 4 + 2) and 10 for "b" (4 + 1 +
        // 4 + 1).
        writer.Write(21);
        writer.Write(xml);
        writer.Write(1);
        writer.Write('a');
        writer.Write(2);
        writer.Write((short)7);
        writer.Write(1);
        writer.Write('b');
        // Claims 100 bytes where one follows. The reader must drop this script and still give "a".
        writer.Write(100);
        writer.Write('!');

        // Here the table comes out under the name that Config.txt assigns to it, not under its
        // file name.
        Assert.Equal([new XmlData("XmlHero", "<data/>")], VTDecryptorUtil.ParseVTRBinFile(container.ToArray(), "", useAes: false));
        Assert.Equal("a", Assert.Single(VTDecryptorUtil.ExtractVTLuaBytes(container.ToArray(), "", useAes: false)!).Key);
        // A table that is listed but absent is logged and does not hold back the others.
        Assert.Contains("XML文件缺失: gone.xml", log.Lines);
    }
}
