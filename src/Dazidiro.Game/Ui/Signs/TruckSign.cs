/*
 * Hangs over a truck, seven units above its transform, and mirrors three of its components:
 * service progress, wear and the driver's mood. The constructor builds the parts once and calls
 * Show. Each OnUpdate calls Show again, which reads the components anew and switches the parts on
 * or off, so the sign keeps no state of its own. Input goes the other way: the wrench pushes into
 * wear.Helped, and Truck is open to whoever wants to hear of taps on the truck.
 */
using Dazidiro.Engine.Interface;
using Dazidiro.Entities;
using Dazidiro.Simulation;

namespace Dazidiro.Ui;

/// <summary>Over a truck: how far it is served, who can help it, and what its driver thinks. The truck itself can be tapped.</summary>
public sealed class TruckSign : WorldWidget
{
    const float EyeDistance = 550; // at which it has its own size
    const float RoofHeight = 7; // units

    readonly TruckProgressUIComponent service;
    readonly DurabilityUIComponent wear;
    readonly TruckEmotionUIComponent mood;
    readonly Box progress;
    readonly Picture icon;
    readonly ProgressBar bar;
    readonly Box needsHelp, bubble;
    readonly ReactiveButton wrench;

    public TruckSign(IEntity truck) : base(ScreenAnchor.Of(truck.Get<TransformComponent>().Transform, new(0, RoofHeight, 0)))
    {
        FullSizeAt = EyeDistance;
        Size = new(150, 96);
        service = truck.Get<TruckProgressUIComponent>();
        wear = truck.Get<DurabilityUIComponent>();
        mood = truck.Get<TruckEmotionUIComponent>();

        // White faded to 0 cannot be seen but can be pressed. The progress row and both badges set
        // TakesTouches to false, so that they do not keep a tap from it.
        Truck = Add(new ReactiveButton(Rgba.White.Fade(0)) { Name = $"Truck.{truck.Get<TruckTag>().TruckId}", Anchor = Anchor.Bottom, Size = new(140, 100),
            Position = new(0, 90) });
        icon = new Picture(PictureKeys.Load, 34);
        bar = new ProgressBar(height: 16) { Grow = 1, AlignSelf = Align.Centre };
        progress = Add(new Row { Anchor = Anchor.Bottom, Size = new(132, 44), Padding = new(8, 5, 12, 5), Spacing = 6, Gradient = UiStyle.Night, Radius = 22,
            TakesTouches = false, Children = { icon, bar } });
        needsHelp = Add(Badge(UiStyle.Red, PictureKeys.Gear, Rgba.White));
        bubble = Add(Badge(UiStyle.Panel, PictureKeys.Angry, UiStyle.Bad));
        (bubble.Position, bubble.Lifted) = (new(52, -30), UiLayer.World); // over the level of the station at which he waits

        wrench = Add(new ReactiveButton { Name = "Repair" });
        (wrench.Gradient, wrench.Radius, wrench.Shadow, wrench.Anchor, wrench.Size) =
            (UiStyle.Amber, UiStyle.TouchTarget / 2, UiStyle.PillShadow, Anchor.Bottom, new(UiStyle.TouchTarget));
        wrench.Add(new Picture(PictureKeys.Wrench, 52) { Anchor = Anchor.Centre });
        // Only passes the wish on. The wrench itself goes when wear.ShowsWrench turns false and
        // Show reads it.
        wrench.OnClickAsObservable().Subscribe(() => wear.Helped.OnNext(default)).AddTo(Lifetime);
        Show();
    }

    /// <summary>Tapped when the truck is.</summary>
    public ReactiveButton Truck { get; }

    protected override void OnUpdate() => Show();

    void Show()
    {
        progress.Active = service.Progress.IsProcessing;
        // Multiplied by the sign's own scale s, this gives s to the power of NearGrowth. At s = 1
        // it changes nothing; with s = 2 and a NearGrowth of 0.5 it would be 0.71, and 1.41 in
        // all.
        progress.Scale = new(MathF.Pow(Scale.X, StationSign.NearGrowth - 1)); // the truck's own place grows with it, this like all signs
        bar.Value = service.Progress.CurrentValue;
        icon.Key = UpgradeableStatSpritesConfig.GetIcon(service.CurrentStatType);
        wrench.Active = wear.ShowsWrench;
        needsHelp.Active = wear.ShowsMaintenance;
        bubble.Active = mood.Scale > 0;
        bubble.Scale = new(mood.Scale);
    }

    static Box Badge(FourCornerColor colour, string picture, Rgba tint) => new(colour, 28)
    {
        Anchor = Anchor.Bottom, Size = new(56), Shadow = UiStyle.PillShadow, TakesTouches = false,
            Children = { new Picture(picture, 36) { Anchor = Anchor.Centre, Tint = tint } },
    };
}
