namespace Sixfold;

/// <summary>A cup. It shines when it can be picked.</summary>
[ForScripts]
[OnTemplate("CupPlay/CupPlayItem")]
public sealed class CupPlayItemRenderer : UIItemRenderer
{
    [Child("Line")] Sprite mLine;

    protected override void OnClick()
    {
        if (mLine.Object.Active)
            eventHandler?.Invoke(CupPlayEventType.ON_CLICK_ITEM, Data);
    }

    protected override void CommitData() => mLine.Object.Active = Data is true;
}
