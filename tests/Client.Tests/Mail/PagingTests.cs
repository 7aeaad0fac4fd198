/*
 * Checks that friends and mails arrive page by page without gaps or doubles, and that the reader's
 * place survives changes to the list. Have replaces the player's friends and letters on the server
 * with numbered ones and returns the ids in the order in which the module should list them; Shown
 * gives what the client lists, and More and ReadOn fetch further pages. Tests disturb this by
 * failed or lost answers, removals and new letters, then compare the two lists or a row's height
 * before and after.
 */
using Sixfold.LocalServer;
using Sixfold.LocalServer.Features;
using Sixfold.Workbench;

namespace Sixfold.Tests;

/// <summary>Friends and mails come in pages of ten, and the last row asks for more.</summary>
public sealed class PagingTests : IDisposable
{
    /// <summary>
    /// The status that marks the last row. That row sits in the same data as the real ones, so it
    /// must be left out when they are counted.
    /// </summary>
    const int MoreRow = 110;

    readonly ClientHost host = new();

    public PagingTests()
    {
        // One test makes the server fail on purpose, and this announces the message beforehand.
        host.Expect("The server failed");
        host.Enter("墨白");
    }

    public void Dispose() => host.Dispose();

    /// <summary>
    /// Both modules with each size, ten cases in all. The sizes lie around the page length of ten,
    /// with none and many at the ends.
    /// </summary>
    public static TheoryData<string, int> Sizes => [.. from module in (string[])[ModuleName.Friend, ModuleName.Mail] from count in (int[])[0, 9, 10, 11, 300] select (module, count)];

    UIListContent List(string module) => host.Find($"Modules/{module}/ScrollView/ListContent").Get<UIListContent>()!;

    /// <summary>The numbers of what is listed, without the last row.</summary>
    List<int> Shown(string module) => [.. (List(module).DataProvider ?? []).Cast<object>().Select(row => row switch
    {
        MyFriendValue { status: not MoreRow } friend => friend.user_id,
        MailInfoValue { status: not MoreRow } mail => mail.id,
        _ => 0,
    }).Where(number => number > 0)];

    /// <summary>
    /// Raw text with its closing mark, which is why the tests expect "[-]" behind the number.
    /// </summary>
    string NumberOfFriends => host.Find("Modules/Friend/MyFriendCanvas/HasFriendLabelBg/HasFriendNum").Get<Label>()!.Text;

    bool HasMore(string module) => List(module).DataProvider is [.., MyFriendValue { status: MoreRow } or MailInfoValue { status: MoreRow }];

    void More(string module)
    {
        // Raises the event of the last row directly instead of scrolling down to it.
        List(module).eventHandler!(module == ModuleName.Friend ? FriendEventType.MORE_FRIEND : MailEventType.GET_MORE_MAIL, null);
        host.Run(0.3f);
    }

    /// <summary>As far as there is anything new.</summary>
    void ReadOn(string module)
    {
        // Starting at -1 lets the first round run even on an empty list. With 25 entries the
        // counts go 10, 20, 25; a page that brings nothing new ends the loop, so it cannot run
        // forever.
        for (var before = -1; HasMore(module) && Shown(module).Count > before;)
        {
            before = Shown(module).Count;
            More(module);
        }
    }

    /// <summary>Friends in their order, mails with the newest first.</summary>
    int[] Have(string module, int count)
    {
        int[] numbers = [.. Enumerable.Range(1, count)];
        host.Do(player =>
        {
            // Both parts are marked as begun, so that the lists hold only what is put in here.
            var (friends, mails) = (player.Part<Friends.State>(), player.Part<Mailbox.State>());
            (friends.IsBegun, friends.Friends, mails.IsBegun) = (true, [], true);
            mails.Letters.Clear();
            foreach (var number in numbers)
            {
                var id = 5000 + number;
                new Player(player.World, id).User.nickname = "友" + number;
                friends.Friends.Add(id);
                // LastId moves along, so the next letter posted after 25 gets 26. Even numbers
                // come from friends and odd ones are reports, which the tests of the tabs rely on.
                mails.Letters.Add(new Letter { Id = mails.LastId = number, Kind = number % 2 == 0 ? Letter.FromFriend : Letter.Report, Time = number });
            }
        });
        // For three entries friends come as 5001, 5002, 5003 and mails as 3, 2, 1.
        return module == ModuleName.Friend ? [.. numbers.Select(number => 5000 + number)] : [.. numbers.Reverse()];
    }

