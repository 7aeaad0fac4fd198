namespace Sixfold;

/// <summary>A group of the handbook as the player sees it.</summary>
sealed record HandbookListCellValue(string Chapter, int Index, XmlHandbookCell Row, int State, string Note);
