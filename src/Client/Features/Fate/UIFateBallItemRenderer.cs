namespace Sixfold;

/// <summary>One level of fate: a ball that is lit or not, with its name.</summary>
[ForScripts]
[OnTemplate("Fate/FateBallItemRenderer")]
public sealed class UIFateBallItemRenderer : Cell<FateBallValue>
{
    const float growTime = 0.3f;

    [Child("Name")] public Label fateName;
    [Child("Disable")] public Sprite fateDisable;
    [Child("Normal")] public Sprite fateNormal;

    /// <summary>The row of the level it shows; none for an empty place.</summary>
    public XmlFate? XmlFate { get; private set; }

    [NotForScripts]
    public FateBallValue Value => Record!;

    public float GetFateBallSize(int pos) => FateArc.At(pos).Size;

    public float GetFateBallSacle(int pos) => FateArc.At(pos).Scale;

    protected override void Show(FateBallValue ball)
    {
        XmlFate = XmlModel.Get<XmlFate>(ball.ball_id);
        var size = GetFateBallSize(ball.ball_pos);
        fateNormal.Size = fateDisable.Size = new Vector2(size);
        fateName.Object.Position = Below(size);
        fateName.Text = XmlFate?.name ?? "";
        if (XmlFate is { } row)
        {
            ball.ball_status |= row.fate_level < GlobalModel.GetUser().fate_lv;
            fateNormal.Picture = row.fate_icon;
            fateDisable.Picture = row.fate_icon + "_disable";
        }

        fateNormal.Object.Active = XmlFate is not null && ball.ball_status;
        fateDisable.Object.Active = XmlFate is not null && !ball.ball_status;
    }

    /// <summary>Takes on the size of the next place to the left.</summary>
    public void FateBallTranform()
    {
        var size = GetFateBallSize(Value.ball_pos - 1);
        foreach (var sprite in (ReadOnlySpan<Sprite>)[fateNormal, fateDisable])
            Resize.Begin(sprite.Object, growTime, new Vector2(size));
        Move.Begin(fateName.Object, growTime, Below(size));
    }

    static Vector2 Below(float ball) => new(0, -ball / 2 - 9);
}
