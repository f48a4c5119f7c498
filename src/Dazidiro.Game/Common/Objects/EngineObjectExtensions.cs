using System.Diagnostics.CodeAnalysis;
using Dazidiro.Engine.Interface;
using Dazidiro.Engine.Objects;

namespace Dazidiro.Common;

public static class EngineObjectExtensions
{
    /// <summary>Whether there is nothing left to use: a kept reference outlives its object when the scene goes.</summary>
    public static bool IsNullOrDestroyed([NotNullWhen(false)] this object? obj) =>
        obj is null or SceneNode { IsDestroyed: true } or Component { IsDestroyed: true } or UiNode { IsDestroyed: true };
}
