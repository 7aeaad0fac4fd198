namespace Sixfold;

/// <summary>Materials give up their strength: lights fly from them into a card, which flares up. Nothing can be touched meanwhile.</summary>
static class FeedingShow
{
    public static void Play(SceneObject page, IEnumerable<SceneObject> materials, SceneObject card, Action? finished)
    {
        var locker = EffectManager.LockScreen(page);
        // Above everything on the page.
        var depth = (page.GetAbove<Panel>()?.Depth ?? 0) + 3;
        foreach (var material in materials)
            FlyingStrength.Begin(material, card);
        UIDelayCall.Begin(locker, FlyingStrength.Duration, () =>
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
}
