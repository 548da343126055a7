namespace Engine.Tests.Drawing;

public class SpriteClipsTests : WorldTest
{
    private readonly Sprite[] sprites = [.. Enumerable.Range(0, 5).Select(_ => new Sprite(new Picture(1, 1)))];

    [Fact]
    public void A_clip_is_seen_at_once_holds_its_end_and_gives_way_to_others()
    {
        var disc = new SceneObject("disc");
        var renderer = disc.Add<SpriteRenderer>();
        var clips = disc.Add<SpriteClips>(it =>
        {
            it.Clips = [new Clip("idle", [sprites[0]]), new Clip("turn", [sprites[1], sprites[2]]) { Fade = (0, 0.8f) }, new Clip("blink", [sprites[3], sprites[4]]) { Loops = true }];
            it.Transitions = [new ClipTransition("idle", "blink", "mood", 2), new ClipTransition("turn", "idle", "mood", 1)];
        });
        Assert.Equal(("idle", sprites[0]), (clips.Current, renderer.Sprite));

        clips.Play("turn");
        Assert.Equal(("turn", sprites[1], 0), (clips.Current, renderer.Sprite, renderer.Color.A));
        Test.Step(7);
        Assert.Equal(sprites[2], renderer.Sprite);
        Test.Step(60);
        Assert.Equal(("turn", sprites[2], true, 0.8f), (clips.Current, renderer.Sprite, clips.IsFinished, renderer.Color.A));

        clips.SetParameter("mood", 1);
        Test.Step();
        Assert.Equal("idle", clips.Current);
        clips.SetParameter("mood", 2);
        Test.Step(4);
        Assert.Equal(("blink", sprites[3]), (clips.Current, renderer.Sprite));
        clips.Speed = 2;
        Test.Step(3);
        Assert.Equal(sprites[4], renderer.Sprite);

        clips.Enabled = false;
        renderer.Sprite = sprites[0];
        clips.Play("turn");
        Test.Step(60);
        Assert.Equal(sprites[0], renderer.Sprite);
    }
}
