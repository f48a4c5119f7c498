/*
 * Checks what a ReactiveStack tells its observers while two strings are pushed and one is popped.
 */
namespace Dazidiro.Foundation.Tests;

public class ReactiveStackTests
{
    [Fact]
    public void A_stack_tells_what_it_holds_after_every_change()
    {
        var stack = new ReactiveStack<string>();
        List<bool> contains = [];
        List<int> counts = [];
        stack.ObserveContains(entry => entry == "b").Subscribe(contains.Add);
        stack.ObserveCountChanged().Subscribe(counts.Add);
        stack.Push("a");
        stack.Push("b");
        Assert.Equal(["b", "a"], stack);
        Assert.Equal("b", stack.Pop());
        // The first false comes on subscribing, to the empty stack; the counts begin only with the
        // first push.
        Assert.Equal([false, false, true, false], contains);
        Assert.Equal([1, 2, 1], counts);
    }
}
