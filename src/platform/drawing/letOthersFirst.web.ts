type Scheduler = {postTask: (task: () => void, options: {priority: 'background'}) => Promise<void>};

const {scheduler} = globalThis as {scheduler?: Scheduler};

// React draws in short steps. As messages, their usual way, they follow one another so closely that frames and the
// storage's answers wait; as tasks of the lowest priority they give way.
if (scheduler) {
  const setImmediate = (step: () => void) => scheduler.postTask(step, {priority: 'background'});
  Object.assign(globalThis, {setImmediate});
}
