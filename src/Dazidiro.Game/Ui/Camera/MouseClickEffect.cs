/*
 * Plays a short ring animation where a single touch begins. The constructor builds two rings, one
 * in the world layer and one in the effects layer, each with its own animation. Tick chooses by
 * whether the pointer is over nothing, then places that ring and plays it. The rings are reused,
 * so a new touch moves the same one.
 */
using System.Numerics;
using Dazidiro.Engine.Composition;
using Dazidiro.Engine.Interface;
using Dazidiro.Engine.Tweens;
using static Dazidiro.Ui.AnimationCombinationType;

namespace Dazidiro.Ui;

/// <summary>A ring that opens where the player touches: flat on the ground, or upright on the interface.</summary>
public sealed class MouseClickEffect : ITickable
{
    const float RingSize = 90, Seconds = 0.3f;

    readonly UserInput input;
    readonly IInputModel inputModel;
    readonly UiTree tree;
    readonly WorldWidget worldRing = new(default) { Pivot = new(0.5f), Touchable = false, Active = false, Children = { Ring() } };
    /// <summary>
    /// Has no size of its own, so the centred ring lies around the exact point.
    /// </summary>
    readonly UiNode uiRing = new() { Size = new(0), Touchable = false, Active = false, Children = { Ring() } };
    readonly ITweenAnimationView worldClickAnimation, uiClickAnimation;

    public MouseClickEffect(UserInput input, IInputModel inputModel, UiTree tree, IGameCameraConfig camera, IDisposer disposer)
    {
        (this.input, this.inputModel, this.tree) = (input, inputModel, tree);
        // A circle on the ground looks flattened by the sine of the camera's pitch: at 30 degrees
        // it is half as high as wide.
        worldRing.Children[0].Scale = new(1, MathF.Sin(camera.PitchAngle * MathF.PI / 180));
        tree[UiLayer.World].Add(worldRing).AddTo(disposer);
        tree[UiLayer.Effects].Add(uiRing).AddTo(disposer);
        (worldClickAnimation, uiClickAnimation) = (Opening(worldRing), Opening(uiRing));
    }

    public void Tick()
    {
        // Matches exactly one touch in its first phase, so a second finger opens no ring.
        if (input.Touches is not [{ Phase: TouchPhase.Began } touch]) return;
        // A ray that misses the ground shows nothing.
        if (!inputModel.IsPointerOverNothing) ShowUiClickEffect(touch.Position);
        else tree.Camera.ScreenRay(touch.Position).OnGround().IfPresent(ShowWorldClickEffect);
    }

    /// <param name="position">In the window.</param>
    public void ShowUiClickEffect(Vector2 position)
    {
        uiRing.Position = tree[UiLayer.Effects].FromWindow(position);
        uiClickAnimation.PlayAnimation();
    }

    public void ShowWorldClickEffect(Vector3 place)
    {
        worldRing.Pin = ScreenAnchor.Of(place);
        worldClickAnimation.PlayAnimation();
    }

    /// <summary>
    /// Growing and fading run together for 0.3 seconds; then the last step switches the ring off
    /// again.
    /// </summary>
    static TweenAnimationView Opening(UiNode ring) => ring.Add(new TweenAnimationView
    {
        TweenData =
        {
            new ScaleAnimationTween { Target = ring, Values = new() { StartScale = 0.2f, Duration = Seconds, Ease = Ease.OutCubic } },
            { JoinPrevious, new FadeCanvasGroupAnimationTween { Target = ring,
                Values = new() { StartAlpha = 0.9f, EndAlpha = 0, Duration = Seconds, Ease = Ease.InQuad } } },
            new ToggleGameObjectAnimationTween { Target = ring, FinalState = false },
        },
    });

    static Box Ring() => new(Rgba.Clear, RingSize / 2)
    {
        Anchor = Anchor.Centre, Size = new(RingSize), TakesTouches = false, Outline = Rgba.White, OutlineWidth = 8,
    };
}
