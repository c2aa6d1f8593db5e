/*
 * Decides which theme a song gets by a chain of checks in which the first match wins, so the order
 * of the checks is their priority. The checks read the whole prompt, the prompt without other
 * people's celebrations, and the words about the hero alone. The themes whose own patterns match
 * are collected first, and the later checks confirm, replace or ignore them. The first mood mark
 * often decides between related themes, such as "breakup" and "better off".
 */
import { isSingerMainCharacter } from './asides';
import type { SubjectAndAction } from './clauses';
import { hasTwoSingers } from './duet';
import { isPhraseAboutOwnPet } from './facts';
import type { SongSubject } from './songSubject';
import { ALL_SONG_THEMES, findSongThemeByName } from './words';
import type { SongTheme } from './words/theme';

const TEASED =
  /\b(?:bachelor|bachelorette|stag|hen) (?:party|do|night)\b|\broast\b|\b(?:boss|landlord|landlady|neighbou?r|colleague|co-?worker|in[- ]law|roommate|flatmate)\b/i;

const LOUD = /\b(?:metal|punk|rock|techno|disco|rap|ska|party|angry)\b/i;
/**
 * Names of themes whose words must occur in the hero or the clauses, not just anywhere in the
 * prompt.
 */
const OF_PLACES = /^(?:away|quiet|party|home town)$/;
/**
 * Themes that are sung to a person but also fit if the prompt names no hero.
 */
