using UIFramework;

namespace MatchGame;

/// <summary>Lets the entrances of the home screen show what a level has brought, all at once, and tells when the last one has ended.</summary>
public sealed class MainIconServices
{
    private readonly List<string> sendMessageList = [];
    private int index;

    public void Init()
    {
        InitIndex();
        sendMessageList.Clear();
        MessageCenter.AddMsgListener(ProConst.MESSAGE_MAIN_ICON_SERVICES, RemoveIcon);
    }

    public void InitIndex() => index = 0;

    /// <param name="pd">Whether it takes part.</param>
    /// <param name="message">On which the entrance begins.</param>
    public void AddIcon(bool pd, string message)
    {
        if (!pd) return;
        index++;
        sendMessageList.Add(message);
    }

    public void StartIcon()
    {
        string[] messages = [.. sendMessageList.AsEnumerable().Reverse()];
        sendMessageList.Clear();
        if (messages.Length == 0) End();
        foreach (string message in messages)
        {
            try
            {
                MessageCenter.SendMessage(message);
            }
            catch (Exception fault)
            {
                Engine.Log.Error(fault);
                RemoveIcon(null);
            }
        }
    }

    /// <summary>An entrance has ended.</summary>
    public void RemoveIcon(object? value)
    {
        if (--index <= 0) End();
    }

    public int GetIcon() => index;

    private static void End() => MessageCenter.SendMessage(ProConst.MESSAGE_MAIN_ICON_SERVICES_END);
}
