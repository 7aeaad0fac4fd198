namespace Sixfold;

/// <summary>A tactic's large picture: layers that turn against each other.</summary>
static class TacticsEmblem
{
    public static void Paint(Sprite[] parts, XmlFormation tactic)
    {
        var atlas = AssetManager.Instace.LoadUIAtlas(AssetURI.GetTacticsPath(tactic.body_img));
        for (var i = 0; i < parts.Length; i++)
        {
            if (atlas is not null)
                parts[i].Atlas = atlas;
            parts[i].Picture = $"{tactic.body_img}_{i + 1}";
            parts[i].UseNaturalSize();
        }
    }

    /// <param name="seconds">For one round.</param>
    /// <param name="rate">How often a second they move; 0 for every tick.</param>
    public static void Rotate(Sprite[] parts, XmlFormation tactic, float seconds, float rate = 0)
    {
        // "part,turns": turns below 0 go the other way.
        foreach (var entry in TableText.Rows(tactic.swing_type))
            if (entry is [>= 1 and var part, var turns, ..] && part <= parts.Length)
            {
                var turn = Turn.Begin(parts[(int)part - 1].Object, seconds, (float)turns * 360, from: 0);
                (turn.Repeat, turn.Rate) = (Repeat.Loop, rate);
            }
    }
}
