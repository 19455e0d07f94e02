namespace KAVRO.Pet;

/// <summary>An older way out of the fridge: tells when it is tapped.</summary>
public sealed class FridgeButtonExit : Component
{
    public event Action? OnClickAction;

    public void OnClick() => OnClickAction?.Invoke();
}

/// <summary>An older food to buy: tells what stands on the table then, what was tapped, its price and its name.</summary>
public sealed class FridgeButtonObject : Component
{
    int price;
    string sku = "";
    SceneNode? tablePrefab;
    bool isEnable;

    public event Action<SceneNode, SceneNode, int, string>? OnClickAction;

    public FridgeButtonObject SetPrice(int value)
    {
        price = value;
        return this;
    }

    public FridgeButtonObject SetSku(string value)
    {
        sku = value;
        return this;
    }

    public FridgeButtonObject SetTablePrefab(SceneNode value)
    {
        tablePrefab = value;
        return this;
    }

    public void Enable() => isEnable = true;
    public void Disable() => isEnable = false;

    public void OnClick()
    {
        if (!isEnable)
            return;
        ManagerMusic.Play(MusicType.magic_sound_1);
        OnClickAction?.Invoke(tablePrefab ?? Node, Node, price, sku);
    }
}
