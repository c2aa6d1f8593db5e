import { literally } from '@/helpers/text/literally';
import type { Role } from '../../world/story';
import type { Page } from '../page';
import { isAkin, meaningIn } from '../reading';
import { type Known, saidBy, soughtBy, withVerdict } from './asked';
import { dealingsOf, keptBy } from './earned';
import { type Fact, Facts, type Found } from './facts';
import type { Person } from './people';
import type { Shelf } from './shelf';
import { asSentence } from './statements';
import { inOwnWords, spoken } from './voice';

/** As much of a question has to stand in an answer to it. */
const ENOUGH = 0.5;
/** And as much of a remark in what somebody has to say to it. */
const FITTING = 0.6;
/** As much in what somebody keeps, for them to feel caught. */
const TOUCHED = 0.34;
/** Who can only say something near it says so. */
const NEARLY = 0.38;

interface Told extends Known {
  facts: Facts;
}

const unsure = ['“I couldn’t tell you,” says {who}.', '“I don’t know that,” says {who}.', '“I can’t say,” says {who}.'];

/** Answers what people are asked, from all that an author has written. */
export function createReplies({ facts, people, strangers }: Told, shelf: Shelf) {
  const others = people.map(({ name }) => name);
  const personOf = (role: Role) => people.find(({ name }) => name === role.name);
  const kept = new Map<Person, Facts>();
  /** What somebody keeps, to be found by whoever asks for it: the block says which of it. */
  const keptOf = (person: Person) => {
    const known =
      kept.get(person) ?? new Facts(person.secrets.map(({ about }, i): Fact => ({ text: about, block: `${i}` })));
    kept.set(person, known);
    return known;
  };

  /** A line that its author has given somebody for just this question. */
  const rehearsed = ({ lines }: Person, asked: string, isTold: (text: string) => boolean) => {
    const words = [...meaningIn(asked).words];
    return lines.find(({ to = '', told }) => {
      const known = [...meaningIn(to).words];
      const shared = words.filter(word => known.some(other => isAkin(word, other))).length;
      return to !== '' && shared > 0 && shared >= Math.max(words.length, known.length) * 0.7 && !isTold(told);
    })?.told;
  };

  const tell = (person: Person | undefined, found: Found, asked: string): string | undefined => {
    if (!person) return found.facts.map(({ text }) => text).join(' ');
    const said = saidBy(person, found.facts, others) ?? saidBy(person, found.facts.slice(-1), others);
    return said && withVerdict(said, asked, found);
  };

  /** "Who is Tomas?", "Who are you?": what stands first on somebody’s page. */
  const introduced = (page: Page, speakers: readonly Person[]): string | undefined => {
    const [, who = ''] = /^(?:and |so |but )?who(?:'s| is| are| was) (you|(?:the )?\p{L}+(?: \p{L}+)?)$/u.exec(page.part?.text ?? '') ?? [];
    const meant =
      who === 'you' ? speakers[0] : people.find(({ name }) => name.toLowerCase().split(' ').some(part => part.length > 2 && who.split(' ').includes(part)));
    const summary = meant?.role.summary.replace(/\s+/g, ' ');
    if (!meant || !summary) return undefined;
    const bare = summary.replace(/^\d+[.,] /, '');
    const told = /^\p{Lu}\p{L}+[’']s /u.test(bare) ? `${meant.short} is ${bare}` : asSentence(meant.short, bare);
    if (who === 'you') {
      const own = inOwnWords(told, meant.meant, meant.voice, others);
      return own && spoken(`${meant.name}. ${own}`, meant.short);
    }
    const teller = speakers.find(one => one !== meant);
    return teller && spoken(told.replace(new RegExp(`${literally(teller.short)}[’']s\\b`, 'gu'), () => 'my'), teller.short);
  };

  return (page: Page): string | undefined => {
    const { part, reading } = page;
    const text = part?.text ?? reading.text;
    const isAsked = (part?.isQuestion ?? reading.isQuestion) || /^(?:i )?ask\b|^tell me\b/.test(text);
    // What is done is told elsewhere, and so are thanks and greetings.
    if (/^(?:i )?(?:say|shout|call|wave|nod) (?:hello|hi|good|goodbye|bye|back)\b/.test(text)) return undefined;
    if (!isAsked && (reading.deed !== undefined || (reading.talk !== undefined && reading.talk !== 'speech'))) return undefined;
    const asked = [page.called ?? page.who, ...(page.called ? [] : page.here)].filter(
      (role, i, all) => !role.isSilent && all.indexOf(role) === i,
    );
    const speakers = asked.flatMap(role => personOf(role) ?? []);
    // Whoever has no words answers in none.
    if (page.called?.isSilent) return undefined;
    const says = (person: Person, line: string | undefined) => {
      if (line) page.who = page.here.find(({ name }) => name === person.name) ?? page.who;
      return line;
    };
    const [first] = speakers;
    const own = first && rehearsed(first, text, page.isTold);
    if (own) return says(first, own);
    const who = isAsked ? introduced(page, speakers) : undefined;
    if (who && !page.isTold(who)) return who;
    const sought = soughtBy(page, { people, strangers }, facts);
    if (!sought.words.size) return undefined;
    const isOpen = (fact: Fact) =>
      !page.hasWritten(fact.text) &&
      (!fact.slug || shelf.has(fact.slug)) &&
      !(speakers.length && /[“”]|^You notice\b/.test(fact.text)) &&
      (isAsked || (!page.isTold(fact.text.replace(/\.$/, '')) && !/^(?:But|And|So|Or)\b/.test(fact.text)));
    const found = facts.find({ ...sought, isOpen });
    const dealings = dealingsOf(page.turn);
    // Whoever only tells something asks nobody for what they keep.
    const keepers = isAsked || sought.isOfThem ? speakers : [];
    for (const person of sought.isOfThem || page.called ? keepers.slice(0, 1) : keepers) {
      const secret = keptOf(person).find({ ...sought, fits: undefined, isWhy: false });
      const one = secret && person.secrets[Number(secret.facts[0]!.block)];
      if (!one || secret.share < TOUCHED) continue;
      // Whoever has just told it only says so.
      if (/^(?:is|are|was|were|do|does|did|has|have|had)\b/.test(sought.asked) && (page.hasWritten(one.told) || page.follows === one.told))
        return says(person, `“Yes,” says ${person.short}.`);
      if (secret.share <= (found?.share ?? 0)) continue;
      const line = keptBy(person, dealings, page.isTold, others)[Number(secret.facts[0]!.block)]?.line;
      if (line) return says(person, line);
    }
    if (!found || found.share < (isAsked ? NEARLY : FITTING)) return undefined;
    for (const person of speakers.length ? speakers : [undefined]) {
      const told = tell(person, found, sought.asked);
      if (!told) continue;
      for (const { slug } of found.facts) if (slug) page.steps.push(...shelf.open(slug));
      if (!person) return told;
      if (found.share >= ENOUGH || sought.fits) return says(person, told);
      const lead = unsure.find(line => !page.isTold(line))?.replace('{who}', () => person.short);
      return lead && says(person, `${lead} ${told.replace(/^“(.+?),?” says [^.“]+\./, '“$1.”')}`);
    }
    return undefined;
  };
}
