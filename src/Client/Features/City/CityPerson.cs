namespace Sixfold;

/// <summary>Somebody who walks up and down the street and stops now and then, with the sway of a figure on its rods.</summary>
public sealed class CityPerson : Component
{
    const float steps = 5;
    const float lift = 2.5f;
    const float lean = 2;

    /// <summary>Units to either side of the first place.</summary>
    public float range = 100;

    /// <summary>Units a second.</summary>
    public float speed = 15;

    Vector2 home;
    float goal;
    float rest;
    float walked;
    float waited;

    protected override void OnStart()
    {
        home = Object.Position;
        Object.Position = home with { X = Anywhere() };
        Turn();
    }

    protected override void OnFrame(float elapsed)
    {
        if (!CityPace.IsDue(this, elapsed, ref waited))
            return;
        Walk(waited);
        waited = 0;
    }

    void Walk(float elapsed)
    {
        rest -= elapsed;
        if (rest > 0)
            return;
        var way = goal - Object.X;
        if (MathF.Abs(way) < 1)
        {
            Turn();
            rest = 1 + Services.Random.NextSingle() * 5;
            Pose(Object.X, 0);
            return;
        }

        walked += elapsed * steps;
        Pose(Object.X + MathF.CopySign(speed * elapsed, way), MathF.Sin(walked));
    }

    void Pose(float x, float step)
    {
        Object.Position = new Vector2(x, home.Y + MathF.Abs(step) * lift * Object.Scale.Y * 4);
        Object.Turn = step * lean;
    }

    void Turn()
    {
        goal = Anywhere();
        Object.IsMirrored = goal < Object.X;
    }

    float Anywhere() => home.X + (Services.Random.NextSingle() * 2 - 1) * range;
}
