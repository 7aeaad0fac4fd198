namespace Sixfold;

/// <summary>Reads the package that brings the configuration tables and the scripts.</summary>
public static partial class VTDecryptorUtil
{
    /// <summary>
    /// Which table file becomes which record class: lines of file=class. Lines that begin with ? are remarks.
    /// </summary>
    public static Dictionary<string, string> ParseConfigTxt(string configTxt)
    {
        var classes = new Dictionary<string, string>();
        foreach (var line in configTxt.ReplaceLineEndings("\n").Split('\n', StringSplitOptions.TrimEntries | StringSplitOptions.RemoveEmptyEntries))
        {
            if (line[0] == '?' || line.Split('=', 2, StringSplitOptions.TrimEntries) is not [{ Length: > 0 } file, { Length: > 0 } name])
                continue;
            classes[file.EndsWith(".xml", StringComparison.Ordinal) ? file : file + ".xml"] = name;
        }

        return classes;
    }
}
