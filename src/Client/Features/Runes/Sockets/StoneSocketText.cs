namespace Sixfold;

/// <summary>What is written on a socket: the stone's level, its stars, and how far it was washed.</summary>
public sealed class StoneSocketText : Component
{
    [Child("Level")] Label mLevel;
    [Child("Star")] Label mStar;
    [Child("Wash")] Label mWash;

    public void Show(StoneValue? stone, XmlFushi? row, int washed)
    {
        Object.Active = row is not null;
        if (row is null)
            return;
        mLevel.Text = $"Lv.{stone!.level}";
        mStar.Text = $"{row.star}";
        mWash.Text = $"洗练 {washed}%";
    }
}
