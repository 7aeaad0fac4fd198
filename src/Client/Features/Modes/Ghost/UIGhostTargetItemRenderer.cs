namespace Sixfold;

/// <summary>One of the four who are wanted together; he shines once he is caught.</summary>
[ForScripts]
[OnTemplate("Ghost/GhostTargetItemRenderer")]
public sealed class UIGhostTargetItemRenderer : UIGhostRenderer
{
    [Child("Caught")] SceneObject mCaught;

    protected override void CommitData()
    {
        if (Data is not GhostTargetValue target)
            return;
        Show(target.target, target.status == 1);
        mCaught.Active = target.status == 1;
    }
}
