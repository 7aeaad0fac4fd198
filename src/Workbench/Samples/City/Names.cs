/*
 * Sets up scenes of the account window and of the popup for changing a name. They are chained:
 * Refused builds on Filled, which builds on Bind, and Changed builds on Thrown, which builds on
 * Empty. A change to an early step therefore shows in the later scenes too.
 */
namespace Sixfold.Workbench.Samples;

static class Names
{
    const string bind = "Setting/BindAccountWindow";

    [Sample(bind, "a guest's account")]
    static void Bind(ClientHost host) => BindAccountController.Show("bindAccount");

    [Sample(bind, "another password")]
    static void Password(ClientHost host) => BindAccountController.Show("changePassword");

    [Sample(bind, "filled in")]
    static void Filled(ClientHost host)
    {
        Bind(host);
        host.Run(0.5f);
        // The two passwords differ, "lamplight" against "lamp", and Refused relies on that when it
        // presses the button.
        foreach (var (field, text) in new[] { ("Username", "moshan2026"), ("Password1", "lamplight"), ("Password2", "lamp") })
            host.Find($"BindAccountWindow(Clone)/Bind/Form/{field}/Input").Get<Engine.Input>()!.Text = text;
    }

    [Sample(bind, "not the same")]
    static void Refused(ClientHost host)
    {
        Filled(host);
        host.Tap("BindAccountWindow(Clone)/Bind/Bind");
        host.Run(0.3f);
    }

    [Sample("Controls/ChangeNamePopup")]
    static void Empty(ClientHost host)
    {
        host.Enter();
        ChangeNamePopup.Show();
    }

    [Sample("Controls/ChangeNamePopup", "thrown")]
    static void Thrown(ClientHost host)
    {
        Empty(host);
        // The popup gets half a second before its button is looked up by path.
        host.Run(0.5f);
        host.Tap("ChangeNamePopup(Clone)/Random");
    }

    [Sample("Controls/ChangeNamePopup", "changed")]
    static void Changed(ClientHost host)
    {
        // Confirms the name that the Random button has just filled in, so nothing has to be typed
        // here.
        Thrown(host);
        host.Tap("ChangeNamePopup(Clone)/Confirm");
        host.Run(0.3f);
    }
}
