using System.Security.Cryptography;
using System.Text;

namespace Sixfold;

/// <summary>The cipher of the archive with the first resources.</summary>
public static class AesTool
{
    public const int AESKeyLength = 32;

    /// <summary>The password brought to the key's length: filled up at its end, or cut.</summary>
    public static string FmtPassword(string? password) => FmtPassword(password, BuildSettings.Current.ArchiveFill);

    public static string FmtPassword(string? password, char fill) => (password ?? "").PadRight(AESKeyLength, fill)[..AESKeyLength];

    /// <summary>Where the bytes stand, since they are many. Throws when the password is wrong or the data damaged.</summary>
    public static ArraySegment<byte> Decrypt(byte[] bytes, int offset, int length, string password)
    {
        using var aes = Aes.Create();
        aes.Key = Encoding.UTF8.GetBytes(FmtPassword(password));
        var place = bytes.AsSpan(offset, length);
        return new ArraySegment<byte>(bytes, offset, aes.DecryptEcb(place, place, PaddingMode.PKCS7));
    }
}
