/*
 * Rewrites English sentences by pattern, so that an animal with a person's job, dress or doings is
 * named with the ending "folk", and somebody who is really something else becomes one figure or
 * changes into it. There are two separate passes, inTruth for what is said about somebody and
 * asFolk for what an animal does, and both choose the new name through folkOf. A replacement that
 * finds its words unknown to the word lists hands back the matched text unchanged. No state is
 * kept between calls.
 */
import { skullOf } from '../../drawing/dressing';
import { drawnAs } from '../../drawing/reading';
import { BEASTS } from '../../drawing/upright';
import { people, workplaces } from '../../drawing/words';
import { table } from '../../kit/table';
import { kindsOf } from '../../language/ancestry';
import { isCreature } from '../doers';
import { forms } from '../verbs';
import { singular } from './nouns';

/** Nobody does these on four legs. */
const HUMAN =
  /^(?: (?:in|wearing|with) [\p{L} -]{3,30}?)? (?:(?:is|are|starts|begins|to|then|secretly|proudly|happily) ){0,2}(?:rid(?:es?|ing)(?= (?:(?:on )?(?:an?|the|his|her|its|their|my) )?(?:[\p{L}-]{2,12} ){0,2}(?:(?:bi|tri|uni)cycle|bike|motor(?:cycle|bike)|scooter|moped|broom(?:stick)?)\b)|driv(?:es?|ing)|read(?:s|ing)?|writ(?:es?|ing)|typ(?:es?|ing)|knit(?:s|ting)?|speak(?:s|ing)?|meditat(?:es?|ing)|lift(?:s|ing)? weights|wash(?:es|ing)? an?|sew(?:s|ing)?|cook(?:s|ing)?|bak(?:es?|ing)|paint(?:s|ing)?|juggl(?:es?|ing)|danc(?:es?|ing)|waltz(?:es|ing)?|conduct(?:s|ing)?|serv(?:es?|ing)|giv(?:es?|ing) (?:an? )?(?:[\p{L}-]{2,12} )?speech|(?:wav(?:es?|ing)|clap(?:s|ping)?|bow(?:s|ing)?)(?= *(?:$|[,.;!]| (?:and|at|to|goodbye|hello|with|from)\b))|salut(?:es?|ing)|(?:ski|row)(?:s|ing)?|cycl(?:es?|ing)|(?:play(?:s|ing)?|drink(?:s|ing)?) (?:(?:an?|the|his|her|some) )?(?:[\p{L}-]{3,12} )?(?:piano|guitar|violin|drums?|flute|banjo|trumpet|saxophone|cello|accordion|harp|chess|cards|poker|coffee|tea|beer|wine|cocktail))\b/iu;
/** "A bunny opens the door and waves": with a hand. */
const GESTURING =
  /^[^.,;!?]{3,70},? and (?:then )?(?:waves|bows|claps|salutes|gives a speech)(?= *(?:$|[,.;!]| (?:at|to|goodbye|hello)\b))/iu;
/** Nor is anybody dressed who stands on them. */
const DRESSED =
  /^ (?:in|wearing|with) (?:(?:an?|his|her|the|two|some) )?(?:[\p{L}-]{2,12} ){0,2}(?:sunglasses|glasses|suit|tuxedo|coat|jacket|dress|hoodie|uniform|robe|shirt|armou?r|hat|cap|helmet|cape|cloak|tie|apron|pyjamas|pajamas)\b/iu;

/** No such animal has a body of that kind, and its cousin has. */
const APES =
  /\b(?:gorilla|chimpanzee|chimp|ape|baboon|orangutan)(s?)\b(?= (?:in|wearing) an? (?:[\p{L}-]{2,12} )?(?:suit|tuxedo|dress|hat|uniform)\b)/giu;
/**
 * WHOSE and REALLY are pasted into larger patterns and must stay free of capturing groups, or the
 * arguments of the replace callbacks below would shift.
 */
