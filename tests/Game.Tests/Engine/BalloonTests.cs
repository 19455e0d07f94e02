namespace KAVRO.Tests.Engine;

/// <summary>A small game on a canvas: a bullet leaves a turning gun and pops the balloons on its way.</summary>
public class BalloonTests : WorldTest
{
    sealed class Bullet : Component
    {
        public bool IsShot;
        protected override void OnFrame()
        {
            if (IsShot)
                Rect.AnchoredPosition += new Vector2(0, 500) * Clock.Delta;
        }
    }

    sealed class Balloon(List<string> popped) : Component, IContact
    {
        public void OnContact(Collider other)
        {
            if (other.Get<Bullet>() is { IsShot: true })
                popped.Add(Object.Name);
        }
    }

    [Fact]
    public void A_shot_bullet_pops_three_balloons_under_a_turned_parent()
    {
        var popped = new List<string>();
        UiRect NewBalloon(string name, float x, float y) =>
            new(name, x, y) { new SphereCollider { Radius = 75, Trigger = true }, new Balloon(popped) };
        var bullet = new Bullet();
        var canvas = UiCanvas.New("Canvas");
        // at the middle of the right edge a quarter turn points to the left
        var gun = new UiRect("GunContainer", 0, 0) { new UiRect("Bullet", 0, 220) { bullet, new SphereCollider { Radius = 30, Trigger = true } } }.Anchor(1, 0.5f);
        gun.LocalEuler = new(0, 0, 90);
        canvas.Add(gun);
        var field = new UiRect("Balloons", 0, 0) { LocalEuler = new(0, 0, 180) };
        canvas.Add(field);
        foreach (var balloon in new[]
        {
            NewBalloon("Third", 400, -60), NewBalloon("Second", 100, 0), NewBalloon("First", -100, 90),
            NewBalloon("Beside", 0, 110), NewBalloon("Loaded", -320, 0),
        })
            field.Add(balloon);
        // the same place in the scene, but not on the canvas
        World.Add(new SceneNode("Pet") { new SphereCollider { Radius = 9, Trigger = true }, new Balloon(popped) });
        World.Add(canvas);

        Seconds(0.5);
        Assert.Empty(popped);
        bullet.IsShot = true;
        Seconds(2);
        Assert.Equal(["First", "Second", "Third"], popped);
    }
}
