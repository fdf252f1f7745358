using System.Globalization;

namespace Nimbrel.response;

public sealed class Res_UploadArchive
{
    /// <summary>100 when the server's answer can't be read.</summary>
    public int code;

    /// <summary>To be sent with the next upload.</summary>
    public string? uploadCode;

    /// <summary>The server answers with its code, # and the upload code.</summary>
    internal static Res_UploadArchive Parse(string line)
    {
        var parts = line.Split('#');
        bool readable = int.TryParse(parts[0], NumberStyles.AllowLeadingSign, CultureInfo.InvariantCulture, out int code);
        if (readable && code != Constants.code_200) return new() { code = code };
        if (readable && parts.Length > 1) return new() { code = code, uploadCode = parts[1] };
        NimbrelSdk.Log($"### UploadArchive can't read the answer.{Environment.StackTrace}");
        return new() { code = Constants.code_100 };
    }
}
