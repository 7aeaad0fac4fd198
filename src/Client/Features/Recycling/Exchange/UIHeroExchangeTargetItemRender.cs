/*
 * Shows one offered hero and marks him when he is aimed at. A tap passes his number to
 * eventHandler, and the page answers by setting IsChosen on all targets.
 */
namespace Sixfold;

/// <summary>Somebody who is offered: the number of his template.</summary>
[ForScripts]
[OnTemplate("HeroExchange/HeroExchangeTargetItemRender")]
public sealed class UIHeroExchangeTargetItemRender : Cell<int>
{
    const float breath = 1;
    const float faintest = 0.6f;

    [Child("Body")] Picture mBody;
    [Child("Name")] Label mName;
    [Child("Shine")] SceneObject mShine;

    internal int Hero => Record;

    internal bool IsChosen
    {
        set
        {
            mShine.Active = value;
            // Chosen, the picture fades to 0.6 and back again and again. Otherwise one fade
            // without duration brings it back to 1.
            var fade = Fade.Begin(mBody.Object, value ? breath : 0, value ? faintest : 1, 1);
            (fade.Repeat, fade.Rate) = (value ? Repeat.PingPong : Repeat.Once, 15);
        }
    }

    protected override void OnClick() => eventHandler?.Invoke("OnClickHero", Hero);

    protected override void Show(int hero)
    {
        // Drops the mark of whoever was shown before; the page aims again after filling the cells.
        IsChosen = false;
        if (XmlModel.Get<XmlHero>(hero) is not { } row)
            return;
        mBody.Image = AssetManager.Instace.LoadTexture(AssetURI.GetHeroPath(row.body_img));
        mName.WriteName(row.name, row.quality);
    }
}
