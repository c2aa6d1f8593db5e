import { useEffect, useLayoutEffect, useRef, useState } from 'react';
import type { AgentField } from '@/types/agent';

const FLASH_MS = 1800;

type Marks<Value> = Partial<Record<string, Value>>;

/**
 * Lets the assistant fill the fields of a form. Each lights up for a moment (`flash`), and those with a preview are asked
 * to show it (`previewSignal` rises).
 */
export function useAgentFields(fields: Record<string, AgentField>) {
  const newest = useRef(fields);
  useLayoutEffect(() => {
    newest.current = fields;
  });

  const [flash, setFlash] = useState<Marks<boolean>>({});
  const [previewSignal, setPreviewSignal] = useState<Marks<number>>({});
  const timers = useRef(new Map<string, ReturnType<typeof setTimeout>>());
  useEffect(() => {
    const running = timers.current;
    return () => running.forEach(clearTimeout);
  }, []);

  function flashField(name: string) {
    const light = (isOn: boolean) => setFlash(marks => ({ ...marks, [name]: isOn }));
    light(true);
    clearTimeout(timers.current.get(name));
    timers.current.set(
      name,
      setTimeout(() => light(false), FLASH_MS),
    );
  }
  const showPreview = (name: string) => setPreviewSignal(signals => ({ ...signals, [name]: (signals[name] ?? 0) + 1 }));

  /** Answers the names of the fields that were filled. */
  function apply(values: Record<string, unknown>) {
    return Object.entries(values).flatMap(([name, value]) => {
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
