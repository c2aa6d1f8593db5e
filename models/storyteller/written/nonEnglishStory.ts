/*
 * Turns a storyline in German, Spanish or Japanese into story content using a small phrase table
 * per language and regular expressions instead of the English sentence analysis. The language code
 * selects the phrases, which then shape the characters' lines, the player's options and the
 * closing texts. Plot sentences become scenes in their original order, except for those that state
 * a decision, and a final scene offers the options that lead to the endings.
 */
import type { StorylineSnapshot } from '@/types/storyline';
import { table } from '../../../kit/table';
import type { SampleCharacter, SampleStoryEnding, StoryContent, StoryOption, StoryScene } from '../../../world/story';
import { upperFirst } from '../../language/pronouns';
import { narrationNameOf } from '../names';
import { splitAuthorText } from './statements';

interface Phrases {
  says: (said: string, name: string) => string;
  /** Splits a decision into its two options, as player actions. */
  decision: (text: string) => string[];
  waits: string;
  stay: [string, string];
  took: string;
  left: string;
  /** Reply when no character is present. */
  silence: string;
  quiet: string[];
}
const bare = (text: string) => text.replace(/[.!]$/, '');

const phrases: Record<string, Phrases> = table({
  de: {
    says: (said, name) => (/[!?…]$/.test(said) ? `„${said}“, sagt ${name}.` : `„${bare(said)}“, sagt ${name}.`),
    // In "ob du den Brief liest oder ihn ins Meer wirfst" the verbs are last, but an option needs them second.
    decision: text => {
      const [, one, other] = /\bob du (.{1,120}?),? oder (?:ob du )?(.{1,300})/i.exec(text.replace(/\.$/, '')) ?? [];
      // Moves the last word to the front: "den Brief liest" becomes "Du liest den Brief."
      const asDone = (way: string) => way.replace(/^(.+) (\p{L}+)$/u, 'Du $2 $1.');
      return one && other ? [asDone(one), asDone(other)] : [];
    },
    waits: '{a} sieht dich an und wartet.',
    stay: ['Du bleibst.', 'Du gehst.'],
    took: '{a} sagt lange nichts. Dann nickt {a}, als wäre damit etwas beantwortet.',
    left: 'Es ist getan, und niemand sagt etwas dazu.',
    silence: 'Die Stille',
    quiet: [
      'Es bleibt still.',
      'Niemand drängt dich.',
      'Eine Weile geschieht nichts.',
      'Es ist etwas später als eben.',
    ],
  },
  es: {
    says: (said, name) => `—${bare(said)} —dice ${name}.`,
    decision: text => {
      const [, one, other] = /\b(?:si|entre) (.{1,120}?),? o (?:si )?(.{1,300})/i.exec(text.replace(/\.$/, '')) ?? [];
      return one && other ? [`${upperFirst(one)}.`, `${upperFirst(other)}.`] : [];
    },
    waits: '{a} te mira y espera.',
    stay: ['Te quedas.', 'Te vas.'],
    took: '{a} no dice nada durante un rato. Luego asiente, como si eso respondiera a algo.',
    left: 'Ya está hecho, y nadie dice nada.',
    silence: 'El silencio',
    quiet: [
      'Todo sigue en silencio.',
      'Nadie te mete prisa.',
      'Durante un rato no pasa nada.',
      'Se ha hecho un poco más tarde.',
    ],
  },
  ja: {
    says: (said, name) => `「${said.replace(/。$/, '')}」と${name}が言う。`,
    // Finds no decision, so Japanese stories end with the two `stay` options.
    decision: () => [],
    waits: '{a}はこちらを見て、待っている。',
    stay: ['ここに残る。', '立ち去る。'],
    took: '{a}はしばらく何も言わない。それから、静かにうなずく。',
    left: 'もう終わったことだ。誰も何も言わない。',
    silence: '静けさ',
    quiet: ['静かなままだ。', '急かす者はいない。', 'しばらくは何も起こらない。', '少しだけ時間が過ぎた。'],
  },
});

/**
 * Only the part before the hyphen counts, so "de-AT" uses "de". A missing code counts as English,
 * which has no entry here.
 */
const phrasesIn = (language = 'en'): Phrases | undefined => phrases[language.split('-')[0]!];
export const isFullyParsedLanguage = (language?: string) => !phrasesIn(language);

const TOGETHER = 2;
/**
 * Keeps distinct lowercase words of at least four letters. Text without spaces, such as Japanese,
 * yields whole runs of letters up to the next punctuation mark.
 */
