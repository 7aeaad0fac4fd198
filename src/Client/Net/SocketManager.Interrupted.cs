namespace Sixfold;

/// <summary>What becomes of requests when the connection is lost before their answers have come.</summary>
public sealed partial class SocketManager
{
    internal const string NoAnswer = "网络中断，刚才的操作没有收到答复";

    /// <summary>A question that the server has left unanswered so often is not asked again.</summary>
    const int mostTimeouts = 2;

    /// <summary>So many connections that end within seconds of each other are the server's doing: another one would end as well.</summary>
    const int mostLosses = 5;
    const float soon = 10;

    /// <summary>For some seconds a server that starts anew refuses connections, or the gateway before it ends them at once.</summary>
    const float patience = 20;
    const float pause = 1;

    int mLosses;
    float mSinceLoss;

    /// <summary>What the lost connection has left behind, and what came since; none unless the player is on the way back into the game.</summary>
    List<SocketRequest>? mInterrupted;

    /// <summary>Whether the refusal that is just being taken was never said by the server: its answer was lost.</summary>
    internal static bool IsAnswerLost { get; private set; }

    void TakeUp()
    {
        if (mInterrupted is not null)
        {
            if (!TryAgain())
                GameManager.GetInstance().OnReconnectFailed(null);
            return;
        }

        mLosses = mSinceLoss < soon ? mLosses + 1 : 1;
        mSinceLoss = 0;
        if (mLosses > mostLosses)
        {
            GameManager.GetInstance().OnReconnectFailed(null);
            return;
        }

        List<SocketRequest> interrupted = [.. mRequests.Values.Where(static request => !request.IsLogin)];
        Stop();
        mInterrupted = Config.IsLogined ? interrupted : null;
        GameManager.GetInstance().Reconnect();
    }

    /// <summary>False when the player is not on the way back into the game, or has waited long enough.</summary>
    bool TryAgain()
    {
        if (mInterrupted is not { } interrupted || mSinceLoss > patience)
            return false;
        End();
        mInterrupted = interrupted;
        ConnectAlert.Show(false, atOnce: true);
        UpdateManager.GetInstance().DelayCall(_ =>
        {
            if (mInterrupted is not null)
                GameManager.GetInstance().Reconnect();
        }, pause, null);
        return true;
    }

    /// <summary>
    /// As if its answer had been lost. When it answers no request, whoever waits for another one keeps the time limit.
    /// </summary>
    void ISocketListener.OnUnreadable(SocketProtocol message)
    {
        if (!mRequests.TryGetValue(CreateSnKey(message.Sn, message.Dest, message.Cmd), out var request))
            return;
        request.Timeouts++;
        if (request.IsLogin && mInterrupted is not null)
            TakeUp();
        else if (request is { IsQuestion: true, Timeouts: < mostTimeouts })
            Send(request);
        else if (Refuse(request) && !request.IsQuestion && Config.IsLogined)
        {
            ModelManager.GetModel<GlobalModel>().DoInitializeData();
            ModelManager.GetModel<GlobalModel>().OnAnswerLost();
        }
    }

    void GiveUp()
    {
        foreach (var request in mRequests.Values)
            request.Timeouts++;
        if (mInterrupted is null)
            OnDisconnected();
        else
            GameManager.GetInstance().OnReconnectFailed(null);
    }

    /// <summary>
    /// The player is back in the game. Questions are asked again. Whether a change was made nobody knows, so it is not repeated:
    /// who waits for the answer gets a refusal that says so.
    /// </summary>
    /// <returns>Whether there was such a change.</returns>
    internal bool GoOn()
    {
        var interrupted = mInterrupted ?? [];
        mInterrupted = null;
        var isAnswerLost = false;
        foreach (var request in interrupted.DistinctBy(Identity))
        {
            if (!request.IsSent || request is { IsQuestion: true, Timeouts: < mostTimeouts })
                Send(request);
            else
                isAnswerLost |= Refuse(request) && !request.IsQuestion;
        }

        return isAnswerLost;
    }

    /// <summary>The same question is asked again once, however many connections were lost meanwhile.</summary>
    static object Identity(SocketRequest request) =>
        request.IsQuestion ? (request.Dest, request.Cmd, Convert.ToHexString(request.Payload)) : request;

    /// <summary>False when nobody waits for the answer.</summary>
    bool Refuse(SocketRequest request)
    {
        var key = CreateKey(request.Dest, request.Cmd);
        var delivery = mCallbackLua.GetValueOrDefault(key).Delivery;
        if (delivery == RawBytes || (delivery != JsonText && !mCallbackDelegates.ContainsKey(key)))
            return false;
        mRequests[CreateSnKey(request.Sn, request.Dest, request.Cmd)] = request;
        // Servers put the status into either place.
        var refusal = new ASObject { ["result"] = ActionResult.FAIL, ["status"] = 0, ["msg"] = NoAnswer };
        refusal["actionResult"] = new ASObject(refusal);
        IsAnswerLost = true;
        Take(new SocketProtocol { Sn = request.Sn, Dest = request.Dest, Cmd = request.Cmd, Response = refusal });
        IsAnswerLost = false;
        return true;
    }
}
