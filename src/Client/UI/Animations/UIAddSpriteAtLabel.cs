using System.Text.RegularExpressions;

namespace Sixfold;

/// <summary>Turns codes such as {gold} in a label's text into small pictures that stand where the code stood.</summary>
[ForScripts]
public partial class UIAddSpriteAtLabel : Component
{
    /// <summary>Room for one picture: three spaces, each half as wide as a letter is high.</summary>
    const string blank = "\u2002\u2002\u2002";

    readonly List<SceneObject> mSprites = [];
    Label? mLabel;
    Template? mPrefab;
    int? mDepth;
    float mY;

    protected override void OnStart()
    {
        if (Object.GetBelow<Label>() is not [var label, ..])
            return;
        mLabel = label;
        mPrefab = AssetManager.Instace.LoadAtCommon("LabelSprite");
        Refresh();
    }

    /// <summary>To be called after the label's text has changed.</summary>
    public void Refresh()
    {
        foreach (var sprite in mSprites)
            sprite.Destroy();
        mSprites.Clear();
        if (mLabel == null || mPrefab is null)
            return;
        var plain = Markup().Replace(mLabel!.Text, "");
        var codes = Code().Matches(plain);
        if (codes.Count == 0)
            return;
        mLabel.Text = Code().Replace(mLabel.Text, blank);
        var areas = mLabel.CharacterAreas(Code().Replace(plain, blank));
        var grown = 0;
        foreach (Match code in codes)
        {
            var at = code.Index + grown;
            grown += blank.Length - code.Length;
            if (at + blank.Length <= areas.Length)
                CreateFace(Area.Between(areas[at].Low, areas[at + blank.Length - 1].High).Centre, code.Value);
        }
    }

    /// <summary>Of the pictures made from now on.</summary>
    public void SetDepth(int depth) => mDepth = depth;

    /// <summary>Shifts the pictures made from now on.</summary>
    public void SetY(float y) => mY = y;

    public void CreateFace(Vector2 position, string code)
    {
        var face = mPrefab!.Make(mLabel!.Object);
        face.Position = position + new Vector2(0, mY);
        mSprites.Add(face);
        if (face.Get<Sprite>() is not { } sprite)
            return;
        sprite.Picture = code[1..^1];
        sprite.Size = new Vector2(MathF.Floor(mLabel.FontSize * 1.4f));
        sprite.Depth = mDepth ?? mLabel.Depth;
    }

    [GeneratedRegex(@"\{\S+?\}")]
    private static partial Regex Code();

    /// <summary>What takes no room in the label.</summary>
    [GeneratedRegex(@"\[[0-9a-fA-F]{6}\]|\[url=|\|\S+\]|\[-\]")]
    private static partial Regex Markup();
}
