/*
 * Ids of the custom steps; CustomAnimationResolver adds a million to each, so they must be
 * distinct and not negative.
 */
namespace Dazidiro.Ui;

public static class CustomAnimationTweenIds
{
    public const int MoveAnchorPositionXYAnimationId = 131;
    public const int ScaleXYZAnimationId = 132;
    public const int AnchoredSizeAnimationId = 140;
    public const int TypewriterAnimationId = 150;
    public const int ImageColorTransitionAnimationId = 160;
    public const int SubTweenAnimationId = 1000;
}
