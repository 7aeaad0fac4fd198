namespace Sixfold;

/// <summary>The mailbox: one list of all mails that were loaded, of which each tab shows its kind.</summary>
[ForScripts]
public sealed class MailModel : RemoteModel, INoticed
{
    const int GuildModule = 9;

    /// <summary>What the server calls the tabs.</summary>
    internal const int All = 3;
    internal const int Reports = 4;
    internal const int Friends = 5;
    internal const int Guild = 6;

    /// <summary>The list is out of date.</summary>
    public bool invalidate;

    PagedList<MailInfoValue>? mAllMail;

    /// <summary>Of the tabs that were asked for.</summary>
    readonly Dictionary<int, PageCount> mPages = [];

    /// <summary>Asked for by a player who waits for something new.</summary>
    ASObject? mNextPage;

    public MailModel() : base(12)
    {
        Answer<ASObject>(1, OnMailList, refused: request => mPages.GetValueOrDefault(request.Int("mtype"))?.StepBack());
        Answer<ASObject>(2, OnOpened);
        Answer<ASObject>(3, static reply => LabelAlert.Show(reply["msg"] as string ?? ""));
        Answer<ASObject>(5, (_, request) => TakeAnswer(request.Int("id"), request.Int("ctype")));
        // Guild screens use the same pair for other questions.
        Answer<ASObject>(25, OnGuildAnswered, of: GuildModule, isOwn: static request => request.ContainsKey("tid"));
    }

    /// <summary>The page that was last asked for under each tab.</summary>
    public int allPage => PageOf(All);

    public int fightPage => PageOf(Reports);

    public int friendsPage => PageOf(Friends);

    public int familyPage => PageOf(Guild);

    protected override bool IsFine(object status, ActionResult.Type say) => ActionResult.CheckPlain(status, say);

    void INoticed.OnNotice(string type)
    {
        if (type != "mail")
            return;
        invalidate = true;
        ModelManager.GetModel<CityModel>().UpdateFlag(ModuleName.Mail, true, 0);
    }

    public void CreateAllMail()
    {
        mAllMail = NewList();
        mPages.Clear();
        invalidate = true;
    }

    static PagedList<MailInfoValue> NewList() => new(static mail => mail.id, new MailInfoValue { status = MailInfoValue.More });

    /// <param name="args">With the mtype and the page_id.</param>
    public void DoGetMailList(ASObject args)
    {
        if (mPages.TryAdd(args.Int("mtype"), new PageCount()) || mAllMail is null || invalidate)
            Ask(1, args);
        else
            NotifyAnObserver(MailEventType.GET_MAIL_LIST_SUCC);
    }

    public void DoInformOpen() => Ask(2);

    /// <param name="args">With the addressee's name, the title and the content.</param>
    public void DoSendNewMail(ASObject args) => Send(3, args);

    /// <param name="args">With the mail's id and the ctype it shall have.</param>
    public void DoDealMailCtypel(ASObject args) => Send(5, args);

    /// <param name="args">With the mail's id as tid, and agree.</param>
    public void DoAssetFamilyInvite(ASObject args) => Send(25, args, GuildModule);

    public MailInfoValue? GetMail(int id) => mAllMail?.Find(id);

    public ListCollection? GetAllMail() => mAllMail?.Rows;

    public ListCollection GetFightMail() => GetStatusList(MailInfoValue.Report, Reports);

    public ListCollection GetFriendMail() => GetStatusList(MailInfoValue.FromFriend, Friends);

    public ListCollection GetFamliyMail() => GetStatusList(MailInfoValue.FromGuild, Guild);

    /// <summary>The loaded mails of one kind.</summary>
    public ListCollection GetStatusList(int status) => new((GetAllMail()?.Cast<MailInfoValue>() ?? []).Where(mail => mail.status == status).ToArray());

    /// <summary>And a last row that asks for more, as long as the tab has further pages.</summary>
    ListCollection GetStatusList(int status, int mtype)
    {
        var found = GetStatusList(status);
        if (mPages.GetValueOrDefault(mtype)?.HasMore == true)
            found.Add(new MailInfoValue { status = MailInfoValue.More });
        return found;
    }

    /// <summary>Asks for what follows the pages that were loaded under a tab.</summary>
    internal void DoGetNextPage(int mtype)
    {
        mPages.TryAdd(mtype, new PageCount());
        mPages[mtype].Next();
        Ask(1, mNextPage = Request(mtype));
    }

    /// <summary>Asks for what came after the list was loaded.</summary>
    internal void DoGetNewest() => Ask(1, new ASObject { ["mtype"] = All, ["page_id"] = 1 });

    /// <summary>Asks once more for every page that was loaded under a tab.</summary>
    internal void DoGetAgain(int mtype)
    {
        for (var page = PageOf(mtype); page > 0; page--)
            Ask(1, new ASObject { ["mtype"] = mtype, ["page_id"] = page });
    }

    internal ASObject Request(int mtype) => new() { ["mtype"] = mtype, ["page_id"] = PageOf(mtype) };

    int PageOf(int mtype) => mPages.GetValueOrDefault(mtype)?.Page ?? 1;

    void OnMailList(ASObject reply, ASObject request)
    {
        var mtype = request.Int("mtype");
        var isNext = ReferenceEquals(request, mNextPage);
        mPages.TryAdd(mtype, new PageCount());
        var pages = mPages[mtype];
        mAllMail ??= NewList();
        invalidate = false;
        var mails = reply["mailInfoVO"] as object?[] ?? [];
        pages.Take(mails.Length);
        if (mails.Length == 0)
        {
            if (isNext)
                LabelAlert.Show("没有更多邮件");
            pages.StepBack();
            NotifyAnObserver(MailEventType.NO_MAIL);
            return;
        }

        var isNew = mAllMail.Merge(mails);
        mAllMail.Sort(static (left, right) => right.mtime.CompareTo(left.mtime));
        mAllMail.HasMore = mPages.GetValueOrDefault(All)?.HasMore != false;
        // Other tabs may have loaded all of a page before.
        if (!isNew && isNext && pages.HasMore)
        {
            DoGetNextPage(mtype);
            return;
        }

        NotifyAnObserver(MailEventType.GET_MAIL_LIST_SUCC);
        DoInformOpen();
    }

    /// <summary>Some servers tell what lay in the letters.</summary>
    static void OnOpened(ASObject reply)
    {
        if (ObjectHelper.Get<List<ResourceValue>>(reply["listvo"]) is { Count: > 0 } gains)
            RewardPopup.Show(ResourceValue.Merge(gains));
    }

    void OnGuildAnswered(ASObject reply, ASObject request)
    {
        LabelAlert.Show(reply["msg"] as string ?? "");
        TakeAnswer(request.Int("tid"), request.Int("agree"));
    }

    void TakeAnswer(int id, int answer)
    {
        var mail = GetMail(id);
        if (mail is not null)
        {
            mail.ctype = answer;
            GetAllMail()!.UpdateItem(mail);
        }

        NotifyAnObserver(MailEventType.UPDATE_MAIL, mail);
    }
}
