namespace Sixfold;

/// <summary>What something costs elsewhere, struck out. Its look is "oldPrice".</summary>
public sealed class OldPrice : Component
{
    const int overhang = 8;

    [Child("Line")] Sprite mLine;

    /// <param name="price">In gold; 0 hides it.</param>
    public void Show(int price)
    {
        Object.Active = price > 0;
        Write($"原价 {StringHelper.Short(price)}");
    }

    public void Write(string price)
    {
        var label = Object.Get<Label>()!;
        label.Text = price;
        mLine.Width = (int)label.PrintedSize.X + overhang;
    }
}
