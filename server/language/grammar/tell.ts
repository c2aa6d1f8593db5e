import { AUXILIARY } from './deeds';
import { type Draft, peopleOf, sexOf } from './people';
import { piecesOf } from './sentence';
import type { Bond, Event, Kind, Sight, Told } from './told';
import type { Deed, Lead, Noun } from './tree';
import { isAlive, kindOf } from './what';
import type { Word } from './words';

/** What is known of a deed before it is told: who does it, and how it came to that. */
interface Scene {
  by: readonly number[];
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
  /** "A girl holding a lantern walks": she walks, and meanwhile holds it. */
  let later: (() => void)[] = [];

  const textOf = (from: number, to: number) => {
    const [first, last] = [words[from], words[Math.max(from, to - 1)]];
    return first && last ? text.slice(first.from, last.to).replace(/\s+/g, ' ') : '';
  };

  /** Who is named, and whether that is nobody. */
  function who(noun: Noun, subject: readonly number[], isSubject = false): readonly number[] {
    const ids = [...new Set([...oneOf(noun, subject), ...(noun.and ? who(noun.and, subject) : [])])];
    people.mention(ids, isSubject);
    return ids;
  }

  function oneOf(noun: Noun, subject: readonly number[]): readonly number[] {
    const { pronoun } = noun;
    if (pronoun) return whoIs(pronoun, noun, subject);
    const of = noun.leads[0]?.how === 'of' ? noun.leads[0].noun : undefined;
    const word = noun.words.at(-1) ?? '';
    if (of && COUNTING.has(word)) {
      const count = word === 'pair' || word === 'couple' ? 2 : 'many';
      return oneOf(
        {
          ...of,
          from: noun.from,
          count,
          isMany: true,
          leads: [...of.leads, ...noun.leads.slice(1)],
          deeds: [...of.deeds, ...noun.deeds],
          qualities: [...of.qualities, ...noun.qualities],
        },
        subject,
      );
    }
    const isCounted =
      /^(?:one|\d+|[a-z]+)$/.test(word) &&
      noun.count !== undefined &&
      noun.words.length === 1 &&
      kindOf(word) !== 'thing' &&
      NUMBER.test(word);
    if (isCounted || OTHERS.test(word)) return [oneAmong(noun, of, subject)];
    if (of && FILMED.has(word)) {
      const ids = who(
        { ...of, deeds: [...of.deeds, ...noun.deeds], leads: [...of.leads, ...noun.leads.slice(1)] },
        subject,
      );
      added({ ...noun, leads: [], deeds: [] }, undefined);
      return ids;
    }
    const whose = noun.whose
      ? who(noun.whose, subject)[0]
      : noun.possessive && !/^(?:my|our|your|whose)$/.test(noun.possessive)
        ? people.meant(noun.possessive, subject)[0]
        : undefined;
    const known = people.again(noun, whose);
    const id = known ?? added(noun, whose);
    const draft = named[id]!;
    if (known !== undefined) draft.qualities.push(...noun.qualities.filter(one => !draft.qualities.includes(one)));
    if (noun.also) {
      const { also } = noun;
      draft.qualities.push(...also.qualities);
      if (also.words.length)
        [draft.noun, draft.name, draft.sex] = [also.words.at(-1)!, also.words.join(' '), draft.sex ?? sexOf(also)];
      for (const lead of also.leads) bind(draft, lead);
    }
    for (const lead of noun.leads) bind(draft, lead);
    for (const deed of noun.deeds) later.push(() => happenTo(deed, id));
    return [id];
  }

  function bind(draft: Draft, { how, noun }: Lead) {
    const ids = who(noun, [draft.id]);
    if (how === 'of' && !draft.of && ids[0] !== undefined && !isMatter(noun)) draft.of = ids[0];
    draft.bonds.push(...ids.filter(id => id !== draft.id).map(id => ({ how, id })));
  }

  function happenTo(deed: Deed, id: number) {
    if (deed.gap === 'by') {
      happen(deed, { by: [id], isMeanwhile: deed.form === 'doing' });
      return;
    }
    if (deed.gap === 'where') {
      happen(deed, { by: [] }, [{ how: 'in', id }]);
      return;
    }
    if (deed.by) {
      happen(deed, { by: [] }, [], [id]);
      return;
    }
    suffer(deed, [id], { by: [], isMeanwhile: true });
  }

