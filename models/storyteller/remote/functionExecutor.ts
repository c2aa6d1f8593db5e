/*
 * Carries out the function calls that a model makes while it writes a reply. `play` parses the
 * arguments, runs the matching handler and returns two versions of the outcome: `answer` with
 * everything the model may know, and `call` as readers may see it. The handlers share the cast,
 * the character sheets and the codex, so a later call builds on earlier ones, and one executor has
 * to serve the whole reply. Lasting changes are handed back as `fields` and `storyChanges`. A
 * refusal becomes an error text that the model can react to, whereas other errors are passed on.
 */
import { randomInt } from 'node:crypto';
import type { Character } from '@/types/character';
import type { EndingType } from '@/types/chat';
import type { CharacterSheet } from '@/types/functions';
import type { MessageChoice, ToolCall } from '@/types/message';
import type { CharacterStates, StoryCharacter } from '../../../src/types/snapshots';
import { createSampleId } from '../../../world/ids';
import { applySheetChanges, createInitialCharacterSheet, type RequestedSheetChanges } from '../characterSheets';
import { type DieRoller, rollDiceNotation } from '../dice';
import { findPortraitForNewCharacter } from '../media';
import { createIllustrationToolCall, createStoryEndingToolCall } from '../tools';
import type { StoredStoryChanges, Turn } from '../turn';
import { suggestCharacterNames } from './characterNameSuggestions';
import { CodexDuringReply } from './codexDuringReply';
import {
  list,
  type ModelFunctionArguments,
  number,
  parseFunctionArguments,
  text,
  toObjectList,
  toTextList,
} from './functionArguments';
import { ModelFunctionRefusedError, type ModelFunctionResult } from './functionResults';

interface Played {
  /** The call as stored in the message, without anything that readers must not see. */
  call: ToolCall;
  answer: object;
  /**
   * Holds complete values and not differences: a later call repeats what earlier ones put into the
   * same field.
   */
  fields?: Partial<MessageChoice>;
  storyChanges?: StoredStoryChanges;
}

interface Person {
  _id: string;
  name: string;
  description: string;
  sheets?: CharacterSheet;
  cover?: StoryCharacter['cover'];
}

const LIMITS = { name: 100, description: 4000 };
const endings: EndingType[] = ['happy', 'bittersweet', 'tragic', 'neutral', 'true', 'secret'];

export class ModelFunctionExecutor {
  /**
   * Starts as the object from the turn and is replaced by a copy at each change, so the turn's own
   * object stays as it was.
   */
  private states: CharacterStates;
  private readonly people: Person[];
  private readonly book: CodexDuringReply;
  /**
   * Only the characters created by this executor; those the turn already brings along go straight
   * into `people`.
   */
  private newcomers: StoryCharacter[] = [];
  private joined: StoryCharacter[] = [];
  private hasEnded = false;

  constructor(
    private readonly turn: Turn,
    private readonly throwDie?: DieRoller,
  ) {
    const { player, storyline, newcomers = [], characterState = {}, codex = [] } = turn;
    this.states = characterState;
    // The player must come first: `find`, `read_character_stats` and the aliases for the player
    // rely on index 0.
    this.people = [player, ...(storyline.characterSnapshots ?? []), ...newcomers].map(personOf);
    // `fill` can be passed without binding because it is an arrow function. Entries are kept
    // secret only if both the turn and the storyline say so.
    this.book = new CodexDuringReply(codex, this.fill, turn.isSecret && storyline.secretMode === true);
  }

