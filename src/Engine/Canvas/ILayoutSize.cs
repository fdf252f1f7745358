namespace Engine;

/// <summary>Knows how large its object would like to be: texts, containers.</summary>
public interface ILayoutSize
{
    float PreferredWidth { get; }

    float HeightAt(float width);
}
