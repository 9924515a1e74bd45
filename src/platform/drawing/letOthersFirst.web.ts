type Scheduler = {postTask: (task: () => void, options: {priority: 'background'}) => Promise<void>};

const {scheduler} = globalThis as {scheduler?: Scheduler};

/** What steps may take of a frame while a list moves. */
const SHARE_MS = 10;
const MOVES_FOR_MS = 150;

// React draws in short steps. As messages, their usual way, they follow one another so closely that frames and the
// storage's answers wait; as tasks of the lowest priority they give way.
if (scheduler) {
  const post = (task: () => void) => void scheduler.postTask(task, {priority: 'background'});
  let scrolledAt = -Infinity;
  let spent = 0;
  document.addEventListener('scroll', () => (scrolledAt = performance.now()), {capture: true, passive: true});

  const waiting: (() => void)[] = [];
  const goOn = () => {
    spent = 0;
    waiting.splice(0).forEach(post);
  };
  // A page that is hidden in the middle gets no more frames.
  document.addEventListener('visibilitychange', goOn);

  const setImmediate = (step: () => void) => {
    const run = () => {
      const start = performance.now();
      step();
      spent += performance.now() - start;
    };
    const isMoving = performance.now() - scrolledAt < MOVES_FOR_MS && !document.hidden;
    if (isMoving && spent > SHARE_MS) {
      waiting.push(run);
      requestAnimationFrame(goOn);
    } else post(run);
  };
  Object.assign(globalThis, {setImmediate});
}
