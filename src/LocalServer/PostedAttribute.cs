namespace Sixfold.LocalServer;

/// <summary>A static method that answers forms posted to one path, with a text.</summary>
[AttributeUsage(AttributeTargets.Method, AllowMultiple = true)]
public sealed class PostedAttribute(string path) : Attribute
{
    public string Path => path;
}
