/*
 * Turns a tree of TemplateNode into bytes and back, storing each different text once however often
 * tags, names and fields repeat it. Both directions walk the tree depth first, each element before
 * its children, and must agree on the order of values.
 */
namespace Sixfold.Engine;

/// <summary>The form in which templates lie in bundles: a list of texts, then the elements by their numbers in it.</summary>
public static class PackedTemplate
{
    public static byte[] Write(TemplateNode root)
    {
        var texts = new Dictionary<string, int>();
        using var body = new MemoryStream();
        // The elements go to a stream of their own because the list of texts, which precedes them,
        // is complete only after the whole tree was walked. A new text gets the count before it is
        // added, so numbers start at 0.
        using (var writer = new BinaryWriter(body))
            Write(root, writer, text => texts.TryGetValue(text, out var known) ? known : texts[text] = texts.Count);

        using var packed = new MemoryStream();
        using var head = new BinaryWriter(packed);
        head.Write7BitEncodedInt(texts.Count);
        // Relies on the keys coming out in the order in which they were added, as a text's place
        // here is its number.
        foreach (var text in texts.Keys)
            head.Write(text);
        head.Write(body.ToArray());
        return packed.ToArray();
    }

    /// <summary>Throws when the data is damaged.</summary>
    public static TemplateNode Read(byte[] packed)
    {
        using var reader = new BinaryReader(new MemoryStream(packed));
        var texts = new string[Count(reader)];
        for (var i = 0; i < texts.Length; i++)
            texts[i] = reader.ReadString();
        return Read(reader, texts);
    }

    /// <summary>
    /// An element "A" named "A" with the field x="A" gives A number 0 and x number 1, and is
    /// written as 0, 1, 1, 1, 0, 0.
    /// </summary>
    static void Write(TemplateNode node, BinaryWriter writer, Func<string, int> number)
    {
        writer.Write7BitEncodedInt(number(node.Tag));
        // Shifted by one, so that 0 is left to mean no name.
        writer.Write7BitEncodedInt(node.Name is null ? 0 : number(node.Name) + 1);
        writer.Write7BitEncodedInt(node.Fields.Count);
        foreach (var (name, value) in node.Fields)
        {
            writer.Write7BitEncodedInt(number(name));
            writer.Write7BitEncodedInt(number(value));
        }

        writer.Write7BitEncodedInt(node.Nodes.Count);
        foreach (var child in node.Nodes)
            Write(child, writer, number);
    }

    static TemplateNode Read(BinaryReader reader, string[] texts)
    {
        var tag = texts[reader.Read7BitEncodedInt()];
        var name = reader.Read7BitEncodedInt();
        var node = new TemplateNode(tag, name == 0 ? null : texts[name - 1]);
        for (var left = Count(reader); left > 0; left--)
            node.Fields.Add(new(texts[reader.Read7BitEncodedInt()], texts[reader.Read7BitEncodedInt()]));
        for (var left = Count(reader); left > 0; left--)
            node.Nodes.Add(Read(reader, texts));
        return node;
    }

    /// <summary>Everything counted takes at least a byte, so more cannot follow than bytes are left.</summary>
    static int Count(BinaryReader reader)
    {
        // Checked before anything is allocated or looped over: with 10 bytes left, 10 passes and
        // 11 throws.
        var count = reader.Read7BitEncodedInt();
        return count >= 0 && count <= reader.BaseStream.Length - reader.BaseStream.Position ? count : throw new InvalidDataException("more is announced than follows");
    }
}
