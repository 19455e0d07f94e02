namespace KAVRO.Pet
{
    using ControllerTask;

    /// <summary>Runs one task after another. A new one waits for its turn, or asks the running one to make way.</summary>
    public abstract class TaskController : Component
    {
        public enum Behavior { ADD, BREAK }

        readonly List<Task> stackTask = [];
        Task? currentTask;

        /// <summary>The running task, or the finished one until the next takes its place.</summary>
        public Task? GetTask() => currentTask;

        /// <summary>Called with a task that has just finished.</summary>
        protected virtual void BeforeNewTaskStart(Task task) { }

        protected override void OnFrame()
        {
            if (currentTask is { } task && !task.IfFinished())
            {
                if (!task.IfStarted())
                    task.Start();
                task.Update(this);
                if (!task.IfFinished(this))
                    return;
                task.Finish();
                BeforeNewTaskStart(task);
            }
            else if (stackTask.Count > 0)
            {
                currentTask = stackTask[0];
                stackTask.RemoveAt(0);
            }
        }

        public void AddTask(Task task, Behavior behavior)
        {
            if (behavior == Behavior.ADD)
                stackTask.Add(task);
            else if (currentTask == null || currentTask.IfFinished())
                currentTask = task;
            else
            {
                var running = currentTask;
                var yields = running.Break(this, task);
                if (yields || running.IfRollingback())
                    running.Break();
                stackTask.Clear();
                if (yields)
                    currentTask = task;
                else
                    stackTask.Add(task);
            }
        }

        /// <summary>Forgets those that wait for their turn; the held one goes on.</summary>
        protected void ClearWaitingTasks() => stackTask.Clear();

        /// <summary>Forgets all tasks. The held one is told, even when it has finished.</summary>
        public void DestroyTasks()
        {
            var task = currentTask;
            currentTask = null;
            stackTask.Clear();
            task?.Break();
        }
    }
}

namespace KAVRO.Pet.ControllerTask
{
    /// <summary>One movement, stepped each frame until it is done.</summary>
    public abstract class Task
    {
        bool isRollingback;
        bool isStarted;
        bool isFinished;

        public event Action<Task>? OnStartAction, OnFinishAction, OnBreakAction;

        /// <summary>One step.</summary>
        public abstract void Update(TaskController controller);

        /// <summary>Whether the work is done; asked after each step.</summary>
        public abstract bool IfFinished(TaskController controller);

        /// <summary>Whether it makes way for another.</summary>
        public abstract bool Break(TaskController controller, Task task);

        public void Start()
        {
            isStarted = true;
            OnStartAction?.Invoke(this);
        }

        public void Finish()
        {
            isFinished = true;
            OnFinishAction?.Invoke(this);
        }

        public void Break() => OnBreakAction?.Invoke(this);

        public void Rollback(bool value) => isRollingback = value;
        public bool IfStarted() => isStarted;
        public bool IfFinished() => isFinished;
        public bool IfRollingback() => isRollingback;

        /// <summary>Replaces all listeners of the start. The three return the task, so that it is made and wired in one expression.</summary>
        public Task SetOnStartListener(Action<Task>? listener)
        {
            OnStartAction = listener;
            return this;
        }

        public Task SetOnFinishListener(Action<Task>? listener)
        {
            OnFinishAction = listener;
            return this;
        }

        public Task SetOnBreakListener(Action<Task>? listener)
        {
            OnBreakAction = listener;
            return this;
        }
    }
}
