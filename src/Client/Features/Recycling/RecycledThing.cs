namespace Sixfold;

/// <summary>Something that can be ticked for the workshop.</summary>
sealed class RecycledThing(object thing) : ITickable
{
    public object Thing => thing;

    public bool IsSelected { get; set; }
}
