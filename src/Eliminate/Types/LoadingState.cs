namespace EliminateModule;

/// <summary>What became of a request to show a level.</summary>
public enum LoadingState
{
    OK = 0,
    LEVEL_DATA_ERROR = 1,
    RESOURCE_NOT_READY = 2,
    AREADY_SHOWING = 3,
}
