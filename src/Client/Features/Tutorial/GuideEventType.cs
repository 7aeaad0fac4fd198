namespace Sixfold;

[ForScripts]
public static class GuideEventType
{
    public const string DESTROY_GUIDE = "DestroyGuide";
}
