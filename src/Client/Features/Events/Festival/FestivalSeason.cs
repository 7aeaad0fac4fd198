namespace Sixfold;

/// <summary>The pictures in which the festival is dressed this time.</summary>
static class FestivalSeason
{
    const string party = "a1";
    const string newYear = "b2";
    const string moon = "c3";

    static string? Name => ModelManager.GetModel<FestivalActivityModel>().InfoVo?.templeId;

    public static string Background => AssetURI.GetBackgroundPath(Name switch { newYear => "screen_garden", moon => "screen_night", _ => "screen_market" });

    /// <summary>The landscape over the days.</summary>
    public static string Scene => AssetURI.GetTexturePath("Dungeon", Name switch { newYear => "cover_5", moon => "cover_7", _ => "cover_2" });

    public static string Title => Name is party or newYear or moon ? "全民派对" : "";

    /// <summary>Behind what is sold at half price; none for a season that nobody knows.</summary>
    public static string Desk => Name switch
    {
        party => Whole("desk"),
        newYear => Whole("BgSale_ny"),
        moon => Whole("BgSale_mc"),
        _ => "",
    };

    public static string Canvas => Whole("canvas" + Suffix);

    static string Suffix => Name switch { newYear => "_ny", moon => "_mc", _ => "" };

    /// <param name="kind">"_7" for the last day's.</param>
    /// <param name="disabled">What a button is that can't be pressed: chosen already, or not to be had.</param>
    public static void Dress(Button button, string disabled, string kind = "")
    {
        button.Normal = button.Hover = Whole($"btn_normal{kind}{Suffix}");
        button.Pressed = Whole($"btn_select{kind}{Suffix}");
        button.Disabled = Whole($"{disabled}{kind}{Suffix}");
    }

    static string Whole(string picture) => $"FestivalActivity/SevenDay:{picture}";
}
