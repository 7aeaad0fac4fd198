namespace Sixfold;

/// <summary>Tells scripts which platform they run on. Content is made for one only.</summary>
[ForScripts]
public static class LuaDefine
{
    public static bool IsAndroid => true;

    public static bool IsEditor => false;

    public static bool IsIPhone => false;
}
