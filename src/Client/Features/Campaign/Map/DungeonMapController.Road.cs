namespace Sixfold;

// Where the player stands on the road, and how the map goes there.
public sealed partial class DungeonMapController
{
    const float above = 176;
    const float lift = 12;

    /// <summary>The flag flies over the place that comes next; over a new one as soon as that has landed.</summary>
    void Lead(CpointSprite point, bool isNew, Vector2 position)
    {
        mLeader.Object.Active = !isNew;
        point.isPlayCompleteHandler = LeaderDisplay;
        if (mIsFirstEntry || isNew)
            SetMapPosition(position.Y, mIsFirstEntry);
        mIsFirstEntry = false;
        var foot = position + new Vector2(0, above);
        var wave = Move.Begin(mLeader.Object, 0.7f, foot + new Vector2(0, lift), from: foot);
        (wave.Ease, wave.Repeat, wave.Rate) = (Easing.InOut, Repeat.PingPong, 20);
    }

    public void LeaderDisplay()
    {
        mLeader.Object.Active = true;
        Fade.Begin(mLeader.Object, 0.2f, 1, from: 0);
    }

    /// <summary>Brings a height of the picture to the middle of the window, as far as the picture reaches.</summary>
    public void SetMapPosition(float y, bool isAtOnce) => map.GoTo(y, backGround.Height, isAtOnce);
}
