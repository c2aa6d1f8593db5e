/*
 * Applies the model's reads and edits of codex entries to a map keyed by slug, so that a later
 * call in the same reply sees what earlier ones did. Each operation finds its entry, refuses by
 * throwing before it touches the map, and then returns an `answer` for the model together with the
 * `storyChanges` to keep. Where readers may see less or more than the model, the result also has a
 * `shown` version, which depends on whether the entry is hidden and whether the story is secret.
 */
import { type CodexChanges, type CodexEntryState, slugOf } from '../codex';
import { estimateTokens } from '../usage';
import { type ModelFunctionArguments, text, toObjectList } from './functionArguments';
import { ModelFunctionRefusedError, type ModelFunctionResult } from './functionResults';

/**
 * Lengths are in characters. Texts that are too long are cut without a message, whereas a full
 * codex refuses the new entry.
 */
const LIMITS = { title: 80, description: 400, content: 20_000, pages: 100 };

export class CodexDuringReply {
  /**
   * Entries are replaced by changed copies and not modified in place, so the objects passed to the
   * constructor keep their state.
   */
  private readonly pages: Map<string, CodexEntryState>;

  constructor(
    codex: readonly CodexEntryState[],
    /** Replaces placeholders by names. */
    private readonly fill: (text: string) => string,
    /** Readers must not even see the titles of hidden entries. */
    private readonly isSecret = false,
  ) {
    this.pages = new Map(codex.map(page => [page.slug, page]));
  }

  /** `_characterIds` are the characters who join the story when the model reads these entries. */
  read(slugs: readonly string[]): ModelFunctionResult & { _characterIds: string[] } {
    // One unknown name throws here, so the whole call is refused before an entry is marked as
    // read.
    const pages = slugs.map(slug => this.page(slug));
    if (!pages.length) throw new ModelFunctionRefusedError(`Which entries? There are: ${this.slugs()}.`);
    // `isRead` is the state before this call: an entry with `readOnce` gives its text on the first
    // read and only the notice later.
    const entries = pages.map(({ slug, title, content, readOut, spoiler, hidden, readOnce, isRead }) =>
      readOnce && isRead
        ? { slug, title, content: 'This has happened already, and does not happen again.', hidden }
        : { slug, title, content: this.fill(content), tokens: estimateTokens(content), readOut, spoiler, hidden },
    );
    // The model gets these three fields; the flags and the token count are only for the readers'
    // version.
    const read = entries.map(({ slug, title, content }) => ({ slug, title, content }));
    const codex: CodexChanges = {};
    // Only entries that were unread go into the changes, so a repeated read stores nothing.
    for (const page of pages) {
      if (page.isRead) continue;
      codex[page.slug] = { isRead: true };
      this.pages.set(page.slug, { ...page, isRead: true });
    }
    // In a secret story even the requested slugs would reveal hidden entries. If 'mill' is open
    // and 'crypt' is hidden, the shown arguments name only 'mill'. If nothing has to be dropped,
    // `arguments` is left out and the call keeps its own.
    const named = pages.filter(({ hidden }) => !(hidden && this.isSecret));
    return {
      answer: { entries: read },
      shown: {
        ...(named.length < pages.length && { arguments: { slugs: named.map(({ slug }) => slug) } }),
        result: { entries: entries.map(entry => (entry.hidden ? this.closed(entry) : entry)) },
      },
      ...(Object.keys(codex).length && { storyChanges: { codex } }),
      _characterIds: pages.flatMap(({ _characterIds }) => _characterIds),
    };
  }

