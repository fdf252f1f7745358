using Engine;

namespace UIFramework;

/// <summary>
/// What passes the game on to "the next one": the next pop-up, the next link of the chain after a level, what follows a reward.
/// It runs once, however often it is called. A form that holds it (<see cref="BaseUIForm.Hold"/>) runs it when it is hidden or destroyed.
/// </summary>
public sealed class HandOver(Action next)
{
    private readonly int round = Rounds.Current.Number;
    private Action? next = next;

    public bool Waits => next is not null && round == Rounds.Current.Number;

    public void Run()
    {
        bool waits = Waits;
        var call = next;
        next = null;
        if (waits) call!();
    }

    /// <summary>Whatever still waits is forgotten: a level begins, or the game starts anew.</summary>
    public static void DropAll() => Rounds.Current.Number++;

    private sealed class Rounds
    {
        public static Rounds Current => Scene.Current.Singleton<Rounds>();

        public int Number { get; set; }
    }
}
