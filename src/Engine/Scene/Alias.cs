namespace Sixfold.Engine;

/// <summary>When a look-up finds no child of this name here, it goes on at the target. Child lists do not show it.</summary>
public sealed class Alias : Component
{
    public string As = "";
    public string To = "";

    /// <summary>Where the way begins, if not at this object.</summary>
    public SceneObject? From;

    bool isFollowed;

    /// <summary>None as well for one whose way leads through itself.</summary>
    internal SceneObject? FindTarget()
    {
        if (isFollowed)
            return null;
        isFollowed = true;
        var target = (From ?? Object).Find(To);
        isFollowed = false;
        return target;
    }
}
