using System.Numerics;
using SkiaSharp;

namespace Engine;

/// <summary>
/// All pictures below assets/ as sprites on sheets: textures that those share which are seen in the same part of the game. A picture is put on
/// its sheet when somebody asks for it; the pixels are made in the background, for the size that the window has. Large pictures have a texture
/// each and are made when they are first seen. What nobody sees any more is packed until somebody does.
/// </summary>
public sealed class SpriteSheets
{
    private const int LargestShared = SheetTexture.Side * 3 / 4;

    /// <summary>Its pictures are made before all others.</summary>
    private const string FirstScreens = "first";

    /// <summary>World units to pixels of a screen of the game's own size.</summary>
    private const float PixelsPerUnit = Screen.Width / 720f;

    private readonly PictureCatalog pictures;
    private readonly Dictionary<string, Sprite> sprites = new(StringComparer.Ordinal);
    private readonly List<SheetTexture> sheets = [];
    private readonly Lock door = new();
    private readonly Dictionary<string, SheetTexture> open = []; // for each part of the game, where its next picture goes
    private GRContext? card;
    private Action? changed;
    private float scale;

    public SpriteSheets(AssetFolder folder) => pictures = new PictureCatalog(folder);

    /// <summary>Every picture that was asked for is drawn.</summary>
    internal bool Ready
    {
        get
        {
            lock (door) return scale > 0 && sheets.TrueForAll(static sheet => sheet.Making is null or { Ready: true });
        }
    }

    /// <summary>None is stretched from another size of the window.</summary>
    internal bool Sharp
    {
        get
        {
            lock (door) return sheets.TrueForAll(sheet => !sheet.HasImage || sheet.MadeFor == scale);
        }
    }

    /// <summary>Any that is seen already.</summary>
    internal Texture? Sheet
    {
        get
        {
            lock (door) return sheets.Find(static sheet => sheet.HasImage);
        }
    }

    /// <summary>The step that the window's last picture shows.</summary>
    internal long LastPicture { get; private set; }

    public bool Has(string key) => pictures.Has(key);

    /// <summary>Null when there is no such picture.</summary>
    public Sprite? Find(string key)
    {
        lock (door)
        {
            if (sprites.TryGetValue(key, out var known)) return known;
            if (pictures.PictureNamed(key) is { } picture)
            {
                var itself = Find(picture)!;
                return sprites[key] = Describe(key, pictures.Find(picture)!, pictures.Rule(key) ?? pictures.Rule(picture) ?? PictureRule.Default, itself.Texture, itself.Picture!);
            }
            return pictures.Find(key) is { } source ? sprites[key] = PutOnSheet(source, pictures.Rule(key) ?? PictureRule.Default) : null;
        }
    }

    /// <summary>Draws a picture apart from all sheets.</summary>
    public void Draw(string key, SKCanvas canvas, SKRect place) => pictures.Find(key)!.Draw(canvas, place);

    /// <summary>
    /// From now on pixels are made for a window that shows the game's screen at that scale. What is seen already is stretched until there
    /// is something sharper, which <paramref name="changed"/> tells on another thread.
    /// </summary>
    /// <param name="card">The window's; without one pixels stay in memory.</param>
    public void Prepare(float scale, GRContext? card = null, Action? changed = null)
    {
        lock (door)
        {
            (this.card, this.changed) = (card, changed);
            if (scale == this.scale) return;
            bool dragged = card is not null && this.scale > 0;
            this.scale = scale;
            if (dragged) _ = RenewSoon();
            else Renew();
        }

        async Task RenewSoon()
        {
            await Task.Delay(200); // a window that is being dragged has many sizes
            lock (door)
                if (scale == this.scale) Renew();
        }
    }

    /// <summary>A new picture of the window begins: only now may what it is drawn from change.</summary>
    internal void BeginPicture(long step)
    {
        LastPicture = step;
        lock (door)
            foreach (var sheet in sheets)
                if (sheet is { HasImage: true, Making: { Ready: true } made }) Show(sheet, made);
    }

    /// <summary>The window closes, and its card with it.</summary>
    internal void LeaveCard()
    {
        lock (door)
        {
            foreach (var sheet in sheets) sheet.Drop();
            (card, changed, scale) = (null, null, 0);
        }
    }

