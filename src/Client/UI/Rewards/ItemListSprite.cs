namespace Sixfold;

/// <summary>A framed strip of possible rewards, in lines of a few, as high as they need.</summary>
[ForScripts]
public sealed class ItemListSprite : Component
{
    public Sprite? background;
    public Panel? scrollView;
    public SceneObject? titleBackground;
    public Label? titleLabel;
    public UIListContent? mListContent;

    /// <summary>Lines that are seen at once: 1, 2 or 3.</summary>
    public int displayRow = 3;

    /// <summary>Rewards in a line.</summary>
    public int displayNum = 4;
    public string title = "";
    public bool isTitle = true;

    ItemValue[]? mData;

    /// <summary>The other fields are set before.</summary>
    public ItemValue[]? Data
    {
        get => mData;
        set
        {
            mData = value;
            if (value is not null)
                Draw(value);
        }
    }

    void Draw(ItemValue[] rewards)
    {
        titleBackground?.Active = isTitle;
        if (isTitle)
            titleLabel?.Text = title;
        scrollView?.ClipHeight(displayRow * 140, (3 - displayRow) * 67);
        mListContent?.DataProvider = new ListCollection(Lines(rewards));
        var filled = (rewards.Length + displayNum - 1) / displayNum;
        background?.Size = new Vector2(displayNum < 4 ? displayNum * 145 : 540, Math.Clamp(filled, 1, Math.Max(1, displayRow)) switch
        {
            _ when displayRow is < 1 or > 3 => background.Height,
            1 => 160,
            2 => 310,
            _ => 450,
        });
    }

    /// <summary>A few stand in the middle; of several lines the last one is filled up with empty places.</summary>
    ItemValue?[][] Lines(ItemValue[] rewards) => rewards.Length > 0 && rewards.Length < displayNum ? [rewards] :
        [.. rewards.Chunk(displayNum).Select(line => line.Concat(new ItemValue?[displayNum - line.Length]).ToArray())];
}
