using System.Text.Json;
using Engine;
using UIFramework;

namespace MatchGame;

/// <summary>
/// What a desktop can say of itself. Escape is the back key, and remote settings come from remote.json in the game's folder, an object
/// with a member for each.
/// </summary>
public sealed class DesktopUtilities : IUtilityAgent
{
    /// <summary>The European Union, its economic area and the United Kingdom.</summary>
    private const string AsksForConsent = "AT BE BG CY CZ DE DK EE ES FI FR GB GR HR HU IE IS IT LI LT LU LV MT NL NO PL PT RO SE SI SK";

    private readonly Scene scene = Scene.Current;
    private readonly EventLog log;
    private readonly string device;
    private readonly Dictionary<string, JsonElement> settings;

    public DesktopUtilities(EventLog log)
    {
        this.log = log;
        device = Keep(Path.Combine(Device.Current.Folder, "device-id"));
        settings = Read(Path.Combine(Device.Current.Folder, "remote.json"));
        scene.Post(() => OnInitializedEvent?.Invoke(""));
        Holder.Make("BackKey", HearBackKey);
    }

    public event Action<string>? OnInitializedEvent;

    public event Action<string>? OnBackButtonClickCallBack;

    public string getOnlineParameters(string key) => settings.TryGetValue(key, out var value) ? value.ToString() : "";

    public string getGeo() => scene.Application.Locale.Country;

    public string getGAID() => device;

    public string getPlayerSourceNetwork() => "";

    public string getPlayerSourceCampaign() => "";

    public bool isEu() => getGeo().Length == 2 && AsksForConsent.Contains(getGeo());

    public void setPolicyResult(bool agreed) => log.Write(nameof(setPolicyResult), $"{agreed}");

    public void rateUs() => log.Write(nameof(rateUs), "");

    private void HearBackKey()
    {
        if (scene.Input.WasPressed(Key.Escape) && !TestCard.IsOpen) OnBackButtonClickCallBack?.Invoke("");
    }

    /// <summary>Made at the first start. A folder that takes no files gets another one every time.</summary>
    private static string Keep(string file)
    {
        try
        {
            if (File.Exists(file) && File.ReadAllText(file) is { Length: > 0 } known) return known;
        }
        catch (Exception fault) when (fault is IOException or UnauthorizedAccessException)
        {
            Log.Warning($"Cannot read the device's id: {fault.Message}");
        }
        string made = Guid.NewGuid().ToString();
        try
        {
            WholeFile.Write(file, made);
        }
        catch (Exception fault) when (fault is IOException or UnauthorizedAccessException)
        {
            Log.Warning($"Cannot keep the device's id: {fault.Message}");
        }
        return made;
    }

    private static Dictionary<string, JsonElement> Read(string file)
    {
        if (!File.Exists(file)) return [];
        try
        {
            return Json.Read<Dictionary<string, JsonElement>>(File.ReadAllText(file)) ?? [];
        }
        catch (Exception fault) when (fault is JsonException or IOException or UnauthorizedAccessException)
        {
            Log.Error($"No remote settings: {file}: {fault.Message}");
            return [];
        }
    }
}
