namespace Sixfold;

/// <summary>A building of a guild.</summary>
[ForScripts]
public sealed class FamilyTeachInfoValue
{
    /// <summary>Key of <see cref="XmlBpBexp"/>.</summary>
    public int tid;
    public int lv;

    /// <summary>Equals <see cref="max"/> at the top.</summary>
    public int cur;

    /// <summary>Points for the next level.</summary>
    public int max;

    /// <summary>1 when something waits there.</summary>
    public int status;

    public const int Hall = 200001;
    public const int Temple = 200002;
    public const int Copy = 200003;
    public const int Shop = 200004;
    public const int Activities = 200005;
}