  function added(
    { words: parts, qualities, called, count, isMany, from, to, deeds, article }: Noun,
    of: number | undefined,
  ): number {
    const noun = parts.at(-1) ?? '';
    const kind =
      called && !parts.length
        ? 'person'
        : kindOf(parts.length > 1 && kindOf(parts.join(' ')) !== 'thing' ? parts.join(' ') : noun);
    const sex = sexOf({ words: parts, called } as Noun);
    return people.add({
      kind: kind === 'idea' && called ? 'person' : kind,
      noun: noun || (sex === 'she' ? 'woman' : sex === 'he' ? 'man' : 'person'),
      name: parts.join(' ') || called || '',
      told: textOf(from, deeds[0] ? Math.max(from + 1, deeds[0].from) : to),
      qualities: qualities.filter(one => !/^(?:own|same|other)$/.test(one)),
      count: count ?? (isMany || article === 'every' ? 'many' : 1),
      sex,
      called,
      of,
      bonds: [],
    });
  }

  /** "One of them", "the other", "a second one" */
  function oneAmong(noun: Noun, of: Noun | undefined, subject: readonly number[]): number {
    const group = of ? who(of, subject) : people.several();
    const first = named[group[0] ?? -1];
    const isMany = noun.isMany;
    return people.add({
      kind: first?.kind ?? 'thing',
      noun: first?.noun ?? 'thing',
      name: first?.name ?? 'thing',
      told: textOf(noun.from, noun.to),
      qualities: noun.qualities.filter(one => one !== 'other'),
      count: noun.count ?? (isMany ? 'many' : 1),
      sex: first?.sex,
      of: group[0],
      bonds: [],
    });
  }

  function whoIs(pronoun: string, noun: Noun, subject: readonly number[]): readonly number[] {
    if (/^(?:nobody|no one|nothing|none)$/.test(pronoun)) return [];
    const anybody = SOMEBODY[pronoun];
    if (anybody) {
      const [word, count] = anybody;
      const id = people.add({
        kind: word as Kind,
        noun: word,
        name: pronoun,
        told: textOf(noun.from, noun.deeds[0]?.from ?? noun.to),
        qualities: [],
        count,
        bonds: [],
      });
      for (const lead of noun.leads) bind(named[id]!, lead);
      for (const deed of noun.deeds) later.push(() => happenTo(deed, id));
      return [id];
    }
    if (/^(?:i|me|myself|mine|we|us|you|ourselves|yourself)$/.test(pronoun)) {
      const name = /^(?:i|me|myself|mine)$/.test(pronoun) ? 'I' : 'we';
      const known = named.find(one => one.name === name);
      return [
        known?.id ??
          people.add({
            kind: 'person',
            noun: 'person',
            name,
            told: pronoun,
            qualities: [],
            count: name === 'I' ? 1 : 'many',
            bonds: [],
          }),
      ];
    }
    const found = people.meant(pronoun, subject);
    const among = noun.leads[0]?.how === 'of' ? who(noun.leads[0].noun, subject) : found;
    if (among.length || pronoun === 'it') return among;
    return [
      people.add({
        kind: 'person',
        noun: /^(?:she|her)$/.test(pronoun) ? 'woman' : /^(?:he|him)$/.test(pronoun) ? 'man' : 'person',
        name: pronoun,
        told: pronoun,
        qualities: [],
        count: /^the[ym]$/.test(pronoun) ? 'many' : 1,
        sex: /^(?:she|her)$/.test(pronoun) ? 'she' : /^(?:he|him)$/.test(pronoun) ? 'he' : undefined,
        bonds: [],
      }),
    ];
  }

  /** Tells what happens in a deed, and all that is told with it. */
  function happen(deed: Deed, scene: Scene, where: readonly Bond[] = [], what: readonly number[] = []) {
    const waiting = later;
    later = [];
    const by = deed.by ? who(deed.by, [], true) : scene.by;
    const isNot = scene.isNot || deed.isNot || isNobody(deed.by);
    for (const aside of deed.asides) if (isBefore(aside.link)) happen(aside.deed, { by });
    act(deed, { ...scene, by, isNot }, where, what);
    if (by.length) lately = by;
    const own = later;
    later = waiting;
    for (const tellIt of own) tellIt();
    for (const { link, deed: other } of deed.asides)
      if (!isBefore(link) && !UNREAL.test(link))
        happen(other, { by, isMeanwhile: !/^(?:before|until|till|so|so that|then)$/.test(link) });
    if (deed.next) happen(deed.next, { by, isNot: isNobody(deed.by) });
  }

