/*
 * Keeps values by path, and Load gives null when a path is missing or holds another type.
 */
namespace Sixfold.Tests;

/// <summary>Assets in memory. Templates go through their packed form.</summary>
sealed class TestAssets : IAssetSource
{
    public Dictionary<string, object> Values { get; } = [];

    public Looks Looks { get; } = new();

    public void Add(string path, string xml)
    {
        var name = Path.GetFileNameWithoutExtension(path);
        // Looks are worked in here, so later additions to them don't reach this template.
        Values[path] = new Template(name, PackedTemplate.Read(PackedTemplate.Write(Looks.Apply(TemplateXml.Read(xml, name), name))));
    }

    public T? Load<T>(string path) where T : class => Values.GetValueOrDefault(path) as T;
}
