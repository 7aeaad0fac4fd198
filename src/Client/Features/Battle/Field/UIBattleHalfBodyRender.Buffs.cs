/*
 * Shows a card's buffs, either as a tint of the figure or as a looping effect. IconsOf turns the
 * ids into icon entries split at commas; adding and removing both walk these, so the same ids find
 * the same effects again. mBuffMap holds the effects on show by name.
 */
using System.Globalization;

namespace Sixfold;

public partial class UIBattleHalfBodyRender
{
    const string cyan = "1";
    const string green = "2";

    /// <summary>Drawn larger on bosses, like the place it has.</summary>
    const string stun = "130142";

    /// <summary>What loops on the card, by effect.</summary>
    readonly Dictionary<string, UIAnimation> mBuffMap = [];

    /// <param name="ids">Rows of <see cref="XmlBuf"/>, separated with commas.</param>
    public void AddBuff(string? ids)
    {
        foreach (var icon in IconsOf(ids))
        {
            // The first part picks the case: "1" tints cyan, "2" green, while "130142,0,40" places
            // that effect at (0, 40). An entry with fewer than three parts shows nothing, and an
            // effect already on the card isn't made twice.
            if (icon[0] is cyan or green)
                SetColor(icon[0] == cyan ? new Colour(0, 255, 255) : new Colour(0, 255, 0), true);
            else if (icon is [var effect, var x, var y, ..] && !mBuffMap.ContainsKey(effect))
                ShowBuff(effect, new Vector2(Number(x), Number(y)));
        }
    }

    public void RemoveBuff(string? ids)
    {
        foreach (var icon in IconsOf(ids))
        {
            if (icon[0] is cyan or green)
                SetColor(Colour.White, true);
            else if (mBuffMap.Remove(icon[0], out var shown))
                shown.Object.Destroy();
        }
    }

    public void RemoveAllBuff()
    {
        SetColor(Colour.White, true);
        foreach (var shown in mBuffMap.Values)
            shown.Object.Destroy();
        mBuffMap.Clear();
    }

    void ShowBuff(string effect, Vector2 place)
    {
        // Without a template nothing enters the map, so a later buff tries again.
        if (BattleEffects.Make(effect, root) is not { } shown)
            return;
        shown.Object.Position = place * (mIsBoss ? 1.5f : size);
        // A boss has each place stretched by 1.5, but only the stun effect is enlarged as much;
        // others keep the card's size.
        shown.Object.Scale *= mIsBoss && effect == stun ? 1.5f : size;
        shown.depth = 15;
        shown.loop = true;
        shown.Play();
        mBuffMap[effect] = shown;
    }

    static IEnumerable<string[]> IconsOf(string? ids)
    {
        if (string.IsNullOrEmpty(ids) || ids[0] == ',')
            yield break;
        // Ids that aren't numbers, have no row or have an empty icon are passed over.
        foreach (var id in ids.Split(','))
            if (int.TryParse(id, out var key) && XmlModel.Get<XmlBuf>(key)?.buf_icon_id is { Length: > 0 } icon)
                yield return icon.Split(',');
    }

    static float Number(string text) => float.TryParse(text, NumberStyles.Float, CultureInfo.InvariantCulture, out var number) ? number : 0;
}
