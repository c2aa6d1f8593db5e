/*
 * Splits a prompt in which two parties act at once and merges the readings of both halves into the
 * given sketch. The regular expression yields two clauses, the `read` callback turns each into its
 * own sketch, and the half with the stronger claim to the scene leads. The lead's people come
 * first, so indexes that point to people of the other half are shifted by their number. The early
 * returns come before `sketch` is first written.
 */
import { type ActDefinition, actDefinitions } from '../acts/acts';
import { isFiniteVerb, toGerund } from '../judging/verbs';
import type { Sketch, SketchPerson } from './sketch';

const SIMULTANEOUS_ACTIONS =
  /^([^.;]{6,200}?),? (?:while|as|whilst) ((?:(?:an?|the|his|her|their|two|three|another) |(?=(?:\w{3,12} )?(?:children|kids|girls|boys|people|villagers|friends|soldiers|men|women|guests) ))[^,.;]{5,80})|^([^,.;]{6,120}?\wing\b[^,.;]{0,60}?),? and ((?:an?|the|his|her|their|another) (?:[\w-]{2,14} ){1,3}(?:is |are )?\w{2,12}ing\b[^,.;]{0,60})/i;

/** "His children play" becomes "his children, playing", for example. */
function convertToParticiple(clause: string) {
  const tokens = clause.split(' ');
  // The search starts at the third token, so an article and noun before the verb can't be mistaken
  // for it. Without a match, the index is -1 and the clause stays unchanged.
  const verb = tokens.findIndex((token, i) => i > 1 && isFiniteVerb(token.toLowerCase()));
  if (verb > 0) tokens[verb] = toGerund(tokens[verb]!.toLowerCase());
  return tokens.join(' ');
}

const does = ({ act, pose, together, things, people }: Sketch) =>
  Boolean(act || pose || together || things.length || people.some(one => one.pose));
const isLoose = ({ act }: Sketch) =>
  Boolean(act && (act.vessel || (actDefinitions[act.name] as ActDefinition).isInWater));

export function readSimultaneousActions(sketch: Sketch, prompt: string, read: (clause: string) => Sketch) {
  // The expression has two alternatives with two groups each; the defaults take groups 1 and 2
  // when 3 and 4 are undefined.
  const [, one, other, first = one, second = other] = SIMULTANEOUS_ACTIONS.exec(prompt) ?? [];
  if (!first || !second || sketch.people.length > 4) return;
  const [a, b] = [read(first), read(convertToParticiple(second))];
  const count = a.people.length + b.people.length;
  if (!a.people.length || !b.people.length || count > 5 || !does(a) || !does(b) || isLoose(a) || isLoose(b)) return;
  // Seat, station and pair action are taken from the lead alone, so a second half that also has
  // one of them ends the merge. On a tie, the first clause leads.
  const rankOf = ({ seat, station, together, act }: Sketch) => (seat || station || together ? 2 : act ? 1 : 0);
  const [lead, rest] = rankOf(b) > rankOf(a) ? [b, a] : [a, b];
  if (rankOf(rest) > 1) return;
  const alike = (one: SketchPerson, other?: SketchPerson) =>
    Number(one.build === other?.build) + Number(one.she === other?.she) + Number(one.dress === other?.dress);
  const whole = sketch.people;
  // The full reading may list the second party first. If `a` has one person and `b` two, [b1, b2,
  // a1] becomes [a1, b1, b2]. The order that agrees better on build, `she` and dress wins, and a
  // tie keeps the original.
  const turned = [...whole.slice(b.people.length), ...whole.slice(0, b.people.length)];
  const fits = (all: SketchPerson[]) => [...a.people, ...b.people].reduce((sum, one, i) => sum + alike(one, all[i]), 0);
  const known = whole.length !== count ? undefined : fits(turned) > fits(whole) ? turned : whole;
  const looksOf = ({ people, pose }: Sketch, from: number): SketchPerson[] =>
    people.map((one, i) => {
      const own = one.pose ?? pose;
      const { mouth } = one;
      return { ...(known?.[from + i] ?? one), ...(mouth && { mouth }), pose: undefined, ...(own && { pose: own }) };
    });
  const looks = { a: looksOf(a, 0), b: looksOf(b, a.people.length) };
  const [before, after] = lead === a ? [looks.a, looks.b] : [looks.b, looks.a];
  const by = lead.people.length;
  const isSame = lead.act && lead.act.name === rest.act?.name;
  const act = lead.act ?? rest.act;
  Object.assign(sketch, {
    people: [...before, ...after],
    things: [
      ...lead.things,
      ...rest.things
        .filter(one => !(one.on && lead.things.some(({ name }) => name === one.on)))
        .map(one => ({ ...one, of: (one.of ?? 0) + by })),
    ],
    act: act && { ...act, ...(!isSame && { by: (lead.act ? lead : rest).people.length }) },
    meanwhile: lead.act && !isSame ? rest.act : undefined,
    together: lead.together,
    seat: lead.seat,
    ...(lead.seat && { seated: by }),
    station: lead.station,
    gesture: lead.gesture,
    pose: lead.seat || lead.station ? lead.pose : undefined,
    place: sketch.place ?? a.place ?? b.place,
    isActing: true,
  });
  const held = sketch.act?.name === 'climbLadder' && sketch.things.find(one => one.name === 'ladder');
  if (held) {
    sketch.things = sketch.things.filter(one => one !== held);
    sketch.people = sketch.people.map((one, i) => (i < by ? one : { ...one, pose: 'work' }));
  }
}
