/** Angular frequency of the springs, per second. They never overshoot. */
const PULL = 24.5;
/**
 * The remaining distance below which a spring may end; its speed must also be under ten times this
 * number, 3 per second.
 */
const AT_REST = 0.3;
/**
 * Maximum frame duration in seconds: after a delay, the animation continues from its last position instead of jumping.
 */
const LONGEST_FRAME = 1 / 30;

interface Spring {
  value: number;
  target: number;
  velocity: number;
}

/** The exact formula is used, so the result doesn't depend on the frame rate. */
function moveSpring({ value, target, velocity }: Spring, seconds: number): Spring {
  // With value 100, target 0, velocity 0 and 1/60 s, push is 2450 and fade about 0.665, so left is
  // about 93.6 and speed about -665.
  const distance = value - target;
  const push = velocity + PULL * distance;
  const fade = Math.exp(-PULL * seconds);
  const left = (distance + push * seconds) * fade;
  const speed = (velocity - PULL * push * seconds) * fade;
  // A sign change means that a fast throw would cross the target, so the spring ends there
  // instead.
  const arrived = left * distance < 0 || (Math.abs(left) < AT_REST && Math.abs(speed) < 10 * AT_REST);
  return arrived ? { value: target, target, velocity: 0 } : { value: target + left, target, velocity: speed };
}

interface Frames {
  request: (step: (now: number) => void) => number;
  cancel: (frame: number) => void;
}

export function createSpringAnimation<Name extends string>(
  start: Record<Name, number>,
  draw: (values: Readonly<Record<Name, number>>) => void,
  frames: Frames = { request: step => requestAnimationFrame(step), cancel: id => cancelAnimationFrame(id) },
) {
  const names = Object.keys(start) as Name[];
  const values = { ...start };
  const springs = {} as Record<Name, Spring>;
  for (const name of names) springs[name] = { value: start[name], target: start[name], velocity: 0 };
  let frame = 0;
  let last = 0;

  function step(now: number) {
    const seconds = Math.min((now - last) / 1000, LONGEST_FRAME);
    last = now;
    for (const name of names) {
      springs[name] = moveSpring(springs[name], seconds);
      values[name] = springs[name].value;
    }
    draw(values);
    // Arrival copies the target into the value, so this strict comparison can end the loop.
    frame = names.some(name => springs[name].value !== springs[name].target) ? frames.request(step) : 0;
  }

  return {
    values: values as Readonly<Record<Name, number>>,
    set(name: Name, value: number) {
      springs[name] = { value, target: value, velocity: 0 };
      values[name] = value;
      draw(values);
    },
    move(name: Name, target: number, velocity = springs[name].velocity) {
      springs[name] = { ...springs[name], target, velocity };
      // The pending frame reads the new target from springs; a second request would start a second
      // loop.
      if (frame) return;
      // The first frame only records the time, because last may still date from an earlier run.
      frame = frames.request(now => {
        last = now;
        frame = frames.request(step);
      });
    },
    stop() {
      // Targets and velocities stay, so the next move also resumes the other unfinished springs.
      frames.cancel(frame);
      frame = 0;
    },
  };
}
