namespace Sixfold;

/// <summary>Kinds of jobs of the worker, and the notices that tell how they go.</summary>
public static class DownloadEventType
{
    public const string START_UP = "StartUp";
    public const string DISPATCH_MESSAGE = "DispatchMessage";
    public const string UPDATE_DECRYPT = "UpdateDecrypt";
    public const string UPDATE_EXTRACT_PROGRESS = "UpdateExtractProgress";
    public const string UPDATE_EXTRACT = "UpdateExtract";
    public const string UPDATE_DOWNLOAD = "UpdateDownload";
    public const string UPDATE_PROGRESS = "UpdateProgress";
    public const string UPDATE_STREAM = "UpdateStream";
    public const string UPDATE_DECRYPT_FILES = "UpdateDecryptFiles";
    public const string UPDATE_DECRYPT_FILES_PROGRESS = "UpdateDecryptFilesProgress";

    /// <summary>A job broke off; the value is the reason in words.</summary>
    public const string UPDATE_FAILED = "UpdateFailed";
}
