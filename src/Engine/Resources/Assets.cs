namespace Engine;

/// <summary>Everything under assets/, by key: the path there without the ending.</summary>
public class Assets
{
    /// <summary>
    /// The asset of that key and class: a template (<see cref="SceneObject"/>, to be copied), <see cref="Sprite"/>,
    /// text (<see cref="string"/>) and whatever else has a reader. Missing ones are null, with one line in the log.
    /// </summary>
    public virtual T? Load<T>(string key) where T : class => null;

    /// <summary>Whether there is such a file, without loading it.</summary>
    public virtual bool Has(string key) => false;
}