const WHOSE = '(?:an?|the|my|his|her|our)';
/**
 * REVEALED puts this in a group of its own, because its callback has to tell "is secretly" from a
 * mere "is"; EMPLOYED only skips over it.
 */
const REALLY = '(?:secretly|actually|really|in truth|the new|now)';
/** "My cat is the president", "a dog as a pirate" */
const EMPLOYED = new RegExp(
  `\\b(${BEASTS}) (?:(?:is|as|becomes|dressed (?:up )?as|disguised as|who is) )(?:${REALLY} )?(?:(?:an?|the) )?((?:[\\p{L}-]{2,12} )??([\\p{L}-]{3,14}))(?=$|[,.;]| (?:(?:and|in|on|at|with|who|of|is)\\b|[\\p{L}-]{2,12}s\\b))`,
  'giu',
);
/** "My teacher as a pirate", "my hamster as an astronaut": one of them is seen, and not two. */
const PLAYED = new RegExp(
  `(?<=^\\W{0,3}|[,.;] ?|\\band )(${WHOSE} (?:[\\p{L}-]{2,12} )??)([\\p{L}-]{2,14}) (?:dressed (?:up )?|disguised )?as (?:an? |the )?((?:[\\p{L}-]{2,12} )??([\\p{L}-]{3,14}))(?=$|[,.;!]| (?:(?:and|in|on|at|with|who|of|is)\\b|[\\p{L}-]{2,12}s\\b))`,
  'giu',
);
/** "Two rival bakers" are bakers. */
const OPPOSED = /\b(?:rival|enemy|opposing|fellow|competing) (?=([\p{L}-]{3,14}))/giu;
/** "The queen is secretly a lizard" */
const REVEALED = new RegExp(
  `(?<=^|[,.;] ?|\\band )(${WHOSE} (?:[\\p{L}-]{2,12} )?[\\p{L}-]{3,14}) (?:is|was|are) (?:(${REALLY}) )?(?=an? (?:[\\p{L}-]{2,12} )?([\\p{L}-]{3,14})(?:$|[.,;]| in | and ))`,
  'giu',
);

/** "Pirates but they are all frogs" */
const ALL_OF_THEM = new RegExp(
  `^(\\W{0,3}(?:(?:some|the|a crew of|a bunch of) )?)([\\p{L}-]{3,14})s,? (?:but|and|except) (?:they are|it is) (?:all )?(?:of them )?(${BEASTS})s\\b`,
  'iu',
);
/** "Two girls …, and one of them is a ghost" */
const ONE_OF_TWO =
  /\btwo ((?:[\p{L}-]{2,12} )??)([\p{L}-]{3,12})\b([^.;!?]{0,90}?)(?:,| and|, and| but|, but) one (?:of them )?is (?:secretly |really |actually )?(an? (?:[\p{L}-]{2,12} )?([\p{L}-]{3,14}))(?=$|[.,;!])/giu;

/**
 * The role may carry an adjective, so work is the whole phrase that is written out and role its
 * last word, which is looked up. With isLast a verb is added, since nothing follows that the
 * figure could do.
 */
function playedBy(all: string, whose: string, who: string, work: string, role: string, isLast: boolean) {
  const [one, part] = [who.toLowerCase(), role.toLowerCase()];
  const end = isLast ? ' waves' : '';
  const hasSkull = (word: string) => skullOf(drawnAs(word) ?? '') !== undefined;
  // An animal in a person's role: "my ", "hamster", "astronaut" give "my hamsterfolk astronaut" if
  // that body is drawn. The check on drawnAs is needed because folkOf falls back to a name even
  // when no drawing fits.
  if (people.has(part) && hasSkull(one)) return drawnAs(folkOf(one)) ? `${whose}${folkOf(one)} ${work}${end}` : all;
  if (!people.has(one)) return all;
  // Both are people, so only the role is left to be seen, and the sex of the first is carried over
  // as a word. Where she is undefined nothing is added.
  const she = people.get(one)!.she;
  if (people.has(part)) return `${whose}${she === undefined ? '' : she ? 'female ' : 'male '}${work}${end}`;
  if (!hasSkull(part)) return all;
  // A person in an animal's role: "my ", "teacher", "frog" give "my frogfolk teacher". If no such
  // body is drawn, the plain animal is put in that person's workplace, if one is listed.
  return drawnAs(folkOf(part))
    ? `${whose}${folkOf(part)} ${who}${end}`
    : `a ${work}${workplaces.has(one) ? ` in the ${workplaces.get(one)}` : ''}`;
}

