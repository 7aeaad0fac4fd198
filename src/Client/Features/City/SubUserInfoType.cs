namespace Sixfold;

/// <summary>What the resource bar shows beside power, silver and gold.</summary>
public enum SubUserInfoType
{
    /// <summary>Level and experience.</summary>
    Normal,

    /// <summary>One more resource.</summary>
    Other,
}
