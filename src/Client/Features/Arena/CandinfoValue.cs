namespace Sixfold;

/// <summary>Somebody who leads the city or would like to.</summary>
[ForScripts]
public sealed class CandinfoValue
{
    public string nickname = "";
    public int cuid;
    public int hero_id;
    public string family_name = "";
}
