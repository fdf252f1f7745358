namespace UIFramework;

/// <summary>Keys of the accounts on this device, and fields of the player's record on the server.</summary>
public static partial class ProConst
{
    public const string DATA_LAST_LOGIN_USER = "DATA_LAST_LOGIN_USER";
    public const string DATA_FIRST_LOGIN_USER_ID = "DATA_FIRST_LOGIN_USER_ID";
    public const string DATA_ARCHIVE_CHECK_VERSION = "DATA_ARCHIVE_CHECK_VERSION";
    public const string DATA_CLOUD_ARCHIVE_UPLOADED_FLAG = "DATA_CLOUD_ARCHIVE_UPLOADED_FLAG";
    public const string DATA_GLOBAL_VERIFIED_USER_DICT = "DATA_GLOBAL_VERIFIED_USER_DICT";
    public const string DATA_USER_NICK_NAME = "UserNickName";
    public const string DATA_USER_PICTURE_URI = "UserPictureUri";
    public const string DATA_USER_INFO = "DATA_USER_INFO";
}