    [Theory]
    [MemberData(nameof(Sizes))]
    public void EveryPageComesOnceAlsoAfterAFailedOne(string module, int count)
    {
        var all = Have(module, count);
        host.OpenModule(module);
        host.Run(0.3f);
        Assert.Equal(all.Take(10), Shown(module));
        // Ten entries already show the last row: a full page does not tell whether another one
        // follows.
        Assert.Equal(count >= 10, HasMore(module));
        Assert.Equal(count == 0, host.Find($"Modules/{module}/Empty").Active);
        if (count > 10)
        {
            var (friends, letters) = (new List<int>(), new List<Letter>());
            // Takes both lists out and leaves null, so that the request for the second page fails
            // on the server. They are put back right after it.
            host.Do(player => (friends, player.Part<Friends.State>().Friends, letters, player.Part<Mailbox.State>().Letters) =
                (player.Part<Friends.State>().Friends, null!, player.Part<Mailbox.State>().Letters, null!));
            More(module);
            host.Do(player => (player.Part<Friends.State>().Friends, player.Part<Mailbox.State>().Letters) = (friends, letters));
            // The failed page must leave the first one untouched, and ReadOn must still be able to
            // get it.
            Assert.Equal(all.Take(10), Shown(module));
        }

        ReadOn(module);
        Assert.Equal(all, Shown(module));
    }

    [Theory]
    [InlineData(10, 1)]
    [InlineData(11, 1)]
    [InlineData(25, 1)]
    [InlineData(25, 12)]
    public void NobodyIsSkippedAfterFriendsWereRemoved(int count, int removed)
    {
        var all = Have(ModuleName.Friend, count);
        host.OpenModule(ModuleName.Friend);
        host.Run(0.3f);
        Assert.Equal($"{count}/100[-]", NumberOfFriends);
        // With 25 friends a second page is loaded first, so removals also happen with 20 rows on
        // the screen.
        if (count > 11)
            More(ModuleName.Friend);
        for (var i = 0; i < removed; i++)
        {
            ModelManager.GetModel<FriendModel>().DoDelFriend(all[i]);
            host.Run(0.3f);
        }

        ReadOn(ModuleName.Friend);
        // After one of 25 is removed, the server's third page of ten would start at all[21]; a
        // client that simply counted pages on would miss all[20].
        Assert.Equal(all.Skip(removed), Shown(ModuleName.Friend));
        Assert.Equal($"{count - removed}/100[-]", NumberOfFriends);
    }

    [Fact]
    public void WhoRemovesAFriendOrGivesOrClaimsStrengthStaysWhereHeReads()
    {
        ClientHost.LogInAgain();
        var all = Have(ModuleName.Friend, 30);
        // Gifts from twenty friends make the list of claims long enough to scroll.
        host.Do(player => all[..20].ToList().ForEach(friend => Strength.Receive(player, friend)));
        host.OpenModule(ModuleName.Friend);
        host.Run(0.3f);
        var window = host.Find("Modules/Friend/ScrollView");
        void StayAfter(Action act)
        {
            var start = window.Y;
            window.Get<ScrollView>()!.ScrollBy(new Vector2(0, 250));
            host.Run(1);
            var place = window.Y;
            // Makes sure that the window really moved; if it could not scroll, the comparison
            // after the act would prove nothing.
            Assert.True(place > start + 200);
            act();
            host.Run(1);
            Assert.Equal(place, window.Y, 0.01f);
        }

        StayAfter(() => ModelManager.GetModel<FriendModel>().DoDelFriend(all[5]));
        // The gap is filled at once: eleven ids without the removed one make ten rows, so all[10]
        // has moved up.
        Assert.Equal(all.Take(11).Where(id => id != all[5]), Shown(ModuleName.Friend));
        More(ModuleName.Friend);
        host.Run(2);
        StayAfter(() => host.Tap("Modules/Friend/MyFriendCanvas/OneKeyGive"));
        host.Tap("Modules/Friend/Menu/Tab/ToggleTabSmall3");
        host.Run(0.3f);
        StayAfter(() => ModelManager.GetModel<FriendModel>().DoGetFriendEndu(((FriendEnduraceValue)List(ModuleName.Friend).DataProvider![8]!).tid));
        host.Tap("Modules/Friend/Menu/Tab/ToggleTabSmall1");
        host.Run(0.3f);
        host.Server.Switches.CutNext = true;
        StayAfter(() =>
        {
            ModelManager.GetModel<FriendModel>().DoDelFriend(all[6]);
            // The answer to this removal is cut, so the act waits until the friend has left the
            // list by another way before the place is compared.
            host.WaitFor(() => !Shown(ModuleName.Friend).Contains(all[6]));
        });
    }

    [Fact]
    public void StrengthCanBeGivenToFriendsOnPagesThatAreStillUnread()
    {
        const string button = "Modules/Friend/MyFriendCanvas/OneKeyGive";
        var all = Have(ModuleName.Friend, 13);
        // Everyone on the first page has been given strength already, and only the three on the
        // unread page are left. The button must count them too.
        host.Do(player => player.Part<Strength.State>().GivenTo = [.. all.Take(10)]);
        host.OpenModule(ModuleName.Friend);
        host.Run(0.3f);
        Assert.True(host.Find(button).Get<Button>()!.Usable);
        host.Tap(button);
        host.Run(0.3f);
        Assert.Equal(all, host.See(static player => player.Part<Strength.State>().GivenTo));
        Assert.False(host.Find(button).Get<Button>()!.Usable);
    }

