namespace Sixfold;

/// <summary>A hero of the line-up, to look at his stones.</summary>
[ForScripts]
[OnTemplate("Stone/StoneHeroHeadRender")]
public sealed class UIStoneHeroHeadRender : Cell<HeroCheckValue>
{
    [Child("Head")] HeroHead mHead;
    [Child("Select")] SceneObject mSelect;

    protected override void OnClick() => eventHandler?.Invoke("Click", Record);

    protected override void Show(HeroCheckValue head)
    {
        mHead.Show(head.hero.hero_id);
        mSelect.Active = head.isSelected;
    }
}
