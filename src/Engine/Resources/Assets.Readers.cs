/*
 * Fills the table of readers by class that loading and Has look into. The constructor must create
 * templates first, because the first registration binds its methods; Folder is looked up only when
 * a key is asked for.
 */
namespace Engine;

public partial class Assets
{
    /// <summary>What the engine itself can read: a line for each class.</summary>
    private void RegisterReaders()
    {
        Register(templates.Build, templates.Has);
        Register(key => Folder.Sprites.Find(key), key => Folder.Sprites.Has(key));
        Register(key => MaterialFile.Find(this, key), key => MaterialFile.Has(Folder, key));
        // The class asked for picks the reader, so several may share an ending.
        Register(file => file.ReadText(), ".txt", ".json", ".csv", ".xml");
        Register(file => file.ReadBytes(), ".bytes", ".dat");
        Register(file => { using var stream = file.Open(); return WavFile.Read(stream, file.Key); }, ".wav");
        Register(AnimatorController.Read, ".xml");
        Register(SkeletonData.Read, ".xml");
        Register(key => FontFile.Find(this, key), key => FontFile.Has(Folder, key));
    }
}
