namespace Sixfold;

/// <summary>A model that the server tells of news with a short notice.</summary>
interface INoticed
{
    /// <param name="type">What is new; notices of all kinds come here.</param>
    void OnNotice(string type);
}
