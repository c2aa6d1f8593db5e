import { literally } from '@/helpers/text/literally';
import type { CodexPage } from '../codex';
import type { Step } from '../page';
import { isAkin, wordsOf } from '../reading';
import { Game } from '../remote/game';
import { type Turn, textOf } from '../turn';
import { statementsOf } from './statements';
import { topicsOf } from './telling';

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

/** How surely some words touch an entry: by its title, or by what its author says it is about. */
function touches(page: CodexPage, said: string, words: ReadonlySet<string>): number {
  if (isNamedIn(page, said)) return 3;
  const has = (topic: string) => [...words].some(word => isAkin(word, topic));
  const { title: named, about } = topicsIn(page);
  const share = named.filter(has).length / Math.max(1, named.length);
  // "The lighthouse lamp" is about the lamp; "Thomas Reed" answers to either name.
  const isHead = /^(?:\p{Lu}\p{Ll}+ ?){2,}$/u.test(page.title) || (named.length > 0 && has(named.at(-1)!));
  return share >= 0.5 && isHead ? 1 + share : about.some(has) ? 1 : 0;
}

/** The codex of a written story while one reply is told: what is read in it is read where the player sees it. */
export class Shelf {
  private readonly game: Game;
  private readonly pages: readonly CodexPage[];
  private readonly before: string;
  private readonly read = new Set<string>();
  /** What this reply has told already. */
  private readonly told = new Set<string>();

  constructor(private readonly turn: Turn) {
    this.game = new Game(turn);
    this.pages = (turn.codex ?? []).filter(({ writable }) => !writable);
    this.before = turn.messages.map(textOf).join('\n');
  }

  /** What an entry still has to tell; of a hidden one that is nothing. */
  private rest({ content, hidden }: CodexPage): string[] {
    if (hidden) return [];
    return statementsOf(
      content.replaceAll('{{user}}', () => this.turn.player.name),
      false,
    )
      .map(({ text }) => text)
      .filter(text => !this.told.has(text) && !this.before.includes(text.replace(/[.]$/, '').slice(0, 50)));
  }

  /** Whoever asks for something that has been told hears it once more. */
  private again({ content, hidden }: CodexPage, asked: string): string[] {
    const about = topicsOf(asked);
    const hits = (text: string) => topicsOf(text).filter(topic => about.some(word => isAkin(word, topic))).length;
    const [best] = (hidden ? [] : statementsOf(content, false))
      .map(({ text }) => text)
      .sort((a, b) => hits(b) - hits(a));
    return best && hits(best) && !this.told.has(best) ? [best] : [];
  }

  private isOpen = (one: CodexPage) => !one.isRead && !this.read.has(one.slug);

  /** Opens an entry, and tells as much of it as a reply holds. */
  private tell(one: CodexPage, asked = ''): { steps: Step[]; told: string[] } {
    const next = this.rest(one).slice(0, TOLD_AT_ONCE);
    const told = next.length || !asked ? next : this.again(one, asked);
    for (const text of told) this.told.add(text);
    if (!this.isOpen(one) || !this.turn.functions.includes('read_codex')) return { steps: [], told };
    this.read.add(one.slug);
    const id = `call-${this.turn.messages.length}-${this.turn.attempt}-read-${this.read.size}`;
    const { call, fields } = this.game.play(id, 'read_codex', JSON.stringify({ slugs: [one.slug] }));
    return { steps: [{ call }, ...(fields ? [{ fields }] : [])], told };
  }

  /** What the codex has to say to what somebody said or did. */
  touchedBy(written: string, isAsked = false): { steps: Step[]; told: string[] } | undefined {
    const said = ` ${written.replaceAll('’', "'").toLowerCase()} `;
    const words = wordsOf(said);
    const [found] = this.pages
      .map(one => ({ one, worth: touches(one, said, words) }))
      .filter(
        ({ one, worth }) =>
          worth > 0 && !(one.readOnce && one.isRead) && (isAsked || this.isOpen(one) || this.rest(one).length > 0),
      )
      .sort((a, b) => b.worth - a.worth);
    return found && this.tell(found.one, isAsked ? written : '');
  }

  /** A reply in which the story has come to an entry by itself: it is read then, and tells the first of it. */
  follow(steps: readonly Step[]): Step[] {
    let hasRead = false;
    return steps.flatMap((step): Step[] => {
      if (!('say' in step) || hasRead || /\n\d\. /.test(step.say)) return [step];
      const said = ` ${step.say.replaceAll('’', "'").toLowerCase()} `;
      const one = this.pages.find(page => this.isOpen(page) && !page.hidden && isNamedIn(page, said));
      if (!one) return [step];
      hasRead = true;
      const { steps: calls, told } = this.tell(one);
      // What is only for those who ask for it stays in the entry.
      const more = !one.spoiler && !one.unlockable && step.say.length < LONGEST_BEFORE ? told.join(' ') : '';
      return [...calls, { say: more ? `${step.say}\n\n${more}` : step.say }];
    });
  }
}

const LONGEST_BEFORE = 260;
const isNamedIn = ({ title }: CodexPage, said: string) =>
  title.length > 3 &&
  new RegExp(
    `(?<!\\p{L})${literally(
      title
        .toLowerCase()
        .replaceAll('’', "'")
        .replace(/^the |(?<=\b(?:mr|mrs|ms|dr|st))\./g, ''),
    )}(?!\\p{L})`,
    'u',
  ).test(said);
