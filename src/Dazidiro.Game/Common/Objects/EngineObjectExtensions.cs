using System.Diagnostics.CodeAnalysis;
using Dazidiro.Engine.Objects;

namespace Dazidiro.Common;

public static class EngineObjectExtensions
{
    /// <summary>Whether there is nothing left to use: a kept reference outlives its object when the scene goes.</summary>
    public static bool IsNullOrDestroyed([NotNullWhen(false)] this SceneNode? obj) => obj is null or { IsDestroyed: true };

    /// <inheritdoc cref="IsNullOrDestroyed(SceneNode?)"/>
    public static bool IsNullOrDestroyed([NotNullWhen(false)] this Component? obj) => obj is null or { IsDestroyed: true };
}
