/*
 * Plays a scene in the level after an investment is purchased. Initialize subscribes
 * ApplyInvestmentWithAnimation, which moves the camera to the changed scenery, has Toggle take the
 * removed groups away and then bring the added ones, and ends with effects, a floater for new
 * workers and perhaps the investment panel again. ToggleObject hides the real group, animates
 * copies of its parts through Move, then destroys the copies and puts the group in its final
 * state. The levelEnded token stops the scene between steps once the level is over.
 */
using System.Numerics;
using Dazidiro.Balance;
using Dazidiro.Economy;
using Dazidiro.Engine.Interface;
using Dazidiro.Engine.Meshes;
using Dazidiro.Engine.Objects;
using Dazidiro.Engine.Time;
using Dazidiro.Engine.Tweens;
using Dazidiro.Levels;
using Dazidiro.Simulation;

namespace Dazidiro.Ui;

/// <summary>Lets the player see what he has bought: the camera goes there, the old things sink into the ground, the new ones rise out of it.</summary>
public sealed class VisualProgressionShow(
    VisualProgressionModel model, LevelWorld level, IInvestmentCollectionModel investments, IDazidiroWorkersModel workers,
    IGameBalanceProvider gameBalanceProvider, IGameCameraController camera, IUpgradeFloaterModel floaters, IComponentUpgradeEffectModel effects,
    IPanelManagementService panels, ITutorialResolver tutorials, GameClock clock, IDisposer disposer, IModelLibrary? models = null)
    : Engine.Composition.IInitializable
{
    const float AnimationDuration = 1, AnimationStepDelay = 0.05f; // seconds
    const float Cover = 2; // units of earth over what has sunk
    const float OffScreenFallbackOffset = 30; // units, where no shape can be measured, as without a window
    const float LeastSwirl = 3.4f; // units per second at which dust flies apart
    const int MostBursts = 8;

    static readonly EmitterStyle Dust =
        EmitterStyle.Dust with { StartSize = 1.4f, EndSize = 3.8f, Velocity = new(0, 2.2f, 0), Start = Rgba.Of(0xF4E9D2, 0.9f), End = Rgba.Of(0xF4E9D2, 0) };

    readonly CancellationToken levelEnded = disposer.CreateCancellationTokenSource().Token;

    public void Initialize() => model.OnInvestmentPurchased.Subscribe(id => ApplyInvestmentWithAnimation(id).Forget()).AddTo(disposer);

    async Task ApplyInvestmentWithAnimation(int investmentId)
    {
        using var view = panels.HoldBack().AddTo(disposer); // also if the level ends before
        var (added, removed) = model.FindChanges(investmentId);
        var places = added.Concat(removed).SelectMany(PartsOf).Select(part => part.Position).ToArray();
        // The middle is that of the bounds, not the average: parts at x 0, 2 and 10 give 5.
        // Without places the camera stays where it is, as Aggregate throws on an empty array.
        if (places.Length > 0) await camera.FocusOn(MiddleOf(places), CameraZoomLevel.Default, storeZoomBeforeFocus: true);
        await Toggle(removed, on: false);
        await Toggle(added, on: true);
        levelEnded.ThrowIfCancellationRequested();

        foreach (var part in added.SelectMany(PartsOf).Take(MostBursts)) effects.Play(ScreenAnchor.Of(part.Position), ComponentUpgradeEffectType.RankUp);
        SoundEffectService.Play(SoundEffectId.CashGainSpecial);
        await Wait.Seconds(0.5f, levelEnded);
        PlayRewardAnimation(investmentId);
        if (panels.IsPanelOpen(typeof(StationUpgradePanelView))) return; // the player has gone on, and the camera with him
        await camera.Unfocus(restoreZoomBeforeFocus: true);
        if (investments.AvailableInvestments.Any(investment => investment.CanPurchase.Value) && !tutorials.IsAnyRunning.Value && !panels.IsAnyPanelOpen.Value)
            panels.OpenPanel<InvestmentPanelView>();
    }

    Task Toggle(IReadOnlyList<SceneNode> groups, bool on) => Task.WhenAll(groups.Select(group => ToggleObject(group, on)));

    /// <summary>What stands is baked into the ground, so understudies do the moving.</summary>
    async Task ToggleObject(SceneNode group, bool on)
    {
        levelEnded.ThrowIfCancellationRequested();
        // Hidden in both directions: when going, its copies take its place; when coming, it must
        // not be seen before they have risen.
        group.Active = false;
        var stage = level.Root.Add(new SceneNode($"{group.Name}.Moving"));
        try
        {
            var last = Task.CompletedTask;
            var index = 0;
            // The last part starts latest and all take equally long, so waiting for it waits for
            // all: the third starts at 0.1 seconds and ends at 1.1. A group without parts finishes
            // at once.
            foreach (var part in PartsOf(group)) last = Move(stage, part, on, index++ * AnimationStepDelay);
            await last;
        }
        finally
        {
            // Also runs when a move fails, so that no copies or dust stay behind and the group
            // still gets its final state.
            stage.Destroy();
            group.Active = on;
        }
    }

    async Task Move(SceneNode stage, SceneNode part, bool on, float delay)
    {
        var (place, (radius, top)) = (part.Position, ReachOf(part));
        // The top counts from height 0: a part whose top is at 5 moves by 7 and ends 2 below the
        // ground. A radius of 4 gives a swirl of 6; one of 2 would give 3 and is raised to 3.4.
        var (depth, swirl) = (new Vector3(0, Cover + top, 0), MathF.Max(LeastSwirl, radius * 1.5f));
        // World values serve as local ones here, which needs level.Root to be at the origin,
        // unturned and unscaled.
        var understudy = stage.Add(new SceneNode(part.Name)
        {
            Model = part.Model, Tint = part.Tint, LocalPosition = on ? place - depth : place, LocalRotation = part.Rotation, LocalScale = ScaleOf(part),
        });
        stage.Add(new SceneNode("Dust") { LocalPosition = place }).Add(new Emitter(clock, Dust with { Rate = 7 * swirl, Spread = swirl }));
        await understudy.MoveTo(on ? place : place - depth, AnimationDuration).Ease(on ? Ease.OutQuad : Ease.InQuad).Delay(delay);
    }

    void PlayRewardAnimation(int investmentId)
    {
        var data = gameBalanceProvider.CurrentBalance.Value.InvestmentDataProvider.GetInvestmentData((int)model.LevelId, investmentId);
        if (data.IncomeBoost != 0) return;
        // The maximum is read as already including the reward: with 14 now and a reward of 2, the
        // floater goes from 12 to 14.
        var most = workers.MaxWorkers.Value;
        floaters.Show(new(LocalizationService.Localize("Investments.Floater.Header.Worker"),
            UpgradeableStatType.AvailableWorkers) { Previous = $"{most - data.WorkersReward}", Current = $"{most}" });
    }

    /// <summary>How far it reaches to the side and above the ground.</summary>
    (float Radius, float Top) ReachOf(SceneNode part)
    {
        if (models?.Find(part.Model!) is not { } shape) return (0, OffScreenFallbackOffset);
        var corners = Array.ConvertAll(shape.Positions, corner => Vector3.Transform(corner, part.World));
        return (corners.Max(corner => (corner - part.Position).WithY(0).Length()), corners.Max(corner => corner.Y));
    }

    /// <summary>
    /// Walks the whole tree, children before their parent, and keeps only nodes with a model, so
    /// that Move and ReachOf can count on one.
    /// </summary>
    static IEnumerable<SceneNode> PartsOf(SceneNode node) => node.Children.SelectMany(PartsOf).Concat(node.Model is null ? [] : [node]);

    /// <summary>On the ground.</summary>
    static Vector3 MiddleOf(Vector3[] places) => ((places.Aggregate(Vector3.Min) + places.Aggregate(Vector3.Max)) / 2).WithY(0);

    static Vector3 ScaleOf(SceneNode node) => Matrix4x4.Decompose(node.World, out var scale, out _, out _) ? scale : Vector3.One;
}
