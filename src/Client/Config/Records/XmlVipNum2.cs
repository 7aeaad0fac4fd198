namespace Sixfold;

/// <summary>Each box is given once for everybody who has the level.</summary>
[ForScripts]
public sealed class XmlVipNum2 : VipTier;
