using System.Collections;

namespace Sixfold;

/// <summary>The mailbox: one list of all mails that were loaded, of which each tab shows its kind.</summary>
[ForScripts]
public sealed class MailModel : Model, INoticed
{
    const int Module = 12;
    const int GuildModule = 9;

    /// <summary>What the server calls the tabs.</summary>
    internal const int All = 3;
    internal const int Reports = 4;
    internal const int Friends = 5;
    internal const int Guild = 6;

    /// <summary>A list that has reached a full page may go on.</summary>
    const int PageSize = 10;

    /// <summary>The list is out of date.</summary>
    public bool invalidate;

    /// <summary>The page last asked for under each tab.</summary>
    public int allPage = 1;
    public int fightPage = 1;
    public int friendsPage = 1;
    public int familyPage = 1;

    readonly SocketManager mSocketManager = SocketManager.GetInstance();
    ListCollection? mAllMail;

    /// <summary>Tabs that were asked for, and those whose last page has come.</summary>
    readonly HashSet<int> mAsked = [];
    readonly HashSet<int> mComplete = [];

    /// <summary>Asked for by a player who waits for something new.</summary>
    ASObject? mNextPage;

    public MailModel()
    {
        mSocketManager.RegisterCallback(Module, 1, OnMailList, true);
        mSocketManager.RegisterCallback(Module, 2, OnOpened, true);
        mSocketManager.RegisterCallback(Module, 3, OnSent, true);
        mSocketManager.RegisterCallback(Module, 5, OnDealt, true);
        mSocketManager.RegisterCallback(GuildModule, 25, OnGuildAnswered, true);
    }

    void INoticed.OnNotice(string type)
    {
        if (type != "mail")
            return;
        invalidate = true;
        ModelManager.GetModel<CityModel>().UpdateFlag(ModuleName.Mail, true, 0);
    }

    public void CreateAllMail()
    {
        mAllMail = new ListCollection();
        mAsked.Clear();
        mComplete.Clear();
        allPage = fightPage = friendsPage = familyPage = 1;
        invalidate = true;
    }

    /// <param name="args">With the mtype and the page_id.</param>
    public void DoGetMailList(ASObject args)
    {
        if (mAsked.Add(args.Int("mtype")) || mAllMail is null || invalidate)
            mSocketManager.Ask(Module, 1, args);
        else
            NotifyAnObserver(MailEventType.GET_MAIL_LIST_SUCC);
    }

    public void DoInformOpen() => mSocketManager.Ask(Module, 2);

    /// <param name="args">With the addressee's name, the title and the content.</param>
    public void DoSendNewMail(ASObject args) => mSocketManager.PushMessage(Module, 3, args);

    /// <param name="args">With the mail's id and the ctype it shall have.</param>
    public void DoDealMailCtypel(ASObject args) => mSocketManager.PushMessage(Module, 5, args);

    /// <param name="args">With the mail's id as tid, and agree.</param>
    public void DoAssetFamilyInvite(ASObject args) => mSocketManager.PushMessage(GuildModule, 25, args);

    public MailInfoValue? GetMail(int id) => mAllMail?.Cast<MailInfoValue>().FirstOrDefault(mail => mail.id == id && mail.status != MailInfoValue.More);

    public ListCollection? GetAllMail() => mAllMail;

    public ListCollection GetFightMail() => GetStatusList(MailInfoValue.Report, Reports);

    public ListCollection GetFriendMail() => GetStatusList(MailInfoValue.FromFriend, Friends);

    public ListCollection GetFamliyMail() => GetStatusList(MailInfoValue.FromGuild, Guild);

    /// <summary>The loaded mails of one kind.</summary>
    public ListCollection GetStatusList(int status) => new((mAllMail?.Cast<MailInfoValue>() ?? []).Where(mail => mail.status == status).ToArray());

    /// <summary>And a last row that asks for more, as long as the tab has further pages.</summary>
    ListCollection GetStatusList(int status, int mtype)
    {
        var found = GetStatusList(status);
        if (mAsked.Contains(mtype) && !mComplete.Contains(mtype))
            found.Add(new MailInfoValue { status = MailInfoValue.More });
        return found;
    }

    /// <summary>Asks for what follows the pages that were loaded under a tab.</summary>
    internal void DoGetNextPage(int mtype)
    {
        Page(mtype)++;
        invalidate = true;
        DoGetMailList(mNextPage = Request(mtype));
    }

