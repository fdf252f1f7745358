using Engine;

namespace UIFramework;

/// <summary>Shows forms by name, closes them, and keeps them in order. A closed form stays as it is until it is shown again.</summary>
public sealed class UIMgr
{
    private const int OrderStep = 100;

    private readonly Dictionary<string, string> _DicFormsPaths = [];
    private readonly Dictionary<string, BaseUIForm> _DicALLUIForms = [];
    private readonly OrderedDictionary<string, BaseUIForm> _DicCurrentShowUIForms = [];
    private readonly Stack<BaseUIForm> _StaCurrentUIForms = [];
    private readonly SceneObject _TraCanvasTransfrom;
    private readonly SceneObject _TraNormal, _TraFixed, _TraPopUp;

    public UIMgr()
    {
        ResourcesMgr.GetInstance().LoadAsset(SysDefine.SYS_PATH_CANVAS);
        _TraCanvasTransfrom = Scene.Current.FindByTag(SysDefine.SYS_TAG_CANVAS)[0];
        _TraNormal = Node(SysDefine.SYS_NORMAL_NODE);
        _TraFixed = Node(SysDefine.SYS_FIXED_NODE);
        _TraPopUp = Node(SysDefine.SYS_POPUP_NODE);

        SceneObject Node(string name) => NodeHelper.FindTheChildNode(_TraCanvasTransfrom, name)!;
    }

    /// <summary>A form was shown or has closed.</summary>
    public event Action? Changed;

    public static UIMgr GetInstance() => Scene.Current.Singleton<UIMgr>();

    public SceneObject GetTraCanvasTransfrom() => _TraCanvasTransfrom;

    public int ShowALLUIFormCount() => _DicALLUIForms.Count;

    public int ShowCurrentUIFormsCount() => _DicCurrentShowUIForms.Count;

    public int ShowCurrentStackUIFormsCount() => _StaCurrentUIForms.Count;

    public void InitUIFormsPathData(IEnumerable<Tables.UIFormsConfigInfo.Sheet1>? rows)
    {
        foreach (var row in rows ?? []) _DicFormsPaths.TryAdd(row.id, row.files);
    }

    /// <summary>The form that has the name of its class.</summary>
    public T? ShowUIForms<T>() where T : class => ShowUIForms<T>(typeof(T).Name);

    /// <summary>The caller calls the form's own Init at once, at every show. Null, and an error in the log, when there is no such form.</summary>
    public T? ShowUIForms<T>(string uiFormName) where T : class
    {
        if (string.IsNullOrEmpty(uiFormName) || LoadFormsToAllUIFormsCatch(uiFormName) is not { } form) return null;
        if (form.CurrentUIType.IsClearStack) _StaCurrentUIForms.Clear();
        if (form.CurrentUIType.UIForms_Type == UIFormType.PopUp) form.Object.ShrinkIn();
        switch (form.CurrentUIType.UIForms_ShowMode)
        {
            case UIFormShowMode.Normal: LoadUIToCurrentCache(uiFormName, form); break;
            case UIFormShowMode.ReverseChange: PushUIFormToStack(form); break;
            case UIFormShowMode.HideOther: EnterUIFormsAndHideOther(uiFormName, form); break;
        }
        return form.Get<T>();
    }

    public void CloseUIForms(string uiFormName)
    {
        if (string.IsNullOrEmpty(uiFormName) || !_DicALLUIForms.TryGetValue(uiFormName, out var form)) return;
        switch (form.CurrentUIType.UIForms_ShowMode)
        {
            case UIFormShowMode.Normal: ExitUIForms(uiFormName, form); break;
            case UIFormShowMode.ReverseChange: PopUIFroms(); break;
            case UIFormShowMode.HideOther: ExitUIFormsAndDisplayOther(uiFormName, form); break;
        }
    }

    public void CloseALLUIForms()
    {
        foreach (string name in _DicCurrentShowUIForms.Keys.ToArray()) CloseUIForms(name);
    }

    public void DestroyALLUIForms()
    {
        foreach (var form in _DicALLUIForms.Values) form.Object.Destroy();
        _DicCurrentShowUIForms.Clear();
        _DicALLUIForms.Clear();
        _StaCurrentUIForms.Clear();
    }

    public BaseUIForm? GetCurrentShowUIForm(string uiFormName) => _DicCurrentShowUIForms.GetValueOrDefault(uiFormName);

    public BaseUIForm? CurrentShowUIFormsTop() => Top(static _ => true).Value;

    public BaseUIForm? CurrentShowUIFormsTopPopUp() => Top(static form => form.CurrentUIType.UIForms_Type == UIFormType.PopUp).Value;

    /// <summary>Empty when nothing is shown.</summary>
    public string CurrentShowUIFormsTopName() => Top(static _ => true).Key ?? "";

    /// <summary>Not counting what only keeps touches away for a moment: something may lie under it.</summary>
    public string TopNameUnderBlocker() => Top(static form => form is not OccludeUIForm).Key ?? "";

    /// <summary>Whether the player sees them now or another one hides them. Some lie over a dark screen, some bring a veil of their own.</summary>
    internal IEnumerable<BaseUIForm> Windows => _DicCurrentShowUIForms.Values.Where(static form => form.Darkens || form.Springs);

