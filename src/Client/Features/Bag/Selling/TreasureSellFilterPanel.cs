namespace Sixfold;

/// <summary>The same for treasures, whose plain ones nobody asks for.</summary>
[ForScripts]
[OnTemplate("Controls/SellItemPopup", "TreasureSellFilterPanel")]
public sealed class TreasureSellFilterPanel : SellFilterPanel;
