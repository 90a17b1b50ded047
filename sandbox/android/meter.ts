// Counts the work of a simulated phone's script.

export interface Work {
  /** Processor time in milliseconds. A busy machine changes it less than the time on the clock. */
  time: number;
  /** How often a component was rendered. */
  components: number;
  /** The files that were evaluated. */
  modules: string[];
}

interface Fiber {
  tag: number;
  flags: number;
  child: Fiber | null;
  sibling: Fiber | null;
  alternate: Fiber | null;
}

// React's numbers for functions, classes, forwarded refs and memos, and its flag for a component that was rendered.
const componentTags = [0, 1, 11, 15];
const PERFORMED_WORK = 1;

/**
 * Finds the rendered components as React's developer tools do: a parent that kept its children has nothing new below.
 */
function countDrawn(parent: Fiber): number {
  if (parent.child === parent.alternate?.child) return 0;
  let count = 0;
  for (let fiber = parent.child; fiber; fiber = fiber.sibling) {
    if (componentTags.includes(fiber.tag) && fiber.flags & PERFORMED_WORK) count += 1;
    count += countDrawn(fiber);
  }
  return count;
}

function processorTime() {
  const {user, system} = process.cpuUsage();
  return (user + system) / 1000;
}

export function newMeter() {
  const modules: string[] = [];
  let components = 0;
  let uncounted = 0;
  let isNative = false;

  /** Runs something that a phone does natively, and leaves it out of the script's work. */
  function natively<Result>(work: () => Result): Result {
    if (isNative) return work();
    const began = processorTime();
    isNative = true;
    try {
      return work();
    } finally {
      isNative = false;
      uncounted += processorTime() - began;
    }
  }

  return {
    natively,
    onEvaluated: (file: string) => void modules.push(file),
    /** The files evaluated since the phone was turned on. */
    evaluated: () => [...modules],
    onCommit: (root: Fiber) => natively(() => (components += countDrawn(root))),
    /** Returns a function that tells the work done since. */
    start(): () => Work {
      const before = {time: processorTime() - uncounted, components, modules: modules.length};
      return () => ({
        time: processorTime() - uncounted - before.time,
        components: components - before.components,
        modules: modules.slice(before.modules),
      });
    },
  };
}