  function act(deed: Deed, scene: Scene, where: readonly Bond[], what: readonly number[]): void {
    const { verb, inner } = deed;
    const { by } = scene;
    if (inner) {
      const handed: Deed = {
        ...inner,
        from: Math.min(deed.from, inner.from),
        leads: [...inner.leads, ...deed.leads],
        how: [...deed.how, ...inner.how],
        qualities: [...inner.qualities, ...deed.qualities],
      };
      const isNot = scene.isNot || deed.isNot;
      if ((verb === 'be' || verb === 'get') && inner.form === 'done') {
        suffer(handed, by, { ...scene, isNot });
        return;
      }
      const phase = PHASES[verb];
      if ((AUXILIARY.has(verb) || phase || GOING_ON.has(verb)) && !deed.what) {
        happen({ ...handed, by: undefined }, { ...scene, isNot, phase: phase || scene.phase }, where, what);
        return;
      }
      if (deed.what && CAUSING.has(verb)) {
        const whom = who(deed.what, by);
        happen(handed, { ...scene, by: whom, isNot, through: { verb, by } }, where);
        return;
      }
      tellOf({ ...deed, inner: undefined }, scene, where, what);
      happen(inner, { by, phase: 'try' });
      return;
    }
    if (verb === 'be' || (deed.qualities.length && SEEMING.test(verb) && !deed.what)) {
      for (const id of by) {
        const draft = named[id]!;
        draft.qualities.push(
          ...deed.qualities.filter(one => !draft.qualities.includes(one)).map(one => (deed.isNot ? `not ${one}` : one)),
        );
        for (const lead of deed.leads) bind(draft, lead);
        if (deed.what)
          draft.bonds.push(
            ...who(deed.what, by)
              .filter(other => other !== id)
              .map(other => ({ how: 'is', id: other })),
          );
      }
      if (verb === 'be' || !deed.leads.length) {
        sights.push({ ids: by, told: textOf(deed.from, deed.to) });
        return;
      }
    }
    if (verb === 'have' && deed.what && by.length) {
      const had = who(deed.what, by);
      for (const id of by) named[id]!.bonds.push(...had.map(other => ({ how: 'with', id: other })));
      sights.push({ ids: [...by, ...had], told: textOf(deed.from, deed.to) });
      return;
    }
    tellOf(deed, scene, where, what);
  }

  /** "Is carried in by two waiters" */
  function suffer(deed: Deed, whom: readonly number[], scene: Scene) {
    const doer = deed.leads.find(({ how }) => how === 'by');
    const by = doer ? who(doer.noun, whom) : [];
    const leads = deed.leads.filter(lead => lead !== doer);
    tellOf({ ...deed, leads }, { ...scene, by }, [], whom);
    for (const { link, deed: other } of deed.asides)
      if (!UNREAL.test(link)) happen(other, { by: whom, isMeanwhile: true });
    if (deed.next) suffer(deed.next, whom, scene);
  }

  function tellOf(
    deed: Deed,
    { by, isMeanwhile = false, isNot = false, phase, through }: Scene,
    places: readonly Bond[],
    whats: readonly number[],
  ) {
    const subject = by.length ? by : whats;
    const first = deed.what ? who(deed.what, subject) : [];
    const second = deed.second ? who(deed.second, subject) : undefined;
    const to: number[] = second ? [...first] : [];
    const where: Bond[] = [...places];
    for (const { how, noun } of deed.leads) {
      const ids = who(noun, subject);
      if (how === 'to' && GIVING.has(deed.verb) && ids.some(id => isAlive(named[id]!.kind))) to.push(...ids);
      else where.push(...ids.map(id => ({ how, id })));
    }
    events.push({
      verb: deed.verb,
      particle: deed.particle,
      by,
      what: [...whats, ...(second ?? first)],
      to,
      where,
      how: [...deed.how, ...deed.qualities],
      says: deed.says,
      through,
      phase,
      isNot: isNot || isNobody(deed.what),
      isMeanwhile: isMeanwhile && events.length > 0,
      told: textOf(deed.from, deed.to),
    });
  }

