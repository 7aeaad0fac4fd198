namespace Sixfold;

/// <summary>A stone in the package, with who wears it.</summary>
[ForScripts]
[OnTemplate("Stone/StonePackageRender")]
public sealed class UIStonePackageRender : StoneRow
{
    [Child("Inserted")] Label mInserted;
    [Child("Insert")] Button mInsert;
    [Child("Refine")] Button mRefine;

    protected override StoneValue? Stone => mData as StoneValue;

    protected override void OnStart()
    {
        mInsert.Clicked.Add(() => eventHandler?.Invoke(StoneEventType.SHOW_INSERT, mData));
        mRefine.Clicked.Add(() => eventHandler?.Invoke(StoneEventType.SHOW_REFINE, mData));
        base.OnStart();
    }

    protected override void Show(XmlFushi row)
    {
        var wearer = ModelManager.GetModel<GlobalModel>().GetHeroByHPos(Stone!.suit);
        mInserted.Object.Active = wearer is not null;
        mInserted.Text = wearer is null ? "" : "@" + HeroHead.NameOf(wearer, XmlModel.Get<XmlHero>(wearer.hero_id));
        mInsert.Object.Active = wearer is null;
        // Others keep the main attribute that they came with.
        mRefine.Object.Active = row.quality >= StoneRules.QualityToRefine;
    }
}
