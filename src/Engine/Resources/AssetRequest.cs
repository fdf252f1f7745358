namespace Engine;

/// <summary>An asset that is being loaded in the background. Look at it once a step.</summary>
public sealed class AssetRequest<T> where T : class
{
    private readonly Task<T?> task;

    internal AssetRequest(Task<T?> task) => this.task = task;

    public bool Done => task.IsCompleted;

    /// <summary>The asset, null when there is none. Asked for early, this waits.</summary>
    public T? Asset => task.GetAwaiter().GetResult();
}
