namespace Sixfold;

/// <summary>A skill in the list of those that grow.</summary>
[ForScripts]
public sealed class LinkageStrengthenValue
{
    public LinkageValue item;

    /// <summary>Like <see cref="LinkageValue.st"/>; -1 for the one that is learnt next.</summary>
    public int status;

    /// <summary>Then the skill that has to be full before.</summary>
    public int parent;
}
