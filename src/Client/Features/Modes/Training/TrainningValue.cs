namespace Sixfold;

/// <summary>A way to grow in the hub.</summary>
[ForScripts]
public sealed class TrainningValue : HubCard;
