/*
 * Computes MD5 digests in two ways. The static helpers hash a whole text or file in one go and
 * return hex digits. An instance either hashes a buffer or stream with ComputeHash, or takes
 * pieces through TransformBlock and ends with TransformFinalBlock, after which Hash gives the
 * result. Both instance ways share one incremental digest and end in Finish, so one object can't
 * serve two computations at once.
 */
using System.Security.Cryptography;
using System.Text;

namespace Sixfold;

/// <summary>MD5 digests, as the account service and the content lists use them.</summary>
[ForScripts]
public class MD5 : IDisposable
{
    readonly IncrementalHash digest = IncrementalHash.CreateHash(HashAlgorithmName.MD5);
    byte[]? hashValue;
    bool isStreaming;

    public static MD5 Create() => new();

    /// <summary>
    /// The name must match exactly: "md5" throws like an unknown name.
    /// </summary>
    public static MD5 Create(string hashName) => hashName == "MD5" ? new MD5() : throw new NotSupportedException(hashName);

    /// <summary>32 lowercase digits for the UTF-8 bytes of the text.</summary>
    public static string GetMd5String(string source) => Digits(System.Security.Cryptography.MD5.HashData(Encoding.UTF8.GetBytes(source)));

    public static string Sum(string strToEncrypt) => GetMd5String(strToEncrypt);

    /// <summary>32 lowercase digits for a file's contents.</summary>
    public static string PathFile(string file)
    {
        try
        {
            using var stream = File.OpenRead(file);
            return Digits(System.Security.Cryptography.MD5.HashData(stream));
        }
        catch (Exception exception)
        {
            // A missing or locked file also arrives as an IOException, with the first exception
            // kept inside.
            throw new IOException("md5 fail, error:" + exception.Message, exception);
        }
    }

    static string Digits(byte[] hash) => Convert.ToHexStringLower(hash);

    public int HashSize => 128;

    public int InputBlockSize => 1;

    public int OutputBlockSize => 1;

    public bool CanReuseTransform => true;

    public bool CanTransformMultipleBlocks => true;

    /// <summary>A copy of the last finished digest.</summary>
    public byte[]? Hash => isStreaming ? throw new InvalidOperationException("The digest is not finished.") : (byte[]?)hashValue?.Clone();

    public void Initialize()
    {
        // The result is thrown away; the call only empties the digest. The last finished hash
        // stays in place.
        digest.GetHashAndReset();
        isStreaming = false;
    }

    public byte[] ComputeHash(byte[] buffer) => ComputeHash(buffer, 0, buffer.Length);

    public byte[] ComputeHash(byte[] buffer, int offset, int count)
    {
        // Drops the pieces of an unfinished TransformBlock run, which would otherwise be mixed
        // into this digest.
        Initialize();
        digest.AppendData(buffer, offset, count);
        return Finish();
    }

    public byte[] ComputeHash(Stream stream)
    {
        Initialize();
        var piece = new byte[4096];
        // Reads from the stream's present position to its end. A read may fill only part of the
        // buffer, so just the bytes received are added.
        while (stream.Read(piece) is > 0 and var count)
            digest.AppendData(piece, 0, count);
        return Finish();
    }

    /// <summary>Takes in the next piece, and copies it on when there is somewhere to copy it to.</summary>
    public int TransformBlock(byte[] inputBuffer, int inputOffset, int inputCount, byte[]? outputBuffer, int outputOffset)
    {
        Append(inputBuffer, inputOffset, inputCount);
        if (outputBuffer is not null && (outputBuffer != inputBuffer || outputOffset != inputOffset))
            Buffer.BlockCopy(inputBuffer, inputOffset, outputBuffer, outputOffset, inputCount);
        return inputCount;
    }

    /// <summary>
    /// Returns a copy of the last input piece, not the digest, which is then read from Hash.
    /// </summary>
    public byte[] TransformFinalBlock(byte[] inputBuffer, int inputOffset, int inputCount)
    {
        Append(inputBuffer, inputOffset, inputCount);
        Finish();
        return inputBuffer.AsSpan(inputOffset, inputCount).ToArray();
    }

    void Append(byte[] inputBuffer, int inputOffset, int inputCount)
    {
        ArgumentNullException.ThrowIfNull(inputBuffer);
        ArgumentOutOfRangeException.ThrowIfNegative(inputOffset);
        ArgumentOutOfRangeException.ThrowIfNegative(inputCount);
        // Subtracting avoids an overflow of offset plus count. With 10 bytes and offset 8, a count
        // of 3 exceeds 2 and throws.
        ArgumentOutOfRangeException.ThrowIfGreaterThan(inputCount, inputBuffer.Length - inputOffset);
        // Only the first piece resets the digest; later ones must add to it.
        if (!isStreaming)
            Initialize();
        isStreaming = true;
        digest.AppendData(inputBuffer, inputOffset, inputCount);
    }

    byte[] Finish()
    {
        hashValue = digest.GetHashAndReset();
        isStreaming = false;
        // Callers get their own copy, so changing it leaves Hash intact.
        return (byte[])hashValue.Clone();
    }

    /// <summary>The object stays usable and keeps its last digest.</summary>
    public void Clear()
    {
    }

    public void Dispose()
    {
    }
}

/// <summary>Another name for it.</summary>
[ForScripts]
public sealed class MD5CryptoServiceProvider : MD5;
