namespace Sixfold;

/// <summary>The letters of a victory drop into their places one after the other and beat from then on; after a defeat the last one comes loose.</summary>
[ForScripts]
public sealed class FinishTitle : Component
{
    const float above = 351;
    const float landed = -35;
    static readonly Vector2 swollen = new(1.5f);

    /// <summary>Goes on when the last letter has landed.</summary>
    public SceneObject? light;

    public void Show(bool isWon)
    {
        AudioManager.GetInstance().StopMusic();
        AudioManager.GetInstance().PlaySound(isWon ? "gamewon" : "gameover");
        light?.Active = false;
        var (effect, prefix) = isWon ? ("BattleVictory", "txt_victory") : ("BattleDefeat", "txt_defeat");
        var atlas = AssetManager.Instace.LoadUIAtlas(AssetURI.GetUIEffectsPath(effect));
        var letters = Object.Children.Select(static child => child.Get<Sprite>()).OfType<Sprite>().ToArray();
        for (var i = 0; i < letters.Length; i++)
        {
            letters[i].Atlas = atlas;
            letters[i].Picture = $"{prefix}{i + 1}";
            if (isWon)
                Drop(letters[i].Object, i, i == letters.Length - 1);
        }

        if (!isWon && letters.Length > 0)
            Loosen(letters[^1].Object);
    }

    void Drop(SceneObject letter, int place, bool isLast)
    {
        letter.Position = letter.Position with { Y = above };
        var move = Move.Begin(letter, 0.2f, letter.Position with { Y = landed });
        move.Ease = Easing.BounceIn;
        move.Delay = 0.15f * place;
        if (isLast)
            move.Ended.AddOnce(Shine);
    }

    void Shine()
    {
        if (light.Live() is { } lamp)
        {
            lamp.Active = true;
            Fade.Begin(lamp, 0.1f, 1, from: 0);
        }

        StartRoutine(Beat());
    }

    IEnumerator<Wait?> Beat()
    {
        while (true)
        {
            yield return Wait.Seconds(1);
            Grow.Begin(Object, 0.1f, swollen).Ease = Easing.In;
            yield return Wait.Seconds(0.1f);
            Grow.Begin(Object, 0.1f, Vector2.One).Ease = Easing.Out;
        }
    }

    static void Loosen(SceneObject letter)
    {
        var turn = Turn.Begin(letter, 0.1f, -45, from: 0);
        turn.Delay = 1;
    }
}
