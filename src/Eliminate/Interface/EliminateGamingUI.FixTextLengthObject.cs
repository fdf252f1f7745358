using System.Numerics;
using Engine;

namespace EliminateModule;

public sealed partial class EliminateGamingUI
{
    /// <summary>Stretches what adorns a text to the text's length.</summary>
    public sealed class FixTextLengthObject : ITemplateData
    {
        public float lengthOf1Pixel = 1;
        public ParticleSystem? particleWithStartSize;
        public ParticleSystem? particleWithShapeSize;
        public Image? imageWithWidth;
        public SpriteRenderer? spriteWithXScale;

        public void FixLength(float length)
        {
            length *= lengthOf1Pixel;
            if (particleWithStartSize is not null) particleWithStartSize.Size = new Vector2(length);
            if (particleWithShapeSize is not null) particleWithShapeSize.Extent = particleWithShapeSize.Extent with { X = length };
            imageWithWidth?.Object.Area?.SetWidth(length);
            if (spriteWithXScale is { Object: var item }) item.LocalScale = new Vector3(length, item.LocalScale.Y, 1);
        }
    }
}
