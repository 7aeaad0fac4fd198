namespace Sixfold;

/// <summary>Tells about one awakening skill.</summary>
[ForScripts]
public sealed class AwakeHeroSkillPopup : UIAutoCommitBehaviour
{
    public static AwakeHeroSkillPopup? Show(AwakenSkillVO data) => null;
}
