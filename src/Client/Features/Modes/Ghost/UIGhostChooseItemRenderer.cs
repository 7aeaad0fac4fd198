namespace Sixfold;

/// <summary>A suspect who could be caught; wanted ones shine.</summary>
[ForScripts]
[OnTemplate("Ghost/GhostChooseItemRenderer")]
public sealed class UIGhostChooseItemRenderer : UIGhostRenderer
{
    protected override void OnClick() => eventHandler?.Invoke("clickGhost", Data);

    protected override void CommitData()
    {
        if (Data is GhostChooseValue suspect)
            Show(suspect.targetid, suspect.status == 1);
    }
}
