/*
 * Builds samples of the effects for the gallery, without the models and controllers that drive
 * them in the game. Each entry names a method that makes a fresh node with its own views. Those
 * that have to repeat contain an Every, a small behaviour that runs an action at a fixed interval
 * on the unscaled clock.
 */
using Dazidiro.Engine.Interface;

namespace Dazidiro.Ui;

/// <summary>What flies and floats, again and again.</summary>
sealed class EffectsGallery(UiTree tree) : IGallery
{
    public IEnumerable<GalleryEntry> Entries =>
    [
        new("CurrencyParticles", CurrencyParticles),
        new("UpgradeEffects", UpgradeEffects),
        new("UpgradeFloater", UpgradeFloater),
        new("FeedbackBanner", FeedbackBanner),
    ];

    UiNode CurrencyParticles()
    {
        // The view adds itself to the effects layer in its constructor, so it is not among the
        // children of the column below.
        var view = new FloatersParticlesEffectView(tree, new DisposalScope());
        var counter = new CounterPill("#Icons.Currencies.Cash") { Width = 300, Number = { Text = "48.2M" } };
        var button = new PushButton("Take") { Width = 300, Margin = new(0, 900, 0, 0) };
        var mapping = ParticlesConfig.Get(ParticleType.Cash);
        // Throws 20 pictures every 1.2 s from the button to the icon. Both places are looked up at
        // each throw, when the layout is known; the counter itself does not change, as the
        // callback is empty.
        return new Column { Children = { counter, button,
            new Every(1.2, () => view.Throw(mapping.Sprite, 20, button.WindowCentre, ScreenAnchor.Of(counter.Icon), mapping.Animation, () => { })) } };
    }

    UiNode UpgradeEffects()
    {
        var flying = new ComponentLevelUpEffectView(tree, new DisposalScope());
        var sparkling = new ComponentUpgradeEffectView(tree, new DisposalScope());
        var goal = new Picture(PictureKeys.Station(StationType.Recycle, 0, 0), 300);
        var button = new HoldButton("UPGRADE  1.25M") { Width = 500, Margin = new(0, 700, 0, 0) };
        // The sparkle is handed to the throw as its callback, and it asks for the place of the
        // goal only when it is called.
        return new Column
        {
            Align = Align.Centre,
            Children =
            {
                goal, button,
                new Every(0.15, () => flying.Throw(ScreenAnchor.Of(button), ScreenAnchor.Of(goal),
                    () => sparkling.Play(ScreenAnchor.Of(goal), ComponentUpgradeEffectType.Upgrade))),
            },
        };
    }

    static UiNode UpgradeFloater()
    {
        // Only Show is called, not Play, so the card stands still and can be looked at.
        var view = new UpgradeFloaterView();
        view.Show(new("Loading speed", ShowDelta: true) { Previous = "11.2/s", Current = "12.4/s", Delta = "+1.2/s" },
            UpgradeableStatSpritesConfig.GetIcon(UpgradeableStatType.PickUpTransferRate));
        return view;
    }

    static UiNode FeedbackBanner()
    {
        // With 1.6 s between calls, a text of up to 25 letters just completes its 0.3 + 1 + 0.3 s;
        // a longer one is shown anew before it has ended.
        var view = new FeedbackBannerView();
        return new UiNode { Anchor = Anchor.Fill,
            Children = { view, new Every(1.6, () => view.Show(LocalizationService.NotEnoughCurrency(CurrencyType.Premium))) } };
    }

    sealed class Every(double seconds, Action action) : UiBehaviour
    {
        /// <summary>
        /// Zero at first, so the action runs at the first update and not only after one interval.
        /// </summary>
        double next;

        protected override void OnUpdate()
        {
            if (Tree!.Clock.UnscaledTime < next) return;
            // Counted from now and not from the missed moment: after a frame of 5 s the action
            // runs once and does not catch up. Set before the action, so an action that throws is
            // not repeated in the next frame.
            next = Tree.Clock.UnscaledTime + seconds;
            action();
        }
    }
}
