namespace Sixfold;

/// <summary>Somebody who was lucky.</summary>
[ForScripts]
public sealed class FamilyBpDrawEdListVO
{
    public string nick = "";
    public ResourceValue gift = new();
    public int lucky;
}
