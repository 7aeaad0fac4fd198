namespace Sixfold;

/// <summary>Who struck the last blow the last time.</summary>
[ForScripts]
public sealed class BossBattleLastWinName
{
    public int kuid;
    public string kname = "";
}
