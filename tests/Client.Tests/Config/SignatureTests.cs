/*
 * Checks that content signatures hold only for what was signed, and that login keeps a password
 * from a server it wasn't told to rely on. BuildSettings.Current is shared by the whole process
 * and decides whose keys count, so a test swaps it to act as another builder. A ClientHost is made
 * for each test and goes with it.
 */
using Sixfold.ContentBuilder;
using Sixfold.Workbench;

namespace Sixfold.Tests;

/// <summary>A signature holds for one file in one version.</summary>
public sealed class SignatureTests : IDisposable
{
    const string Address = "http://example.org/vt2/xml/nwtest_64bit.vt";

    readonly ClientHost host = new();

    public void Dispose() => host.Dispose();

    [Fact]
    public void WhatWasReplacedDoesNotPassAsNew()
    {
        var keys = new BuildKeys(Path.Combine(host.Desktop.DataFolder, "keys"), isNew: true);
        BuildSettings.Current = keys.Settings;
        byte[] data = [1, 2, 3];
        // Signed for the bare address and version 2. A query after the address does not matter to
        // the check, but one more letter, another version or one changed byte does.
        var signature = keys.Sign(SignedFile.At(Address, 2), data);
        Assert.Equal([true, false, false, false],
        [
            ContentSignature.IsTrusted(Address + "?version=2", 2, data, signature), ContentSignature.IsTrusted(Address, 3, data, signature),
            ContentSignature.IsTrusted(Address + "x", 2, data, signature), ContentSignature.IsTrusted(Address, 2, [1, 2, 4], signature),
        ]);

        host.Expect("a later one is here already");
        ContentSignature.Take("xml", 2);
        // With version 2 taken, 1 is outdated and 2 itself is not. "other" was not taken, so its
        // version 1 is not outdated.
        Assert.Equal([true, false, false], [ContentSignature.IsOutdated("xml", 1), ContentSignature.IsOutdated("xml", 2), ContentSignature.IsOutdated("other", 1)]);
    }

    /// <summary>A build folder that was made anew counts its versions from 1 again.</summary>
    [Fact]
    public void TheSameVersionOfSomebodyElseIsFetched()
    {
        Services.Preferences.Set("xml", 1);
        ContentSignature.Take("xml", 1);
        // Asked before the keys change, because the same question gives false under the new ones
        // although the number is still 1.
        var isHere = ContentSignature.IsHere("xml", 1);
        BuildSettings.Current = new BuildKeys(Path.Combine(host.Desktop.DataFolder, "keys"), isNew: true).Settings;
        Assert.Equal((true, false), (isHere, ContentSignature.IsHere("xml", 1)));
    }

    /// <summary>A list that came unencrypted may name anybody's server.</summary>
    [Fact]
    public void AStrangeServerGetsNoPassword()
    {
        host.Expect("it gets no password");
        host.ChooseServer();
        var login = ModelManager.GetModel<LoginModel>();
        var failures = 0;
        login.AddObserver(LoginEventType.LoginFailed, _ => failures++);
        login.SetChannel(new ChannelValue { name = "别处", host = "192.0.2.1", port = 1 }, notify: false);
        login.DoLogin(new AccountValue { username = "lin", password = "secret1" });
        // One failure is told and no line about connecting is logged, so login stops before it
        // connects.
        Assert.Equal((1, false), (failures, host.Lines.Any(static line => line.Contains("开始连接"))));
    }
}
