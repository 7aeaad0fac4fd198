/*
 * Draws each character of num with the picture named by prefix and that character. Setting Number
 * or calling Execute runs CommitData, which gathers the sprites below the object, makes those that
 * are missing, hides the surplus, and then has Layout place the row. SetNumberSprite adds each
 * width to mActualWidth, which CommitData must have set to zero before and Layout reads
 * afterwards.
 */
namespace Sixfold;

/// <summary>Draws a number, or any short text, as a row of pictures, one for each character.</summary>
[ForScripts]
public class NumberSprite : Component
{
    public Pivot pivot = Pivot.Centre;
    public Atlas? atlas;

    /// <summary>In front of each character in the pictures' names.</summary>
    public string prefix = "";

    /// <summary>Extra space between two characters.</summary>
    public int offset;
    public string num = "";
    public bool autoMakePixelPerfect = true;

    /// <summary>Of the pictures.</summary>
    public int depth;

    List<Sprite> mSprites = [];
    float mActualWidth;

    /// <summary>From the first picture to the last.</summary>
    public float ActualWidth => mActualWidth + (offset * num.Length);

    public string Number
    {
        set
        {
            num = value;
            CommitData();
        }
    }

    public static SceneObject Create(SceneObject parent, Atlas atlas, string prefix, Vector2 position, int depth, string number)
    {
        var row = new SceneObject("NumberSprite", parent) { Position = position };
        row.Add<Panel>().Depth = depth;
        var sprites = row.Add<NumberSprite>();
        sprites.atlas = atlas;
        sprites.prefix = prefix;
        // Comes last, because it draws at once with the atlas and prefix set above.
        sprites.Number = number;
        return row;
    }

    public void Execute() => CommitData();

    public void CommitData()
    {
        mSprites = Object.GetBelow<Sprite>();
        mActualWidth = 0;
        while (mSprites.Count < num.Length)
            mSprites.Add(CreateSprite());
        // Surplus sprites are hidden, not destroyed: when "1000" becomes "99", two of the four go
        // inactive.
        for (var i = 0; i < mSprites.Count; i++)
            mSprites[i].Object.Active = i < num.Length;
        for (var i = 0; i < num.Length; i++)
            SetNumberSprite(mSprites[i], num[i]);
        Layout();
    }

    public Sprite CreateSprite()
    {
        var sprite = new SceneObject("NumberSprite", Object).Add<Sprite>();
        // Atlas, pivot and depth are given only here, so a later change of those fields doesn't
        // reach sprites that exist already.
        sprite.Atlas = atlas;
        sprite.Pivot = Pivot.Left;
        sprite.Depth = depth;
        return sprite;
    }

    public void SetNumberSprite(Sprite sprite, char character)
    {
        sprite.Picture = prefix + character;
        // Must come before the width is added, since it can change that width.
        if (autoMakePixelPerfect)
            sprite.UseNaturalSize();
        mActualWidth += sprite.Width;
    }

    public void Layout()
    {
        if (num.Length == 0)
            return;
        // Finds the left edge of the first picture. Three pictures 20 wide with an offset of 2 and
        // the right pivot start at -60 - 4 = -64, stand at -64, -42 and -20, and end at 0. With a
        // pivot not named here the row starts where its first picture already is.
        var x = pivot switch
        {
            Pivot.Left => 0,
            Pivot.Right => -mActualWidth - offset * (num.Length - 1),
            Pivot.Centre => (-mActualWidth - num.Length * offset) * 0.5f,
            _ => mSprites[0].Object.X,
        };
        for (var i = 0; i < num.Length; i++)
        {
            mSprites[i].Object.Position = new Vector2(x, 0);
            x += mSprites[i].Width + offset;
        }
    }
}
