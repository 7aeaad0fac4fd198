namespace Sixfold;

/// <summary>A stone in a list from which many are chosen.</summary>
[ForScripts]
[OnTemplate("Stone/StoneItemMuriSelectRender")]
public sealed class UIStoneItemMutiSelectRender : UIStoneItemRender;
