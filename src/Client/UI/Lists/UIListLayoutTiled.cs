namespace Sixfold;

/// <summary>The same grid under the name that older templates use.</summary>
[ForScripts]
public class UIListLayoutTiled : UIListLayoutVerticalTiled;
