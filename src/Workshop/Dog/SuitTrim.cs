namespace KAVRO.Workshop;

/// <summary>Keeps the trim on the dog that belongs to the suit in its body's second slot.</summary>
sealed class SuitTrim : Component
{
    readonly MeshRenderer body;
    readonly MeshRenderer trim;
    Material? worn;

    public SuitTrim(MeshRenderer body, MeshRenderer trim)
    {
        this.body = body;
        this.trim = trim;
        Dress();
    }

    protected override void OnLate() => Dress();

    void Dress()
    {
        if (worn != body.Materials[1])
        {
            worn = body.Materials[1];
            trim.Mesh = Dog.Trim(worn.Name);
            trim.Materials = [worn, .. Crayons.Materials];
        }
        trim.Visible = body.Visible && trim.Mesh != null;
    }
}
