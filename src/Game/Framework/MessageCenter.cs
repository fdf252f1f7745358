using Engine;

namespace UIFramework;

/// <summary>Lets parts of the game tell each other things by name. Handlers run at once, in the order they were added.</summary>
public static class MessageCenter
{
    public delegate void DelMessageDelivery(object? value);

    private static Handlers Current => Scene.Current.Singleton<Handlers>();

    internal static IEnumerable<(string Message, Delegate Handler)> Listeners =>
        Current.SelectMany(static type => (type.Value?.GetInvocationList() ?? []).Select(handler => (type.Key, handler)));

    public static void AddMsgListener(string messageType, DelMessageDelivery handler) =>
        Current[messageType] = Current.GetValueOrDefault(messageType) + handler;

    public static void RemoveMsgListener(string messageType, DelMessageDelivery handler)
    {
        if (Current.TryGetValue(messageType, out var handlers)) Current[messageType] = handlers - handler;
    }

    /// <summary>Whoever subscribes or leaves during the call does so for the next one.</summary>
    public static void SendMessage(string messageType, object? value = null) => Current.GetValueOrDefault(messageType)?.Invoke(value);

    /// <summary>Nobody's fault keeps the others from hearing it, or the sender from going on: it is logged.</summary>
    public static void Tell(string messageType, object? value = null)
    {
        foreach (var handler in Delegate.EnumerateInvocationList(Current.GetValueOrDefault(messageType))) Guard.Run(() => handler(value));
    }

    public static void ClearALLMsgListener() => Current.Clear();

    private sealed class Handlers : Dictionary<string, DelMessageDelivery?>;
}
