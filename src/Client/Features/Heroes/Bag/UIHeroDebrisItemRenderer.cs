namespace Sixfold;

/// <summary>Pieces of a hero: enough of them make him whole.</summary>
[ForScripts]
[OnTemplate("Hero/HeroDebrisItemRenderer")]
public sealed class UIHeroDebrisItemRenderer : Cell<HeroDebrisValue>
{
    [Child("Head")] HeroHead mHead;
    [Child("Name")] Label mName;
    [Child("Quality")] HeroStars mQuality;
    [Child("Number")] Label mNumber;
    [Child("Uncombine")] SceneObject mUncombine;
    [Child("Combine")] Button mCombine;
    [Child("CheckDropOut")] Button mCheckDropOut;

    XmlHerosDebris? Row => Record is { } pieces ? XmlModel.Get<XmlHerosDebris>(pieces.id) : null;

    public void OnClickHead()
    {
        if (Row is { } row)
            eventHandler?.Invoke(HeroEventType.CLICK_DEBRIS, new HeroValue { hero_id = row.compose_hero_id, hero_level = 1 });
    }

    protected override void Show(HeroDebrisValue pieces)
    {
        if (Row is not { } row)
            return;
        var template = XmlModel.Get<XmlHero>(row.compose_hero_id);
        mHead.Show(template);
        mName.WriteName(template?.name ?? "", template?.quality ?? 0);
        mQuality.Show(new HeroValue { hero_id = row.compose_hero_id });
        var isWhole = pieces.num >= row.compose_num;
        mUncombine.Active = mCheckDropOut.Object.Active = !isWhole;
        mCombine.Object.Active = isWhole;
        mNumber.Text = "进度: " + CostText.Of(pieces.num, row.compose_num);
    }

    public void OnCombine() => eventHandler?.Invoke(HeroEventType.CLICK_COMBINE, Record);

    public void OnCheckDropOut() => ChartDropSearchController.Show(Row?.compose_hero_id ?? 0, null);
}
