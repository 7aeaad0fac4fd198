namespace Sixfold;

/// <summary>A guild's banner. Its data is the ids of its parts, with commas between them.</summary>
[ForScripts]
[OnTemplate("Controls/PatternItemRenderer")]
public sealed class UIPatternItemRenderer : UIItemRenderer
{
    const string none = ",,,";

    [Child("Flag1")] Sprite mFlag1;
    [Child("Flag2")] Sprite mFlag2;
    [Child("Flag3")] Sprite mFlag3;
    [Child("Flag4")] Sprite mFlag4;

    readonly int[] mPatternId = new int[4];
    int? mDepth;

    Sprite[] Flags => [mFlag1, mFlag2, mFlag3, mFlag4];

    /// <summary>Of its lowest layer; the others lie above.</summary>
    public int Depth
    {
        get => mDepth ?? mFlag1.Depth;
        set => mDepth = value;
    }

    /// <summary>The part that is shown on a layer, from 1.</summary>
    public int GetPatternId(int type) => mPatternId.ElementAtOrDefault(type - 1);

    /// <summary>Changes one part of the banner.</summary>
    public void SetPatternId(int type, int id)
    {
        if (type < 1 || type > mPatternId.Length || XmlModel.Get<XmlPattern>(id) is null)
            return;
        mPatternId[type - 1] = id;
        Data = string.Join(',', mPatternId);
    }

    protected override void CommitData()
    {
        if (!Config.Pattern || mData is null)
            return;
        var flags = Flags;
        var text = mData as string;
        if (mDepth is { } depth)
            for (var layer = 0; layer < flags.Length; layer++)
                flags[layer].Depth = depth + layer;
        if (string.IsNullOrEmpty(text) || text == none)
            foreach (var flag in flags)
                flag.Object.Active = false;
        foreach (var part in (text ?? "").Split(',', StringSplitOptions.RemoveEmptyEntries))
            if (XmlModel.Get<XmlPattern>(part) is { part_id: >= 1 and <= 4 } row)
            {
                mPatternId[row.part_id - 1] = row.id;
                flags[row.part_id - 1].Object.Active = true;
                flags[row.part_id - 1].Picture = row.pic;
            }
    }
}
