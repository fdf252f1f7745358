namespace UIFramework;

/// <summary>The messages that a form or a part of one listens to, so that they end with it.</summary>
internal sealed class Subscriptions
{
    private readonly Dictionary<string, List<MessageCenter.DelMessageDelivery>> _MessageDic = [];

    public void Add(string type, MessageCenter.DelMessageDelivery handler)
    {
        if (!_MessageDic.TryGetValue(type, out var handlers)) _MessageDic[type] = handlers = [];
        handlers.Add(handler);
        MessageCenter.AddMsgListener(type, handler);
    }

    public void Remove(string type, MessageCenter.DelMessageDelivery handler)
    {
        if (!_MessageDic.TryGetValue(type, out var handlers) || !handlers.Remove(handler)) return;
        MessageCenter.RemoveMsgListener(type, handler);
    }

    public void Clear()
    {
        foreach (var (type, handlers) in _MessageDic)
            foreach (var handler in handlers) MessageCenter.RemoveMsgListener(type, handler);
        _MessageDic.Clear();
    }
}
