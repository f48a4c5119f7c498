/*
 * Keeps a displayed progress apart from the stage's real one, so that the bar can lag behind and
 * catch up. The power event sends out sparks, and each arrival moves the displayed value a share
 * nearer to the real one. When the real progress drops to zero, RunDown lets the bar sink instead.
 * A change in either value, in the required amount or in the crew's power leads to SetProgress,
 * which turns them into the fractions the view draws. The remaining subscriptions keep icons,
 * captions and the leading truck up to date.
 */
using System.Reactive.Linq;
using Dazidiro.Engine.Tweens;
using Dazidiro.Ui;

namespace Dazidiro.City;

/// <summary>The bar grows with each spark that arrives; before that, its paler part says where the press will lead.</summary>
sealed class CityCleanupProgressComponentController
{
    const float SparkDelay = 0.5f, HopSeconds = 0.15f, Hop = 0.04f;
    const int PowerPerSpark = 50;
    const double Decay = 0.9;

    readonly CityCleanupProgressComponentView view;
    readonly ICityCleanupStageModel stage;
    readonly ICityCleanupTruckCollectionModel crew;
    readonly ICityCleanupDataProvider city;
    readonly IParticlesEffectModel particles;
    /// <summary>
    /// Starts at the real progress, so opening the screen plays no catch-up.
    /// </summary>
    readonly ReactiveProperty<double> displayed;
    readonly CancellationToken end;
    Tween? hop;
    int sparks, arrived;
    double perSpark;

    public CityCleanupProgressComponentController(
        CityCleanupProgressComponentView view, ICityCleanupStageModel stage, ICityCleanupTruckCollectionModel crew, ICityCleanupDataProvider city,
        AnimationStartEventBus start, IParticlesEffectModel particles, IFloatersParticleLocationRegistrar locations, IFeedbackBannerModel feedbackBanner,
        IDisposer disposer)
    {
        (this.view, this.stage, this.crew, this.city, this.particles) = (view, stage, crew, city, particles);
        end = disposer.CreateCancellationTokenSource().Token;
        displayed = new ReactiveProperty<double>(stage.CleanupProgress.Value).AddTo(disposer);
        view.ProgressBarParent.Add(new FloatersParticleRegistrationView(locations, FloatersParticleLocation.CityCleanupPower));
        start.ListenTo(PatrolAnimationEvent.CleanupPowerParticle).SubscribeBlind(() => PlayCleanupPowerParticles().Forget()).AddTo(disposer);
        // Power is the crew's sum times the current step, which is what the next press would add.
        displayed.CombineLatest(stage.CleanupProgress, stage.RequiredCleanup, crew.AssignedTruckPowerSum.CombineLatest(stage.ActualCleanupStep,
            (power, steps) => power * steps), (now, actual, required, power) => (now, actual, required, power)).Subscribe(SetProgress).AddTo(disposer);
        // Only a fall from something to zero counts; a stage that starts at zero triggers nothing.
        stage.CleanupProgress.Pairwise().Where(change => change is { Previous: not 0, Current: 0 })
            .SubscribeAwait((_, token) => RunDown(token), AwaitOperation.Drop).AddTo(disposer);
        stage.CanClaimCurrentTreasure.Subscribe(isWithinReach => view.NextTreasureLocked.Active = !isWithinReach).AddTo(disposer);
        view.NextTreasureLockButton.OnClickAsObservable().Subscribe(() =>
        {
            if (view.NextTreasureLocked.Active) feedbackBanner.ShowBannerForLocaKey(
                city.Data.Value.IsTreasureGiven ? "CityCleanup.Panel.Patrol.TreasureLocked" : "CityCleanup.Panel.Patrol.TreasuresDone");
        }).AddTo(disposer);
        // Stage ids count from zero, the caption from one.
        stage.CurrentStageId.Subscribe(corner =>
            view.ProgressSubTitle.SetText(() => LocalizationService.Localize("CityCleanup.Panel.Patrol.SubTitle", corner + 1))).AddTo(disposer);
        stage.BonusArchetypes.Subscribe(kinds => view.AtHome = kinds.Select(TruckArchetypeIconConfig.GetIcon)).AddTo(disposer);
        city.Data.Subscribe(data =>
        {
            view.Treasure.Key = BoxOf(data);
            view.NextTreasureLocked.Key = data.IsTreasureGiven ? PictureKeys.Lock : PictureKeys.Check;
        }).AddTo(disposer);
        // Waits a frame, so that several crew changes in a row give one update. The first truck
        // leads; an empty crew clears the picture.
        crew.Models.ObserveContentChangeAsUnit(emitOnSubscribe: true).ThrottleFrame(1)
            .SubscribeBlind(() => view.Leader = crew.Models.Count > 0 ? crew.Models[0].Id.SuperTruckId : null).AddTo(disposer);
    }

    /// <summary>
    /// The first gacha reward picks the box; with no rewards or no gacha among them it is box 1.
    /// </summary>
    static string BoxOf(CityCleanupData data) =>
        PictureKeys.Box(data.TreasureRewards?.FirstOrDefault(item => item.GameItemType == GameItemType.Gacha)?.SubType ?? 1);

    void SetProgress((double Displayed, double Actual, double Required, double Power) now)
    {
        var (displayed, actual, required, power) = now;
        view.TotalCleanupText.Text = Numbers.Minified(required);
        if (!city.Data.Value.IsTreasureGiven) (displayed, actual) = (required, required); // there is nothing left to reach
        // With 1000 shown and real, 4000 required and a power of 1840, the bar stands at 0.25 and
        // its paler part at 2840 / 4000 = 0.71. While sparks fly the real value may be the larger,
        // so the paler part does not fall behind it.
        var pending = power <= 0 ? 0 : Math.Max(actual, displayed + power) / required;
        view.SetProgress((float)(displayed / required), (float)Math.Min(1, pending));
    }

    async Task PlayCleanupPowerParticles()
    {
        await Wait.Seconds(SparkDelay, end);
        (sparks, arrived) = (Math.Clamp((int)crew.AssignedTruckPowerSum.Value / PowerPerSpark, 1, particles.MaximumParticles), 0);
        perSpark = (stage.CleanupProgress.Value - displayed.Value) / sparks;
        particles.PlayDefaultParticles(ParticleType.CityCleanupPower, sparks, IncreaseDisplayedProgress);
    }

    void IncreaseDisplayedProgress()
    {
        // Sparks may still land after the screen is gone.
        if (view.IsDestroyed) return;
        arrived++;
        // The last spark takes the real value itself, which removes rounding error and includes
        // any change since the start.
        displayed.Value = arrived >= sparks ? stage.CleanupProgress.Value : displayed.Value + perSpark;
        // Ends the running hop first, so that two tweens do not pull at the same scale.
        hop?.Kill(complete: true);
        view.ProgressBarParent.Scale = new(1 + Hop);
        hop = view.ProgressBarParent.ScaleTo(1, HopSeconds).TieTo(view);
    }

    /// <summary>The treasure is the player's; the way to the next one begins.</summary>
    async Task RunDown(CancellationToken token)
    {
        // Shrinking by a tenth each frame never reaches zero, hence the stop at 1: from 4000 that
        // takes 79 frames. New progress ends the run early, and the line after the loop then jumps
        // to it.
        while (displayed.Value > 1 && stage.CleanupProgress.Value == 0)
        {
            displayed.Value *= Decay;
            await Wait.Frames(1, token);
        }
        displayed.Value = stage.CleanupProgress.Value;
    }
}
