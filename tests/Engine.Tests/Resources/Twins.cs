/*
 * Two components share a short name, so that a template must tell them apart.
 */
namespace Engine.Tests.Left
{
    public sealed class Twin : Component;
}

namespace Engine.Tests.Right
{
    public sealed class Twin : Component;
}
