import { literally } from '@/helpers/text/literally';
import type { CodexPage } from '../codex';
import { calledName } from '../names';
import type { Lore, Page } from '../page';
import { isAkin, wordsOf } from '../reading';
import { Game } from '../remote/game';
import type { Turn } from '../turn';
import type { Person } from './people';
import { statementsOf } from './statements';
import { topicsOf } from './telling';
import { inOwnWords, spoken } from './voice';

/** As much of an entry is told at once. */
const TOLD_AT_ONCE = 2;

/** "Read when the player asks about": says when, and not what. */
const occasion =
  /\b(?:read|use|check|open)?\s*(?:this )?(?:when|whenever|if) (?:the )?(?:player|user|\{\{user\}\}|party|story|somebody|someone|anybody|anyone|they|you)\b(?: \p{L}+s?(?: about| to| or|,)?)?/giu;

const asking = /\b(?:asks?|explores?|wants?|mentions?|talks?|visits?|goes|read|story|people|player)\b/gi;
const topicsIn = ({ title, description }: CodexPage) => ({
  title: topicsOf(title),
  about: topicsOf(description.replace(occasion, ' ').replace(asking, ' ')),
});

/** What people ask who know that something is kept from them. */
const prying =
  /\b(?:why|what(?:'s| is| are) (?:wrong|the matter|going on)|what happened|what(?:'s| is| are) you (?:hiding|not telling)|truth|hiding|hide|secrets?|l(?:ying|ie|iar)|who (?:did|killed|was)|really|honest)\b/;

/** How surely some words touch an entry: by its title, or by what its author says it is about. */
function touches(page: CodexPage, said: string, words: ReadonlySet<string>): number {
  const title = page.title.toLowerCase().replaceAll('’', "'").replace(/^the /, '');
  if (new RegExp(`(?<!\\p{L})${literally(title)}(?!\\p{L})`, 'u').test(said)) return 3;
  const has = (topic: string) => [...words].some(word => isAkin(word, topic));
  const { title: named, about } = topicsIn(page);
  const share = named.filter(has).length / Math.max(1, named.length);
  // "The lighthouse lamp" is about the lamp; "Thomas Reed" answers to either name.
  const isHead = /^(?:\p{Lu}\p{Ll}+ ?){2,}$/u.test(page.title) || (named.length > 0 && has(named.at(-1)!));
  return share >= 0.5 && isHead ? 1 + share : about.some(has) ? 1 : 0;
}

