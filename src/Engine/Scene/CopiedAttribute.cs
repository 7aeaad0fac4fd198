namespace Sixfold.Engine;

/// <summary>Public fields are copied with a component. This marks a hidden field that is, too.</summary>
[AttributeUsage(AttributeTargets.Field)]
public sealed class CopiedAttribute : Attribute;

/// <summary>A value that knows how to be copied with its component.</summary>
public interface ICopied
{
    object Copy(Copier copier);
}
