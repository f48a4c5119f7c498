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
        scope.Dispose();

        Assert.Null(view.Parent);
        Assert.Same(view, pool.Spawn());
        Assert.True(view.Active);
        Assert.NotSame(view, pool.Spawn());
    }
}
