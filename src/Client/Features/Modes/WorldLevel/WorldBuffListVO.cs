namespace Sixfold;

[ForScripts]
public sealed class WorldBuffListVO
{
    /// <summary>So many levels below.</summary>
    public int dlv;

    /// <summary>Per cent more experience.</summary>
    public int add;
}