  /** Readers don't see changes of hidden entries. */
  update(args: ModelFunctionArguments): ModelFunctionResult {
    const page = this.page(text(args.slug));
    const { slug, title, hidden, readOut } = page;
    if (!page.writable) {
      const live = [...this.pages.values()].filter(({ writable }) => writable).map(one => one.slug);
      throw new ModelFunctionRefusedError(
        `"${slug}" never changes. ${live.length ? `What changes: ${live.join(', ')}.` : ''}`.trim(),
      );
    }
    const edits = toObjectList(args.edits).map(({ oldText, newText }) => ({
      oldText: text(oldText),
      newText: text(newText),
    }));
    // Edits run in order, each on the result of the one before, so a second edit may refer to text
    // that the first has inserted. Without `oldText` the new text is appended on its own line. An
    // edit that does not match throws, and the earlier ones are then lost too, because the map is
    // set only afterwards.
    const edited = edits.reduce((all, { oldText, newText }) => {
      if (!oldText) return `${all}\n${newText}`.trim();
      if (!all.includes(oldText))
        throw new ModelFunctionRefusedError(`"${slug}" does not say "${oldText.slice(0, 80)}".`);
      // Only the first occurrence is replaced. The function as second argument keeps sequences
      // such as `$&` in the new text literal.
      return all.replace(oldText, () => newText);
    }, page.content);
    // A full `content` wins over the edits, but the edits have been checked by then and can still
    // refuse the call. Without either, the text stays the same and is refused below.
    const content = (text(args.content).trim() || edited).slice(0, LIMITS.content);
    if (content === page.content) throw new ModelFunctionRefusedError(`"${slug}" says so already.`);
    this.pages.set(slug, { ...page, content, isRead: true });
    const tokens = estimateTokens(content);
    const answer = { updated: slug, title };
    return {
      answer,
      shown: hidden
        ? { arguments: this.isSecret ? {} : { slug }, result: { tokens } }
        : {
            arguments: { slug, content, ...(edits.length && { edits }) },
            result: { ...answer, tokens, readOut },
            display: { content },
          },
      storyChanges: { codex: { [slug]: { content, isRead: true } } },
    };
  }

  create(args: ModelFunctionArguments): ModelFunctionResult {
    const title = text(args.title).trim().slice(0, LIMITS.title);
    const content = text(args.content).trim().slice(0, LIMITS.content);
    if (!title || !content) throw new ModelFunctionRefusedError('A new entry needs a title and a content.');
    if (this.pages.size >= LIMITS.pages)
      throw new ModelFunctionRefusedError('The codex is full. Rewrite or delete an entry.');
    const slug = slugOf(title);
    // Different titles can lead to the same slug, so the slug is compared and not the title.
    // Without this check the new entry would overwrite the old one.
    if (this.pages.has(slug)) throw new ModelFunctionRefusedError(`"${slug}" exists already: update it.`);
    const description = text(args.description).trim().slice(0, LIMITS.description);
    const page = { slug, title, description, content, writable: true, isRead: true, isNew: true, _characterIds: [] };
    this.pages.set(slug, page);
    return { answer: { created: slug, tokens: estimateTokens(content) }, storyChanges: { codex: { [slug]: page } } };
  }

  /**
   * Null in the changes marks the entry as deleted, while `update` and `read` send partial
   * entries. In a secret story the empty `arguments` and `result` hide which entry it was.
   */
  remove(name: string): ModelFunctionResult {
    const { slug, writable, hidden } = this.page(name);
    if (!writable) throw new ModelFunctionRefusedError(`"${slug}" belongs to the story and stays.`);
    this.pages.delete(slug);
    return {
      answer: { deleted: slug },
      ...(hidden && this.isSecret && { shown: { arguments: {}, result: {} } }),
      storyChanges: { codex: { [slug]: null } },
    };
  }

  /** Returns the fields of a hidden entry that readers may see. */
  private closed({
    content: _,
    slug,
    title,
    ...entry
  }: Pick<CodexEntryState, 'content' | 'slug' | 'title' | 'hidden'>) {
    // The text is dropped in both cases; slug and title remain only if the story is not secret.
    return this.isSecret ? entry : { ...entry, slug, title };
  }

  /**
   * Accepts a slug or a title in any case and with spaces around it: ' The Old Mill ' finds the
   * entry titled 'The old mill'. Callers must go on with the slug of the result, not with the name
   * they passed.
   */
  private page(name: string): CodexEntryState {
    const wanted = name.trim().toLowerCase();
    const page =
      this.pages.get(wanted) ??
      [...this.pages.values()].find(one => [one.slug, one.title].some(known => known.toLowerCase() === wanted));
    if (page) return page;
    throw new ModelFunctionRefusedError(
      `The codex has no "${name}". ${this.pages.size ? `It has: ${this.slugs()}.` : 'It is empty.'}`,
    );
  }

  private slugs = () => [...this.pages.keys()].join(', ');
}
