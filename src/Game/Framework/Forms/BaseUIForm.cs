using Engine;

namespace UIFramework;

/// <summary>Base of every form. <see cref="UIMgr"/> shows and closes it; a form in a namespace of several segments could not close itself.</summary>
public abstract class BaseUIForm : Component
{
    private readonly Subscriptions subscriptions = new();
    private HandOver? held;
    private double opened;

    public UIType CurrentUIType { get => field ??= Get<FormType>()?.CurrentUIType ?? new(); set; }

    /// <summary>The canvas of the whole form.</summary>
    internal Canvas RootCanvas => field ??= Object.GetAll<Canvas>()[0];

    /// <summary>A window that springs open before the player's eyes.</summary>
    internal bool Springs => IsPopUp && Object.Find("panel") is not null;

    internal bool IsPopUp => CurrentUIType.UIForms_Type == UIFormType.PopUp;

    /// <summary>Whoever touches it now may mean what lay there before.</summary>
    protected internal bool JustOpened => SeenFor <= Pointers.DoubleClick;

    /// <summary>Seconds.</summary>
    protected double SeenFor => Scene.Clock.Elapsed - opened;

    /// <summary>The form shows a warning now: nobody passes it before it can be read.</summary>
    protected void BeginAnew() => opened = Scene.Clock.Elapsed + Pointers.DoubleClick;

    /// <summary>It lies over a dark screen.</summary>
    internal bool Darkens => IsPopUp && CurrentUIType.UIForm_LucencyType is UIFormLucenyType.Translucence or UIFormLucenyType.ImPenetrable;

    /// <summary>What the screen showed when it came up.</summary>
    internal RenderTexture? Behind { get; set; }

    public virtual void Display()
    {
        if (Darkens) UIMaskMgr.GetInstance().Prepare(this);
        Object.SetActive(true);
        opened = Scene.Clock.Elapsed;
        UpdateSortingLayer();
        if (IsPopUp && UIMgr.GetInstance().CurrentShowUIFormsTopPopUp() is { } top) Mask(top, CurrentUIType.UIForm_LucencyType, top);
        if (IsPopUp) Object.Find("panel")?.SpringOpen();
    }

    public virtual void Hiding()
    {
        if (Object.ActiveSelf) UIMaskMgr.GetInstance().See(this);
        Object.SetActive(false);
        if (IsPopUp)
        {
            UIMaskMgr.GetInstance().CancelMaskWindow();
            // One that another form hides comes back with its own mask.
            if (UIMgr.GetInstance().CurrentShowUIFormsTopPopUp() is { Object.ActiveSelf: true } top) Mask(top, top.CurrentUIType.UIForm_LucencyType, top);
        }
    }

    public virtual void Redisplay()
    {
        Object.SetActive(true);
        UpdateSortingLayer();
        if (IsPopUp && UIMgr.GetInstance().CurrentShowUIFormsTopPopUp() is { } top) Mask(top, CurrentUIType.UIForm_LucencyType, this);
    }

    /// <summary>Another form lies above it on the stack.</summary>
    public virtual void Freeze() => Object.SetActive(true);

    /// <summary>The back key, or a touch beside the form, asks it to close.</summary>
    public virtual void OnClose() { }

    public virtual void CloseUIForm() => CloseUIForm(GetType().FullName!);

    public virtual void CloseUIForm(string strUIFromName) => UIMgr.GetInstance().CloseUIForms(FormName(strUIFromName));

    /// <summary>Runs <paramref name="next"/> when this form closes, unless it was passed on before.</summary>
    public void Hold(HandOver? next)
    {
        var before = held;
        held = next;
        if (before != next) before?.Run();
    }

    /// <summary>Runs what the form holds now, before it closes.</summary>
    public void PassOn()
    {
        var next = held;
        held = null;
        next?.Run();
    }

    /// <summary>For a form that opens another one in its place: that one holds it from then on.</summary>
    public HandOver? TakeOver()
    {
        var next = held;
        held = null;
        return next;
    }

    /// <summary>Children keep the last two digits of their orders and take the form's hundreds.</summary>
    public void UpdateSortingLayer()
    {
        int root = RootCanvas.SortingOrder;
        foreach (var canvas in Object.GetAll<Canvas>().Skip(1)) canvas.SortingOrder = Within(canvas.SortingOrder);
        foreach (var renderer in Object.GetAll<Renderer>()) renderer.SortingOrder = Within(renderer.SortingOrder);

        int Within(int order) => root + order % 100 - root % 100;
    }

    internal static string FormName(string className) => className[(className.IndexOf('.') + 1)..];

    protected static void RigisterButtonObjectEvent(SceneObject? goButton, EventTriggerListener.VoidDelegate delHandle)
    {
        if (goButton.Exists()) EventTriggerListener.GetButton(goButton).onClick = delHandle;
    }

    /// <summary>With the sound of a button.</summary>
    protected static void OnClick(SceneObject? button, Action action) => EventTriggerListener.OnClick(button, action);

    protected static void RigisterButtonDownObjectEvent(SceneObject? goButton, EventTriggerListener.VoidDelegate delHandle)
    {
        if (goButton.Exists()) EventTriggerListener.Get(goButton).onDown = delHandle;
    }

    protected static void RemoveButtonObjectEvent(SceneObject? goButton)
    {
        if (goButton.Exists()) EventTriggerListener.Get(goButton).onClick = null;
    }

    protected static void CloseALLUIForms() => UIMgr.GetInstance().CloseALLUIForms();

    protected static void SendMessage(string msgType, object? msgContent = null) => MessageCenter.SendMessage(msgType, msgContent);

    /// <summary>Until it is removed or the form is destroyed: a hidden form goes on listening.</summary>
    protected void ReceiveMessage(string messagType, MessageCenter.DelMessageDelivery handler) => subscriptions.Add(messagType, handler);

    protected void RemoveMessage(string messagType, MessageCenter.DelMessageDelivery handler) => subscriptions.Remove(messagType, handler);

    protected override void OnDestroy()
    {
        subscriptions.Clear();
        PassOn();
    }

    private static void Mask(BaseUIForm form, UIFormLucenyType kind, BaseUIForm closes)
    {
        var mask = UIMaskMgr.GetInstance();
        mask.SetMaskWindow(form.Object, kind);
        EventTriggerListener.Get(mask._GoMaskPanel).onClick = _ =>
        {
            if (!closes.Springs || !closes.JustOpened) closes.OnClose();
        };
    }
}
