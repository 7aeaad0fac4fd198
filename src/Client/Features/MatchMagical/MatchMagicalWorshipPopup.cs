/*
 * Offers the ways to bow listed in mData and sends the chosen one to the model. When the model
 * reports success, the popup closes and requests the contest again, so that the panel learns how
 * many bows are left.
 */
namespace Sixfold;

/// <summary>A bow before the champion, for silver or for gold.</summary>
[ForScripts]
[OnTemplate("MatchMagical/MatchMagicalWorshipPopup")]
public sealed class MatchMagicalWorshipPopup : DataPopup<MatchMagicalWorshipPopup, MatchMagicalVO>
{
    const int forSilver = 0;
    const int forGold = 1;

    [Child("Worship")] Grid mOptions;

    readonly MatchMagicalModel mModel = ModelManager.GetModel<MatchMagicalModel>();

    protected override void OnStart()
    {
        this.Observe(mModel, MatchMagicalEventType.WORSHIP_CHAMP_RESULT, _ => OnWorshipped());
        base.OnStart();
    }

    protected override void CommitData()
    {
        mOptions.Object.ShowEach<MatchMagicalWorshipCell>(mData.wchamp);
        mOptions.Object.GetBelow<MatchMagicalWorshipCell>().ForEach(cell => cell.eventHandler = (_, option) => Worship((MatchMagicalWchamp)option!));
        mOptions.Place();
    }

    void Worship(MatchMagicalWchamp option)
    {
        var isSilver = option.ctype == MajorType.Silver;
        // Owning exactly the price is enough: with 100 silver a bow for 100 goes on, with 99 the
        // alert opens and nothing is sent.
        if (isSilver && GlobalModel.GetUser().silver < option.cnum)
        {
            ItemAlert.Show(ItemAlert.SILVER, 0);
            return;
        }

        // Kept in the model before the request goes out, because its success message names this
        // gain.
        mModel.Gcum = option.gcum;
        mModel.DoWorshipChampRequest(new ASObject { ["ctype"] = isSilver ? forSilver : forGold });
    }

    /// <summary>Who lacks silver may be led to another screen.</summary>
    [Hears]
    static void OnModule(ModuleEntered module) => Hide();

    void OnWorshipped()
    {
        Close();
        mModel.DoGetMatchMagicalRequest();
    }
}
