/*
 * Builds tweens of a node's local position and scale with Change, then ties each to its node
 * through an adapter that the tween questions whenever it advances.
 */
using System.Numerics;
using Dazidiro.Engine.Objects;

namespace Dazidiro.Engine.Tweens;

/// <summary>Movement of things in the world, in their parent's space. Each tween ends with its node.</summary>
public static class SceneNodeTweens
{
    public static Tween MoveTo(this SceneNode node, Vector3 to, float seconds) =>
        Change.To(() => node.LocalPosition, value => node.LocalPosition = value, to, seconds).TieTo(node);

    public static Tween ScaleTo(this SceneNode node, float to, float seconds) => node.ScaleTo(new Vector3(to), seconds);

    public static Tween ScaleTo(this SceneNode node, Vector3 to, float seconds) =>
        Change.To(() => node.LocalScale, value => node.LocalScale = value, to, seconds).TieTo(node);

    /// <summary>
    /// All three axes get the same punch. Ten swings a second for 0.3 seconds make three; there are
    /// at least two.
    /// </summary>
    public static Tween PunchScale(this SceneNode node, float punch, float seconds, int vibrato = 10, float elasticity = 1) =>
        Change.Punch(() => node.LocalScale, value => node.LocalScale = value, new(punch), seconds, vibrato, elasticity).TieTo(node);

    /// <summary>
    /// Returns the tween's own type, so a Sequence can still be appended to. With the default link,
    /// a node that is merely switched off doesn't stop it.
    /// </summary>
    public static T TieTo<T>(this T tween, SceneNode owner, LinkBehaviour link = LinkBehaviour.KillOnDestroy) where T : Tween =>
        tween.TieTo(new Owner(owner), link);

    sealed class Owner(SceneNode node) : ITweenOwner
    {
        public bool IsDestroyed => node.IsDestroyed;
        public bool IsLive => node.ActiveInHierarchy;
    }
}
