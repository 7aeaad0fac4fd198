namespace Sixfold;

/// <summary>Each box is given once.</summary>
[ForScripts]
public sealed class XmlVipNum1 : VipTier;
