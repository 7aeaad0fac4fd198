/*
 * Gives scripts two font names as constants.
 */
namespace Sixfold;

[ForScripts]
public static class FontConfig
{
    public const string FONT_MSYH = "msyh";
    public const string FONT_PY = "py";
}
