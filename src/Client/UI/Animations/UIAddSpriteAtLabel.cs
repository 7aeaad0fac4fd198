using System.Text;
using System.Text.RegularExpressions;

namespace Sixfold;

/// <summary>Turns codes such as {gold} in a label's text into small pictures that stand where the code stood.</summary>
[ForScripts]
public partial class UIAddSpriteAtLabel : Component
{
    /// <summary>Room for one picture: spaces that no line break parts.</summary>
    const string blank = "\u3000\u00a0\u00a0";

    /// <summary>Letters stand a little above the middle of their line.</summary>
    const int lift = 2;

    readonly List<SceneObject> mSprites = [];
    Label? mLabel;
    Template? mPrefab;
    int? mDepth;
    float mY;

    /// <summary>What was written last, and what the label shows of it.</summary>
    (string Written, string Shown) mText = ("", "");

    /// <summary>Template of the pictures, in "Common". Its atlas says which codes there are.</summary>
    protected virtual string PrefabName => "LabelSprite";

    /// <summary>Whether the pictures of all resources and consumables have codes, too.</summary>
    protected virtual bool KnowsThings => true;

    /// <summary>How large a picture is beside the letters.</summary>
    protected virtual float SizeShare => 1.4f;

    protected override void OnStart()
    {
        if (mLabel is null)
            Refresh();
    }

    /// <summary>Changes the label's text.</summary>
    internal void Write(string text)
    {
        (mLabel ??= Object.GetBelow<Label>().First()).Text = text;
        Refresh();
    }

    /// <summary>To be called after the label's text has changed; without a change all stays as it is.</summary>
    public void Refresh()
    {
        foreach (var sprite in mSprites)
            sprite.Destroy();
        mSprites.Clear();
        mLabel ??= Object.GetBelow<Label>().FirstOrDefault();
        mPrefab ??= AssetManager.Instace.LoadAtCommon(PrefabName);
        if (mLabel.Live() is not { } label || mPrefab?.Tree.Get<Sprite>()?.Atlas is null)
            return;
        var places = new List<(int Start, string Code)>();
        var written = label.Text == mText.Shown ? mText.Written : label.Text;
        var text = Blank(written, places);
        if (places.Count == 0)
            return;
        mText = (written, text);
        label.Text = text;
        var areas = label.CharacterAreas(text);
        foreach (var (start, code) in places)
        {
            var room = Area.Between(areas[start].Low, areas[start + blank.Length - 1].High).Centre;
            CreateFace(room.X, room.Y - lift, code);
        }
    }

    /// <summary>Of the pictures made from now on.</summary>
    public void SetDepth(int depth) => mDepth = depth;

    /// <summary>Shifts the pictures made from now on.</summary>
    public void SetY(float y) => mY = y;

    public void CreateFace(float x, float y, string code)
    {
        var face = mPrefab!.Make(mLabel!.Object);
        face.Position = new Vector2(x, y + lift + mY);
        mSprites.Add(face);
        if (face.Get<Sprite>() is not { } sprite)
            return;
        sprite.Atlas = AtlasOf(code[1..^1]) ?? sprite.Atlas;
        sprite.Picture = code[1..^1];
        sprite.Size = new Vector2(MathF.Floor(mLabel.FontSize * SizeShare));
        sprite.Depth = mDepth ?? mLabel.Depth;
    }

    Atlas? AtlasOf(string picture)
    {
        if (mPrefab!.Tree.Get<Sprite>()!.Atlas is { } own && own.Pictures.Contains(picture))
            return own;
        return KnowsThings && AssetManager.Instace.LoadCommonAtlas("DirectIcon") is { } things && things.Pictures.Contains(picture) ? things : null;
    }

    /// <summary>The text with room in place of its codes, and where each room begins in what is printed. Braces that name no picture are text.</summary>
    string Blank(string text, List<(int Start, string Code)> places)
    {
        var blanked = new StringBuilder();
        var (read, printed) = (0, 0);
        foreach (Match code in Code().Matches(text))
        {
            if (AtlasOf(code.Value[1..^1]) is null)
                continue;
            var before = text[read..code.Index];
            printed += Label.Strip(before).Length;
            places.Add((printed, code.Value));
            blanked.Append(before).Append(blank);
            printed += blank.Length;
            read = code.Index + code.Length;
        }

        return blanked.Append(text, read, text.Length - read).ToString();
    }

    [GeneratedRegex(@"\{[^\s{}]+\}")]
    private static partial Regex Code();
}
