namespace Sixfold;

/// <summary>A ball of the ladder of practice. Its data is the name of an effect.</summary>
[ForScripts]
[OnTemplate("Genuine/GenuineBall")]
public sealed class GenuineBallController : UIItemRenderer
{
    [Child("GenuineBall")] UIAnimation mBody;

    [NotForScripts]
    public static string EffectOf(int quality) => $"zhenqi_quality_{quality}";

    protected override void CommitData()
    {
        if (Data is string { Length: > 0 } effect)
            mBody.Burn(effect, "0000");
    }
}
