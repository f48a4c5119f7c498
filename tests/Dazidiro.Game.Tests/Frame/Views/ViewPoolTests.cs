/*
 * Checks how views are taken from a pool, given back and told apart by id. A view goes back either
 * when the scope it was spawned with is disposed or through Despawn. The next Spawn hands out the
 * same object, made visible and reset. Card writes down the calls it receives, so their order can
 * be read from one string.
 */
using Dazidiro.Engine.Composition;
using Dazidiro.Engine.Interface;

namespace Dazidiro.Frame.Tests;

public class ViewPoolTests
{
    [Fact]
    public void A_view_comes_back_visible_whatever_was_done_to_it()
    {
        using var context = Context.Start(null, "Test", binder => binder.BindViewPool<Column>());
        var pool = context.Resolve<IViewPool<Column>>();
        var scope = new DisposalScope();

        var view = pool.Spawn(scope, new Column());
        view.Active = false;
        // Ends the view's use: it leaves its parent and goes back to the pool, still hidden at
        // this point.
        scope.Dispose();

        Assert.Null(view.Parent);
        Assert.Same(view, pool.Spawn());
        Assert.True(view.Active);
        // The only pooled view is in use again, so the pool has to make another.
        Assert.NotSame(view, pool.Spawn());
    }

    [Fact]
    public void A_view_can_tidy_itself_up_on_its_way_out_and_back()
    {
        using var context = Context.Start(null, "Test", binder => binder.BindViewPool<Card>());
        var pool = context.Resolve<IViewPool<Card>>();

        var card = pool.Spawn();
        card.Steps += "Used ";
        pool.Despawn(card);

        // The first Spawn resets, then the test writes Used, Despawn adds its word, and the second
        // Spawn resets the same card again.
        Assert.Equal("Reset Used Despawned Reset ", pool.Spawn().Steps);
    }

    [Fact]
    public void One_asks_for_a_view_by_what_it_is_for()
    {
        using var context = Context.Start(null, "Test", binder =>
        {
            // All three are asked for as UiNode, so the id alone decides which kind of view comes
            // out.
            binder.BindViewPoolWithId<UiNode, Column>("list");
            binder.BindViewPoolWithId<UiNode, Row>("line");
            binder.BindViewFactoryWithId<UiNode, Card>("card");
        });
        using var scope = new DisposalScope();
        Assert.IsType<Column>(context.Resolve<IViewPool<UiNode>>("list").Spawn());
        Assert.IsType<Row>(context.Resolve<IViewPool<UiNode>>("line").Spawn());
        Assert.IsType<Card>(context.Resolve<IViewFactory<UiNode>>("card").Instantiate(scope));
    }

    sealed class Card : Column, IPooledView, IDespawnedView
    {
        public string Steps { get; set; } = "";
        public void ResetView() => Steps += "Reset ";
        public void DespawnView() => Steps += "Despawned ";
    }
}
