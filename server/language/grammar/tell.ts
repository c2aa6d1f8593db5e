import { deedsOf } from '../ancestry';
import { AUXILIARY } from './deeds';
import { areAlive, isNobody, namingOf } from './naming';
import { peopleOf } from './people';
import { piecesOf } from './sentence';
import type { Bond, Event, Sight, Told } from './told';
import type { Deed, Noun } from './tree';
import { isAlive, kindOf, standingOf } from './what';
import type { Word } from './words';

/** What is known of a deed before it is told. */
interface Scene {
  by: readonly number[];
  /** To whom it is done, where that was named before: "the lamp that she passes". */
  what?: readonly number[];
  where?: readonly Bond[];
  isMeanwhile?: boolean;
  isNot?: boolean;
  phase?: Event['phase'];
  through?: Event['through'];
}

/** Who is who in all that the sentences of a text tell, and what happens then. */
export function tell(text: string, sentences: readonly (readonly Word[])[]): Told {
  const people = peopleOf();
  const { named } = people;
  const events: Event[] = [];
  const sights: Sight[] = [];
  let words: readonly Word[] = [];
  /** Who did something last: whoever "turns round" without being named. */
  let lately: readonly number[] = [];
  /** "A girl holding a lantern walks": she walks, and holds it meanwhile. */
  let later: (() => void)[] = [];

  const textOf = (from: number, to: number) => {
    const [first, last] = [words[from], words[Math.max(from, to - 1)]];
    return first && last ? text.slice(first.from, last.to).replace(/\s+/g, ' ') : '';
  };
  const { who, bind, camera } = namingOf(people, textOf, (deed, id) => {
    // "A runner who fell": that was before.
    if (deed.gap === 'by' && (deed.form === 'did' || deed.inner?.form === 'done')) happenTo(deed, id);
    else later.push(() => happenTo(deed, id));
  });

  /** Tells now what was put off since. */
  function within(tellIt: () => void) {
    const waiting = later;
    later = [];
    tellIt();
    const own = later;
    later = waiting;
    for (const one of own) one();
  }

  function happenTo(deed: Deed, id: number) {
    if (deed.gap === 'by') return happen(deed, { by: [id], isMeanwhile: deed.form === 'doing' });
    if (deed.gap === 'where') return happen(deed, { by: [], where: [{ how: 'in', id }] });
    if (!deed.by) return suffer(deed, { by: [id], isMeanwhile: true });
    // "Something that we can't see"
    if (!/^(?:i|we|you)$/.test(deed.by.pronoun ?? '')) happen(deed, { by: [], what: [id], isMeanwhile: true });
  }

  function happen(deed: Deed, scene: Scene) {
    let by = scene.by;
    for (const { link, deed: other } of deed.asides) if (isBefore(link)) happen(other, { by });
    within(() => {
      if (deed.by) by = who(deed.by, [], 'subject');
      if (by.length) lately = by;
      act(deed, { ...scene, by, isNot: (scene.isNot ?? false) !== (deed.isNot ?? false) || isNobody(deed.by) });
    });
    for (const { link, deed: other } of deed.asides)
      if (!isBefore(link) && !UNREAL.test(link)) happen(other, { by, isMeanwhile: !AFTER.test(link) });
    if (deed.next) happen(deed.next, { by, isNot: isNobody(deed.by) });
  }

  /** What a verb with all that helps it comes to. */
  function act(deed: Deed, scene: Scene) {
    const { verb, inner, what } = deed;
    const { by } = scene;
    const seen = what?.deeds.at(-1);
    if (SEEING.test(verb) && seen?.gap === 'by' && seen.form === 'doing' && what)
      return happen(seen, {
        ...scene,
        by: who({ ...what, deeds: what.deeds.slice(0, -1) }, by, 'object'),
        through: { verb, by },
      });
    if (!inner) return isState(deed) ? be(deed, by) : push(deed, scene);
    const whole: Deed = {
      ...inner,
      from: deed.from,
      leads: [...inner.leads, ...deed.leads],
      how: [...deed.how, ...inner.how],
      qualities: [...inner.qualities, ...deed.qualities],
    };
    if ((verb === 'be' || verb === 'get') && inner.form === 'done') return suffer(whole, scene);
    const phase = PHASES[verb];
    if (!what && (AUXILIARY.has(verb) || phase || GOING_ON.has(verb)))
      return happen(whole, { ...scene, phase: phase ?? scene.phase });
    if (what && CAUSING.has(verb))
      return happen(whole, { ...scene, by: who(what, by, 'object'), through: { verb, by } });
    // "Runs to catch a bus"
    push({ ...deed, inner: undefined }, scene);
    happen(inner, { by, phase: 'try' });
  }

  /** "Is afraid", "has a sword": nothing happens, and more is known of somebody. */
  function be(deed: Deed, by: readonly number[]) {
    const had = deed.what ? who(deed.what, by, 'object') : [];
    for (const id of by) {
      const draft = named[id]!;
      const qualities = deed.qualities.map(one => (deed.isNot ? `not ${one}` : one));
      draft.qualities.push(...qualities.filter(one => !draft.qualities.includes(one)));
      if (!deed.isNot) {
        for (const lead of deed.leads) bind(draft, lead);
        const how = deed.verb === 'have' ? 'with' : 'is';
        draft.bonds.push(...had.filter(other => other !== id).map(other => ({ how, id: other })));
      }
    }
    sights.push({ ids: [...by, ...had], told: textOf(deed.from, deed.to) });
  }

  /** "Is carried in by two waiters": what is spoken of doesn't do it. */
  function suffer(deed: Deed, scene: Scene) {
    const { by: whom } = scene;
    const doer = deed.leads.find(({ how }) => how === 'by');
    if (!doer && deedsOf(deed.verb)[0] === 'emotion')
      return be({ ...deed, qualities: [words[deed.to - 1]?.word ?? deed.verb] }, whom);
    within(() =>
      push(
        { ...deed, leads: deed.leads.filter(lead => lead !== doer) },
        { ...scene, by: doer ? who(doer.noun, whom, 'subject') : [], what: whom },
      ),
    );
    for (const { link, deed: other } of deed.asides)
      if (!UNREAL.test(link)) happen(other, { by: whom, isMeanwhile: true });
    if (deed.next) suffer(deed.next, { by: whom });
  }

  function push(deed: Deed, { by, what = [], where: places = [], isMeanwhile, isNot, phase, through }: Scene) {
    const subject = by.length ? by : what;
    const first = deed.what ? who(deed.what, subject, 'object') : [];
    const second = deed.second && who(deed.second, subject, 'object');
    const to = second ? [...first] : [];
    const where = [...places];
    for (const { how, noun } of deed.leads) {
      const ids = how === 'without' ? [] : who(noun, subject, 'place');
      if (how === 'to' && GIVING.has(deed.verb) && areAlive(named, ids)) to.push(...ids);
      else where.push(...ids.map(id => ({ how, id })));
    }
    events.push({
      verb: deed.verb,
      particle: deed.particle,
      by,
      what: [...what, ...(second ?? first)],
      to,
      where,
      how: [...deed.how, ...deed.qualities],
      says: deed.says,
      through,
      phase,
      isNot: Boolean(isNot) || isNobody(deed.what),
      isMeanwhile: Boolean(isMeanwhile) && events.length > 0,
      told: textOf(deed.from, deed.to),
    });
  }

  /** Somebody is named, and mostly that is all. */
  function see(noun: Noun) {
    const before = events.length;
    let ids: readonly number[] = [];
    within(() => {
      ids = who(noun, [], 'subject');
    });
    if (ids.length) lately = ids;
    const verb = crashOf(noun);
    if (verb) push({ ...NOTHING, from: noun.from, to: noun.to, verb, by: undefined }, { by: ids });
    if (events.length === before && ids.length) sights.push({ ids, told: textOf(noun.from, noun.to) });
  }

  for (const sentence of sentences) {
    words = sentence;
    people.next();
    for (const [i, piece] of piecesOf(sentence).entries())
      if ('noun' in piece) see(piece.noun);
      else if ('lead' in piece) see(piece.lead.noun);
      else if ('deed' in piece) {
        const { deed } = piece;
        const asked = askedFor(deed);
        if (asked) see(asked);
        else if (!ASKING.test(deed.verb) || deed.by)
          happen(deed, { by: deed.by ? [] : !i && FILMING.has(deed.verb) ? [camera()] : lately });
      }
  }
  return { named, events, sights };
}

