namespace Sixfold;

/// <summary>What a signature says of a file besides its bytes, so that none passes for another one or for a later version.</summary>
public readonly record struct SignedFile(string Name, int Version)
{
    /// <summary>The last part of the address, without its query.</summary>
    public static SignedFile At(string address, int version) => new(Path.GetFileName(address.Split('?')[0]), version);
}
