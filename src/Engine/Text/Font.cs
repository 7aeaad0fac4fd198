namespace Sixfold.Engine;

/// <summary>Finds each character in the first of several families that has it.</summary>
/// <param name="own">Any of these looks as it should.</param>
/// <param name="others">These stand in.</param>
sealed class Font(string[] own, string[] others)
{
    readonly string[] families = [.. own, .. others];
    readonly Dictionary<int, Glyph> regular = [];
    readonly Dictionary<int, Glyph> bold = [];
    readonly List<Face> regularFaces = [];
    readonly List<Face> boldFaces = [];
    int triedRegular;
    int triedBold;

    public Glyph Find(int character, bool isBold)
    {
        var known = isBold ? bold : regular;
        if (!known.TryGetValue(character, out var glyph))
            known[character] = glyph = isBold ? Search(character, true, boldFaces, ref triedBold) : Search(character, false, regularFaces, ref triedRegular);
        return glyph;
    }

    /// <summary>Opens a family only when those before it lack the character.</summary>
    Glyph Search(int character, bool isBold, List<Face> faces, ref int tried)
    {
        foreach (var face in faces)
            if (face.TryGet(character, out var found))
                return found;
        while (tried < families.Length)
        {
            if (Face.Named(families[tried++], isBold) is { } face)
            {
                faces.Add(face);
                if (face.TryGet(character, out var found))
                    return found;
            }
            else if (tried == own.Length && faces.Count == 0 && !isBold)
            {
                Log.Warning($"The font {own[0]} is missing, another one stands in");
            }
        }

        return Elsewhere(character, faces);
    }

    static Glyph Elsewhere(int character, List<Face> faces)
    {
        if (Face.With(character) is { } other && other.TryGet(character, out var found))
            return found;
        // The empty box of the first font says that something is missing.
        return faces.Count > 0 ? new Glyph(faces[0], 0, 1) : new Glyph(Face.Plain, 0, 0.5f);
    }
}
