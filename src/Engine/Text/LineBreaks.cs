namespace Sixfold.Engine;

/// <summary>Where a line may end: between any two Chinese characters, not within a word or number, and not so that punctuation is torn from what it belongs to.</summary>
static class LineBreaks
{
    const string neverFirst = "\u00a0，。、；：？！…—·～％%）】》〉」』〕］｝”’,.;:?!)]}>°℃";
    const string neverLast = "（【《〈「『〔［｛“‘([{<￥¥$#";

    /// <param name="earlier">What stands before those two between which the line would end.</param>
    public static bool IsAllowed(int earlier, int before, int after)
    {
        // A time of day.
        if (before == '：' && IsDigit(earlier) && IsDigit(after))
            return false;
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

    static bool IsDigit(int character) => character is >= '0' and <= '9';

    // Everything before the general punctuation is an alphabet that is written in words.
    static bool IsOfWord(int character) => character is > ' ' and < 0x2000;
}
