using Engine;
using UIFramework;

namespace MatchGame;

/// <summary>One of the two presents of a step: a thing and how many of it, or a box for several.</summary>
public sealed class PassCheckSide : BaseItem
{
    public ItemData m_ItemData = null!;
    public Image m_Box = null!;
    public SceneObject m_Btn = null!;

    /// <summary>Around the box of a present that can be taken: a finger needn't meet the button.</summary>
    public SceneObject m_Card = null!;
    public SceneObject m_Tick = null!;

    /// <summary>Shines while it can be taken.</summary>
    public SceneObject[] m_Ready = [];
    public Animator m_Things = null!;

    /// <param name="box">The picture of the box.</param>
    public void Show(GiftData gift, string box)
    {
        bool several = gift.Content.Count > 1;
        m_Box.Object.SetActive(several);
        m_ItemData.Object.SetActive(!several);
        if (several)
        {
            m_Box.Sprite = ResourcesMgr.GetInstance().LoadResource<Sprite>($"Texture/PassCheck/{box}");
            return;
        }
        var item = gift.Content.Values.First();
        m_ItemData.image.Sprite = ResourcesMgr.GetInstance().LoadResource<Sprite>(item.Path);
        Unit.ShopItemUnit(m_ItemData.text, item.typeID, item.num);
    }

    /// <param name="open">False while the present is still to be paid: then nothing tells how far it is.</param>
    public void Show(PassCheckBoxItemEnum state, bool open)
    {
        bool ready = open && state == PassCheckBoxItemEnum.Claimed, taken = open && state == PassCheckBoxItemEnum.None;
        m_Btn.SetActive(ready);
        m_Tick.SetActive(taken);
        foreach (var item in m_Ready) item.SetActive(ready);
        m_Things.Play(ready ? "ready" : taken ? "taken" : "rest");
    }
}
