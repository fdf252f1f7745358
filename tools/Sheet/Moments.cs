using System.Globalization;
using Engine;
using EliminateModule;
using MatchGame;
using SkiaSharp;
using UIFramework;

// A scene at several moments, side by side in one box of the sheet.
sealed class Moments : IDisposable
{
    const float PixelsPerUnit = 150; // of the phone's screen

    readonly Assets _assets = new();
    readonly Painter _painter = new();
    readonly float[]? _times;
    readonly int _frames, _size;
    readonly float _units, _until;
    readonly bool _screen, _stage;
    readonly LanguageType _language;

    // With a stage: the scene brings its own cameras and fills the screen.
    public Moments(Arguments arguments, float units, int frames, bool stage = false)
    {
        _stage = stage;
        ComponentTypes.Add(typeof(EliminateItem).Assembly);
        ComponentTypes.Add(typeof(EliminateDemo).Assembly);
        _screen = stage || arguments.Flag("--screen");
        _size = arguments.Option("--size", _screen ? 360 : 160);
        _units = _screen ? Screen.Width / PixelsPerUnit : Number(arguments.Option("--units", units.ToString(CultureInfo.InvariantCulture)));
        _until = Number(arguments.Option("--until", "0"));
        _frames = arguments.Option("--frames", frames);
        string language = arguments.Option("--language", nameof(LanguageType.EN));
        if (!Enum.TryParse(language, ignoreCase: true, out _language)) throw new UsageException($"the languages are {string.Join(", ", Enum.GetNames<LanguageType>())}, not '{language}'");
        string times = arguments.Option("--times", "");
        if (times.Length > 0) _times = [.. times.Split(',').Select(Number)];
    }

    public Assets Assets => _assets;

    float Height => _screen ? _size * 16f / 9 : _size;

    public ContactSheet Sheet(int moments) => new(_size * moments, Height, new SKColor(0xff1e2a50), new SKColor(0xffdfe6ff));

    // The moments asked for, or as many evenly over the length. A stage takes until its end to stand.
    public float[] Times(float length) =>
        _times ?? (_frames == 1 ? [_stage ? length : 0] : [.. Enumerable.Range(0, _frames).Select(i => i * (_until > 0 ? _until : length) / (_frames - 1))]);

    public void Add(ContactSheet sheet, string name, float[] times, Action<Scene> setUp)
    {
        // Drawn now, not when the sheet is saved: a scene lives on the thread and time it is stepped in.
        using var surface = SKSurface.Create(new SKImageInfo(_size * times.Length, (int)Height));
        var scene = NewScene(setUp);
        int steps = 0;
        for (int i = 0; i < times.Length; i++)
        {
            for (; steps < MathF.Round(times[i] * 60); steps++) scene.Step();
            surface.Canvas.Save();
            surface.Canvas.ClipRect(SKRect.Create(i * _size, 0, _size, Height));
            // The whole screen is drawn so large that what is wanted of its middle fills the box.
            float scale = _size / _units / PixelsPerUnit;
            int width = (int)MathF.Round(Screen.Width * scale), height = (int)MathF.Round(Screen.Height * scale);
            surface.Canvas.Translate(i * _size + (_size - width) / 2, (Height - height) / 2);
            _painter.Paint(scene, surface.Canvas, width, height);
            surface.Canvas.Restore();
        }
        var image = surface.Snapshot();
        string label = times.Length == 1 ? name : $"{name}   {string.Join("  ", times.Select(time => time.ToString("0.##", CultureInfo.InvariantCulture)))}";
        sheet.Add(label, canvas => canvas.DrawImage(image, 0, 0, SKSamplingOptions.Default));
    }

    public Scene NewScene(Action<Scene> setUp)
    {
        var scene = new Scene { Assets = _assets };
        LanguageMgr.GetInstance().UpdateLauguageCache(_language);
        if (_stage)
        {
            // Levels take pictures of their cells while they are built.
            _painter.Attach(scene, null, _size, (int)Height);
            setUp(scene);
            return scene;
        }
        var camera = new SceneObject("camera").Add<Camera>();
        camera.Size = Screen.Height / PixelsPerUnit / 2;
        if (!_screen)
        {
            var ground = new SceneObject("ground") { LocalScale = new(_units * 2, _units * 2, 1) }.Add<SpriteRenderer>();
            ground.Sprite = new Sprite { Name = "ground", Texture = Texture.White, Area = new Rect(0, 0, 1, 1), Size = new(1) };
            ground.Color = Color.Parse("#25355f");
            ground.SortingOrder = -30000;
            var cell = new SceneObject("cell").Add<SpriteRenderer>();
            cell.Sprite = _assets.Load<Sprite>("art/board/cell");
            cell.SortingOrder = -29999;
        }
        setUp(scene);
        return scene;
    }

    public void Dispose() => _painter.Dispose();

    static float Number(string text) =>
        float.TryParse(text, CultureInfo.InvariantCulture, out float value) && value >= 0 ? value : throw new UsageException($"'{text}' is no number");
}
