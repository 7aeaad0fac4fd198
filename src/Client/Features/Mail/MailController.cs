namespace Sixfold;

/// <summary>The mailbox.</summary>
[ForScripts]
[OnTemplate("Mail/MailModule")]
public sealed class MailController : Controller
{
    /// <summary>Of the list, below the tabs.</summary>
    const int top = -135;

    [Children("Menu")] Toggle[] mTabs = [];
    [Child("ScrollView")] Panel mMailPanel;
    [Child("ScrollView/ListContent")] UIListContent mMailList;
    [Child("ReplyWin")] ReplyWin mReplyWin;
    [Child("Empty")] Label mEmpty;

    MailModel mModel;

    /// <summary>The open tab, as the server calls it.</summary>
    int mMailType = MailModel.All;

    /// <summary>Rows that were there when more were asked for; 0 when nothing is awaited.</summary>
    int pageCount;

    /// <summary>The mails of a tab that was just opened are awaited.</summary>
    bool mIsOther;

    protected override void OnStart()
    {
        mModel = ModelManager.GetModel<MailModel>();
        mModel.CreateAllMail();
        this.Observe(mModel, MailEventType.GET_MAIL_LIST_SUCC, OnGetMailList);
        this.Observe(mModel, MailEventType.NO_MAIL, OnNoMail);
        this.Observe(mModel, MailEventType.UPDATE_MAIL, OnUpdateMail);
        this.Observe(ModelManager.GetModel<CityModel>(), CityEventType.UPDATE_FLAG, OnMark);
        // A mail that was being answered may be answered now, or not.
        this.Observe(ModelManager.GetModel<GlobalModel>(), GlobalEventType.ANSWER_LOST, _ => mModel.DoGetAgain(mMailType));
        mMailList.eventHandler = OnEventHandler;
        mReplyWin.eventHandler = OnEventHandler;
        NavigationHelper.RemoveFlag(ModuleName.Mail);
        TabPlace.Open(Object, mTabs);
    }

    public void OnEventHandler(string type, object? data)
    {
        switch (type)
        {
            case MailEventType.CLICK_GO_TO_ARENA:
                ModuleGate.Open(ModuleName.Arena);
                break;
            case MailEventType.CLICK_GO_TO_INDIANA:
                ModuleGate.Open(ModuleName.SnatchTreasure);
                break;
            case MailEventType.CLICK_FRIEND_REPLY:
                mReplyWin.Data = (MailInfoValue)data!;
                mReplyWin.Object.Active = true;
                break;
            case MailEventType.FRIENDS:
                mModel.DoDealMailCtypel((ASObject)data!);
                break;
            case MailEventType.GANG_INVITE:
                mModel.DoAssetFamilyInvite((ASObject)data!);
                break;
            case MailEventType.SEND_NEW_MAIL:
                mModel.DoSendNewMail((ASObject)data!);
                break;
            case MailEventType.GET_MORE_MAIL:
                pageCount = mMailList.DataProvider!.Count;
                mModel.DoGetNextPage(mMailType);
                break;
        }
    }

    public void OnTab(Toggle tab)
    {
        if (!tab.IsOn)
            return;
        TabPlace.Keep(Object, tab);
        mMailType = tab.Object.Name switch
        {
            "TabFight" => MailModel.Reports,
            "TabFriends" => MailModel.Friends,
            "TabFamily" => MailModel.Guild,
            _ => MailModel.All,
        };
        (pageCount, mIsOther) = (0, true);
        mModel.DoGetMailList(mModel.Request(mMailType));
    }

    /// <summary>A letter that comes while the mailbox is open is put on top.</summary>
    void OnMark(object? data)
    {
        if (data is not CityNavigationValue { name: ModuleName.Mail, value: true })
            return;
        mModel.DoGetNewest();
    }

    /// <summary>The uppermost mail in sight, and how much of it is past the edge; none at the top of the list.</summary>
    (MailInfoValue? Mail, float Past) Reading()
    {
        var past = mMailPanel.Object.Y - top;
        var edge = (int)past / mMailList.Step * mMailList.Step;
        // The list may have got the new letters already; its cells still show the old ones.
        return edge > 0 ? (mMailList.Object.Children.MinBy(cell => MathF.Abs(cell.Y + edge))?.Get<UIItemRenderer>()?.Data as MailInfoValue, past - edge) : default;
    }

    void OnGetMailList(object? data)
    {
        // However many answers come, none takes the reader away from where he is.
        var (mail, past) = mIsOther || pageCount > 0 ? default : Reading();
        mIsOther = false;
        ShowMails();
        if (mail is null)
            ListPaging.GoOn(mMailList, mMailPanel, pageCount);
        else
            mMailPanel.Object.Get<ScrollView>()!.ScrollBy(new Vector2(0, Math.Max(mMailList.DataProvider!.IndexOf(mail), 0) * mMailList.Step + past));
        // The newest letters may come while a page is still awaited.
        if (mMailList.DataProvider?.Count > pageCount)
            pageCount = 0;
        NavigationHelper.RemoveFlag(ModuleName.Mail);
    }

    /// <summary>Without mails of its own a tab shows that, and not those of the tab before.</summary>
    void OnNoMail(object? data)
    {
        if (pageCount == 0)
            ShowMails();
        pageCount = 0;
    }

    void OnUpdateMail(object? data)
    {
        if (mMailType != MailModel.All)
            mMailList.DataProvider?.UpdateItem(data);
    }

    void ShowMails()
    {
        var mails = mMailType switch
        {
            MailModel.Reports => mModel.GetFightMail(),
            MailModel.Friends => mModel.GetFriendMail(),
            MailModel.Guild => mModel.GetFamliyMail(),
            _ => mModel.GetAllMail(),
        };
        mMailList.DataProvider = mails;
        mEmpty.Object.Active = mails is not { Count: > 0 };
    }

    public void OnBack() => ModuleManager.Back(Object);
}