  play(id: string, name: string, written: string): Played {
    const call = { id, name, arguments: written, status: 'completed' as const };
    const args = parseFunctionArguments(written);
    const refuse = (error: string) => {
      // Codex texts may contain secrets of the story, so they are not shown.
      const shown = name.endsWith('_codex') ? { arguments: '{}', result: '{"error":"This was not possible."}' } : {};
      return { call: { ...call, result: JSON.stringify({ error }), ...shown }, answer: { error } };
    };
    // `hasOwn` keeps out inherited names such as `toString`, which a plain lookup would find. The
    // function must also be offered in this turn.
    if (!this.turn.functions.includes(name) || !Object.hasOwn(this.functions, name))
      return refuse(`There is no function "${name}" here.`);
    if (!args) return refuse('The arguments are not a JSON object.');
    try {
      // `more` passes `fields` and `storyChanges` through untouched.
      const { answer, shown = {}, ...more } = this.functions[name]!(args, id);
      // Without `shown`, readers get the arguments as written and the model's own answer. An empty
      // object in `shown.arguments` still counts and hides the arguments.
      return {
        call: {
          ...call,
          ...(shown.arguments && { arguments: JSON.stringify(shown.arguments) }),
          result: JSON.stringify(shown.result ?? answer),
          ...(shown.display && { display: shown.display }),
        },
        answer,
        ...more,
      };
    } catch (error) {
      if (error instanceof ModelFunctionRefusedError) return refuse(error.message);
      throw error;
    }
  }