    /// <summary>Makes the pixels that somebody wants to draw with. False when nobody has said yet how large.</summary>
    internal bool Finish(SheetTexture sheet)
    {
        SheetPixels made;
        lock (door)
        {
            if (scale == 0) return false;
            Close(sheet);
            if (sheet is { Making: null, Packed: { } packed })
            {
                if (packed.Unpack() is { } pixels)
                {
                    sheet.Show(pixels, packed.Scale, card);
                    return true;
                }
                sheet.Packed = null;
            }
            if (sheet.Making is null) Renew(sheet);
            made = sheet.Making!;
        }
        made.Finish();
        lock (door)
        {
            if (sheet.Making != made) return true; // another thread was faster
            Show(sheet, made);
        }
        return true;
    }

    /// <summary>
    /// Packs the pixels of one sheet that is out of sight, like the map's while a level is played: the card has room for others then, and
    /// whoever draws it again hardly waits. False when there is none.
    /// </summary>
    /// <param name="step">The present one: the last picture may stand still for long.</param>
    internal bool PutAway(long step)
    {
        const int aWhile = 300; // steps: effects come back all the time while somebody plays
        lock (door)
        {
            foreach (var sheet in sheets)
            {
                if (sheet.LastSeen == LastPicture || sheet.LastSeen >= step - aWhile) continue;
                if (sheet is { HasImage: true, Making: null }) sheet.PutAway();
                else if (sheet is { HasImage: false, Making: { Ready: true } made })
                {
                    Close(sheet);
                    sheet.Making = null;
                    using var image = made.Take();
                    sheet.Packed = new PackedPixels(image, made.Scale);
                }
                else continue;
                return true;
            }
            return false;
        }
    }

    /// <summary>Takes no more pictures.</summary>
    private void Close(SheetTexture sheet)
    {
        foreach (var (part, taken) in open)
            if (taken == sheet) open.Remove(part);
    }

    private void Show(SheetTexture sheet, SheetPixels made)
    {
        sheet.Making = null;
        sheet.Show(made.Take(), made.Scale, card);
    }

    private void Renew()
    {
        foreach (var sheet in sheets)
        {
            sheet.Packed = null;
            if (card is null) sheet.Drop();
            if (sheet.AtOnce || sheet.HasImage) Renew(sheet);
            else sheet.Making = null;
        }
    }

    private void Renew(SheetTexture sheet)
    {
        sheet.Making = new SheetPixels(sheet, scale, sheet.HasImage ? changed : null);
        foreach (var picture in sheet.Pictures) sheet.Making.Add(picture);
    }

    private Sprite PutOnSheet(PictureSource source, PictureRule rule)
    {
        var size = source.Size * rule.Units * rule.Largest * PixelsPerUnit;
        int width = (int)MathF.Ceiling(size.X - 0.01f), height = (int)MathF.Ceiling(size.Y - 0.01f);
        string part = pictures.PartOf(source.Key);
        SheetTexture? sheet;
        SKRectI place;
        if (rule.Repeats || width > LargestShared || height > LargestShared)
        {
            place = SKRectI.Create(width, height);
            sheet = Open(new SheetTexture(this, width, height) { Repeats = rule.Repeats, AtOnce = part == FirstScreens });
        }
        else
        {
            if (rule.Soft) part = "soft"; // few and small, so they lie together wherever they are seen
            if (!open.TryGetValue(part, out sheet) || sheet.FindPlace(width, height) is not { } free)
            {
                open[part] = sheet = Open(new SheetTexture(this, rule.Soft ? SheetTexture.Side / 2 : SheetTexture.Side) { AtOnce = true, Soft = rule.Soft });
                free = sheet.FindPlace(width, height)!.Value;
            }
            place = free;
        }
        var picture = new SheetPicture(source, place);
        sheet.Add(picture);
        return Describe(source.Key, source, rule, sheet, picture);
    }

    private SheetTexture Open(SheetTexture sheet)
    {
        sheets.Add(sheet);
        if (scale > 0 && sheet.AtOnce) Renew(sheet);
        return sheet;
    }

    private static Sprite Describe(string name, PictureSource source, PictureRule rule, Texture texture, SheetPicture picture) => new()
    {
        Name = name,
        Texture = texture,
        Area = new Rect(picture.Place.Left, picture.Place.Top, picture.Place.Width, picture.Place.Height),
        Picture = picture,
        Size = source.Size * rule.Units / 100,
        Pivot = source.Pivot,
        Border = rule.Border / new Vector4(source.Size, source.Size.X, source.Size.Y),
    };
}
