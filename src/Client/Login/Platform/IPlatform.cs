namespace Sixfold;

/// <summary>A bridge to the device's own part of a build.</summary>
public interface IPlatform
{
    void DvcSDKInit();

    void DvcSDKLogin(string loginType);

    void DvcSDKLogout();

    void DvcSDKToolBar(string type);

    void DvcSDKCenter(string type);

    void DvcSDKPay(double price, int serverCode, int roleId, string parameter);

    void DvcSDKExtraFuntion(string code);

    void DvcTracking(int type);

    void DvcAppUpdate(int updateType, string versionId, string updateUrl, int isUpdate, string downloadUrl);

    /// <summary>The game's handler of what the device answers.</summary>
    TypeEventHandler? Handler { set; }

    /// <summary>The scripts' handler of the same.</summary>
    TypeEventHandler? LuaHandler { set; }
}
