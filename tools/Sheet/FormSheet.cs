/*
 * Starts the game afresh for each form and language, opens the form and photographs it at the
 * wanted seconds. Run reads the options and drives the rest: Start writes a player's records into
 * a temporary folder and steps the game to its main form, and Show clears away other forms, opens
 * the wanted one and calls its methods by reflection. Time passes only through Scene.Step, counted
 * as 60 steps a second. The pictures are taken at once and put on the sheet at the end.
 */
using System.Globalization;
using System.Numerics;
using System.Reflection;
using System.Text.Json;
using Engine;
using MatchGame;
using SkiaSharp;
using UIFramework;

// Forms as the game shows them: it is started for a player of that level, without a window or a server.
static class FormSheet
{
    public static void Run(Arguments arguments)
    {
        int size = arguments.Option("--size", 360), level = arguments.Option("--level", 30);
        float[] after = arguments.Option("--after", "1", static text => Array.ConvertAll(text.Split(','), static time => float.Parse(time, CultureInfo.InvariantCulture)));
        var touches = new Touches(arguments);
        string call = arguments.Option("--call", "Init");
        string[] given = arguments.Option("--init", "").Split(' ', StringSplitOptions.RemoveEmptyEntries);
        string wanted = arguments.Option("--language", nameof(LanguageType.EN));
        // Records reads lazily, and ToDictionary runs it to its end here, so every --save is off
        // the list before Names looks for unknown options.
        var saved = Records(arguments).ToDictionary();
        var languages = wanted == "all" ? Enum.GetValues<LanguageType>()
            : [.. wanted.Split(',').Select(name => Enum.TryParse<LanguageType>(name, ignoreCase: true, out var one) ? one : throw new UsageException($"the languages are all or {string.Join(", ", Enum.GetNames<LanguageType>())}"))];
        var names = arguments.Names(2);
        var sheet = new ContactSheet(size, size * 16f / 9, new SKColor(0xff1e2a50), new SKColor(0xffdfe6ff));
        var assets = new Assets { AtOnce = true };
        using var painter = new Painter();
        using var log = Log.Collect();
        foreach (string name in names.SkipLast(1))
            foreach (var language in languages)
            {
                // A folder for each start keeps the records of one form or language from reaching
                // the next.
                string folder = Directory.CreateTempSubdirectory("form").FullName;
                var scene = Start(assets, folder, level, language, saved);
                painter.Attach(scene, null, size, size * 16 / 9);
                Show(scene, name, call, given);
                touches.Begin(scene);
                int steps = 0;
                foreach (float time in after)
                {
                    // The count runs on from one time to the next, so times should ascend: 0.1
                    // stops after 6 steps, and 1 then takes 54 more. A time earlier than the one
                    // before it shows the same state again.
                    for (; steps < MathF.Round(time * 60); steps++) scene.Step();
                    using var surface = SKSurface.Create(new SKImageInfo(size, size * 16 / 9));
                    painter.Paint(scene, surface.Canvas, size, size * 16 / 9);
                    // The snapshot outlives its surface and is what the callback draws later, when
                    // this scene has long moved on.
                    var image = surface.Snapshot();
                    string label = languages.Length > 1 ? $"{name} {language}" : name;
                    sheet.Add(after.Length > 1 ? $"{label} {time.ToString("0.##", CultureInfo.InvariantCulture)}" : label, canvas => canvas.DrawImage(image, 0, 0, SKSamplingOptions.Default));
                }
                Directory.Delete(folder, recursive: true);
            }
        // The same error may come up in several starts; it is printed once.
        foreach (string fault in log.Lines.Where(static line => line.StartsWith("Error", StringComparison.Ordinal)).Distinct()) Console.Error.WriteLine(fault);
        sheet.Save(names[^1]);
    }

    const string Player = "player";

    /// <summary>What the player has saved already, each as KEY=JSON. OWN stands for the player's id among others.</summary>
    static IEnumerable<KeyValuePair<string, JsonElement>> Records(Arguments arguments)
    {
        // Each pass takes one --save off the list; the empty default ends the loop when none is
        // left.
        while (arguments.Option("--save", "") is { Length: > 0 } given)
        {
            // Splits at the first = only, so the JSON may contain more of them.
            if (given.Split('=', 2) is not [var key, var record]) throw new UsageException($"--save takes KEY=JSON, not '{given}'");
            yield return new(key, Arguments.Read("--save", record, static json => JsonSerializer.Deserialize<JsonElement>(json.Replace("OWN", Utility.GetMD5Hash(Player), StringComparison.Ordinal))));
        }
    }

    static Scene Start(Assets assets, string folder, int level, LanguageType language, Dictionary<string, JsonElement> saved)
    {
        var scene = new Scene { Assets = assets };
        scene.Application.Reachability = static () => Reachability.None;
        var device = Device.Current;
        (device.Folder, device.CacheFolder) = (folder, Path.Combine(folder, "cache"));
        device.Preferences = new PreferencesFile(Path.Combine(folder, "preferences.json"));
        DataMgr.Init();
        DataMgr.SaveGlobalObjectData(ProConst.DATA_LAST_LOGIN_USER, new UserInfo { Userid = Player });
        DataMgr.SaveGlobalObjectData(ProConst.DATA_FIRST_LOGIN_USER_ID, Player);
        DataMgr.SaveObjectData("EnterGameNum", 1);
        DataMgr.SaveObjectData(ProConst.LANGUAGE_TYPE, language);
        new AllLevelData().OpenUpTo(level);
        // Written after the records above, so that one given for the same key comes last, and
        // before the game opens.
        foreach (var (key, record) in saved) DataMgr.SaveObjectData(key, record);
        StartGame.Open(scene);
        // Waits for the main form for at most 3600 steps, a minute of game time, and then goes on
        // either way.
        for (int i = 0; i < 3600 && UIMgr.GetInstance().GetCurrentShowUIForm(ProConst.MAIN_UI_FROMS) is null; i++) scene.Step();
        Step(scene, 60);
        return scene;
    }

    static void Show(Scene scene, string name, string call, string[] given)
    {
        var forms = UIMgr.GetInstance();
        // What opens by itself makes room; each that closes may bring another.
        for (int i = 0; i < 30 && forms.CurrentShowUIFormsTopName() is { Length: > 0 } top && top != ProConst.MAIN_UI_FROMS; i++)
        {
            forms.CloseUIForms(top); // by its name: lessons share a type
            // A few steps let the closing take effect before the loop asks again what is on top.
            // The limit of 30 ends it even if forms keep coming.
            Step(scene, 5);
        }
        // The main form is open already, so neither ShowUIForms nor the methods of --call are used
        // for it.
        if (name == ProConst.MAIN_UI_FROMS) return;
        var form = forms.ShowUIForms<BaseUIForm>(name) ?? throw new UsageException($"there is no form {name}");
        try
        {
            // The methods run in the order given, all with the same --init values; the first that
            // throws ends the row.
            foreach (string one in call.Split(',')) Call(form, one, given);
        }
        catch (TargetInvocationException fault)
        {
            // Invoke wraps what the method itself throws, so the real message is inside. A value
            // that can't be read is a UsageException instead, which isn't caught here and ends the
            // command.
            Console.Error.WriteLine($"{name} needs --init or --save: {fault.InnerException!.Message}"); // the others are drawn all the same
        }
    }

    static void Call(BaseUIForm form, string name, string[] given)
    {
        // Picks the overload with the fewest parameters that still takes all the values: with one
        // value and overloads of 0, 2 and 3 parameters, the one of 2. If none fits, nothing is
        // called.
        var method = form.GetType().GetMethods(BindingFlags.Instance | BindingFlags.Public).Where(method => method.Name == name && method.GetParameters().Length >= given.Length)
            .MinBy(method => method.GetParameters().Length);
        // Parameters beyond the given values, and those given as -, get what Nothing makes for
        // their type.
        method?.Invoke(form, [.. method.GetParameters().Select((parameter, i) => i < given.Length && given[i] != "-" ? Arguments.Read("--init", given[i], text => Read(parameter.ParameterType, text)) : Nothing(parameter.ParameterType))]);
    }

    static object Read(Type type, string text)
    {
        if (type.IsEnum) return Enum.Parse(type, text, ignoreCase: true);
        // ChangeType can't convert to a nullable type, so the type within is used.
        if (type != typeof(Vector2)) return Convert.ChangeType(text, Nullable.GetUnderlyingType(type) ?? type, CultureInfo.InvariantCulture);
        // A vector is written as 3,4 without a space, since spaces separate the values of --init.
        // A single number fails at the index below, which Arguments.Read reports as wrong use.
        float[] numbers = [.. text.Split(',').Select(static number => float.Parse(number, CultureInfo.InvariantCulture))];
        return new Vector2(numbers[0], numbers[1]);
    }

    /// <summary>
    /// Strings become empty rather than null; value types get their default and other references
    /// null.
    /// </summary>
    static object? Nothing(Type type) => type == typeof(string) ? "" : type.IsValueType ? Activator.CreateInstance(type) : null;

    static void Step(Scene scene, int count)
    {
        for (int i = 0; i < count; i++) scene.Step();
    }
}