  private readonly functions: Record<string, (args: ModelFunctionArguments, id: string) => ModelFunctionResult> = {
    roll_dice: args => {
      // Reads notations such as '2d6 + 3', with the count and the bonus optional. Anything
      // unreadable falls back to one die with 20 faces.
      const [, dice = '', faces = '20', plus = ''] =
        /^\s*(?:(\d{1,2})\s*)?d\s*(\d{1,4})\s*([+-]\s*\d{1,4})?/i.exec(text(args.die)) ?? [];
      // Both bonuses add up: '2d6 + 3' with a `modifier` of 1 is rolled as 2d6+4. The spaces must
      // go, because `Number('+ 3')` is NaN.
      const modifier = (number(args.modifier) ?? 0) + Number(plus.replace(/\s/g, ''));
      const dc = number(args.dc);
      // Keeps the count between 1 and 20, so '0d6' rolls one die and '50d6' rolls twenty.
      const count = Math.min(20, Math.max(1, Number(dice) || 1));
      const signed = modifier < 0 ? `${modifier}` : `+${modifier}`;
      const entry = rollDiceNotation(`${count}d${Math.max(2, Number(faces))}${signed}`, this.throwDie);
      // A natural 20 succeeds and a natural 1 fails whatever the total; otherwise the total has to
      // reach `dc`. Without `dc` there is no verdict.
      const success =
        dc === undefined
          ? undefined
          : Boolean(entry.nat20 || (!entry.nat1 && entry.total !== undefined && entry.total >= dc));
      // A name that is not in the cast is kept as written, so that minor figures can roll too.
      // Without a name the player rolls.
      const character = this.find(args.character)?.name ?? (text(args.character) || this.turn.player.name);
      const roll = { ...entry, character, reason: text(args.reason), ...(dc !== undefined && { dc, success }) };
      return { answer: { rolls: [roll] } };
    },

    read_character_stats: args => {
      const named = toTextList(args.characterNames);
      // Without names the player's sheet is read. One unknown name refuses the whole call, unlike
      // in `update_character_stats`.
      const people = named.length ? named.map(name => this.need(name)) : [this.people[0]!];
      return { answer: { sheets: Object.fromEntries(people.map(one => [one.name, this.sheetOf(one)])) } };
    },

    update_character_stats: args => {
      const schema = this.turn.storyline.statSchema ?? [];
      const changes: object[] = [];
      const refused: string[] = [];
      // Some models send a single change without a list.
      for (const ask of args.changes === undefined ? [args] : toObjectList(args.changes)) {
        const person = this.find(ask.characterName);
        // An unknown name is only noted, so the remaining changes in the list still take effect.
        if (!person) {
          refused.push(this.unknown(ask.characterName));
          continue;
        }
        // `sheetOf` reads the current states, so two changes to the same person in one call add
        // up.
        const { sheet, update, refused: not } = applySheetChanges(this.sheetOf(person), wishIn(ask), schema);
        refused.push(...not);
        if (!update) continue;
        this.states = { ...this.states, [person._id]: sheet };
        changes.push({ character: person.name, reason: text(ask.reason) || undefined, ...update });
      }
      return {
        answer: { changes, ...(refused.length && { refused }) },
        ...(changes.length && { fields: { characterState: this.states } }),
      };
    },

    read_codex: args => {
      // Takes the ids out of the result, as they are meant for `join` and not for the model or the
      // readers.
      const { _characterIds, ...result } = this.book.read(toTextList(args.slugs));
      const joined = this.join(_characterIds);
      if (!joined.length) return result;
      // The model learns the descriptions of those who join, while readers see only name and
      // picture.
      return {
        ...result,
        answer: { ...result.answer, joined: joined.map(({ name, description }) => ({ name, description })) },
        shown: {
          ...result.shown,
          display: { joinedCharacters: joined.map(({ name, cover }) => ({ name, image: cover?.url })) },
        },
        fields: { joinedCastCharacters: this.joined },
      };
    },
    update_codex: args => this.book.update(args),
    create_codex: args => this.book.create(args),
    delete_codex: args => this.book.remove(text(args.slug)),

    create_character: args => {
      const name = text(args.name).trim().slice(0, LIMITS.name);
      const description = text(args.description).trim().slice(0, LIMITS.description);
      if (!name) throw new ModelFunctionRefusedError('A new character needs a name.');
      // `find` also matches parts of names, so 'Anna' is refused while Anna Weber is the only one
      // with that word in her name.
      if (this.find(name)) throw new ModelFunctionRefusedError(`${name} is already in the story.`);
      const image = findPortraitForNewCharacter(this.turn, name);
      const gender = text(args.gender) || undefined;
      const person = {
        _id: createSampleId('character', `${this.turn.chatId}/${name}`),
        name,
        description,
        gender,
        ...(image && { cover: { url: image } }),
      };
      // Later calls in this reply can then find the new character. `newcomers` is replaced and not
      // extended, so lists handed out by earlier calls do not change.
      this.people.push(person);
      this.newcomers = [...this.newcomers, person];
      return { answer: { name, image }, fields: { newStoryCharacters: this.newcomers } };
    },

    edit_character: args => {
      const person = this.need(args.name);
      const description = text(args.description).trim().slice(0, LIMITS.description);
      if (!description) throw new ModelFunctionRefusedError('What has become of them? The description is missing.');
      // Readers see who has changed but not the new description, so the shown arguments hold only
      // the name.
      return {
        answer: { updated: true },
        shown: { arguments: { name: person.name } },
        storyChanges: { people: { [person._id]: description } },
      };
    },

    generate_character_name: args => {
      const { storyline, player } = this.turn;
      // The model's setting, the category and the title are searched as one text. Their order does
      // not matter, since the order of the patterns decides.
      const setting = [text(args.setting), storyline.category, storyline.title].join(' ');
      const count = Math.min(5, Math.max(1, number(args.count) ?? 3));
      const taken = [player.name, ...this.people.map(({ name }) => name)];
      // `randomInt` throws if its limit is 0, which happens once a list of names is used up, so
      // limits below 2 give 0 directly.
      const names = suggestCharacterNames(setting, text(args.gender), count, taken, below =>
        below > 1 ? randomInt(below) : 0,
      );
      return { answer: { names } };
    },

    end_story: (args, id) => {
      // The flag stays set, so a second ending in the same reply is refused.
      if (this.hasEnded) throw new ModelFunctionRefusedError('The story has ended.');
      this.hasEnded = true;
      // An unknown or absent type becomes 'neutral', so that the ending does not fail because of a
      // wrong word.
      const type = endings.find(known => known === text(args.endingType).toLowerCase()) ?? 'neutral';
      const { result, display } = createStoryEndingToolCall(id, {
        type,
        title: this.fill(text(args.title)),
        text: '',
        epilogue: this.fill(text(args.epilogue)),
      });
      return { answer: JSON.parse(result!), shown: { display } };
    },

    illustrate_scene: (args, id) => {
      const named = toTextList(args.characters);
      // Only characters with a picture count as known. A cast member without one ends up in
      // `unknownCharacters`, like a stranger.
      const known = named.filter(name => this.find(name)?.cover?.url);
      const { result, display } = createIllustrationToolCall(id, text(args.description), known);
      const unknownCharacters = named.filter(name => !known.includes(name));
      return {
        answer: { ...JSON.parse(result!), unknownCharacters },
        shown: { display: { ...display, unknownCharacters, continuePrevious: args.continuePrevious === true } },
      };
    },
  };

