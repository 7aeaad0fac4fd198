namespace Sixfold;

/// <summary>A hero of the line-up, to look at his stones.</summary>
[ForScripts]
[OnTemplate("Stone/StoneHeroHeadRender")]
public sealed class UIStoneHeroHeadRender : UIItemRenderer
{
    [Child("Border")] Sprite mBorder;
    [Child("Icon")] Sprite mIcon;
    [Child("Color")] Sprite mColor;
    [Child("Select")] SceneObject mSelect;

    protected override void OnClick() => eventHandler?.Invoke("Click", mData);

    protected override void CommitData()
    {
        if (mData is not HeroCheckValue head)
            return;
        HeroHead.Show(XmlModel.Get<XmlHero>(head.hero.hero_id), mColor, mBorder, mIcon);
        mSelect.Active = head.isSelected;
    }
}
