namespace Sixfold;

/// <summary>A stone in the package, with who wears it.</summary>
[ForScripts]
[OnTemplate("Stone/StonePackageRender")]
public sealed class UIStonePackageRender : StoneRow
{
    [Child("Inserted")] WearerLabel mWearer;
    [Child("Insert")] Button mInsert;
    [Child("Refine")] Button mRefine;

    protected override StoneValue? Stone => mData as StoneValue;

    public void OnInsert() => eventHandler?.Invoke(StoneEventType.SHOW_INSERT, mData);

    public void OnRefine() => eventHandler?.Invoke(StoneEventType.SHOW_REFINE, mData);

    protected override void Show(XmlFushi row)
    {
        mInsert.Object.Active = !mWearer.Show(Stone!.suit);
        // Others keep the main attribute that they came with.
        mRefine.Object.Active = row.quality >= StoneRules.QualityToRefine;
    }
}
