/*
 * Answers talk and deeds out of a written story's shelf and out of what its people know. Talk
 * tries the shelf first, then a kept secret, then something known but not yet told, then something
 * already told, and the first to yield text ends the search. A deed asks the shelf alone. The page
 * is shared and changed on the way: a lookup adds its steps, and whoever answers from their own
 * knowledge becomes `page.who`.
 */
import type { Lore, Page } from '../page';
import { isAkin } from '../reading';
import type { Person } from './people';
import type { Shelf } from './shelf';
import { topicsOf } from './telling';
import { inOwnWords, spoken } from './voice';

/** What people ask who know that something is kept from them. */
const prying =
  /\b(?:why|what(?:'s| is| are) (?:wrong|the matter|going on)|what happened|what(?:'s| is| are) you (?:hiding|not telling)|truth|hiding|hide|secrets?|l(?:ying|ie|iar)|who (?:did|killed|was)|really|honest)\b/;

/** What the people of a written story have to say from its codex, and what they would rather not say. */
export function loreOf(shelf: Shelf, people: readonly Person[]): Lore {
  const others = people.map(({ name }) => name);

  const isSecret = (text: string) => people.some(({ secrets }) => secrets.some(({ told }) => told === text));

  const read = (page: Page, about = page.reading.question ?? page.reading.text): string[] | undefined => {
    const found = about ? shelf.touchedBy(about, page.reading.isQuestion) : undefined;
    // Steps are added even where nothing is told, so they stay on the page while the other answers
    // are tried.
    if (found) page.steps.push(...found.steps);
    return found?.told.length ? found.told : undefined;
  };

  /** Whoever keeps something evades once, then speaks, unless there is something that has to be shown to them first. */
  const pried = (page: Page): string | undefined => {
    const asked = page.reading.question ?? page.reading.text;
    const about = topicsOf(asked, others);
    // Whoever is only asked to do something keeps nothing from anybody.
    if (/^(?:can|could|will|would) you\b/.test(asked)) return undefined;
    const isPrying = prying.test(asked);
    const touched = ({ about: kept }: { about: string }) => {
      const topics = topicsOf(kept, others);
      return about.some(word => topics.some(topic => isAkin(topic, word)));
    };
    // Somebody called by name answers alone; otherwise `page.who` comes before the rest. Roles
    // without a written person drop out, and the Set below keeps one who is listed twice from
    // being asked twice.
    const keepers = (page.called ? [page.called] : [page.who, ...page.here]).flatMap(
      role => people.find(({ name }) => name === role.name) ?? [],
    );
    for (const { role, secrets, unlockedBy } of new Set(keepers)) {
      // Prying opens whatever is still untold, while any other wording opens just the secrets that
      // share a topic with it.
      const open = secrets.filter(one => !page.isTold(one.told) && (isPrying || touched(one)));
      if (!open.length) continue;
      const evasion = page
        .knownBy(role)
        .find(([, text]) => secrets.some(one => one.evaded === text) && !page.isTold(text));
      // The evasion has been spent here. As long as it still stands among what the role knows, a
      // secret with `unlockedBy` stays shut and the next keeper is tried.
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
    // Both sides of a secret are left out, or an ordinary question would get past the evasion.
    const secret = new Set(people.flatMap(({ secrets }) => secrets.flatMap(({ told, evaded }) => [told, evaded])));
    // Half of the topics have to be met: two of three will do, one of three will not. The sort is
    // stable, so on a tie `page.who` speaks before the others.
    const [best] = [page.who, ...page.here.filter(role => role !== page.who)]
      .flatMap(role =>
        Object.entries(role.knows).map(([keys, text]) => {
          const topics = keys.split('|');
          return { role, text, hits: about.filter(word => topics.some(topic => isAkin(topic, word))).length };
        }),
      )
      .filter(({ hits, text }) => hits > 0 && hits >= about.length / 2 && !secret.has(text) && !page.isTold(text))
      .sort((a, b) => b.hits - a.hits);
    if (best) page.who = best.role;
    return best?.text;
  };

  /** Whoever has told it already says it once more, or only that it is so. */
  const repeated = (page: Page): string | undefined => {
    const asked = page.reading.question ?? page.reading.text;
    const about = topicsOf(asked, others);
    if (!page.reading.isQuestion) return undefined;
    const [known] = (page.called ? [page.called] : [page.who, ...page.here]).flatMap(role =>
      Object.entries(role.knows)
        .filter(([keys, text]) => {
          const hits = about.filter(word => keys.split('|').some(topic => isAkin(topic, word))).length;
          // Where no topic is met, a prying question still brings back a secret that has been
          // told.
          return page.isTold(text) && (hits > 0 ? hits >= about.length / 2 : prying.test(asked) && isSecret(text));
        })
        .map(([, text]) => ({ role, text })),
    );
    if (!known) return undefined;
    page.who = known.role;
    if (/^(?:do|does|did|is|are|was|were|have|has|can)\b/.test(asked) && !/\b(?:not|never|no)\b|n’t\b/.test(known.text))
      return '“Yes,” says {who}. “I told you.”';
    // “It burned,” says Ann. “Ask him.” gives "It burned" and "Ask him."; a text of another shape
    // leaves `said` empty and gets the short reply.
    const [, said = '', more = ''] = /^“([^”]+?)[,.!?]?” says [^.]+\.(?: “([^”]+)”)?/.exec(known.text) ?? [];
    if (!said || page.memory.newest.includes(said)) return '“I’ve told you,” says {who}.';
    // In the same words it would be the scene itself once more.
    return `“As I said. ${said}.${more && ` ${more}`}” {Who} does not look at you.`;
  };

  return {
    toTalk(page) {
      const told = read(page);
      if (!told) return pried(page) ?? recalled(page) ?? repeated(page);
      const person = people.find(({ name }) => name === page.who.name);
      const own = person && told.map(text => inOwnWords(text, person.meant, person.voice, others));
      // One sentence that cannot be put in their own words sends the whole answer back as it was
      // told, so that none goes missing.
      if (page.who.isSilent || !person || !own?.every(Boolean)) return told.join(' ');
      return spoken(own.join(' '), person.short);
    },
    toDeed(page) {
      const { clause, noun, slots } = page.reading;
      const things = [clause?.object, clause?.place, clause?.to].flatMap(one =>
        one && !one.isSomebody ? one.told : [],
      );
      // With nothing named this passes an empty string, not undefined, so `read` looks nothing up
      // instead of falling back to the page's text.
      return read(page, [...things, noun, slots.thing].filter(Boolean).join(' '))?.join(' ');
    },
  };
}
