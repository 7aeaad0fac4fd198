namespace Sixfold;

/// <summary>How a fight ended, in four letters: those of a victory fall in one after the other, the last one of a defeat comes loose.</summary>
public sealed class FightTitle : Component
{
    const float fallTime = 0.2f;
    const float between = 0.15f;
    const float height = 386;

    /// <summary>What the letters lie on, in the screens that have it.</summary>
    public Sprite? plate;

    [Children] Sprite[] letters = [];

    /// <summary>The last letter of a victory lies.</summary>
    public Handlers<FightTitle> Landed { get; } = new();

    public void Show(BattleResult result)
    {
        var isWon = result == BattleResult.Victory;
        var atlas = AssetManager.Instace.LoadUIAtlas(AssetURI.GetUIEffectsPath(isWon ? "BattleVictory" : "BattleDefeat"));
        for (var i = 0; i < letters.Length; i++)
        {
            letters[i].Atlas = atlas;
            letters[i].Picture = (isWon ? "txt_victory" : "txt_defeat") + (i + 1);
        }

        if (plate.Live() is { } ribbon)
            (ribbon.Atlas, ribbon.Picture) = (atlas, "0000000");
        if (isWon)
            FallIn();
        else
            Turn.Begin(letters[^1].Object, 0.1f, -45, 0).Delay = 1;
    }

    void FallIn()
    {
        Move? last = null;
        for (var i = 0; i < letters.Length; i++)
        {
            var (letter, place) = (letters[i].Object, letters[i].Object.Position);
            letter.Y += height;
            last = Move.Begin(letter, fallTime, place);
            last.Ease = Easing.BounceIn;
            last.Delay = i * between;
        }

        last?.Ended.AddOnce(() => Landed.Invoke(this));
    }
}
