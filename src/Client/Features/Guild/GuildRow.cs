/*
 * Draws a row in one of two forms: a guild with its banner, texts and leader, or just the button
 * for more. Show picks the form from family_id, and OnMore raises GET_MORE_FAMILY without data.
 */
namespace Sixfold;

/// <summary>A guild in the list, or the last row, which asks for more of them. It comes with the look "guildRow".</summary>
public abstract class GuildRow : Cell<FamilyListValue>
{
    [Child("Guild")] SceneObject mGuild;
    [Child("Guild/Banner")] UIPatternItemRenderer mBanner;
    [Child("Guild/Name")] Label mName;
    [Child("Guild/Place")] Label mPlace;
    [Child("Guild/About")] Label mAbout;
    [Child("Guild/Manifesto")] Label mManifesto;
    [Child("More")] Button mMore;

    protected override void Show(FamilyListValue guild)
    {
        // A family_id of 999999 marks the last row. Both parts are set each time, so a cell that
        // gets another record also changes its form.
        mMore.Object.Active = guild.family_id == FamilyListValue.More;
        mGuild.Active = !mMore.Object.Active;
        mName.Text = $"{Label.LiteralLine(guild.family_name)}  [ffdf9a]Lv.{guild.level}[-]";
        mPlace.Text = $"{guild.index}";
        mAbout.Text = $"[a9b4d8]成员[-] {guild.cur_player}/{guild.max_player}　[a9b4d8]团长[-] {Label.LiteralLine(guild.owner_name)} Lv.{guild.own_lv}";
        mManifesto.Text = Label.Literal(guild.outside_desc);
        mBanner.Data = guild.pattern;
    }

    public void OnMore() => eventHandler?.Invoke(ArmyGroupEventType.GET_MORE_FAMILY, null);
}
