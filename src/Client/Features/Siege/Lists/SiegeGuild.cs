namespace Sixfold;

/// <summary>A guild in one of the siege's lists: its banner, its name, and where it comes from.</summary>
public sealed class SiegeGuild : Component
{
    [Child("Pattern")] UIPatternItemRenderer mPattern;
    [Child("Name")] Label mName;
    [Child("Server")] Label mServer;

    public void Show(string pattern, string name, string town)
    {
        mPattern.Data = pattern;
        mName.Text = Label.LiteralLine(name);
        mServer.Text = Label.LiteralLine($"[{town}]");
    }
}
