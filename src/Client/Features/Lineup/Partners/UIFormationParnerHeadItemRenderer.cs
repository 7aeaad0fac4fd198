namespace Sixfold;

/// <summary>A hero whom a bond asks for; dark while he is missing.</summary>
[ForScripts]
[OnTemplate("Formation/FormationPartnerHeadGridItemRenderer")]
public sealed class UIFormationParnerHeadItemRenderer : Cell<ParnerHeadItemValue>
{
    [Child("Shadow")] Sprite shadow;
    [Child("Head")] HeroHead mHead;

    protected override void Show(ParnerHeadItemValue member)
    {
        if (member.hero is not { } template)
            return;
        mHead.Show(template);
        shadow.Object.Active = !member.isOnLine;
    }

    protected override void OnClick() => eventHandler?.Invoke("OnClickHead", Record);
}
