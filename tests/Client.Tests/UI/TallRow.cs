namespace Sixfold.Tests;

/// <summary>A cell as high as its number says.</summary>
public sealed class TallRow : UIAdaptiveItemRenderer
{
    protected override void CommitData()
    {
        Object.Get<Widget>()!.Size = new Vector2(200, HeightOf(Data));
        base.CommitData();
    }

    public static int HeightOf(object? number) => 60 + (int)number! % 3 * 40;
}
