/*
 * `apply` hands each value to the setter of the field with that name, starts its highlight and may
 * raise its preview counter. The form keeps owning the values. `apply` and `values` read the
 * fields through a ref that is renewed after each render, so a function kept from an earlier
 * render still sees the current form.
 */
import { useEffect, useLayoutEffect, useRef, useState } from 'react';
import type { AgentField } from '@/types/agent';

const FLASH_MS = 1800;

type Marks<Value> = Partial<Record<string, Value>>;

/**
 * Lets the assistant fill in the fields of a form. Changed fields are highlighted briefly (`flash`), and fields with a
 * preview open it when `previewSignal` increases.
 */
export function useAgentFields(fields: Record<string, AgentField>) {
  const newest = useRef(fields);
  useLayoutEffect(() => {
    newest.current = fields;
  });

  const [flash, setFlash] = useState<Marks<boolean>>({});
  const [previewSignal, setPreviewSignal] = useState<Marks<number>>({});
  // One timer per field, so that highlights end independently of each other.
  const timers = useRef(new Map<string, ReturnType<typeof setTimeout>>());
  useEffect(() => {
    const running = timers.current;
    return () => running.forEach(clearTimeout);
  }, []);

  function flashField(name: string) {
    const light = (isOn: boolean) => setFlash(marks => ({ ...marks, [name]: isOn }));
    light(true);
    // Without this, the timer of an earlier change would end the new highlight too soon.
    clearTimeout(timers.current.get(name));
    timers.current.set(
      name,
      setTimeout(() => light(false), FLASH_MS),
    );
  }
  const showPreview = (name: string) => setPreviewSignal(signals => ({ ...signals, [name]: (signals[name] ?? 0) + 1 }));

  /** Returns the names of the changed fields. */
  function apply(values: Record<string, unknown>) {
    return Object.entries(values).flatMap(([name, value]) => {
      // Names come from outside; `Object.hasOwn` keeps one like `constructor` from finding an
      // inherited property.
      const field = Object.hasOwn(newest.current, name) ? newest.current[name] : undefined;
      if (!field?.set) return [];
      const isText = typeof value === 'string';
      field.set((isText && field.max !== undefined ? value.slice(0, field.max) : value) as never);
      flashField(name);
      if (field.preview && !(isText && !value.trim())) showPreview(name);
      return [name];
    });
  }

  return {
    apply,
    values: () => Object.fromEntries(Object.entries(newest.current).map(([name, { value }]) => [name, value])),
    flash,
    previewSignal,
    flashField,
    showPreview,
  };
}
