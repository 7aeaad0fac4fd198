namespace Sixfold;

/// <summary>A rune stone in its frame, with its stars. A touch is told to whoever shows it.</summary>
[ForScripts]
public sealed class UIStoneIconRender : UIGoodsItemRenderer
{
    protected override void OnClick() => eventHandler?.Invoke("Click", Data);
}
