/** Calls `run` at once, then at most every `wait` ms with the newest value. The last value is always passed on. */
export function createThrottle<T>(run: (value: T) => void, wait: number) {
  let timer: ReturnType<typeof setTimeout> | undefined;
  let waiting: { value: T } | null = null;

  const fire = () => {
    timer = undefined;
    if (!waiting) return;
    const { value } = waiting;
    waiting = null;
    timer = setTimeout(fire, wait);
    run(value);
  };
  const cancel = () => {
    clearTimeout(timer);
    timer = undefined;
    waiting = null;
  };
  return {
    push(value: T) {
      waiting = { value };
      if (!timer) fire();
    },
    flush() {
      const last = waiting;
      cancel();
      if (last) run(last.value);
    },
    cancel,
  };
}
