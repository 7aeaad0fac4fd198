namespace Sixfold;

/// <summary>A stone that can be laid into a place.</summary>
[ForScripts]
[OnTemplate("Stone/StonePutOnRender")]
public sealed class UIStonePutOnRender : StoneRow
{
    protected override StoneValue? Stone => mData as StoneValue;

    public void OnInsert() => eventHandler?.Invoke(StoneEventType.PUT_ON_STONE, mData);

    protected override void Show(XmlFushi row)
    {
    }
}
