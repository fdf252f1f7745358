using Engine;

namespace MatchGame;

/// <summary>A shop in which nothing costs anything: the player says whether the purchase succeeds.</summary>
public sealed class TestPurchases : IPurchaseAgent
{
    private readonly Scene scene = Scene.Current;
    private bool buying;

    public event Action<string>? OnSetupFinishedEvent;

    public event Action<string>? OnPurchaseCanceledEvent;

    public event Action<string>? OnPurchaseCompletedEvent;

    public void Setup(string products) => scene.Post(() => OnSetupFinishedEvent?.Invoke(""));

    public void buyProduct(string productId)
    {
        if (buying)
        {
            Log.Warning($"{productId} is not for sale while another purchase is open.");
            return;
        }
        buying = true;
        scene.Post(() => Ask(productId));
    }

    public void subProduct(string productId) => buyProduct(productId);

    private void Ask(string productId)
    {
        var card = TestCard.Open("purchase");
        card.text.Content = productId;
        card.Accepted += () => Complete("");
        card.Failed += () => Complete("test failure");
        card.Left += () =>
        {
            buying = false;
            OnPurchaseCanceledEvent?.Invoke("");
        };

        void Complete(string error)
        {
            buying = false;
            OnPurchaseCompletedEvent?.Invoke(Json.Write(new
            {
                error, productId, orderId = $"test-{Guid.NewGuid():N}", priceCurrencyCode = "", priceDisplay = "", price = 0f,
                purchaseType = 0, // counts as unpaid
                valid = 1,
            }));
        }
    }
}
