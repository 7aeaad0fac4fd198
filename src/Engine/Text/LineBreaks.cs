namespace Sixfold.Engine;

/// <summary>Where a line may end: between any two Chinese characters, not within a word or number, and not so that punctuation is torn from what it belongs to.</summary>
static class LineBreaks
{
    const string neverFirst = "\u00a0，。、；：？！…—·～％%）】》〉」』〕］｝”’,.;:?!)]}>°℃";
    const string neverLast = "（【《〈「『〔［｛“‘([{<￥¥$#";

    public static bool IsAllowed(int before, int after)
    {
        if (after == ' ')
            return false;
        if (before == ' ')
            return true;
        if (before < 0x10000 && neverLast.Contains((char)before))
            return false;
        if (after < 0x10000 && neverFirst.Contains((char)after))
            return false;
        return !IsOfWord(before) || !IsOfWord(after);
    }

    // Everything before the general punctuation is an alphabet that is written in words.
    static bool IsOfWord(int character) => character is > ' ' and < 0x2000;
}
