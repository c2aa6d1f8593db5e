import { windowStorage } from './windowStorage';

const PREFIX = 'tab ';
const locks = globalThis.navigator?.locks as LockManager | undefined;

/** A duplicated tab starts with the ID of the original one and must get a new one. */
async function findTabId() {
  const before = await windowStorage.get('tab');
  if (before && (await reserveTabId(before))) return before;
  const id = Math.random().toString(36).slice(2, 10);
  await reserveTabId(id);
  windowStorage.set('tab', id);
  return id;
}

/** Resolves to false if another tab uses the ID. */
const reserveTabId = (id: string) =>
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
export const currentTabId = () => (own ??= findTabId());

/** Without HTTPS, browsers can't list the open tabs, and the result contains only this tab. */
export async function getOpenTabIds(): Promise<ReadonlySet<string>> {
  const held = (await locks?.query().catch(() => null))?.held ?? [];
  return new Set([await currentTabId(), ...held.map(({ name = '' }) => name.slice(PREFIX.length))]);
}
