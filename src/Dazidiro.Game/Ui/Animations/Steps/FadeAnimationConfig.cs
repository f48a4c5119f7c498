/*
 * Start and end alpha for both fade steps, by default from 0 to 1.
 */
namespace Dazidiro.Ui;

public sealed record FadeAnimationConfig : AbstractAnimationConfig
{
    public float StartAlpha { get; init; }
    public float EndAlpha { get; init; } = 1;
}
