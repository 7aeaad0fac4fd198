namespace Sixfold;

[ForScripts]
public sealed class AttributeViewValue
{
    /// <summary>Resets that are left today, free and for gold.</summary>
    public int num_free;
    public int num_cost;

    /// <summary>What fights have earned and boxes cost.</summary>
    public int score;

    /// <summary>Places that were reached.</summary>
    public List<AttributeRouteVO> route = [];

    /// <summary>What altars have given.</summary>
    public List<AttributeAddValueVO> attribute = [];
}
