namespace Sixfold;

/// <summary>Materials give up their strength: lights fly from them into a card, which flares up. Nothing can be touched meanwhile.</summary>
static class FeedingShow
{
    const float rest = 0.5f;
    const float flight = 0.4f;

    public static void Play(SceneObject page, IEnumerable<SceneObject> materials, SceneObject card, Action? finished)
    {
        var locker = EffectManager.LockScreen(page);
        // Above everything on the page.
        var depth = (page.GetAbove<Panel>()?.Depth ?? 0) + 3;
        foreach (var material in materials)
            Fly(material, card, depth);
        UIDelayCall.Begin(locker, rest + flight, () =>
        {
            var hit = EffectManager.Show("Strengthen", "hit_", depth, card, 0);
            (hit.framerate, hit.loop) = (18, false);
            hit.onFinished = () =>
            {
                hit.Object.Parent!.Destroy();
                locker.Destroy();
                finished?.Invoke();
            };
            (hit.width, hit.height) = (306, 448);
            hit.Play();
        });
    }

    static void Fly(SceneObject from, SceneObject card, int depth)
    {
        var light = EffectManager.Show("Strengthen", "release_", depth, from, 0);
        (light.framerate, light.width, light.height) = (12, 80, 78);
        light.Play();
        AudioManager.GetInstance().PlaySound("qianghua");
        var place = light.Object.Parent!;
        var move = Move.Begin(place, flight, card.PointIn(from, Vector2.Zero));
        (move.Delay, move.Ease) = (rest, Easing.Out);
        move.Ended.AddOnce(place.Destroy);
        Grow.Begin(place, flight, new Vector2(0.6f)).Delay = rest;
    }
}
