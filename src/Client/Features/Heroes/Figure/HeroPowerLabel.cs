using System.Globalization;

namespace Sixfold;

/// <summary>The battle power of a slot of the line-up, with whatever lies below it. It counts to a new value, and shows another slot's at once.</summary>
[ForScripts]
public sealed class HeroPowerLabel : Component
{
    const float countTime = 0.5f;

    Label? mLabel;
    int mSlot;
    int mShownSlot;

    /// <summary>0 shows nothing: the hero fights in no slot. To be set again when the server has told of power.</summary>
    public int Slot
    {
        set
        {
            mSlot = value;
            Write();
        }
    }

    /// <summary>What the server has told of a slot; 0 when it has none.</summary>
    public static long Of(int slot) => slot == 0 ? 0 : GlobalModel.GetUser().heroPower?.Find(power => power.pos == slot)?.power ?? 0;

    protected override void OnCreated() => mLabel = Object.Get<Label>();

    void Write()
    {
        var power = Of(mSlot);
        Object.Active = power > 0;
        if (mLabel is not { } label)
            return;
        // It may be counting for the slot before, or to what was true while nobody looked.
        Object.Get<UITweenLongNumber>()?.Enabled = false;
        if (power > 0 && mSlot == mShownSlot)
            UITweenLongNumber.Begin(label, power, countTime);
        else
            label.Text = power > 0 ? power.ToString(CultureInfo.InvariantCulture) : "";

        mShownSlot = mSlot;
    }
}
