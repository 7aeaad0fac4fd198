namespace Sixfold;

/// <summary>A talent that a hero gains by being reborn.</summary>
[ForScripts]
public sealed class AwakeSkillValue
{
    public int id;
    public int open_lv;
    public bool isActive;
}
