using Sixfold.ContentBuilder.Tables;

namespace Sixfold.Workbench;

public sealed partial class ClientHost
{
    static readonly Lazy<SortedDictionary<string, string>> tables = new(static () => TableSet.Read(Project.Content));

    /// <summary>Fills the table store as the loading screen would, without a login.</summary>
    public void LoadTables()
    {
        foreach (var (name, text) in tables.Value)
            XmlModel.GetInstance().AddXml(name, TableReader.Read(text, name));
    }
}
