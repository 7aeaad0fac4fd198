namespace Sixfold;

/// <summary>A hero of the line-up, to look at his stones.</summary>
[ForScripts]
[OnTemplate("Stone/StoneHeroHeadRender")]
public sealed class UIStoneHeroHeadRender : UIItemRenderer
{
    [Child("Head")] HeroHead mHead;
    [Child("Select")] SceneObject mSelect;

    protected override void OnClick() => eventHandler?.Invoke("Click", mData);

    protected override void CommitData()
    {
        if (mData is not HeroCheckValue head)
            return;
        mHead.Show(head.hero.hero_id);
        mSelect.Active = head.isSelected;
    }
}
