namespace Sixfold;

/// <summary>The player has reached a new level, or several at once.</summary>
readonly record struct LevelReached(int Before, int Level)
{
    public bool Opens(string feature) => XmlModel.Get<XmlOpenConditions>(feature) is { } row && row.open_point > Before && row.open_point <= Level;
}
