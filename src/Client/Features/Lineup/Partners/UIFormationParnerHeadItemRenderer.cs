namespace Sixfold;

/// <summary>A hero whom a bond asks for; dark while he is missing.</summary>
[ForScripts]
[OnTemplate("Formation/FormationPartnerHeadGridItemRenderer")]
public sealed class UIFormationParnerHeadItemRenderer : UIItemRenderer
{
    [Child("Shadow")] Sprite shadow;
    [Child("Head")] HeroHead mHead;

    protected override void CommitData()
    {
        if (mData is not ParnerHeadItemValue { hero: { } template } member)
            return;
        mHead.Show(template);
        shadow.Object.Active = !member.isOnLine;
    }

    protected override void OnClick() => eventHandler?.Invoke("OnClickHead", mData);
}
