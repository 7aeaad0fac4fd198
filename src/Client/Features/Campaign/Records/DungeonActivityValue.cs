namespace Sixfold;

/// <summary>One difficulty of an activity, as its list shows it.</summary>
[ForScripts]
public sealed class DungeonActivityValue
{
    public XmlActivityDungeon xml;
    public bool isSelected;
}
