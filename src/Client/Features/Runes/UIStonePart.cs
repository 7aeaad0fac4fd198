namespace Sixfold;

/// <summary>A place for one stone. The view around it says what lies there.</summary>
[ForScripts]
public sealed class UIStonePart : Component
{
    public Sprite icon;
    public StoneValue? value;

    /// <summary>None empties it.</summary>
    public void Put(StoneValue? stone, XmlFushi? row)
    {
        value = row is null ? null : stone;
        icon.Object.Active = row is not null;
        icon.Picture = row?.head_icon ?? "";
    }
}