const wordsIn = (text: string) =>
  (text.toLowerCase().match(/\p{L}{4,}/gu) ?? []).filter((word, i, all) => all.indexOf(word) === i);

export function compileNonEnglishStory(storyline: StorylineSnapshot): {
  storyContent: StoryContent;
  roles: SampleCharacter[];
  silence: Partial<SampleCharacter>;
} {
  // Callers have to rule out languages for which `isFullyParsedLanguage` is true, because there
  // are no phrases for them.
  const say = phrasesIn(storyline.languageCode)!;
  const opening = [storyline.firstMessages ?? []].flat().join('\n');
  const roles = (storyline.characterSnapshots ?? []).map((character): SampleCharacter => {
    const { _id, name = '', descriptionSummary = '', description, promptDescription, exampleDialogue } = character;
    const about = promptDescription || description || descriptionSummary;
    const lines = (exampleDialogue ?? '').split('\n').flatMap(line => {
      const said = line
        .replace(/^[^:「„“"—]{1,30}:\s*/, '')
        .replace(/[„“”"「」*]|^—/g, '')
        .trim();
      // Tests the unstripped line, because the speaker's prefix is already gone from `said`.
      return said && !/^\{\{user\}\}/.test(line) ? [say.says(said, narrationNameOf({ name }))] : [];
    });
    // What a character knows is keyed by the words of each sentence, joined with "|". Sentences
    // without a word of four letters are dropped.
    return {
      key: _id,
      name,
      summary: descriptionSummary,
      about,
      does: lines,
      knows: Object.fromEntries(
        splitAuthorText(about)
          .map(({ text }) => [wordsIn(text).join('|'), text] as const)
          .filter(([keys]) => keys),
      ),
    };
  });
  // The replacement is a function so that a "$" in a name isn't read as a replacement pattern.
  const fill = (text: string) => text.replaceAll('{a}', () => (roles[0] ? narrationNameOf(roles[0]) : ''));
  const plotSentences = splitAuthorText(storyline.promptPlot || storyline.plot || storyline.plotSummary).map(
    ({ text }) => text,
  );
  // Only the first sentence that yields options decides the ending, but the next line removes all
  // such sentences from the scenes.
  const ways = plotSentences.map(say.decision).find(found => found.length) ?? [];
  const happens = plotSentences.filter(text => !say.decision(text).length && !opening.includes(bare(text)));
  // Secrets are told one by one when the player mentions them; a name alone is not enough.
  const { secretMode, plotSummary, plot } = storyline;
  const shown = [plotSummary, plot, opening].join('\n');
  // In secret mode, a sentence is hidden if the summary, plot and opening don't contain it word
  // for word.
  const isHidden = (text: string) => secretMode === true && !shown.includes(text);
  const names = new Set(roles.flatMap(({ name }) => wordsIn(name)));
  const scenes: StoryScene[] = [];
  // The first sentence is left out here because it becomes the story's recap.
  const rest = happens.slice(1);
  while (rest.length) {
    const isKept = isHidden(rest[0]!);
    const others = rest.findIndex(one => isHidden(one) !== isKept);
    // Hidden sentences stand alone, others are paired but never across a change: three shown and
    // one hidden give scenes of 2, 1 and 1. `others` is never 0, so each round removes something.
    const text = rest.splice(0, isKept ? 1 : Math.min(TOGETHER, others < 0 ? TOGETHER : others)).join(' ');
    const on = wordsIn(text).filter(word => !isKept || !names.has(word));
    scenes.push({ text, recap: text, on: on.join('|'), ...(isKept && { isHidden: true }) });
  }
  const open = ways.length ? ways : say.stay;
  const endings = open.map(
    (way, i): SampleStoryEnding => ({
      type: 'neutral',
      title: bare(way),
      text: fill(i || !roles.length ? say.left : say.took),
      epilogue: way,
    }),
  );
  const end: StoryScene = {
    text: roles.length ? fill(say.waits) : '…',
    ask: open.map((way, ending): StoryOption => ({ do: way, on: wordsIn(way).join('|'), so: way, ending })),
  };
  return {
    roles,
    silence: { name: say.silence, called: say.silence, does: say.quiet },
    storyContent: {
      air: [],
      pace: 2,
      recap: happens[0],
      with: roles.map(({ key }) => key),
      acts: [...scenes, end].map(scene => [scene]),
      endings,
    },
  };
}
