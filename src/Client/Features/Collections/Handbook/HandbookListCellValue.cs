namespace Sixfold;

/// <summary>A group of the handbook as the player sees it.</summary>
[ForScripts]
public sealed class HandbookListCellValue
{
    /// <summary>From 1 on, within its chapter.</summary>
    public int index;
    public XmlHandbookCell xmlHandbookCell;
    public List<HandbookCellListItemValue> listItemValue = [];

    /// <summary>1 when it is active.</summary>
    public int status;
    public bool isCanActivate;
}
