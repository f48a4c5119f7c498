using Dazidiro.Engine.Interface;

namespace Dazidiro.Ui;

/// <summary>Somebody who speaks in front of the HUD.</summary>
public interface IHudSpeaker
{
    /// <summary>Buttons down the right side that it would cut stay away meanwhile: a tuba must not grow out of a cap.</summary>
    UiNode? SpokenCard { get; }
}
