/** What any machine has to do for a text: match, take apart, look up, sort. */
function usualWork() {
  const places = new Map<string, number>();
  for (const [at, word] of 'aab abba bab a '.repeat(6000).split(' ').entries()) places.set(`${word}${at % 5000}`, at);
  return /a+c/.test('a'.repeat(2000)) || [...places.keys()].sort((a, b) => a.localeCompare(b));
}
/** As long as it takes where nothing else is to do. */
const USUAL_MS = 8;

const since = (before: NodeJS.CpuUsage) => {
  const { user, system } = process.cpuUsage(before);
  return (user + system) / 1000;
};

/** How many times slower than usual this machine is: other tests take their share of every processor and of the memory. */
export function slowness() {
  const times = Array.from({ length: 9 }, () => {
    const before = process.cpuUsage();
    usualWork();
    return since(before);
  });
  return Math.max(1, times.sort((a, b) => a - b)[4]! / USUAL_MS);
}

/** Milliseconds of the processor that something takes, as on a machine with nothing else to do. */
export async function costOf(work: () => unknown) {
  const slow = slowness();
  const before = process.cpuUsage();
  await work();
  const took = since(before);
  return took / Math.max(slow, slowness());
}
