function runReferenceWork() {
  const places = new Map<string, number>();
  for (const [at, word] of 'aab abba bab a '.repeat(6000).split(' ').entries()) places.set(`${word}${at % 5000}`, at);
  return /a+c/.test('a'.repeat(2000)) || [...places.keys()].sort((a, b) => a.localeCompare(b));
}
/** Time that `runReferenceWork` takes on an idle machine. */
const REFERENCE_WORK_MS = 8;

const since = (before: NodeJS.CpuUsage) => {
  const { user, system } = process.cpuUsage(before);
  return (user + system) / 1000;
};

/** Returns how many times slower this machine is than when idle, because other tests use its processors too. */
export function measureMachineSlowdown() {
  const times = Array.from({ length: 9 }, () => {
    const before = process.cpuUsage();
    runReferenceWork();
    return since(before);
  });
  return Math.max(1, times.sort((a, b) => a - b)[4]! / REFERENCE_WORK_MS);
}

/** CPU time in milliseconds, corrected for the load of the machine. */
export async function measureCpuMs(work: () => unknown) {
  const slow = measureMachineSlowdown();
  const before = process.cpuUsage();
  await work();
  const took = since(before);
  return took / Math.max(slow, measureMachineSlowdown());
}