/** The codex of a written story, and what its people would rather not say. */
export function loreOf(turn: Turn, people: readonly Person[]): Lore {
  const game = new Game(turn);
  const read = new Set<string>();
  const others = people.map(({ name }) => name);

  const find = (page: Page): CodexPage | undefined => {
    const said = ` ${(page.reading.question ?? page.reading.text).replaceAll('’', "'")} `;
    const words = new Set([...wordsOf(said)]);
    return (turn.codex ?? [])
      .filter(({ writable }) => !writable)
      .map(one => ({ one, worth: touches(one, said, words) }))
      .filter(
        ({ one, worth }) =>
          worth > 0 && !(one.readOnce && one.isRead) && (one.hidden || !isToldWhole(page, one) || !one.isRead),
      )
      .sort((a, b) => b.worth - a.worth)[0]?.one;
  };

  /** What this reply has told already. */
  const told = new Set<string>();
  const rest = (page: Page, { content, hidden }: CodexPage) =>
    hidden
      ? []
      : statementsOf(content).filter(
          ({ text }) => !told.has(text) && !page.memory.mentioned(text.replace(/[.]$/, '').slice(0, 50)),
        );
  const isToldWhole = (page: Page, one: CodexPage) => !rest(page, one).length;

  /** Opens an entry where the player sees it, if the story may read. */
  const open = (page: Page, one: CodexPage) => {
    if (one.isRead || read.has(one.slug) || !page.can('read_codex')) return;
    read.add(one.slug);
    const { call, fields } = game.play(page.id(), 'read_codex', JSON.stringify({ slugs: [one.slug] }));
    page.call(call);
    if (fields) page.steps.push({ fields });
  };

  const sentences = (page: Page) => {
    const one = find(page);
    if (!one) return undefined;
    const next = rest(page, one)
      .slice(0, TOLD_AT_ONCE)
      .map(({ text }) => text);
    open(page, one);
    for (const text of next) told.add(text);
    return next.length ? next : undefined;
  };

  /** Whoever keeps something evades once, then speaks, unless there is something that has to be shown to them first. */
  const pried = (page: Page): string | undefined => {
    const asked = page.reading.question ?? page.reading.text;
    const about = topicsOf(asked, others);
    const isPrying = prying.test(asked);
    const touched = ({ about: kept }: { about: string }) => {
      const topics = topicsOf(kept, others);
      return about.some(word => topics.some(topic => isAkin(topic, word)));
    };
    const keepers = [page.who, ...page.here].flatMap(role => people.find(({ name }) => name === role.name) ?? []);
    for (const { role, secrets, unlockedBy } of new Set(keepers)) {
      const open = secrets.filter(one => !page.isTold(one.told) && (isPrying || touched(one)));
      if (!open.length) continue;
      const evasion = page
        .knownBy(role)
        .find(([, text]) => secrets.some(one => one.evaded === text) && !page.isTold(text));
      if (
        !evasion &&
        unlockedBy.length &&
        page.knownBy(role).some(([, text]) => secrets.some(one => one.evaded === text))
      )
        continue;
      page.who = role;
      return evasion?.[1] ?? open[0]!.told;
    }
    return undefined;
  };

  /** Somebody who knows at least something of what was asked says that. */
  const recalled = (page: Page): string | undefined => {
    if (!page.reading.isQuestion) return undefined;
    const about = topicsOf(page.reading.question ?? page.reading.text, others);
    const secret = new Set(people.flatMap(({ secrets }) => secrets.flatMap(({ told, evaded }) => [told, evaded])));
    const [best] = [page.who, ...page.here.filter(role => role !== page.who)]
      .flatMap(role =>
        Object.entries(role.knows).map(([keys, text]) => {
          const topics = keys.split('|');
          return { role, text, hits: about.filter(word => topics.some(topic => isAkin(topic, word))).length };
        }),
      )
      .filter(({ hits, text }) => hits > 0 && !secret.has(text) && !page.isTold(text))
      .sort((a, b) => b.hits - a.hits);
    if (best) page.who = best.role;
    return best?.text;
  };

  /** Whoever has told it already says so, and knows it still. */
  const repeated = (page: Page): string | undefined => {
    const asked = page.reading.question ?? page.reading.text;
    const about = topicsOf(asked, others);
    const teller = people.find(
      ({ role, secrets }) =>
        page.here.includes(role) &&
        secrets.some(
          ({ about: kept, told }) =>
            page.isTold(told) &&
            (prying.test(asked) || topicsOf(kept, others).some(topic => about.some(word => isAkin(topic, word)))),
        ),
    );
    if (!teller || !page.reading.isQuestion) return undefined;
    page.who = teller.role;
    return page.fresh([
      '“You know that now,” says {who}.',
      '“I’ve told you,” says {who}. “It’s no easier the second time.”',
    ]);
  };

  return {
    toTalk(page) {
      const told = sentences(page);
      if (!told) return pried(page) ?? recalled(page) ?? repeated(page);
      const person = people.find(({ name }) => name === page.who.name);
      const own = person && told.map(text => inOwnWords(text, person.meant, person.voice, others));
      if (page.who.isSilent || !person || !own?.every(Boolean)) return told.join(' ');
      return spoken(own.join(' '), calledName(page.who));
    },
    toDeed: page => sentences(page)?.join(' '),
  };
}
