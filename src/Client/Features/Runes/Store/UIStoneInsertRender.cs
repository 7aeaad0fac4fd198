namespace Sixfold;

/// <summary>A stone that can be set in, with who wears it now.</summary>
[ForScripts]
[OnTemplate("Stone/StoneInsertRender")]
public sealed class UIStoneInsertRender : StoneRow
{
    [Child("Inserted")] WearerLabel mWearer;

    protected override StoneValue? Stone => mData as StoneValue;

    public void OnInsert() => eventHandler?.Invoke(StoneEventType.DO_INSERT_STONE, mData);

    protected override void Show(XmlFushi row) => mWearer.Show(Stone!.suit);
}
