using System.Globalization;
using System.Security.Cryptography;
using Microsoft.AspNetCore.Http;

namespace MatchGame.Server;

/// <summary>
/// Which revision of a user's record a device has got. Requests name the user but not the device, so it travels as a cookie
/// that the device sends back by itself.
/// </summary>
internal readonly record struct KnownCopy(string Device, long Revision)
{
    /// <summary>Null for a device that was never sent one.</summary>
    public static KnownCopy? Read(HttpContext http, string userId) =>
        http.Request.Cookies[Name(userId)]?.Split('.') is [var device, var revision] && long.TryParse(revision, CultureInfo.InvariantCulture, out long number)
            ? new KnownCopy(device, number)
            : null;

    public static string NewDevice() => RandomNumberGenerator.GetHexString(16, lowercase: true);

    /// <summary>Notes that the reply brings the device up to date.</summary>
    public static void Write(HttpContext http, User user, string device) => http.Response.Cookies.Append(
        Name(user.Id), string.Create(CultureInfo.InvariantCulture, $"{device}.{user.Revision}"), new CookieOptions { HttpOnly = true, Path = "/" });

    /// <summary>A device may save over what it did itself, and over what it has seen.</summary>
    public bool Covers(User user) => user.Device is null || user.Device == Device || Revision >= user.Revision;

    private static string Name(string userId) => "copy" + User.DigestOf(userId)[..16];
}
