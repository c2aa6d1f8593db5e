/*
 * Builds Redux Toolkit reducers that store a payload in one top-level field of a state. The
 * simplest kind assigns to the Immer draft; the other two leave the draft alone, work out a new
 * value from the stored state and return a copied state. A write or removal by path copies only
 * the containers along that path, so untouched branches keep their references and a removal that
 * finds nothing gives back the old objects.
 */
import { type Draft, original, type PayloadAction } from '@reduxjs/toolkit';

/** Makes reducers that set one field of the state: `const set = createStateFieldSetterFactory<TipsSliceState>()`. */
export const createStateFieldSetterFactory =
  <State extends object>() =>
  <Key extends keyof State>(key: Key) =>
  (state: State, { payload }: PayloadAction<State[Key]>) => {
    state[key] = payload;
  };

/** The function must not modify the current value. */
export type ValueOrUpdate<T> = T | ((current: T) => T);

/** A function gets the plain stored value, not an Immer draft, so it may keep a reference to it. */
export function createSetter<State extends object, Key extends keyof State>(key: Key) {
  return (state: State, { payload }: PayloadAction<ValueOrUpdate<State[Key]>>): State => {
    // Immer throws if a reducer both changes its draft and returns another state, so from here on
    // the plain state is read and the draft stays untouched.
    const before = original(state as Draft<State>) ?? state;
    return withMember(before, key, resolveValueOrUpdate(payload, before[key]));
  };
}

/** The path is a text such as `media.0.asset.hasChanged`. */
export function createSetterByPath<State extends object, Key extends keyof State>(key: Key) {
  return (state: State, { payload }: PayloadAction<{ path: string; value?: unknown }>): State => {
    const before = original(state as Draft<State>) ?? state;
    const segments = payload.path.split('.');
    const next =
      payload.value === null || payload.value === undefined
        ? removeAt(before[key], segments)
        : writeAt(before[key], segments, payload.value);
    return withMember(before, key, next as State[Key]);
  };
}

export function resolveValueOrUpdate<T>(value: ValueOrUpdate<T>, current: T): T {
  // Any function counts as an update, so a value that is itself a function must be wrapped: `() =>
  // handler`.
  return typeof value === 'function' ? (value as (current: T) => T)(current) : value;
}

function withMember<State extends object, Key extends keyof State>(state: State, key: Key, value: State[Key]): State {
  return Object.is(state[key], value) ? state : { ...state, [key]: value };
}

type Container = Record<string, unknown> | unknown[];

const isContainer = (value: unknown): value is Container => typeof value === 'object' && value !== null;
const isIndex = (segment: string) => /^(0|[1-9]\d*)$/.test(segment);
const member = (container: Container, segment: string) => (container as Record<string, unknown>)[segment];

function replaceMember(container: Container, segment: string, value: unknown): Container {
  const copy = Array.isArray(container) ? [...container] : { ...container };
  (copy as Record<string, unknown>)[segment] = value;
  return copy;
}

function writeAt(node: unknown, [segment = '', ...rest]: string[], value: unknown): unknown {
  // A missing or scalar node is replaced by a list or an object, as the segment demands: writing 1
  // at `media.0.x` into undefined gives `{ media: [{ x: 1 }] }`.
  const container = isContainer(node) ? node : isIndex(segment) ? [] : {};
  const current = member(container, segment);
  const next = rest.length ? writeAt(current, rest, value) : value;
  return next === current ? node : replaceMember(container, segment, next);
}

/** Lists keep their length: the element becomes empty. */
function removeAt(node: unknown, [segment = '', ...rest]: string[]): unknown {
  // A path that leads nowhere is no error and leaves the value as it is.
  if (!isContainer(node) || !(segment in node)) return node;
  if (rest.length) {
    const current = member(node, segment);
    const next = removeAt(current, rest);
    return next === current ? node : replaceMember(node, segment, next);
  }
  if (Array.isArray(node)) return replaceMember(node, segment, undefined);
  const { [segment]: _removed, ...others } = node;
  return others;
}