  /**
   * Looks for the player's aliases first, then the full name, then a part of a name. An empty name
   * finds nobody.
   */
  private find(name: unknown): Person | undefined {
    const wanted = text(name).trim().toLowerCase();
    if (!wanted) return undefined;
    if (['player', 'the player', 'you', '{{user}}'].includes(wanted)) return this.people[0];
    const exactMatch = this.people.find(one => one.name.toLowerCase() === wanted);
    if (exactMatch) return exactMatch;
    // The added spaces make only whole words match: 'anna' finds Anna Weber but not Johanna. If
    // several people match, the result is undefined, so that no change hits the wrong one.
    const parts = this.people.filter(one => ` ${one.name.toLowerCase()} `.includes(` ${wanted} `));
    return parts.length === 1 ? parts[0] : undefined;
  }

  private need(name: unknown): Person {
    const person = this.find(name);
    if (person) return person;
    throw new ModelFunctionRefusedError(this.unknown(name));
  }

  private unknown = (name: unknown) =>
    `Nobody here is called "${text(name)}". There are: ${this.people.map(one => one.name).join(', ')}.`;

  /**
   * A sheet changed during play wins over the one the character came with; without either, a new
   * one is built from the schema.
   */
  private sheetOf({ _id, sheets }: Person): CharacterSheet {
    return this.states[_id] ?? sheets ?? createInitialCharacterSheet(this.turn.storyline.statSchema ?? []);
  }

  /**
   * Adds the guests with these ids and returns only those who were not here before, so reading the
   * same entry again announces nobody twice. Ids without a matching guest are ignored.
   */
  private join(ids: readonly string[]): Character[] {
    const isHere = (id: string) => this.people.some(({ _id }) => _id === id);
    const guests = (this.turn.guests ?? []).filter(({ _id }) => ids.includes(_id) && !isHere(_id));
    this.people.push(...guests.map(personOf));
    // Readers see only the public fields.
    const shown = guests.map(({ _id, name, cover, descriptionSummary }) => ({
      _id,
      name,
      cover,
      description: descriptionSummary,
    }));
    this.joined = [...this.joined, ...shown];
    return guests;
  }

  /**
   * The replacement is a function so that a `$` in the player's name stays literal.
   */
  private fill = (written: string) => written.replaceAll('{{user}}', () => this.turn.player.name);
}

const personOf = ({ _id, name = '', description = '', ...more }: Partial<Character> & { _id: string }): Person => ({
  ...more,
  _id,
  name,
  description,
});

/** Items and skills may be plain names or objects. */
const things = (value: unknown) =>
  list(value)
    .map(one => (typeof one === 'string' ? { name: one } : (toObjectList(one)[0] ?? {})) as ModelFunctionArguments)
    .map(({ name, quantity, description }) => ({
      name: text(name).trim(),
      ...(number(quantity) !== undefined && { quantity: number(quantity) }),
      ...(text(description) && { description: text(description) }),
    }))
    .filter(({ name }) => name);

/**
 * Turns the loose arguments into the shape that `applySheetChanges` takes. A plain 'rope' becomes
 * an item with that name, and entries without a name are dropped. Of `stats` only the first object
 * counts, and skills lose their quantity.
 */
function wishIn(ask: ModelFunctionArguments): RequestedSheetChanges {
  const [stats] = toObjectList(ask.stats);
  return {
    stats,
    skillsAdded: things(ask.skillsAdded).map(({ name, description }) => ({
      name,
      ...(description && { description }),
    })),
    skillsRemoved: things(ask.skillsRemoved),
    itemsAdded: things(ask.itemsAdded),
    itemsRemoved: things(ask.itemsRemoved),
    ...(typeof ask.custom === 'string' && { custom: ask.custom }),
  };
}
