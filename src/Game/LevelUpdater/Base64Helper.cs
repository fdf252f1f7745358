using System.Text;

namespace MatchGame;

public static class Base64Helper
{
    public static string Base64Encode(string source) => Base64Encode(Encoding.UTF8, source);

    public static string Base64Encode(Encoding encodeType, string source) => Convert.ToBase64String(encodeType.GetBytes(source));

    /// <summary>What is no Base64 comes back as it is: names were once stored plainly.</summary>
    public static string Base64Decode(string result)
    {
        try
        {
            return Base64Decode(Encoding.UTF8, result);
        }
        catch (FormatException)
        {
            return result;
        }
    }

    public static string Base64Decode(Encoding encodeType, string result)
    {
        byte[] bytes = Convert.FromBase64String(result);
        try
        {
            return encodeType.GetString(bytes);
        }
        catch (DecoderFallbackException)
        {
            return result;
        }
    }
}