/** Whoever is said to be somebody or something else is seen as that, or becomes it. */
export const inTruth = (told: string) =>
  told
    .replace(ALL_OF_THEM, (all, _, work: string, beast: string) =>
      people.has(work.toLowerCase()) ? `three ${beast.toLowerCase()}folk ${work.toLowerCase()}s wave` : all,
    )
    .replace(ONE_OF_TWO, (all, looks: string, many: string, what: string, other: string, noun: string) => {
      // "Two girls run, and one of them is a ghost" becomes "a girl and a ghost girl run". What
      // they do is moved to the end, so that it holds for both.
      const one = singular(many.toLowerCase());
      return people.has(one) && drawnAs(noun.toLowerCase()) ? `a ${looks}${one} and ${other} ${one}${what}` : all;
    })
    .replace(APES, 'monkey$1')
    .replace(EMPLOYED, (all, beast: string, work: string, head: string, at: number) =>
      people.has(head.toLowerCase()) ? `${beast}folk ${work}${at + all.length === told.length ? ' waves' : ''}` : all,
    )
    .replace(PLAYED, (all, whose: string, who: string, work: string, role: string, at: number) =>
      playedBy(all, whose, who, work, role, at + all.length === told.length),
    )
    .replace(OPPOSED, (all, who: string) => (people.has(singular(who.toLowerCase())) ? '' : all))
    .replace(REVEALED, (all, who: string, really: string | undefined, what: string) => {
      // A plain "is" counts only if the other thing is drawn differently from a person or is
      // listed in NOBODY; after "secretly" and the like any drawn thing will do. So "the queen is
      // a teacher" stays as it is if a teacher is drawn as a person.
      const isOther =
        drawnAs(what.toLowerCase()) !== undefined &&
        (really || drawnAs(what.toLowerCase()) !== 'person' || NOBODY.test(what));
      // The pattern only looks ahead at "a lizard" without consuming it, so "The queen is secretly
      // a lizard" becomes "The queen turns into a lizard".
      return isOther && people.has(who.split(' ').at(-1)!.toLowerCase()) ? `${who} turns into ` : all;
    });
/**
 * These count as something else even when their drawing is that of a person. It is read only when
 * a callback runs, so it may stand below inTruth.
 */
const NOBODY =
  /^(?:robot|vampire|werewolf|ghost|alien|zombie|witch|demon|angel|monster|skeleton|cyborg|android|fairy|elf)$/i;

/**
 * Tried on the text just before an animal, hence the end anchor: before "hedgehog" in "a fox and a
 * small hedgehog" it finds the fox.
 */
const WITH_FRIEND = new RegExp(`\\b(${BEASTS}) and (?:(?:an?|the|my|his|her) )?(?:[\\p{L}-]{2,12} )?$`, 'iu');

/** "A dog on a surfboard", "a bear on a bicycle": nobody only sits there. */
const ABOARD =
  /(^|[,.;:!] ?|\band )((?:(?:an?|the|my|his|her|our|one|two|three) )?(?:[\p{L}-]{2,12} )?[\p{L}-]{2,14}) on (?:an?|the|his|her|their|my) (?:[\p{L}-]{2,12} )?(surf|skate|snow)boards?(?=$|[,.;!]| (?:in|at|with) )/giu;
