using Nimbrel.request;
using Nimbrel.response;

namespace Nimbrel;

public static partial class NimbrelSdk
{
    /// <summary>Makes a new user.</summary>
    public static Task<Res_UserRegister?> UserUidRegister() => Call<Res_UserRegister>("v1/userRegister", true, new Req_UserRegister());

    /// <param name="uid">The id by which another service or the device knows the player.</param>
    /// <param name="uidCategory">Whose id that is: one of the categories in <see cref="Constants"/>.</param>
    public static Task<Res_UserUidLogin?> UserUidLogin(string? uid, string? uidCategory) =>
        Call<Res_UserUidLogin>("v1/userUidLogin", Has(uid, "UserUidLogin device"), new Req_UserUidLogin(uid, uidCategory));

    public static Task<Res_UserLogin?> UserLogin(string? userId) =>
        Call<Res_UserLogin>("v2/userLogin", Has(userId, "UserLogin userId"), new Req_UserLogin(userId));

    /// <summary>Code 100 means that another device has saved since, and brings what it saved.</summary>
    public static Task<Res_UserSaveData?> UserSaveData(string? userId, string? data) =>
        Call<Res_UserSaveData>("v2/userSaveData", HasAll("UserSaveData userId, userData", userId, data), new Req_UserSaveData(userId, data));

    public static Task<Res_UserOverrideData?> UserOverrideData(string? userId, string? data) =>
        Call<Res_UserOverrideData>("v1/userOverrideData", HasAll("UserOverrideData userId, userData", userId, data), new Req_UserOverrideData(userId, data));

    /// <summary>Code 100 means that the id belongs to another user, and brings that one.</summary>
    public static Task<Res_UserUidBind?> UserUidBind(string? userId, string? uidCategory, string? uid) =>
        Call<Res_UserUidBind>("v1/userBind", HasAll("UserBind userId ,uidCategory or uid", userId, uidCategory, uid), new Req_UserUidBind(userId, uidCategory, uid));

    public static Task<Res_UserDelete?> DeleteUser(string? userId) =>
        Call<Res_UserDelete>("v2/deleteUser", Has(userId, "DeleteUser userId"), new Req_UserDelete(userId));

    public static Task<Res_QueryUserData?> QueryUserData(string? userId) =>
        Call<Res_QueryUserData>("v2/queryUserData", Has(userId, "QueryUserData userId"), new Req_QueryUserData(userId));

    private static bool HasAll(string names, params ReadOnlySpan<string?> texts)
    {
        foreach (string? text in texts)
            if (!Has(text, names)) return false;
        return true;
    }
}
