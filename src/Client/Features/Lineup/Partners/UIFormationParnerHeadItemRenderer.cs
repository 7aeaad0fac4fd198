namespace Sixfold;

/// <summary>A hero whom a bond asks for; dark while he is missing.</summary>
[ForScripts]
[OnTemplate("Formation/FormationPartnerHeadGridItemRenderer")]
public sealed class UIFormationParnerHeadItemRenderer : UIItemRenderer
{
    public Sprite shadow;
    public Sprite head;
    public Sprite background;
    public Sprite headBg;

    protected override void CommitData()
    {
        if (mData is not ParnerHeadItemValue { hero: { } template } member)
            return;
        HeroHead.Show(template, headBg, background, head);
        shadow.Object.Active = !member.isOnLine;
    }

    protected override void OnClick() => eventHandler?.Invoke("OnClickHead", mData);
}
