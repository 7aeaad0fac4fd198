/*
 * Keeps named secrets as one JSON dictionary, sealed with AES-GCM in one file, with the key in a
 * second file beside it. Nothing is cached: Read decrypts the whole file, and Write reads all
 * entries, changes one and seals them anew. A store that can't be opened counts as empty, so the
 * next write that changes something starts it afresh.
 */
using System.Security.Cryptography;
using System.Text;
using System.Text.Json;

namespace Sixfold.Engine;

/// <summary>Secrets in an encrypted file; the key is random, made for this user and readable by nobody else.</summary>
public sealed class FileCredentials(string folder) : ICredentials
{
    const int nonceSize = 12;
    const int tagSize = 16;
    const int keySize = 32;

    readonly string keyPath = Path.Combine(folder, "credentials.key");
    readonly string path = Path.Combine(folder, "credentials");

    public string? Read(string name) => ReadAll().GetValueOrDefault(name);

    public void Write(string name, string? secret)
    {
        var all = ReadAll();
        // Removing a name that isn't there, or storing the same secret again, leaves the file
        // untouched.
        if (secret is null ? !all.Remove(name) : all.TryGetValue(name, out var old) && old == secret)
            return;
        if (secret is not null)
            all[name] = secret;
        try
        {
            AtomicFile.Write(path, Encrypt(JsonSerializer.SerializeToUtf8Bytes(all)), onlyForOwner: true);
        }
        catch (Exception exception) when (exception is IOException or UnauthorizedAccessException or CryptographicException)
        {
            Log.Error("The credentials can't be written", exception);
        }
    }

    Dictionary<string, string> ReadAll()
    {
        try
        {
            // Without a key file nothing can be opened, and Decrypt would only have Key make a new
            // one.
            if (File.Exists(path) && File.Exists(keyPath))
                return JsonSerializer.Deserialize<Dictionary<string, string>>(Decrypt(File.ReadAllBytes(path))) ?? [];
        }
        catch (Exception exception) when (exception is IOException or UnauthorizedAccessException or CryptographicException or JsonException or ArgumentException)
        {
            Log.Warning($"The stored credentials can't be read and are forgotten: {exception.Message}");
        }

        return [];
    }

    /// <summary>A damaged one opens nothing, so a new one takes its place.</summary>
    byte[] Key()
    {
        // A key that isn't 32 bytes long is replaced; what the old one sealed then fails its tag
        // check, and ReadAll returns nothing.
        if (File.Exists(keyPath) && File.ReadAllBytes(keyPath) is { Length: keySize } kept)
            return kept;
        var key = RandomNumberGenerator.GetBytes(keySize);
        AtomicFile.Write(keyPath, key, onlyForOwner: true);
        return key;
    }

    byte[] Encrypt(byte[] plain)
    {
        var sealedBytes = new byte[nonceSize + tagSize + plain.Length];
        var (nonce, tag, text) = Split(sealedBytes);
        // GCM must not see a nonce twice under one key, so each write draws a new one. The three
        // parts are views into sealedBytes: filling them fills the result.
        RandomNumberGenerator.Fill(nonce.Span);
        using var cipher = new AesGcm(Key(), tagSize);
        cipher.Encrypt(nonce.Span, plain, text.Span, tag.Span);
        return sealedBytes;
    }

    string Decrypt(byte[] sealedBytes)
    {
        if (sealedBytes.Length < nonceSize + tagSize)
            throw new CryptographicException("the file is cut short");
        var (nonce, tag, text) = Split(sealedBytes);
        var plain = new byte[text.Length];
        using var cipher = new AesGcm(Key(), tagSize);
        cipher.Decrypt(nonce.Span, text.Span, tag.Span, plain);
        return Encoding.UTF8.GetString(plain);
    }

    /// <summary>
    /// Nonce at 0 to 11, tag at 12 to 27, then the text: 100 plain bytes make 128 sealed ones.
    /// Encrypt and Decrypt both rely on this order.
    /// </summary>
    static (Memory<byte> Nonce, Memory<byte> Tag, Memory<byte> Text) Split(byte[] bytes) =>
        (bytes.AsMemory(0, nonceSize), bytes.AsMemory(nonceSize, tagSize), bytes.AsMemory(nonceSize + tagSize));
}
