/*
 * Keeps the progress card in step with the season and animates what is earned while the panel is
 * open. OnOpen sets the stamps, the points and the bar without animation, then listens for changes
 * until panelOpenLifecycle ends. A later change of points goes through Fill, which plays the
 * particles, moves the bar and, at a new level, brings down the postmark. Only one such sequence
 * runs at a time, held in filling.
 */
using System.Reactive.Linq;
using Dazidiro.Engine.Sound;
using Dazidiro.Engine.Tweens;
using Dazidiro.Ui;

namespace Dazidiro.Seasons;

/// <summary>Stamps fly into the bar, it fills, and a new level gets its postmark.</summary>
public sealed class SeasonPassProgressComponentController
{
    const float FlightDuration = 0.5f, FillDuration = 0.5f;

    readonly SeasonPassProgressComponentView view;
    readonly ICustomLifecycle panelOpenLifecycle;
    readonly IParticlesEffectModel particles;
    readonly IAudioPlayer sound;
    ITweenDisposable? filling;

    public SeasonPassProgressComponentController(
        SeasonPassProgressComponentView view, ICustomLifecycle panelOpenLifecycle, IParticlesEffectModel particles,
        IFloatersParticleLocationRegistrar locations, IAudioPlayer sound)
    {
        (this.view, this.panelOpenLifecycle, this.particles, this.sound) = (view, panelOpenLifecycle, particles, sound);
        view.LevelProgressFill.Add(new FloatersParticleRegistrationView(locations, FloatersParticleLocation.SeasonPassProgressBar));
    }

    public void OnOpen(ISeasonPassProgressModel progress)
    {
        var levels = progress.LevelModels;
        progress.LastCompletedLevelId.Subscribe(level =>
        {
            view.CurrentLevelIconView.IsDefault = level < SeasonPassConstants.HighLevelId;
            view.NextLevelIconView.IsDefault = level + 1 < SeasonPassConstants.HighLevelId;
            view.CurrentLevelIconView.Level = $"{level + 1}";
            // Ids count from 0: id 3 shows 4 on the left and 5 on the right. At the last level
            // there is no next number, so the right stamp says Max.
            view.NextLevelIconView.Level = level >= levels.Count - 1 ? LocalizationService.Max() : $"{level + 2}";
        }).AddTo(panelOpenLifecycle);
        // Switch lets go of the old level when a new one is reached, so only the stamp on show
        // sets the badge. Without levels there is nothing to index, hence the fixed false.
        progress.LastCompletedLevelId.Select(level => levels.Count == 0 ? Observable.Return(false) : IsClaimable(levels[level])).Switch()
            .Subscribe(isClaimable => view.CurrentLevelIconView.IsClaimable = isClaimable).AddTo(panelOpenLifecycle);
        progress.ProgressPoints.Subscribe(points =>
        {
            // Aims at the level after the last completed one: id 3 takes the points of levels[4].
            // At the end it stays with the last level.
            var target = levels.Count == 0 ? 0 : levels[Math.Min(progress.LastCompletedLevelId.Value + 1, levels.Count - 1)].RequiredPoints;
            view.LevelProgressFill.Text = $"{points:0} / {target:0}";
        }).AddTo(panelOpenLifecycle);
        view.LevelProgressFill.Value = progress.CurrentLevelNormalizedProgress.Value;
        var last = progress.LastCompletedLevelId.Value;
        // Skips the value that comes on subscribing, as the bar was just set to it. The level and
        // the share are read here and not passed in, so the model has to update both before it
        // reports the points.
        progress.ProgressPoints.Skip(1).Subscribe(_ =>
        {
            var level = progress.LastCompletedLevelId.Value;
            Fill(progress.CurrentLevelNormalizedProgress.Value, isNewLevel: level > last);
            last = level;
        }).AddTo(panelOpenLifecycle);

        IObservable<bool> IsClaimable(ISeasonPassLevelModel level) => // the first one may still be ahead
            level.HasClaimedAllRewards.CombineLatest(progress.ProgressPoints, (hasAll, points) => !hasAll && points >= level.RequiredPoints);
    }

    /// <summary>
    /// For a new level the bar fills up, gets the postmark, drops to 0 and fills to the share: 0.5
    /// + 0.5 + 0.5 = 1.5 seconds. Several levels gained at once still give one round and one
    /// postmark.
    /// </summary>
    void Fill(float share, bool isNewLevel)
    {
        // An older sequence would pull the same bar towards another value.
        filling?.Dispose();
        particles.PlayDefaultParticles(ParticleType.SeasonPassPoints, particles.MaximumParticles / 2, view.PlayHit);
        var bar = view.LevelProgressFill;
        var steps = new Sequence().Wait(FlightDuration).Append(FillTo(isNewLevel ? 1 : share));
        if (isNewLevel)
        {
            steps.Call(() =>
            {
                view.CurrentLevelIconView.PlayPostmark();
                sound.PlaySfx("Stamp");
            });
            // With a share of 1 the bar is already where it belongs and stays full.
            if (share < 1) steps.Call(() => bar.Value = 0).Append(FillTo(share, from: 0));
        }
        filling = steps.Unscaled().TieTo(view).ToDisposable().AddTo(panelOpenLifecycle);

        // The second fill names its start, because the bar is not yet at 0 when the sequence is
        // put together; the first goes on from wherever the bar stands.
        Tween FillTo(float end, float? from = null) => from is { } start
            ? Change.Run(start, end, FillDuration, value => bar.Value = value) : Change.To(() => bar.Value, value => bar.Value = value, end, FillDuration);
    }
}
