using Sixfold.Workbench;

namespace Sixfold.Tests;

public sealed class GrowthButtonTests
{
    /// <summary>Who lacks silver can get some without leaving the page.</summary>
    [Theory]
    [InlineData("middle", "Hero/HeroPromotePopup", "lives", "Modules/HeroPromotePopup(Clone)/HeroRelive/Bottom/Relive")]
    [InlineData("top", "Formation/HeroAssociation", "no side", "Modules/HeroPromotePopup(Clone)/HeroAssociation/Center/Hero/Confirm")]
    [InlineData("middle", "Equip/ForgeEquipView", "", "ForgeEquipView(Clone)/Bottom/Forge")]
    [InlineData("middle", "Stone/StoneModule", "washing", "Modules/Stone/StoneUpgradeRender(Clone)/Wash/StoneDescWashRender/WashBackground/Wash10")]
    [InlineData("top", "HeroBuff/HeroBuffAlert", "", "HeroBuffAlert(Clone)/BtnYes")]
    public void TheButtonIsGreyAsLongAsSilverIsMissing(string player, string template, string form, string path)
    {
        using var host = new ClientHost(new HostOptions { Player = player });
        Sample.Of(template).Single(sample => sample.Form == form).Show(host);
        host.Run(0.5f);
        host.Do(static player => player.User.silver = 1);
        host.RunUntil(() => host.Find(path).Get<Button>()!.IsDim);
        host.Do(static player => player.User.silver = 1_000_000_000);
        host.RunUntil(() => !host.Find(path).Get<Button>()!.IsDim);
    }
}
