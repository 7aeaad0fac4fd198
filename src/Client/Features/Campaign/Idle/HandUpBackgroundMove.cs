namespace Sixfold;

/// <summary>The road goes by: two halves of a battleground, one after the other without end.</summary>
[ForScripts]
[OnTemplate("HandUp/HandUpModule", "Scenery/Background")]
public sealed class HandUpBackgroundMove : Component
{
    const float bgHeight = 1200;

    /// <summary>Units a second.</summary>
    const float speed = 50;

    [Child("Part1")] Sprite mPart1;
    [Child("Part2")] Sprite mPart2;

    string mNewMap = "";
    float mWay;
    float mWaited;

    /// <summary>One of the battlegrounds by its name.</summary>
    public string NewMap
    {
        get => mNewMap;
        set
        {
            if (value == mNewMap || AssetManager.Instace.LoadUIAtlas(AssetURI.GetBattleScenePath(value)) is not { } atlas)
                return;
            mNewMap = value;
            (mPart1.Atlas, mPart1.Picture) = (atlas, value + "_1");
            (mPart2.Atlas, mPart2.Picture) = (atlas, value + "_2");
        }
    }

    public void StartMove() => Enabled = true;

    public void StopMove() => Enabled = false;

    protected override void OnFrame(float elapsed)
    {
        if (!CityPace.IsDue(this, elapsed, ref mWaited))
            return;
        mWay = (mWay + mWaited * speed) % (2 * bgHeight);
        mWaited = 0;
        mPart1.Object.Y = PlaceOf(mWay);
        mPart2.Object.Y = PlaceOf(mWay + bgHeight);
    }

    /// <summary>A half that has left below comes in again above.</summary>
    static float PlaceOf(float way) => bgHeight - way % (2 * bgHeight);
}
