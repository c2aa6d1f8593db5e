import { windowStorage } from './windowStorage';

const PREFIX = 'tab ';
const locks = globalThis.navigator?.locks as LockManager | undefined;

/** A name that the tab keeps until it is closed. A tab that was copied brings along a name that is taken: it gets another. */
async function name() {
  const before = await windowStorage.get('tab');
  if (before && (await isFree(before))) return before;
  const id = Math.random().toString(36).slice(2, 10);
  await isFree(id);
  windowStorage.set('tab', id);
  return id;
}

/** Takes the name for as long as the page lives, unless another page has it. */
const isFree = (id: string) =>
  new Promise<boolean>(resolve => {
    if (!locks) return resolve(true);
    const hold = (lock: Lock | null) => {
      resolve(lock !== null);
      return lock ? new Promise(() => {}) : undefined;
    };
    locks.request(PREFIX + id, { ifAvailable: true }, hold).catch(() => resolve(true));
  });

let own: Promise<string> | undefined;
/** The name of this tab, the same after a reload. */
export const currentTabId = () => (own ??= name());

/** The tabs that are open now, as far as the browser tells: on an address without https it knows this one alone. */
export async function openTabIds(): Promise<ReadonlySet<string>> {
  const held = (await locks?.query().catch(() => null))?.held ?? [];
  return new Set([await currentTabId(), ...held.map(({ name = '' }) => name.slice(PREFIX.length))]);
}
