namespace Engine;

/// <summary>One child after another, to the right or downwards.</summary>
public abstract class StackLayout : LayoutContainer
{
    public float Spacing;

    /// <summary>Gives children the size that they would like along the stack, and all the room across it. Otherwise they keep their own.</summary>
    public bool SizesChildren;
}
