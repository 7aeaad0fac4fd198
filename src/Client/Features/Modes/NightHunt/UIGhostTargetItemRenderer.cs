namespace Sixfold;

/// <summary>One of the four who are wanted together; he shines once he is caught.</summary>
[ForScripts]
[OnTemplate("Ghost/GhostTargetItemRenderer")]
public sealed class UIGhostTargetItemRenderer : UIGhostRenderer<GhostTargetValue>
{
    [Child("Caught")] SceneObject mCaught;

    public override void ShowDisappearEffect(float time)
    {
        mCaught.Active = false;
        base.ShowDisappearEffect(time);
    }

    protected override void Show(GhostTargetValue target)
    {
        Show(target.target, target.status == 1);
        mCaught.Active = target.status == 1;
    }
}
