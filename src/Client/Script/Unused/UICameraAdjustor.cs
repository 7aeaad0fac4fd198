namespace Sixfold;

/// <summary>Widened the view of screens narrower than the design. The picture has one shape here, so nothing is left to do.</summary>
[ForScripts]
public class UICameraAdjustor : Component
{
    public void UpdateCameraSize()
    {
    }
}
