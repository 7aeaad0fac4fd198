namespace Sixfold;

/// <summary>A bond of a hero; <see cref="msg"/> says what opens a locked one.</summary>
[ForScripts]
public sealed class UnionValue
{
    public int id;
    public bool isActive;
    public string msg;
}
