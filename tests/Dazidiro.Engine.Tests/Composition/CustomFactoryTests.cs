/*
 * Checks factories that build an object from the caller's arguments and take the remaining
 * constructor parameters from a context. The tests use a typed factory with a fixed signature as
 * well as the general one, which takes any list of arguments.
 */
using Dazidiro.Engine.Composition;

namespace Dazidiro.Engine.Tests;

public class CustomFactoryTests
{
    [Fact]
    public void Arguments_go_by_type_and_order_and_the_rest_comes_from_the_factorys_own_context()
    {
        using var game = Context.Start(null, "Game", binder =>
        {
            binder.Instance(new Uri("dazidiro://game"));
            binder.Bind<Truck.Factory>();
        });
        using var level = Context.Start(game, "Level", binder => binder.Instance(new Uri("dazidiro://level")));

        var factory = level.Resolve<Truck.IFactory>();
        // Both whole numbers match by type, so their order decides: 3 becomes the size and 5 the
        // speed. The home comes from the game, where the factory is bound, although the level has
        // a Uri too.
        var truck = (Truck)factory.Create(3, "Speedy", 5);

        Assert.Equal(("Speedy", 3, 5, "game"), (truck.Name, truck.Size, truck.Speed, truck.Home.Host));
        Assert.NotSame(truck, factory.Create(3, "Speedy", 5));
    }

    [Fact]
    public void A_null_or_superfluous_argument_is_refused()
    {
        using var game = Context.Start(null, "Game", binder => binder.Instance(new Uri("dazidiro://game")));
        var factory = game.Resolve<CustomFactory>();

        // Matching goes by type, and null has none.
        Assert.Throws<ArgumentException>(() => factory.Create<Truck>(1, null!, 2));
        Assert.Throws<ArgumentException>(() => factory.Create<Truck>(1, "Speedy", 2, 3));
        // No text is given and none is bound, so the name cannot be filled.
        Assert.Throws<InvalidOperationException>(() => factory.Create<Truck>(1, 2));
    }

    interface ITruck;

    sealed class Truck(Uri home, int size, string name, int speed) : ITruck
    {
        public Uri Home => home;
        public int Size => size;
        public string Name => name;
        public int Speed => speed;

        public interface IFactory : IFactory<int, string, int, ITruck>;

        public sealed class Factory(CustomFactory factory) : CustomFactory<int, string, int, ITruck, Truck>(factory), IFactory;
    }
}
