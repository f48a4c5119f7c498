using System.Numerics;
using Dazidiro.Engine.Interface;
using Dazidiro.Engine.Tweens;

namespace Dazidiro.Ui;

/// <summary>Slides one part of a panel, and fades it if wanted.</summary>
public sealed class SlideContentPanelTransitionComponent(UiNode panel, UiNode contentContainer, Vector2 startPosition, Vector2 endPosition,
    Ease moveEase = Ease.OutCubic)
    : MultiSlideContentPanelTransitionComponent(panel, new MovementSettings(contentContainer, startPosition, endPosition) { MoveEase = moveEase });
