using System.Collections;

namespace Engine.Tests.Objects;

public class RoutineTests : WorldTest
{
    private readonly List<string> told = [];
    private readonly Recorder owner;

    public RoutineTests() => owner = new SceneObject("owner").Add<Recorder>();

    [Fact]
    public void Waits_end_in_their_frame()
    {
        owner.StartRoutine(Steps());
        Assert.Equal(["begun"], told);
        Test.Step();
        Assert.Equal(["begun", "next frame", "end of frame"], told);
        World.Time.Scale = 0;
        Test.Step(10, 0.3f);
        Assert.Equal(3, told.Count);
        World.Time.Scale = 1;
        Test.Step(2, 0.3f);
        Assert.Equal(["after 0.5 s", "inner", "after inner"], told[3..]);

        IEnumerator Steps()
        {
            told.Add("begun");
            yield return null;
            told.Add("next frame");
            yield return Wait.EndOfFrame;
            told.Add("end of frame");
            yield return Wait.Seconds(0.5f);
            told.Add("after 0.5 s");
            yield return owner.StartRoutine(Inner());
            told.Add("after inner");
        }

        IEnumerator Inner()
        {
            told.Add("inner");
            yield break;
        }
    }

    [Fact]
    public void They_end_with_their_object_release_what_they_hold_and_finish_the_step_that_ends_them()
    {
        owner.StartRoutine(Hold("hidden"));
        owner.Enabled = false;
        Test.Step();
        Assert.Empty(told);
        owner.Object.SetActive(false);
        Assert.Equal(["hidden released"], told);

        owner.Object.SetActive(true);
        owner.StartRoutine(HideMyself());
        Test.Step(2);
        Assert.Equal(["step finished", "released"], told[1..]);

        owner.Object.SetActive(true);
        owner.StartRoutine(Hold("destroyed"));
        owner.Destroy();
        Test.Step();
        Assert.Equal("destroyed released", told[^1]);

        IEnumerator Hold(string name)
        {
            try
            {
                yield return Wait.Seconds(100);
            }
            finally
            {
                told.Add($"{name} released");
            }
        }

        IEnumerator HideMyself()
        {
            try
            {
                yield return null;
                owner.Object.SetActive(false);
                told.Add("step finished");
                yield return null;
                told.Add("never");
            }
            finally
            {
                told.Add("released");
            }
        }
    }

    [Fact]
    public void A_failing_one_is_logged_and_ends()
    {
        Test.Expect("owner, routine");
        var routine = owner.StartRoutine(Fail());
        Test.Step(3);
        Assert.True(routine.IsDone);

        static IEnumerator Fail()
        {
            yield return null;
            throw new InvalidOperationException();
        }
    }

    [Fact]
    public void An_iterator_that_is_waited_for_ends_with_the_one_that_waits()
    {
        var outer = owner.StartRoutine(Outer(stopFirst: false));
        Test.Step();
        outer.Stop();
        owner.StartRoutine(Outer(stopFirst: true));
        Test.Step(2);
        Assert.Equal(["inner", "inner", "released"], told);

        IEnumerator Outer(bool stopFirst)
        {
            if (stopFirst)
                owner.StopRoutines();
            yield return Inner();
        }

        IEnumerator Inner()
        {
            try
            {
                while (true)
                {
                    told.Add("inner");
                    yield return null;
                }
            }
            finally
            {
                told.Add("released");
            }
        }
    }

    [Fact]
    public void One_that_a_last_hook_starts_ends_with_its_component()
    {
        Routine? late = null;
        owner.Then = hook =>
        {
            if (hook == "disabled")
                late = owner.StartRoutine(new object?[9].GetEnumerator());
        };
        owner.Destroy();
        Test.Step();
        Assert.True(late!.IsDone);
    }
}
