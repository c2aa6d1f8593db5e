import { inEnglish } from '../abroad';
import { type Act, acts } from '../acts/acts';
import { gerundOf, isVerb } from '../judging/verbs';
import type { Sketch } from './sketch';

const MEANWHILE = /^.{6,200}?,? (?:while|as) ((?:an?|the|his|her|their|two|three) [^,.;]{5,80})/i;

/** "His children play football" is his children, playing football, to whoever draws. */
function asDone(clause: string) {
  const tokens = clause.split(' ');
  const verb = tokens.findIndex((token, i) => i > 1 && isVerb(token.toLowerCase()));
  if (verb > 0) tokens[verb] = gerundOf(tokens[verb]!.toLowerCase());
  return tokens.join(' ');
}

/** "A king eating while his jester juggles": each of them does something. */
export function besides(sketch: Sketch, wish: string, read: (clause: string, areActing: boolean) => Sketch) {
  const clause = asDone(MEANWHILE.exec(inEnglish(wish))?.[1] ?? '');
  if (!clause) return;
  const { act, people, things } = read(clause, true);
  const by = sketch.people.length - people.length;
  if (!act || !people.length || by < 1 || act.vessel || (acts[act.name] as Act).isInWater) return;
  if (act.name === sketch.act!.name) {
    // Only what the others do is an act.
    sketch.people = [...sketch.people.slice(by), ...sketch.people.slice(0, by)];
    sketch.act = { ...act, by: people.length };
    return;
  }
  sketch.meanwhile = act;
  sketch.act = { ...sketch.act!, by };
  // What they do it with is no thing beside them.
  const said = read(clause, false).things.filter(({ name }) => !things.some(one => one.name === name));
  sketch.things = sketch.things.filter(({ name }) => !said.some(one => one.name === name));
}
