/*
 * Names the notifications by which LoginModel reports to its observers. What comes along differs:
 * in the account requests RegisterSucceed, RegisterFailed and LoginFailed bring a message,
 * LoginSucceed brings the AccountValue, GetGameVersion the reply as it came, and ResetLogin
 * nothing. An observer has to cast the value by the name it listens to.
 */
namespace Sixfold;

/// <summary>What the login model tells.</summary>
[ForScripts]
public static class LoginEventType
{
    public const string LoginSucceed = "LoginSucceed";
    public const string LoginFailed = "LoginFailed";
    public const string RegisterSucceed = "RegisterSucceed";
    public const string RegisterFailed = "RegisterFailed";
    public const string CreateCharacter = "CreateCharacter";
    public const string CreateSucceed = "CreateSucceed";
    public const string CreateFailed = "CreateFailed";
    public const string EnterSucceed = "EnterSucceed";
    public const string EnterFailed = "EnterFailed";
    public const string LoadComplete = "LoadComplete";
    public const string SetChannel = "SetChannel";
    public const string ContinueGame = "ContinueGame";
    public const string ChangeNameSucceed = "ChangeNameSucceed";
    public const string ResetLogin = "ResetLogin";
    public const string UpdateUsernameAfterRegisterSucceed = "UpdateUsernameAfterRegisterSucceed";
    public const string OnDoEnterGame = "OnDoEnterGame";
    public const string GetGameVersion = "GetGameVersion";
}
