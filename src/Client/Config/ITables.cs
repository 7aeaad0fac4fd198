namespace Sixfold;

/// <summary>The configuration tables, wherever they are kept: in the client's store or as the server's own copy.</summary>
public interface ITables
{
    T? Find<T>(object key) where T : class, IXmlRecord;

    /// <summary>Every row, in the order of the table.</summary>
    IEnumerable<T> All<T>() where T : class, IXmlRecord;
}
