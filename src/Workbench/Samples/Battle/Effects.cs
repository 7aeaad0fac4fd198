/*
 * Plays effects on an otherwise empty field. OnCards spreads up to six of them over two rows of
 * three, OnSide plays one between the rows, and Ink puts two on the same spot. They all end in
 * Play, which makes the effect below the field's "Effects" object and starts it; the caller then
 * lets time pass and takes the pictures.
 */
namespace Sixfold.Workbench.Samples;

/// <summary>The effects of fights in motion, on the places where fights show them.</summary>
static class Effects
{
    /// <summary>
    /// The distance between neighbouring places, across as well as from row to row.
    /// </summary>
    const float pitch = 180;
    /// <summary>
    /// The height of the first row above the field's centre.
    /// </summary>
    const float front = 306;

    [Sample("Workbench/Field", "weapons")]
    static void Weapons(ClientHost host) => OnCards(host, "cut", "thrust", "smash", "pierce", "cuts", "130121");

    [Sample("Workbench/Field", "spells")]
    static void Spells(ClientHost host) => OnCards(host, "flare", "thunder", "ice", "burst", "hex", "heal");

    [Sample("Workbench/Field", "states")]
    static void States(ClientHost host) => OnCards(host, "on_fire", "on_poison", "130142", "on_guard", "on_up", "on_mirror");

    [Sample("Workbench/Field", "coming and going")]
    static void Coming(ClientHost host) => OnCards(host, "130078", "130136", "130122", "gather", "explosion", "130068");

    [Sample("Workbench/Field", "side_fire")]
    static void Fire(ClientHost host) => OnSide(host, "side_fire");

    [Sample("Workbench/Field", "side_tide")]
    static void Tide(ClientHost host) => OnSide(host, "side_tide");

    [Sample("Workbench/Field", "side_mist")]
    static void Mist(ClientHost host) => OnSide(host, "side_mist");

    [Sample("Workbench/Field", "side_leaves")]
    static void Leaves(ClientHost host) => OnSide(host, "side_leaves");

    [Sample("Workbench/Field", "side_rally")]
    static void Rally(ClientHost host) => OnSide(host, "side_rally");

    [Sample("Workbench/Field", "ink")]
    static void Ink(ClientHost host)
    {
        var field = host.Put("Workbench/Field");
        // Both lie on the centre and run at 8 pictures a second, slower than the 12 of the other
        // samples.
        Play(field, "ink_1", Vector2.Zero, 8);
        Play(field, "130155", Vector2.Zero, 8);
    }

    /// <summary>
    /// Names fill the rows from left to right. The fifth, with i = 4, goes to x = (1 - 1) * 180 = 0
    /// and y = 306 + 1 * 180 = 486.
    /// </summary>
    static void OnCards(ClientHost host, params ReadOnlySpan<string> names)
    {
        var field = host.Put("Workbench/Field");
        for (var i = 0; i < names.Length; i++)
            Play(field, names[i], new Vector2((i % 3 - 1) * pitch, front + i / 3 * pitch), 12);
    }

    /// <summary>
    /// Half a pitch above the first row, at 306 + 90 = 396, is the middle between the two rows.
    /// </summary>
    static void OnSide(ClientHost host, string name) => Play(host.Put("Workbench/Field"), name, new Vector2(0, front + pitch / 2), 12);

    static void Play(SceneObject field, string name, Vector2 place, int rate)
    {
        // The effect must exist and carry its animation on its topmost object, or this throws and
        // the sample breaks off.
        var effect = AssetManager.Instace.LoadAsset(AssetURI.GetEffectPath(name))!.Make(field.Find("Effects"));
        effect.Position = place;
        var animation = effect.Get<UIAnimation>()!;
        // Set before playing, so that the animation runs at this rate from its first picture.
        animation.framerate = rate;
        animation.Play();
    }
}
