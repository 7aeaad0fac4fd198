namespace Sixfold;

/// <summary>A prize of the wheel.</summary>
[ForScripts]
public sealed class FamilyBpDrawListVO
{
    public int id;
    public ResourceValue gift = new();
}
