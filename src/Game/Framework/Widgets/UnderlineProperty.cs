using System.Numerics;
using Engine;

namespace UIFramework;

/// <summary>The line below one line of a text.</summary>
internal readonly record struct UnderlineProperty(Color _color, Vector2 _position, float _width, float _height, Vector2 _privot);
