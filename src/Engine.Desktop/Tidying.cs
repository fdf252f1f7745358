namespace Engine.Desktop;

/// <summary>Gives back the memory that is left over, in steps that need no picture.</summary>
internal sealed class Tidying(Scene scene, GameWindow window, Painter painter)
{
    private const int Stillness = 40, Pause = 300, LongPause = 1200; // steps
    private const long WorthIt = 6 << 20, WorthItAtRest = 2 << 20; // bytes
    private const int LongUnused = 5000; // milliseconds

    private long next, last; // steps
    private long lean; // what the program took when all was tidy; 0 when there is more to give back than before

    public void Follow()
    {
        window.Skia.PurgeUnusedResources(LongUnused);
        long now = scene.Clock.Steps;
        if (painter.PutAway(scene))
        {
            (next, lean) = (now + Stillness, 0); // the pictures are packed by then
            return;
        }
        if (now < next || now - scene.LastHurry < Stillness) return;
        next = now + Pause;
        if (Environment.WorkingSet - lean < (now - last < LongPause ? WorthIt : WorthItAtRest)) return;
        Tidy();
        last = now;
        lean = Environment.WorkingSet;
    }

    /// <summary>Takes as long as a step or two.</summary>
    private void Tidy()
    {
        scene.Assets.Tidy();
        GC.Collect(GC.MaxGeneration, GCCollectionMode.Aggressive, blocking: true, compacting: true);
        GC.WaitForPendingFinalizers(); // pictures that nobody has disposed of
        window.Skia.PurgeUnlockedResources(scratchResourcesOnly: false); // earlier states of the letters, mostly
        window.ReleasePictures();
        window.ReleaseCompiler();
        NativeHeap.Trim();
    }
}
