namespace Sixfold;

/// <summary>Hears the replies of one pair. A push comes without a request.</summary>
[ForScripts]
public delegate void SocketCallback(ASObject? response, ASObject? request);
