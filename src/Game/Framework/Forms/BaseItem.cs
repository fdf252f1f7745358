using Engine;

namespace UIFramework;

/// <summary>Base of list rows and of the parts that forms share.</summary>
public abstract class BaseItem : Component
{
    private readonly Subscriptions subscriptions = new();

    public virtual void Init() { }

    /// <summary>In place of what listened to the button before.</summary>
    protected static void RigisterButtonObjectEvent(SceneObject? goButton, EventTriggerListener.VoidDelegate delHandle)
    {
        if (goButton.Exists()) EventTriggerListener.GetButton(goButton).onClick = delHandle;
    }

    /// <summary>With the sound of a button.</summary>
    protected static void OnClick(SceneObject? button, Action action) => EventTriggerListener.OnClick(button, action);

    /// <summary>Beside what listens already.</summary>
    protected static void RigisterButtonObjectEvent2(SceneObject? goButton, EventTriggerListener.VoidDelegate delHandle)
    {
        if (goButton.Exists()) EventTriggerListener.GetButton(goButton).onClick += delHandle;
    }

    protected static void RemoveButtonObjectEvent(SceneObject? goButton)
    {
        if (goButton.Exists()) EventTriggerListener.Get(goButton).onClick = null;
    }

    protected static void RemoveButtonObjectEvent(SceneObject? goButton, EventTriggerListener.VoidDelegate delHandle)
    {
        if (goButton.Exists()) EventTriggerListener.Get(goButton).onClick -= delHandle;
    }

    /// <summary>Closes the form that has this class's name.</summary>
    protected void CloseUIForm() => CloseUIForm(GetType().FullName!);

    protected static void CloseUIForm(string strUIFromName) => UIMgr.GetInstance().CloseUIForms(BaseUIForm.FormName(strUIFromName));

    protected static void SendMessage(string msgType, object? msgContent = null) => MessageCenter.SendMessage(msgType, msgContent);

    /// <summary>Until it is removed or this is destroyed; being hidden changes nothing.</summary>
    protected void ReceiveMessage(string messagType, MessageCenter.DelMessageDelivery handler) => subscriptions.Add(messagType, handler);

    protected void RemoveMessage(string messagType, MessageCenter.DelMessageDelivery handler) => subscriptions.Remove(messagType, handler);

    internal void StopListening() => subscriptions.Clear();

    protected static void Show(int id, Text text) => LanguageMgr.GetInstance().ShowText(id, text);

    protected override void OnDestroy() => StopListening();
}
