namespace Sixfold;

/// <summary>Somebody in a list of people: head and name, and below it level, power and guild.</summary>
public sealed class Person : Component
{
    const int badgeDistance = 24;

    [Child("Head")] HeroHead mHead;
    [Child("Name")] Label mName;
    [Child("About")] Label mAbout;
    [Child("Badge")] FamilyWarLogo mBadge;

    /// <summary>What the guild has won in the wars, behind the name.</summary>
    public string? Badge
    {
        set
        {
            mBadge.Depth = mName.Depth;
            mBadge.Data = value;
            mBadge.Object.Position = mName.Object.Position + new Vector2(Math.Min(mName.PrintedSize.X, mName.Width) + badgeDistance, 0);
        }
    }

    /// <param name="power">0 leaves it out.</param>
    /// <param name="guild">None leaves it out.</param>
    /// <param name="colour">A mark before the name.</param>
    public void Show(int heroId, string? name, int level, long power = 0, string? guild = "", string colour = "")
    {
        mHead.Show(heroId);
        mName.Text = colour + Label.LiteralLine(name);
        mAbout.Text = $"[ffdf9a]Lv.{level}[-]"
            + (power > 0 ? $"　战力 {StringHelper.FormatNumber(power)}" : "")
            + UserText.Guild(guild, "[a9b4d8]");
    }
}
