namespace UIFramework;

/// <summary>A view of the slide list.</summary>
public abstract class BaseSliderItem : BaseItem
{
    /// <summary>The view shows another record from now on.</summary>
    /// <param name="mMaxIndex">The highest record that the list shows now.</param>
    /// <param name="mMaxShowCount">How many views the list has.</param>
    public virtual void Init(int id, int mMaxIndex, int mMaxShowCount) { }
}
