using Dazidiro.Engine.Interface;

namespace Dazidiro.Events;

/// <summary>One of the two striped bars that clap together.</summary>
public sealed class ClapperStick : Picture
{
    const float Border = 1.04f; // that pictures of models have round them

    public ClapperStick(float width, float height, bool isLower = false) : base(isLower ? "Flat.Clapper.Lower" : "Flat.Clapper")
    {
        Size = new(width, height);
        Scale = new(Border);
        Aspect = 0;
    }
}
