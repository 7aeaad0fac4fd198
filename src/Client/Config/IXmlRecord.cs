namespace Sixfold;

/// <summary>
/// A row of the configuration table that has the name of its class. Its public fields, in their order, are the attributes of the rows;
/// the first one is the key. An array field of a fixed length reads the attributes name1, name2 and so on.
/// </summary>
public interface IXmlRecord;
