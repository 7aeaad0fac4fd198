namespace Sixfold;

// What is to be seen of a practice: the ladder of balls, the throw, and the way of the new orb.
public sealed partial class GenuineGetController
{
    const float ladderTime = 0.3f;
    const float flightTime = 0.4f;

    /// <summary>Below the last row of the list.</summary>
    const int listMargin = 7;

    /// <summary>By the distance from the middle of the ladder.</summary>
    static readonly Vector2[] mBallPos = [new(0, 0), new(125, 10), new(180, 25), new(225, 50), new(255, 80)];
    static readonly float[] mBallScal = [1, 0.8f, 0.7f, 0.6f, 0.5f];

    [Child("GenuineCtrl/Genuines")] SceneObject mGenuineBall;
    [Child("GenuineCtrl/Sprite")] UIAnimation mEffect;
    [Child("GenuineCtrl/New")] UIAnimation mNewGenEf;
    [Child("GenuineCtrl/Bg/Bg")] UIAnimation mGirlEf;

    readonly List<GenuineBallController> mGenuineBalls = [];
    Vector2 mListPlace;

    /// <summary>A new orb is on its way.</summary>
    bool IsShowing { get; set; }

    void StartShow()
    {
        mListPlace = pnlGernuine.Object.Position;
        mEffect.Object.Active = mNewGenEf.Object.Active = false;
        mEffect.onFinished = () => mEffect.Object.Active = false;
        mGirlEf.Pause();
        for (var quality = 1; quality <= mBallPos.Length && AssetManager.Instace.LoadAtModule("GenuineBall", ModuleName.Genuine) is { } template; quality++)
        {
            var ball = template.Make(mGenuineBall).Get<GenuineBallController>()!;
            ball.Data = GenuineBallController.EffectOf(quality);
            mGenuineBalls.Add(ball);
        }
    }

    /// <summary>Puts this ball into the middle: lower ones stand to its left, higher ones to its right.</summary>
    void CreateBall(int index)
    {
        for (var i = 0; i < mGenuineBalls.Count; i++)
        {
            var distance = Math.Min(Math.Abs(i - index), mBallPos.Length - 1);
            var place = mBallPos[distance];
            Move.Begin(mGenuineBalls[i].Object, ladderTime, i > index ? place : place with { X = -place.X });
            Grow.Begin(mGenuineBalls[i].Object, ladderTime, new Vector2(mBallScal[distance]));
        }
    }

    void ShowOrb(GenuineValue? orb)
    {
        if (orb is null || XmlModel.Get<XmlZhenqi>(orb.item_id) is not { } row)
        {
            SetBtn(true);
            return;
        }

        IsShowing = true;
        AudioManager.GetInstance().PlaySound("reward");
        mEffect.ShowAnew();
        mNewGenEf.Object.Active = true;
        mNewGenEf.Object.Position = mGenuineBall.Position;
        mNewGenEf.Burn(row);
        mGirlEf.onFinished = SetPos;
        mGirlEf.ResetToBeginning();
    }

    /// <summary>The new orb flies to its place at the end of the list, which scrolls there.</summary>
    void SetPos()
    {
        var (width, height, columns) = (mGernuineContent.cellWidth, mGernuineContent.Step, mGernuineContent.columnLimit);
        var last = Math.Max(0, mGenuineCollection.Count - 1);
        var hidden = Math.Max(0, (last / columns + 1) * height + listMargin - pnlGernuine.Clip!.Value.Size.Y);
        Spring.Begin(pnlGernuine.Object, mListPlace + new Vector2(0, hidden), 18);
        var target = mListPlace + mGernuineContent.Object.Position + new Vector2(last % columns * width, hidden - last / columns * height);
        var flight = Move.Begin(mNewGenEf.Object, flightTime, target - mNewGenEf.Object.Parent!.Position);
        flight.Ended.Clear();
        flight.Ended.AddOnce(EndShow);
    }

    void EndShow()
    {
        mNewGenEf.Object.Active = false;
        mGirlEf.ResetToBeginning();
        mGirlEf.Pause();
        IsShowing = false;
        SetBtn(true);
    }

    /// <summary>Left in the middle of the show, the page is usable when it comes back.</summary>
    protected override void OnHidden()
    {
        if (!IsShowing)
            return;
        mEffect.Object.Active = false;
        EndShow();
    }
}
