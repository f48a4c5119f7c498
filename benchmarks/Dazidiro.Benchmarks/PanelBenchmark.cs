/*
 * Opens a station's panel in a running game and closes it again, each followed by a frame and a
 * draw list. A call ends with the panels closed, so the next one can open again from the same
 * state.
 */
using Dazidiro.Common;
using Dazidiro.Engine.Interface;
using Dazidiro.Engine.Interface.Drawing;
using Dazidiro.Engine.Time;
using Dazidiro.Testing;
using Dazidiro.Ui;

namespace Dazidiro.Benchmarks;

/// <summary>From the tap on a station to the first picture of its panel, and away with it.</summary>
sealed class PanelBenchmark : Benchmark
{
    public override string Name => "Panel: a station's opens and closes, in two frames";

    public override Action Prepare()
    {
        var game = PlayedGame.Start();
        game.Run(TimeSpan.FromSeconds(1));
        var (tree, panels, station, list, frame) =
            (game.Resolve<UiTree>(), game.Resolve<IPanelManagementService>(), game.Resolve<IStationUpgradePanelModel>(), new UiDrawList(),
            FrameLoop.LengthOf(1));
        return () =>
        {
            Show(() => station.OpenAt(StationType.PickUp, 0));
            Show(panels.CloseAllPanels);
        };

        // The change comes first, then the frame that reacts to it, then the list that contains
        // the result.
        void Show(Action change)
        {
            game.Do(change);
            game.Run(frame);
            list.Begin(tree.Camera.Window);
            tree.Draw(list);
        }
    }
}
