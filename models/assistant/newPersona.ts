import { planPersonaChanges } from './applyChanges';
import type { AssistantPlan, PlanningContext } from './plan';
import { createEmptyFacts, mergePersonaFacts, type PersonaFacts, parsePersonaFacts } from './reading';
import type { PersonaChange, RequestedChanges } from './reading/change';
import { findPlayerRoleFacts, planNewFacts } from './writeFacts';

/** Returns undefined if the change only edits existing text. */
function findFactsInChange(change: PersonaChange): Partial<PersonaFacts> | undefined {
  if (change.kind === 'become') return parsePersonaFacts(change.phrase);
  if (change.kind === 'name' && !change.of && !change.isLast) return { name: change.name };
  if (change.kind === 'gender') return { gender: change.gender };
  return change.kind === 'age' ? { age: String(change.age) } : undefined;
}

/** For "give her a knife", this invents a persona with a knife. Returns undefined if that isn't possible. */
export function planPersonaForChange(
  context: PlanningContext,
  { changes, field }: RequestedChanges,
): AssistantPlan | undefined {
  const { form, memory, message } = context.ask;
  const whose = /\b(?:(she|her)|(he|him|his))\b/i.exec(message);
  const gender = whose && (whose[1] ? 'she' : 'he');
  const facts = changes.reduce<PersonaFacts>(
    (known, change) => mergePersonaFacts(known, { ...createEmptyFacts(), ...findFactsInChange(change) }),
    {
      ...findPlayerRoleFacts(form),
      ...(gender && { gender }),
    },
  );
  const made = planNewFacts(context, facts);
  const small = changes.filter(change => !findFactsInChange(change));
  if (!small.length) return made;
  const now = { ...memory, ...made.memory };
  const changed = planPersonaChanges(
    { ...context, ask: { ...context.ask, form: { ...form, ...now.written }, memory: now } },
    { changes: small, field },
  );
  if (!changed.calls) return undefined;
  return {
    ...made,
    // If a field is written several times, only the last call is used.
    calls: [...new Map([...(made.calls ?? []), ...changed.calls])],
    memory: { ...made.memory, ...changed.memory, before: made.memory?.before, told: made.memory?.told },
  };
}
