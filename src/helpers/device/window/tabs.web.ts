import { windowStorage } from './windowStorage';

const PREFIX = 'tab ';
const locks = globalThis.navigator?.locks as LockManager | undefined;

/**
 * Finds an ID that the tab keeps until it is closed. A duplicated tab starts with the ID of the original one and must
 * get a new one.
 */
async function name() {
  const before = await windowStorage.get('tab');
  if (before && (await isFree(before))) return before;
  const id = Math.random().toString(36).slice(2, 10);
  await isFree(id);
  windowStorage.set('tab', id);
  return id;
}

/** Reserves the ID until the page closes; resolves to false if another tab uses it. */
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
/** ID of this tab, unchanged after a reload. */
export const currentTabId = () => (own ??= name());

/** IDs of all open tabs. Without HTTPS, browsers can't list them, and the result contains only this tab. */
export async function getOpenTabIds(): Promise<ReadonlySet<string>> {
  const held = (await locks?.query().catch(() => null))?.held ?? [];
  return new Set([await currentTabId(), ...held.map(({ name = '' }) => name.slice(PREFIX.length))]);
}