const OF_TWO = /^(?:proposal|breakup|better off|apart|missing|love|crush|apology|mourning)$/;
const THEMES_ALSO_FOR_THINGS = /^(?:farewell|thanks)$/;
const OUR_OWN = /\b(?:(?:our|my) (?:own )?(?:first dance|wedding|vows|engagement)|we(?:'re| are) getting married)\b/i;

const LEFT_HOME =
  /\b(?:left|leaving|leaves) home\b|\b(?:moved|moving|moves) out\b|\b(?:off|goes|going|went|gone) (?:away )?to (?:college|university|uni|the navy|the army)\b/i;

const FICTION =
  /\b(?:in|of|from|for) (?:my|our|a|the) (?:\S+ )?(?:novel|book|screenplay|comic|campaign|fantasy story|short story|film|movie|musical)\b/i;

const OTHERS = /\b(?:friend|sister|brother|mum|mom|mother|dad|father|daughter|son|cousin|colleague|neighbou?r)\b/i;
const GONE = /\b(?:never came|ran away|disappeared|went missing|is (?:gone|missing))\b/i;
/**
 * "Cheated on me" matches, but "cheated on her" doesn't, because then somebody else was left.
 */
const LEFT =
  /\b(?:broke up with me|left me|dumped me|ditched me|ghosted me|cheated(?! on (?:his|her|their)\b)|(?:ran|run|went|gone) (?:off|away) with)\b/i;
/**
 * The "g" flag removes each mention. Use this pattern with replace only, since test would remember
 * its position between calls.
 */
const OTHERS_DAY =
  /\b(?:(?:everyone|everybody|people|someone|anyone|colleague|friend)'?s'?|knows?|remembers?|forgets?|forgot|every|all our|missed) (?:(?:my|our|his|her|the|their|own) )?(?:birthdays?|anniversar(?:y|ies)|weddings?)\b|\bfor (?:my|our|the) (?:\p{L}+ ){0,3}(?:party|do)(?= about)|\b(?:at|on|before|during|after) (?:my|our|his|her|their|the) (?:own )?(?:birthday|wedding|anniversary)\b/giu;

const WIDOWED =
  /^(?:has |have |just |recently )*lost (?:my|her|his|their|our) (?:\S+ )?(?:husband|wife|partner|mother|father|mum|mom|dad|son|daughter|brother|sister|grand\w+|friend|dog|cat)\b/;

const DEATH_OF_CHILD =
  /\b(?:lost|losing|buried) (?:my|our) (?:\S+ )?(?:bab(?:y|ies)|child|son|daughter|twins?|little (?:girl|boy|one))\b|\bstillb\w+/i;

/** Chooses the kind of song: by its occasion, then by the person, then by the events. */
export function chooseSongTheme(
  all: string,
  marks: string,
  hero: SongSubject | undefined,
  clauses: readonly SubjectAndAction[],
): SongTheme {
  // The birthdays of others don't make it a birthday song, as in "knows everybody's birthday".
  const prompt = all.replace(OTHERS_DAY, ' ');
  const isSomebody = Boolean(hero?.isSomebody);
  // Reads the unshortened prompt and comes first, so that no cheerful occasion can win over such a
  // loss.
  if (DEATH_OF_CHILD.test(all)) return findSongThemeByName('mourning');
  if (isSomebody && /\b(?:funeral|in memory of)\b/i.test(all)) return findSongThemeByName('mourning');
  if (OUR_OWN.test(prompt)) return findSongThemeByName('love');
  if (/\bduets?\b/i.test(prompt) && hasTwoSingers(clauses)) return findSongThemeByName('two');
  // If the prompt mentions a breakup, this is the topic, even if it happened on a holiday.
  if (LEFT.test(prompt)) return findSongThemeByName(/^[+~!]/.test(marks) ? 'better off' : 'breakup');
  // A summer song about mosquitoes is about the mosquitoes, not about the summer.
  const text = hero ? [hero.text, ...clauses.map(({ does }) => does)].join(' . ') : prompt;
  // The result has the order of ALL_SONG_THEMES, not of the prompt, so its first entry is the
  // preferred theme. A theme that is sung to someone needs a person as hero. Otherwise, "my old
  // car" still allows "farewell" and "thanks", and a prompt without a hero allows the themes in
  // OF_TWO.
  const asked = ALL_SONG_THEMES.filter(
    ({ name, words, isSungTo }) =>
      !(name === 'quiet' && LOUD.test(prompt)) &&
      words.test(OF_PLACES.test(name) ? text : prompt) &&
      (!isSungTo ||
        isSomebody ||
        (hero ? /^(?:my|our) /i.test(hero.text) && THEMES_ALSO_FOR_THINGS.test(name) : OF_TWO.test(name))),
  );
  // A person counts as a character of a story if famous, from a work of fiction, introduced as in
  // "an old sailor", or described as in "is a baker who sings".
  const isStory =
    isSomebody &&
    (hero!.isFamous ||
      (FICTION.test(all) && !/^(?:my|our) /i.test(hero!.text)) ||
      /^(?:an?|the|two|three|some) /i.test(hero!.text) ||
      clauses.some(({ who, does }) => who === hero!.text && /^is (?:an?|the) .* who /.test(does)));
  // A person the singer knows. A bare pronoun as hero says too little for this.
  const isOwn = isSomebody && !isStory && !/^(?:he|she|they)$/.test(hero!.text);
  // If a farewell song describes a grandmother in the past tense, as in "she always won", she has died.
  const isLost =
    (isPhraseAboutOwnPet(hero?.text) || /\b(?:grand\w+|granny|nana|nan)\b/i.test(hero?.text ?? '')) &&
    /\b(?:she|he) (?:always |never )?(?:was|had|slept|\p{L}+ed|won|made|taught|sang|told)\b/u.test(prompt);
  // The mourner is the hero here, by text or by pronoun, so the song comforts a living person.
  const hasLostRelative = clauses.some(
    ({ who, does }) => (who === hero?.text || who === hero?.he) && WIDOWED.test(does),
  );
  if (hasLostRelative && /^(?:my|our) /i.test(hero?.text ?? '')) return findSongThemeByName('family');
  if (isLost && asked[0]?.name === 'farewell') return findSongThemeByName('mourning');
  const [first] = asked;
  if (hero?.isFamous && marks.startsWith('*') && !first?.isOccasion) return findSongThemeByName('villain');
  // A tale counts at any position in the matches, but not for a person the singer knows.
  const tale = asked.find(({ isTale }) => isTale);
  if (tale && !isOwn) return tale;
  if (hero && isSingerMainCharacter(all)) return findSongThemeByName('self');
  if (first?.name === 'lullaby') return first;
  // In a story about a nameless hero such as "a dragon", the occasion doesn't decide, and the
  // checks below go on.
  if (first?.isOccasion && !(isStory && !hero!.name && /^an? /i.test(hero!.text))) return first;
  if (isPhraseAboutOwnPet(hero?.text)) {
    // A sad song about a pet, without facts about it, means that the pet has died.
    const isOver = /^-/.test(marks) && !clauses.some(({ who }) => who !== 'I');
    return findSongThemeByName(GONE.test(text) ? 'missing' : isOver ? 'mourning' : 'pet');
  }
  // The mood corrects the matched theme: a cheerful "breakup" becomes "better off", and a sad
  // "better off" goes the other way.
  if (first?.name === 'breakup' && /^[+~!]/.test(marks)) return findSongThemeByName('better off');
  if (first?.name === 'better off' && /^-/.test(marks))
    return findSongThemeByName(/\bfriends?\b/i.test(hero?.text ?? '') ? 'missing' : 'breakup');
  // If a friend's partner has left, the song supports the friend.
  if (first?.name === 'breakup' && isOwn && OTHERS.test(hero!.text)) return findSongThemeByName('friend');
  const isOver = /^(?:better off|breakup)$/.test(first?.name ?? '');
  // Affectionate words prevent a roast that only rests on TEASED: a "thank you song" for "my boss"
  // isn't mocking. With the marks "~" or "!", the mood wins and this is false.
  const isLoved =
    /\b(?:love|thank you) (?:song|ballad|letter)\b|\b(?:ballad|slow|tender|taught|helped|saved|raised|miss)\b/i.test(
      prompt,
    ) && !/^[~!]/.test(marks);
  // Songs for a child who is afraid must not be funny.
  if (
    isOwn &&
    !isOver &&
    /^(?:my|our) (?:\p{L}+ ){0,2}(?:sons?|daughters?|kids?|nephews?|nieces?|child|children|baby|toddler|grand(?:son|daughter|child))\b/u.test(
      hero!.text,
    )
  )
    return findSongThemeByName(LEFT_HOME.test(text) ? 'farewell' : 'child');
  if (isOwn && !isOver && !isLoved && (/^[~!]/.test(marks) || TEASED.test(prompt)))
    return findSongThemeByName(marks.startsWith('!') ? 'fed up' : 'roast');
  if (first?.name === 'crush') return first;
  if (isStory) return findSongThemeByName('tale');
  if (first?.name === 'friend' && /^-/.test(marks)) return findSongThemeByName('missing');
  if (first) return first;
  if (isOwn) return findSongThemeByName(/^-/.test(marks) ? 'missing' : 'friend');
  // The hero is nothing but its name, with or without "the", as in "the Alps".
  if (hero?.name && !/^!/.test(marks) && hero.text.replace(/^the /i, '') === hero.name.replace(/^the /i, ''))
    return findSongThemeByName('away');
  // Something that acts itself, as the subject of a clause, is "trouble"; something merely
  // mentioned is a "thing".
  if (hero) return findSongThemeByName(clauses.some(({ who }) => who === hero.text) ? 'trouble' : 'thing');
  return findSongThemeByName('own');
}
