namespace Sixfold;

/// <summary>What kind of script runtime this build has.</summary>
[ForScripts]
public static class LuaFileUtils
{
    public static bool Is32Bit => false;
}
