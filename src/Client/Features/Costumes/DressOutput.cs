namespace Sixfold;

/// <summary>Says where a costume comes from.</summary>
[ForScripts]
[OnTemplate("Dress/DressOutput")]
public sealed class DressOutput : SinglePopup<DressOutput>
{
    [Child("Dress")] FramedIcon mIcon;
    [Child("Name")] Label mName;
    [Child("Description")] Label mDescription;

    XmlDress mDress;

    public static void Show(XmlDress dress)
    {
        if (OpenOne() is not { } popup)
            return;
        popup.mDress = dress;
        popup.InvalidNow();
    }

    public void OnClose()
    {
        AudioManager.PlayButtonSound();
        Close();
    }

    protected override void CommitData()
    {
        mIcon.Show(mDress.head_icon, mDress.quality, AssetManager.Instace.LoadCommonAtlas("EquipIcon"));
        mName.WriteName(mDress.name, mDress.quality);
        mDescription.Text = mDress.gain;
    }
}
