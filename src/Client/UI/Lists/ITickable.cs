namespace Sixfold;

/// <summary>A thing in a list in which things are ticked.</summary>
interface ITickable
{
    object Thing { get; }

    bool IsSelected { get; set; }
}
