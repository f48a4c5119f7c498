using Dazidiro.Engine.Interface;
using Dazidiro.Frame;

namespace Dazidiro.Ads;

/// <summary>Behind the questions of a first start: the loading screen as it will look, without its writing.</summary>
sealed class Roadside : Box
{
    public Roadside() : base(LoadingPoster.Sky)
    {
        Anchor = Anchor.Fill;
        var truck = LoadingPoster.Truck();
        (truck.Anchor, truck.Position) = (Anchor.Bottom, new(-180, -270));
        Children.Add([LoadingPoster.Valley(), truck]);
    }
}
