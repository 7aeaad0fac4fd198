/*
 * Presents one linked skill. Setting Data loads picture and name but leaves them invisible; Show
 * then slides the picture in, lets it settle and calls Stamp. Stamp sends out two ghosts, plays
 * the seal that brings the name, and sets the timer for Leave. onFinish hangs on the seal, or on a
 * delay without one, and not on Leave, so the picture can still be there when it is called. Data
 * must hold an XmlLinkage before Show.
 */
namespace Sixfold;

/// <summary>A linked skill: its picture slides in from the edge and grows, and its name is stamped on it character by character.</summary>
[ForScripts]
[OnTemplate("Battle/BattleLinkageSplashInk")]
public sealed class UIBattleLinkageSplashInk : UIScriptBehaviour
{
    [Child("Background")] Widget mBackground;
    [Child("Image")] Picture mImage;
    [Child("Names")] Grid mGrid;
    [Children("Names")] Sprite[] mNames;

    /// <summary>Takes effect at once, so that it may be shown in the same call.</summary>
    public override object? Data
    {
        set
        {
            mData = value;
            CommitData();
        }
    }

    protected override void CommitData()
    {
        // Anything but a linkage leaves the former picture and name in place.
        if (mData is not XmlLinkage linkage)
            return;
        mImage.Image = AssetManager.Instace.LoadTexture(AssetURI.GetLinkagePath(linkage.png_name));
        mImage.Alpha = 0;
        mImage.UseNaturalSize();
        var brushes = SkillText.Fields(linkage.link_brushes);
        for (var i = 0; i < mNames.Length; i++)
        {
            // Spare slots are hidden and surplus characters dropped. The active ones stand first,
            // which StampName relies on.
            mNames[i].Object.Active = i < brushes.Length;
            mNames[i].Alpha = 0;
            mNames[i].Picture = brushes.ElementAtOrDefault(i) ?? "";
        }

        // Leave faded the grid out and moved it; this undoes both for the next skill.
        mGrid.Object.Get<IFading>()?.Alpha = 1;
        mGrid.Place();
        mGrid.Object.Position = Vector2.Zero;
        mBackground.Alpha = 0;
    }

    /// <param name="speed">Of the fight.</param>
    /// <param name="position">Where the picture comes to rest, nearly.</param>
    /// <param name="shaker">Shakes the stage while it comes.</param>
    /// <param name="order">Its place in the chain: later ones shake harder.</param>
    /// <param name="onFinish">When the name stands.</param>
    public void Show(float speed, Vector2 position, BattleSceneShaker shaker, int order, Action? onFinish)
    {
        // Its sign tells the nearer edge, and its size halves the distances below.
        var edge = position.Y > 0 ? 0.5f : -0.5f;
        var rest = position - new Vector2(0, 100 * edge);
        var image = mImage.Object;
        image.Scale = new Vector2(1.35f);
        var (least, most) = order switch
        {
            3 => (7, 12),
            2 => (4, 7),
            _ => (1, 4),
        };
        shaker.StartShake(BattleSceneShaker.Type.Vertical, least, most);
        Fade.Begin(mBackground.Object, 0.1f, 1);
        Fade.Begin(image, 0.3f / speed, 1);
        // It starts wholly outside and overshoots towards the middle. With Y 300, height 1000 and
        // a picture of 400, it runs from 700 to 150, then settles at 250.
        var move = Move.Begin(image, 1.3f / speed, rest - new Vector2(0, 200 * edge), from: position with { Y = (Config.RealHeight + mImage.Height) * edge });
        move.Ended.Clear();
        move.Ended.AddOnce(() =>
        {
            shaker.EndShake();
            Grow.Begin(image, 0.5f / speed, Vector2.One);
            Move.Begin(image, 0.5f / speed, rest);
            // Added to the first move after the second has begun: this relies on Move.Begin using
            // the same tween again for one object.
            move.Ended.AddOnce(() => Stamp(speed, onFinish));
        });
    }

    void Stamp(float speed, Action? onFinish)
    {
        var ghosts = new[] { MakeGhost(speed, 1, 0), MakeGhost(speed, 0.5f, 0.5f) };
        // Runs whether or not there is a seal, so the picture leaves either way.
        UIDelayCall.Begin(Object, 1.8f / speed, () => Leave(speed, ghosts));
        // The name is stamped on event 3, so a seal with fewer than four pictures can't be used.
        // The name then comes at once, and onFinish after 1.2 / speed.
        if (BattleEffects.Make("140301", Object) is not { SpriteNames.Count: > 3 } seal)
        {
            StampName(speed);
            UpdateManager.GetInstance().DelayCall(() => onFinish?.Invoke(), 1.2f / speed);
            return;
        }

        seal.depth = 5;
        seal.framerate = (int)(speed * 8);
        seal.loop = false;
        seal.destroyOnFinish = true;
        seal.onFinished = onFinish;
        seal.AddEvent(3, () => StampName(speed));
        seal.Play();
    }

    void StampName(float speed)
    {
        for (var i = 0; i < mNames.Length && mNames[i].Object.Active; i++)
        {
            // Each character starts as the one before it lands: at speed 1 the third begins at
            // 0.3.
            var delay = i * 0.15f / speed;
            var stamp = Grow.Begin(mNames[i].Object, 0.15f / speed, new Vector2(1.5f), new Vector2(4));
            (stamp.Delay, stamp.Ease) = (delay, Easing.InOut);
            Fade.Begin(mNames[i].Object, 0.05f / speed, 1).Delay = delay;
        }
    }

    void Leave(float speed, SceneObject[] ghosts)
    {
        mBackground.Alpha = 0;
        Move.Begin(mGrid.Object, 0.2f / speed, new Vector2(50, 0));
        Fade.Begin(mGrid.Object, 0.2f / speed, 0);
        // The name goes first and the picture follows. The ghosts have finished by then: the later
        // one ends 1.5 / speed after Stamp, this comes at 3.3 / speed.
        UIDelayCall.Begin(Object, 1.5f / speed, () =>
        {
            Fade.Begin(mImage.Object, 0.2f / speed, 0);
            foreach (var ghost in ghosts)
                ghost.Destroy();
        });
    }

    /// <summary>A pale picture that grows out of the other one and is gone.</summary>
    SceneObject MakeGhost(float speed, float alpha, float delay)
    {
        var ghost = mImage.Object.CopyImage(mImage.Object.Parent!);
        // Both lie behind the picture, the delayed one deepest.
        ghost.Get<Picture>()?.Depth = mImage.Depth - (delay > 0 ? 2 : 1);
        Grow.Begin(ghost, 1 / speed, new Vector2(1.8f), Vector2.One).Delay = delay / speed;
        Fade.Begin(ghost, 1 / speed, 0, from: alpha);
        return ghost;
    }
}