    [Fact]
    public void ALetterThatComesWhileTheMailboxIsOpenLiesOnTopAndLeavesTheReaderWhereHeIs()
    {
        Have(ModuleName.Mail, 25);
        host.OpenModule(ModuleName.Mail);
        host.Run(0.3f);
        host.Do(player => Mailbox.Post(player, new Letter { Kind = Letter.FromFriend }));
        // The letter gets number 26 and must show up without any request by the test.
        host.WaitFor(() => Shown(ModuleName.Mail) is [26, 25, ..]);

        More(ModuleName.Mail);
        host.Run(2);
        UIItemRenderer[] rows = [.. List(ModuleName.Mail).Object.GetBelow<UIItemRenderer>()];
        // Looks for the mail and not for the row, since a row may show another mail after the list
        // has shifted. The comparison is by reference, so the mail's object must survive the
        // update.
        float PlaceOf(object mail) => rows.First(row => row.Data == mail).Object.WorldPosition.Y;
        // The mail nearest to height 0 stands for the one being read.
        var read = rows.MinBy(static row => MathF.Abs(row.Object.WorldPosition.Y))!.Data!;
        var place = PlaceOf(read);
        host.Do(player => Mailbox.Post(player, new Letter { Kind = Letter.FromFriend }));
        host.WaitFor(() => Shown(ModuleName.Mail) is [27, 26, ..]);
        host.Run(1);
        Assert.Equal(place, PlaceOf(read), 0.01f);
    }

    [Fact]
    public void ARequestThatWasAcceptedUnseenSaysSoWhereTheReaderIs()
    {
        ClientHost.LogInAgain();
        Have(ModuleName.Mail, 25);
        // Number 14 lies on the second page, which runs from 15 to 6, and its even number makes it
        // a friend's letter, so waiting makes it a request.
        host.Do(player => player.Part<Mailbox.State>().Letters.Find(static letter => letter.Id == 14)!.State = Letter.Waiting);
        host.OpenModule(ModuleName.Mail);
        host.Run(0.3f);
        More(ModuleName.Mail);
        host.Run(2);
        // Only the list of all mails has read on; the friends' tab is still at its first page, so
        // the two positions differ when the answer is lost.
        Assert.Equal((2, 1), (ModelManager.GetModel<MailModel>().allPage, ModelManager.GetModel<MailModel>().familyPage));
        // Found anew at each call, because the row that shows letter 14 may change.
        SceneObject Request() => List(ModuleName.Mail).Object.GetBelow<UIItemRenderer>().First(static row => row.Data is MailInfoValue { id: 14 }).Object;
        var place = Request().WorldPosition.Y;
        host.Server.Switches.CutNext = true;
        host.Tap(Request().Find("MailType/TopBtn")!);
        host.WaitFor(() => Request().Find<Button>("MailType/CenterBtn")!.Text == "已同意");
        host.Run(1);
        Assert.Equal(place, Request().WorldPosition.Y, 0.01f);
    }

    /// <summary>Whatever lies in old letters, if it was taken out.</summary>
    [Fact]
    public void AFullMailboxTakesNewLetters() => host.Do(static player =>
    {
        var letters = player.Part<Mailbox.State>().Letters;
        letters.AddRange(Enumerable.Range(1, 400).Select(static number => new Letter { Id = number, Reward = "9,99901,1", IsRewardTaken = true }));
        Mailbox.Post(player, new Letter { Title = "新" });
        // Letters are stored with the newest last, the reverse of how the mailbox lists them.
        Assert.Equal("新", letters[^1].Title);
    });

    [Fact]
    public void MailsThatOtherTabsHaveLoadedOrThatCameMeanwhileComeOnce()
    {
        var all = Have(ModuleName.Mail, 45);
        host.OpenModule(ModuleName.Mail);
        host.Run(0.3f);
        More(ModuleName.Mail);
        More(ModuleName.Mail);
        host.Tap("Modules/Mail/Menu/TabFriends");
        host.Run(0.3f);
        // Thirty mails are loaded, 45 to 16, and the tab starts with the 15 even ones among them.
        Assert.Equal(all.Take(30).Where(id => id % 2 == 0), Shown(ModuleName.Mail));
        // Number 46 is even but a report, so it must stay out of the friends' tab and head the
        // list of all.
        host.Do(player => Mailbox.Post(player, new Letter { Kind = Letter.Report }));
        ReadOn(ModuleName.Mail);
        Assert.Equal(all.Where(id => id % 2 == 0), Shown(ModuleName.Mail));
        host.Tap("Modules/Mail/Menu/TabAll");
        host.Run(0.3f);
        ReadOn(ModuleName.Mail);
        Assert.Equal([46, .. all], Shown(ModuleName.Mail));
    }
}