    /// <summary>Asks for what came after the list was loaded.</summary>
    internal void DoGetNewest()
    {
        invalidate = true;
        DoGetMailList(new ASObject { ["mtype"] = All, ["page_id"] = 1 });
    }

    internal ASObject Request(int mtype) => new() { ["mtype"] = mtype, ["page_id"] = Page(mtype) };

    ref int Page(int mtype)
    {
        switch (mtype)
        {
            case Reports:
                return ref fightPage;
            case Friends:
                return ref friendsPage;
            case Guild:
                return ref familyPage;
            default:
                return ref allPage;
        }
    }

    void OnMailList(ASObject? response, ASObject? request)
    {
        var mtype = Convert.ToInt32(request?["mtype"] ?? All);
        if (!IsDone(response?["actionResult"]))
        {
            StepBack(mtype);
            return;
        }

        mAllMail ??= new ListCollection();
        invalidate = false;
        var mails = response!["mailInfoVO"] as object?[] ?? [];
        if (mails.Length < PageSize)
            mComplete.Add(mtype);
        if (mails.Length == 0)
        {
            if (ReferenceEquals(request, mNextPage))
                LabelAlert.Show("没有更多邮件");
            StepBack(mtype);
            NotifyAnObserver(MailEventType.NO_MAIL);
            return;
        }

        // Other tabs may have loaded all of a page before.
        if (!Merge(mails) && ReferenceEquals(request, mNextPage) && Page(mtype) * PageSize <= mAllMail.Count + PageSize)
        {
            DoGetNextPage(mtype);
            return;
        }

        NotifyAnObserver(MailEventType.GET_MAIL_LIST_SUCC);
        DoInformOpen();
    }

    /// <summary>The page is asked for again the next time.</summary>
    void StepBack(int mtype) => Page(mtype) = Math.Max(1, Page(mtype) - 1);

    /// <summary>Takes over one page; what is known already is brought up to date, and the newest stand first. True when something was new.</summary>
    bool Merge(object?[] mails)
    {
        // Silently, since the screen hears of the whole list at once.
        ArrayList all = mAllMail!;
        if (all is [.., MailInfoValue { status: MailInfoValue.More } more])
            all.Remove(more);
        var before = all.Count;
        foreach (var mail in mails)
        {
            var read = ObjectHelper.Get<MailInfoValue>(mail);
            if (GetMail(read.id) is { } known)
                ObjectHelper.SetValue(known, mail);
            else
                all.Add(read);
        }

        var isNew = all.Count > before;
        mAllMail!.Sort(static (left, right) => ((MailInfoValue)right!).mtime.CompareTo(((MailInfoValue)left!).mtime));
        if (all.Count >= PageSize)
            all.Add(new MailInfoValue { status = MailInfoValue.More });
        return isNew;
    }

    /// <summary>Some servers tell what lay in the letters.</summary>
    void OnOpened(ASObject? response, ASObject? request)
    {
        if (IsDone(response) && ObjectHelper.Get<List<ResourceValue>>(response!["listvo"]) is { Count: > 0 } gains)
            RewardPopup.Show(ResourceValue.Merge(gains));
    }

    void OnSent(ASObject? response, ASObject? request) => LabelAlert.Show(response?["msg"] as string ?? "");

    void OnDealt(ASObject? response, ASObject? request)
    {
        if (IsDone(response))
            Answer(request?["id"], request?["ctype"]);
    }

    /// <summary>Guild screens use the same pair for other questions.</summary>
    void OnGuildAnswered(ASObject? response, ASObject? request)
    {
        if (request?.ContainsKey("tid") != true || !IsDone(response))
            return;
        LabelAlert.Show(response!["msg"] as string ?? "");
        Answer(request["tid"], request["agree"]);
    }

    void Answer(object? id, object? answer)
    {
        var mail = GetMail(Convert.ToInt32(id));
        if (mail is not null)
        {
            mail.ctype = Convert.ToInt32(answer);
            mAllMail!.UpdateItem(mail);
        }

        NotifyAnObserver(MailEventType.UPDATE_MAIL, mail);
    }

    static bool IsDone(object? status) => ActionResult.CheckPlain(status, ActionResult.Type.LABEL);
}
