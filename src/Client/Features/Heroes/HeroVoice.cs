namespace Sixfold;

/// <summary>What a hero says when somebody looks at him. Most are silent.</summary>
static class HeroVoice
{
    public static void Play(HeroValue? hero)
    {
        if (!Config.IsShowVip || hero is null || XmlModel.Get<XmlHero>(hero.hero_id)?.classic_voice is not { Length: > 0 } voice)
            return;
        var player = AudioManager.GetInstance();
        player.StopSound();
        player.PlaySound(voice);
    }
}
