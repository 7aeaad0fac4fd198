namespace Sixfold.Engine;

/// <summary>Appended lines in the label of its object; old ones scroll up.</summary>
public sealed class TextList : Component
{
    public int MostLines { get; set; } = 50;

    public void Add(string line)
    {
    }

    public void Clear()
    {
    }
}
