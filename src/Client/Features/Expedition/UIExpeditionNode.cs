/*
 * Draws one guard and his chest from an ExpeditionNodeValue and passes taps on either to onTrigger
 * together with that value. CommitData sets everything anew, so a node can be given another guard
 * after a reset; only the next guard is bright and pulses.
 */
namespace Sixfold;

/// <summary>A place on the road: the guard, and on the other side his chest.</summary>
[ForScripts]
public sealed class UIExpeditionNode : UIScriptBehaviour
{
    const float size = 0.6f;
    const float largest = 0.66f;
    const float pulse = 1;

    static readonly Colour dim = new(128, 128, 128);

    /// <summary>By number.</summary>
    public static readonly string[] Number = ["", "第一关", "第二关", "第三关", "第四关", "第五关", "第六关", "第七关", "第八关", "第九关", "第十关", "第十一关", "最终关"];

    /// <summary>Guard and chest; both change sides from place to place.</summary>
    static readonly (Vector2 Body, Vector2 Chest)[] places =
    [
        (new Vector2(120, -30), new Vector2(-150, -80)),
        (new Vector2(-135, -15), new Vector2(146, -76)),
        (new Vector2(130, -10), new Vector2(-195, -40)),
        (new Vector2(-143, -25), new Vector2(163, -50)),
    ];

    [Child("HeroBody")] Picture mBody;
    [Child("Chest")] Sprite mChest;
    [Child("HeroBody/Level")] Label mLevel;
    [Child("HeroBody/Flag")] SceneObject mFlag;
    [Child("Chest/Effect")] SceneObject mEffect;

    protected override void CommitData()
    {
        if (mData is not ExpeditionNodeValue node)
            return;
        // Without a row for the hero the picture stays as it was.
        if (XmlModel.Get<XmlHero>(FaceOf(node)) is { } hero)
            mBody.Image = AssetManager.Instace.LoadTexture(AssetURI.GetHeroPath(hero.body_img));
        // The four layouts repeat: floor 1 takes the first, floor 5 again the first, as 4 % 4 is
        // 0. A floor of 0 would give the index -1, hence the test.
        if (node.floor_id > 0)
            (mBody.Object.Position, mChest.Object.Position) = places[(node.floor_id - 1) % places.Length];
        mLevel.Text = Number.ElementAtOrDefault(node.floor_id) ?? "";
        // Three looks of chests take turns: floor 4 gives 3 % 3 + 1, which is 1, so "chest1" while
        // closed and "chest_open1" otherwise.
        mChest.Picture = $"{(node.box == 0 ? "chest" : "chest_open")}{((node.floor_id - 1) % 3) + 1}";
        // An emptied chest keeps the open picture and is told from a full one by its tint.
        mChest.Tint = node.box == 2 ? dim : Colour.White;
        mBody.Tint = node.IsNext ? Colour.White : dim;
        mFlag.Active = node.is_beat == 1;
        mEffect.Active = node.box == 1;
        Breathe(node.IsNext);
    }

    public void OnBody() => onTrigger?.Invoke(ExpeditionEventType.CLICK_BODY, Data);

    public void OnChest() => onTrigger?.Invoke(ExpeditionEventType.CLICK_CHEST, Data);

    static int FaceOf(ExpeditionNodeValue node)
    {
        var shown = Array.Find(node.maginfo, static hero => hero.is_show == 1)?.hero_id ?? 0;
        return shown != 0 ? shown : node.maginfo.Length > 1 ? node.maginfo[0].hero_id : 0;
    }

    /// <summary>Who can be attacked moves a little.</summary>
    void Breathe(bool isNext)
    {
        // Undoes whatever size the last pulse left, both for a node that comes to rest and for one
        // that starts to move.
        mBody.Object.Scale = new Vector2(size);
        if (!isNext)
        {
            mBody.Object.Get<Grow>()?.Destroy();
            return;
        }

        var grow = Grow.Begin(mBody.Object, pulse, new Vector2(largest));
        (grow.Ease, grow.Repeat, grow.Rate) = (Easing.InOut, Repeat.PingPong, 20);
    }
}
