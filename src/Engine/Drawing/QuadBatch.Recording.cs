namespace Engine;

public sealed partial class QuadBatch
{
    /// <summary>Takes a copy of all that is drawn while it is set.</summary>
    internal Recording? Recording { get; set; }

    internal void Play(Recording.Run run)
    {
        if (run.Positions.Length == 0)
        {
            AddPicture((RenderTexture)run.Texture, run.World);
            return;
        }
        Flush();
        (texture, material, effect) = (run.Texture, run.Material, run.Material?.Effect ?? Effect.Plain);
        (shift, objectWorld, Area) = (run.Shift, run.World, run.Area);
        run.Positions.CopyTo(positions, 0);
        run.Textures.CopyTo(textures, 0);
        run.Colors.CopyTo(colors, 0);
        count = run.Positions.Length / 4;
        shrunk = count;
        Flush();
    }

    private void Record()
    {
        int corners = count * 4;
        Recording!.Add(new Recording.Run(texture!, material, objectWorld, positions[..corners], textures[..corners], colors[..corners], shift, Area));
    }
}
