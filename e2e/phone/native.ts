// biome-ignore lint/suspicious/noExplicitAny: what crosses to the native side has no types.
export type Any = any;

export class Emitter {
  private heard = new Map<string, Set<Any>>();
  addListener(name: string, listener: Any) {
    this.heard.set(name, (this.heard.get(name) ?? new Set()).add(listener));
    return { remove: () => this.removeListener(name, listener) };
  }
  removeListener(name: string, listener: Any) {
    this.heard.get(name)?.delete(listener);
  }
  removeAllListeners(name: string) {
    this.heard.delete(name);
  }
  emit(name: string, ...values: unknown[]) {
    // A copy is used, so listeners may be added or removed while the event is running.
    for (const listener of [...(this.heard.get(name) ?? [])]) listener.apply(this, values);
  }
  release() {}
}

const METHODS = ['replace', 'setPlaybackRate', 'prepareToRecordAsync', 'play', 'pause', 'remove'];

/** Mock with every requested method and class; they do nothing. */
export const standIn = (known: object = {}): Any =>
  new Proxy(known as Any, {
    get(own, key) {
      // Known members come first. Names such as `then` stay undefined, because `await` would
      // otherwise take the mock for a promise.
      if (key in own || typeof key !== 'string' || /^(then|toJSON|\$\$typeof|__.*)$/.test(key)) return own[key];
      // Lower-case names give an async function. An upper-case name gives a class, which is stored
      // in `own` so that later reads return the same class.
      if (!/^[A-Z]/.test(key)) return key === 'getConstants' ? () => ({}) : async () => undefined;
      own[key] = class extends Emitter {};
      for (const method of METHODS) own[key].prototype[method] = () => {};
      return own[key];
    },
  });