const isBefore = (link: string) => / first$|^(?:after|when|whenever|because|since|once)$/.test(link);
const AFTER = /^(?:before|until|till|so|so that)$/;
const UNREAL = /^(?:as if|as though|if|like|without|than)$/;

const isState = ({ verb, qualities, what, leads, particle }: Deed) =>
  verb === 'be' ||
  (verb === 'have' && what !== undefined) ||
  (qualities.length > 0 && SEEMING.test(verb) && !what && !leads.length && !particle);

const NOTHING: Deed = { from: 0, to: 0, verb: '', form: 'do', qualities: [], leads: [], how: [], asides: [] };

/** "Spaceship crash": a spaceship crashes. */
function crashOf({ words, deeds }: Noun): string | undefined {
  const [first, last] = [words.at(-2), words.at(-1)];
  if (
    !first ||
    !last ||
    deeds.length ||
    kindOf(last) !== 'idea' ||
    !(isAlive(kindOf(first)) || kindOf(first) === 'thing')
  )
    return undefined;
  return (standingOf(last)?.alone ?? 0) > 0.4 ? last : undefined;
}

const ASKING = /^(?:see|show|want|like|watch|imagine|film|make|draw|need|please)$/;

/** "We see a man", "I want to see a castle", "show a hedgehog": whoever is looked at is what is told of. */
function askedFor(deed: Deed): Noun | undefined {
  const isOurs = deed.by ? /^(?:i|we|you)$/.test(deed.by.pronoun ?? '') : deed.form === 'do';
  if (!isOurs || deed.isNot) return undefined;
  if (deed.inner && !deed.what) return askedFor({ ...deed.inner, by: deed.by });
  const noun = deed.second ?? deed.what;
  if (!ASKING.test(deed.verb) || !noun) return undefined;
  const more = [
    ...deed.asides.filter(({ link }) => !link).map(aside => aside.deed),
    ...(deed.inner ? [deed.inner] : []),
  ];
  return {
    ...noun,
    leads: [...noun.leads, ...deed.leads],
    deeds: [...noun.deeds, ...more.map(one => ({ ...one, gap: 'by' as const }))],
  };
}

const set = (words: string) => new Set(words.split(' '));
const PHASES: Partial<Record<string, Event['phase']>> = {
  start: 'start',
  begin: 'start',
  stop: 'stop',
  quit: 'stop',
  finish: 'stop',
  try: 'try',
  want: 'try',
  attempt: 'try',
  hope: 'try',
  plan: 'try',
  need: 'try',
  dare: 'try',
  struggle: 'try',
};
const GOING_ON = set('keep continue seem use appear come go manage happen suppose');
const CAUSING = set(
  'let make help have see watch hear feel notice find catch ask tell teach order force allow want invite show get',
);
const SEEING = /^(?:see|watch|hear|feel)$/;
const SEEMING = /^(?:look|seem|become|get|turn|stay|feel|remain|go|smell|taste|sound|grow)$/;
const GIVING = set(
  'give hand pass show tell teach offer send bring throw say whisper read sing sell lend feed return slide toss explain write speak talk',
);
/** What a camera does, where nobody is named who would. */
const FILMING = set('push pull pan tilt zoom dolly track cut fade rack drift start');
