namespace Sixfold;

/// <summary>A dojo with its best guilds.</summary>
[ForScripts]
public sealed class RankFamilyAllValue
{
    public int dojo;
    public List<FamilyVO> info = [];
}
