namespace Sixfold;

/// <summary>Needs no frame steps once it has started.</summary>
[ForScripts]
public class DisableBehaviour : Component
{
    protected override void OnStart() => Enabled = false;
}
