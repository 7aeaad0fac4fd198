namespace Sixfold;

/// <summary>A way to grow, with the heroes or things that it is about.</summary>
[ForScripts]
public sealed class List_StrongValue
{
    public int id;
    public List<object>? reward;
}