  for (const sentence of sentences) {
    words = sentence;
    people.next();
    for (const piece of piecesOf(sentence)) {
      later = [];
      if ('deed' in piece) {
        const asked = askedFor(piece.deed);
        if (asked) see(asked);
        else happen(piece.deed, { by: piece.deed.by ? [] : lately });
      } else if ('noun' in piece) see(piece.noun);
      else if ('lead' in piece)
        sights.push({ ids: who(piece.lead.noun, []), told: textOf(piece.lead.noun.from - 1, piece.lead.noun.to) });
      for (const tellIt of later) tellIt();
    }
  }
  return { named, events, sights };

  function see(noun: Noun) {
    const before = events.length;
    const ids = who(noun, [], true);
    const own = later;
    later = [];
    if (ids.length) lately = ids;
    for (const tellIt of own) tellIt();
    if (events.length === before) sights.push({ ids, told: textOf(noun.from, noun.to) });
  }
}

const isNobody = (noun: Noun | undefined) =>
  noun !== undefined && (noun.article === 'no' || /^(?:nobody|no one|nothing|none|neither)$/.test(noun.pronoun ?? ''));
const isBefore = (link: string) => / first$|^(?:after|when|whenever|because|since)$/.test(link);
const UNREAL = /^(?:as if|as though|if|like)$/;
const isMatter = (noun: Noun) => !noun.article && !noun.possessive && !noun.whose && !noun.called && !noun.pronoun;

/** "We see a man", "I want to see a castle", "show a hedgehog": whoever is looked at is what is told of. */
function askedFor(deed: Deed): Noun | undefined {
  const isOurs = !deed.by ? deed.form === 'do' : /^(?:i|we|you)$/.test(deed.by.pronoun ?? '');
  if (!isOurs || deed.isNot) return undefined;
  if (deed.inner && !deed.what) return askedFor({ ...deed.inner, by: deed.by });
  if (!/^(?:see|show|want|like|watch|imagine|film|make|draw|need)$/.test(deed.verb) || !(deed.second ?? deed.what))
    return undefined;
  const noun = (deed.second ?? deed.what)!;
  return {
    ...noun,
    leads: [...noun.leads, ...deed.leads],
    deeds: [
      ...noun.deeds,
      ...deed.asides.filter(({ link }) => !link).map(({ deed }) => ({ ...deed, gap: 'by' as const })),
      ...(deed.inner ? [{ ...deed.inner, gap: 'by' as const }] : []),
    ],
  };
}

const set = (words: string) => new Set(words.split(' '));
const COUNTING = set(
  'hundred thousand million dozen hundreds thousands dozens lot pair couple group bunch crowd swarm flock herd pack number handful row',
);
const NUMBER = /^(?:\d+|one|two|three|four|five|six|seven|eight|nine|ten|eleven|twelve)$/;
const OTHERS = /^(?:one|other|others|second|third|last|first|eldest|youngest|smallest|biggest|oldest|next)$/;
const FILMED = set('shot close-up closeup view angle footage picture video film scene clip animation');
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
const GOING_ON = set('keep continue seem use appear come go manage happen');
const CAUSING = set(
  'let make help have see watch hear feel notice find catch ask tell teach order force allow want invite show get',
);
const SEEMING = /^(?:look|seem|become|get|turn|stay|feel|remain|go|smell|taste|sound|grow)$/;
const GIVING = set(
  'give hand pass show tell teach offer send bring throw say whisper read sing sell lend feed return slide toss explain write speak talk',
);
const SOMEBODY: Partial<Record<string, [string, number | 'many']>> = {
  someone: ['person', 1],
  somebody: ['person', 1],
  anyone: ['person', 1],
  anybody: ['person', 1],
  another: ['person', 1],
  everyone: ['person', 'many'],
  everybody: ['person', 'many'],
  something: ['thing', 1],
  anything: ['thing', 1],
  everything: ['thing', 'many'],
};
