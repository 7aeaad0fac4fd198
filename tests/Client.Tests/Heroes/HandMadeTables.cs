namespace Sixfold.Tests;

/// <summary>Tables with only the rows that a test writes.</summary>
sealed class HandMadeTables(params IXmlRecord[] rows) : ITables
{
    public T? Find<T>(object key) where T : class, IXmlRecord => All<T>().FirstOrDefault(row => typeof(T).GetFields()[0].GetValue(row)!.ToString() == key.ToString());

    public IEnumerable<T> All<T>() where T : class, IXmlRecord => rows.OfType<T>();

    /// <summary>Puts them where the client looks for tables.</summary>
    public void Load()
    {
        foreach (var table in rows.GroupBy(static row => row.GetType()))
            ModelManager.GetModel<XmlModel>().AddXml(table.Key.Name, new OrderedDictionary<string, object>(
                table.Select(row => KeyValuePair.Create(table.Key.GetFields()[0].GetValue(row)!.ToString()!, (object)row))));
    }
}