/**
 * The keys are the three stems that ABOARD can capture, in lower case, so a lookup must lower the
 * captured word first.
 */
const BOARDING = table({ surf: 'surfing', skate: 'skateboarding', snow: 'snowboarding' });
/** Of their families one is drawn. */
const FAMILIES = table<Readonly<Record<string, string>>>({
  bunny: 'rabbit',
  puppy: 'dog',
  kitten: 'cat',
  rodent: 'mouse',
  'musteline mammal': 'otter',
  feline: 'cat',
  canine: 'dog',
  bovid: 'goat',
  primate: 'monkey',
});
/** A corgi has the body of any dog. */
const folkOf = (beast: string) =>
  [beast, ...kindsOf(beast.toLowerCase())].map(kind => `${FAMILIES[kind] ?? kind}folk`).find(drawnAs) ?? `${beast}folk`;

/**
 * The article stays with the vehicle in the third group, so that "riding" can simply be put before
 * it.
 */
const WHEELED =
  /(^|[,.;:!] ?|\band )((?:(?:an?|the|my|his|her|our|one|two|three) )?(?:[\p{L}-]{2,12} )?[\p{L}-]{2,14}) on ((?:an?|the|his|her|their|my) (?:[\p{L}-]{2,12} )?(?:bicycle|bike|scooter|motorcycle|motorbike|moped|tricycle|sled))(?=$|[,.;!]| (?:in|at|with) )/giu;
const lastOf = (who: string) => who.split(' ').at(-1)!.toLowerCase();
/**
 * A word without a drawing is no beast, and neither is one drawn as a person; their sentences keep
 * "on a bicycle".
 */
const isBeast = (who: string) => {
  const name = drawnAs(lastOf(who).replace(/^tyrannosaurus$/, 'trex'));
  return name !== undefined && name !== 'person' && isCreature(name);
};

/** An animal that does what people do has the body of one, wherever it is named. */
export function asFolk(wish: string): string {
  // This has to come before the search for deeds: "A bear on a bicycle" turns into "A bear riding
  // a bicycle", and only then does HUMAN match. If the last word before "on" is a verb, as in "the
  // dog jumps on a skateboard", nobody is riding yet and the text stays.
  const text = wish
    .replace(ABOARD, (all, before: string, who: string, board: string) =>
      forms.has(lastOf(who)) ? all : `${before}${who} ${BOARDING[board.toLowerCase() as 'surf']}`,
    )
    .replace(WHEELED, (all, before: string, who: string, wheels: string) =>
      isBeast(who) ? `${before}${who} riding ${wheels}` : all,
    );
  const beasts = [...text.matchAll(new RegExp(`\\b(${BEASTS})s?\\b(?!folk)`, 'gi'))];
  // Names are gathered first and replaced afterwards, so that one human deed changes the animal in
  // every sentence, also in those where it only sleeps.
  const acting = new Set(
    beasts.flatMap(({ 0: found, 1: beast = '', index }) => {
      // The patterns are anchored at the start, so the slice must begin right behind the noun, its
      // plural s included.
      const rest = text.slice(index + found.length, index + found.length + 90);
      // "A fox and a hedgehog dancing": both of them do.
      const [, friend] = WITH_FRIEND.exec(text.slice(Math.max(0, index - 40), index)) ?? [];
      return HUMAN.test(rest) || DRESSED.test(rest) || GESTURING.test(rest)
        ? [beast.toLowerCase(), ...(friend ? [friend.toLowerCase()] : [])]
        : [];
    }),
  );
  // The plural s is kept, and names compare in lower case. If no animal acts like a person, only
  // the changes for boards and wheels remain.
  return acting.size
    ? text.replace(new RegExp(`\\b(${BEASTS})(s?)\\b(?!folk)`, 'gi'), (found, beast: string, many: string) =>
        acting.has(beast.toLowerCase()) ? `${folkOf(beast)}${many}` : found,
      )
    : text;
}
