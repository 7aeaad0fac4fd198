namespace Sixfold;

/// <summary>A suspect who could be caught; wanted ones shine.</summary>
[ForScripts]
[OnTemplate("Ghost/GhostChooseItemRenderer")]
public sealed class UIGhostChooseItemRenderer : UIGhostRenderer<GhostChooseValue>
{
    protected override void OnClick() => eventHandler?.Invoke("clickGhost", Record);

    protected override void Show(GhostChooseValue suspect) => Show(suspect.targetid, suspect.status == 1);
}