    /// <summary>The highest form that isn't passed over.</summary>
    internal BaseUIForm? TopUnder(Func<BaseUIForm, bool> passes) => Top(form => !passes(form)).Value;

    /// <summary>The back key.</summary>
    public void ReturnKeyCloseUIForm() => CurrentShowUIFormsTop()?.OnClose();

    /// <summary>Puts the form above all others.</summary>
    public void ReviseSortOrder(BaseUIForm baseUIForm)
    {
        int highest = 0;
        foreach (var form in _DicCurrentShowUIForms.Values)
            if (form != baseUIForm && !form.CurrentUIType.FixedHierarchy) highest = Math.Max(highest, form.RootCanvas.SortingOrder);
        baseUIForm.RootCanvas.SortingOrder = highest + OrderStep;
    }

    private BaseUIForm? LoadFormsToAllUIFormsCatch(string name) => _DicALLUIForms.GetValueOrDefault(name) ?? LoadUIForm(name);

    private BaseUIForm? LoadUIForm(string name)
    {
        var made = _DicFormsPaths.GetValueOrDefault(name) is { Length: > 0 } path ? ResourcesMgr.GetInstance().LoadAsset(path) : null;
        if (made is null)
        {
            Log.Error($"出现不可以预估的错误，请检查，参数 uiFormName={name}");
            return null;
        }
        if (made.Get<BaseUIForm>() is not { } form)
        {
            Log.Error($"baseUiForm==null! ,请先确认窗体预设对象上是否加载了baseUIForm的子类脚本！ 参数 uiFormName={name}");
            return null;
        }
        made.SetParent(form.CurrentUIType.UIForms_Type switch
        {
            UIFormType.PopUp => _TraPopUp,
            UIFormType.Fixed => _TraFixed,
            _ => _TraNormal,
        }, keepWorld: false);
        made.SetActive(false);
        return _DicALLUIForms[name] = form;
    }

    private static void Display(BaseUIForm form)
    {
        if (form.Springs) SoundMgr.Answer("UI_PopUp", form.Display);
        else form.Display();
    }

    private void LoadUIToCurrentCache(string name, BaseUIForm form)
    {
        if (_DicCurrentShowUIForms.ContainsKey(name) && !IsCovered(name, form)) return;
        if (form.IsPopUp && !form.Darkens) Dissolve.Window(); // the dark fades in by itself
        _DicCurrentShowUIForms[name] = form;
        if (!form.CurrentUIType.FixedHierarchy) ReviseSortOrder(form);
        Display(form);
        Changed?.Invoke();
    }

    /// <summary>A window that is asked for while others lie over it comes up again: it has something new to say.</summary>
    private bool IsCovered(string name, BaseUIForm form) => form.IsPopUp && form.Object.ActiveSelf && TopNameUnderBlocker() != name;

    private void PushUIFormToStack(BaseUIForm form)
    {
        if (_StaCurrentUIForms.TryPeek(out var top)) top.Freeze();
        Display(form);
        _StaCurrentUIForms.Push(form);
    }

    private void EnterUIFormsAndHideOther(string name, BaseUIForm form)
    {
        if (_DicCurrentShowUIForms.ContainsKey(name)) return;
        foreach (var other in _DicCurrentShowUIForms.Values.Concat(_StaCurrentUIForms).ToArray()) other.Hiding();
        _DicCurrentShowUIForms.Add(name, form);
        ReviseSortOrder(form);
        Display(form);
    }

    private void ExitUIForms(string name, BaseUIForm form)
    {
        if (!_DicCurrentShowUIForms.Remove(name)) return;
        var held = form.TakeOver(); // what follows may show the same form again, with something else to hold
        form.Hiding();
        if (form.CurrentUIType.CloseDelete)
        {
            _DicALLUIForms.Remove(name);
            form.Object.Destroy();
        }
        Changed?.Invoke();
        held?.Run();
    }

    /// <summary>The form on top closes, whichever was named.</summary>
    private void PopUIFroms()
    {
        if (!_StaCurrentUIForms.TryPop(out var top)) return;
        top.Hiding();
        if (_StaCurrentUIForms.TryPeek(out var next)) next.Redisplay();
        top.PassOn();
    }

    private void ExitUIFormsAndDisplayOther(string name, BaseUIForm form)
    {
        if (!_DicCurrentShowUIForms.ContainsKey(name)) return;
        form.Hiding();
        _DicCurrentShowUIForms.Remove(name);
        foreach (var other in _DicCurrentShowUIForms.Values.Concat(_StaCurrentUIForms).ToArray()) other.Redisplay();
        form.PassOn();
    }

    private KeyValuePair<string, BaseUIForm> Top(Func<BaseUIForm, bool> counts)
    {
        KeyValuePair<string, BaseUIForm> top = default;
        int best = 0;
        foreach (var entry in _DicCurrentShowUIForms)
        {
            int order = entry.Value.RootCanvas.SortingOrder;
            if (counts(entry.Value) && order >= best) (top, best) = (entry, order);
        }
        return top;
    }
}
