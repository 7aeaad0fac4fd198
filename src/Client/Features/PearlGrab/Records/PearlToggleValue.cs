namespace Sixfold;

/// <summary>A kind of pearl, and whether it is the one that is wanted.</summary>
[ForScripts]
public sealed class PearlToggleValue
{
    public int id;
    public int selected;

    public PearlToggleValue()
    {
    }

    public PearlToggleValue(int id, int selected) => (this.id, this.selected) = (id, selected);
}
