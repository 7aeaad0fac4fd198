namespace Sixfold;

/// <summary>A stone that can be laid into a place.</summary>
[ForScripts]
[OnTemplate("Stone/StonePutOnRender")]
public sealed class UIStonePutOnRender : StoneRow
{
    [Child("Insert")] Button mInsert;

    protected override StoneValue? Stone => mData as StoneValue;

    protected override void OnStart()
    {
        mInsert.Clicked.Add(() => eventHandler?.Invoke(StoneEventType.PUT_ON_STONE, mData));
        base.OnStart();
    }

    protected override void Show(XmlFushi row)
    {
    }
}
