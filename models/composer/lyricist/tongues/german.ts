/*
 * Finds in a German prompt whom or what the song is about, and turns the clauses about them into
 * main clauses. Each fact has two wordings, one that tells about the hero and one that speaks to
 * the hero. The hero comes from the words after a lead such as "für", or from a phrase such as
 * "mein Opa Karl" at the start of a clause. The clauses are then read in order, and the current
 * subject is carried from one to the next. Spaces in quotations are protected first and must be
 * restored in each text that leaves the parser.
 */
import { upperFirst } from '../../../language/pronouns';
import { isPersonOrAnimal, translateWordToEnglish } from '../../abroad';
import {
  buildGermanMainClause,
  germanPossessivesToSecondPerson,
  germanSentenceToSecondPerson,
  germanVerbToSecondPerson,
  isPluralGermanVerb,
  isSingularGermanVerb,
} from './germanGrammar';
import {
  type ForeignFact,
  type ForeignPromptFacts,
  type ForeignSongSubject,
  protectQuotedSpaces,
  restoreQuotedSpaces,
} from './promptFacts';

const DET = '(?:(?:mein|dein|unser|ein|ihr|sein)(?:e[nmrs]?)?|de[nmr]|die|das|zwei|drei|vier)';
/**
 * The non-breaking space belongs to the noun, so a quoted title of several words is read as one
 * noun.
 */
const NOUN = "\\p{Lu}[\\p{L}\u00a0'-]*";
/**
 * An optional determiner, up to two adjectives, then one or more capitalized words, as in "meinen
 * kleinen Sohn Tim".
 */
const ONE = `(?:${DET} )?(?:\\p{Ll}+e[nrms]? ){0,2}${NOUN}(?: ${NOUN})*`;
/**
 * The outer parentheses are the only capturing group, so the person is group 1 of each lead. New
 * groups in the parts above must not capture.
 */
const NP = `(${ONE}(?: und ${ONE})?)`;
/** Patterns for the words before the topic, the most reliable first. */
const LEADS = [
  `(?:[Gg]eburtstag|[Hh]ochzeit|[Aa]bschied|[Tt]aufe|[Rr]ente|[Jj]ubiläum|[Ee]inschulung)\\S* (?:von |für )`,
  '(?<!\\p{L})bei (?=.{1,60} entschuldig)',
  '(?<!\\p{L})[Ff]ür ',
  '(?<!\\p{L})(?:[Üü]ber|[Aa]n|[Nn]amens) ',
  '(?<!\\p{L})[Vv]on ',
].map(lead => new RegExp(`${lead}${NP}`, 'u'));
/**
 * Matches the genitive without a preposition, as in "Geburtstag meiner Oma", which the leads above
 * don't cover.
 */
const OF_MINE = new RegExp(
  `(?:[Gg]eburtstag|[Hh]ochzeit|[Aa]bschied)\\S* ((?:meine[rs]|unsere[rs]) ${NOUN}(?: ${NOUN})*)`,
  'u',
);

const WOMEN =
  /^(?:Oma|Omi|Mama|Mami|Tante|Frau|Mutter|Schwester|Tochter|Freundin|Großmutter|Nichte|Cousine|Enkelin|Königin|Gräfin|Prinzessin|Hexe|Katze|\p{L}+in|\p{L}+(?:mutter|tochter|schwester))$/u;
/**
 * Names without a determiner that end in "a" or "e" are taken for women's names; these are the
 * exceptions.
 */
const MEN_IN_A = /^(?:Luca|Noah|Uwe|Helge|Ole|Arne|Malte|Hauke|Sascha|Elia|Jona|Mika|Rune|Enne|Jonte|Sönke|Heiko)$/;
/**
 * The letter before the ending also admits compounds, such as "Großeltern".
 */
const MANY =
  /(?:^|\p{L})(?:eltern|kinder|freunde|leute|jungs|mädels|zwillinge|kollegen|nachbarn|söhne|töchter|katzen|hunde|geschwister|enkel|freundinnen|brüder|schwestern)$/iu;
const CALLS: readonly (readonly [RegExp, string])[] = [
  [/^(?:Mutter|Mama|Mutti|Mami)$/, 'Mama'],
  [/^(?:Vater|Papa|Vati|Papi)$/, 'Papa'],
  [/^(?:Oma|Großmutter|Omi)$/, 'Oma'],
  [/^(?:Opa|Großvater|Opi)$/, 'Opa'],
  [/^(?:Freundin|Frau|Mann|Freund|Ehemann|Ehefrau|Verlobter?)$/, 'mein Schatz'],
  [/^(?:Tochter|Sohn|Kind|Baby)$/, 'mein Kind'],
];
/** Matches nouns with an ending in the accusative, which is removed: "meinen Nachbarn" becomes "mein Nachbar". */
const WEAK =
  /^(\p{L}*(?:ist|ant|ent|aut|nachbar|soldat|pirat|pilot|held|prinz|herr|bär)|Nachbar|Kolleg|Herr|Jung|Neff|Has|Drach|Bär|Löw|Pirat|Held|Prinz|Matros|Ries|Aff|Kund|Rab|Zeug)(?:e?n)$/u;

/**
 * Expects the phrase in the case that follows a preposition and rebuilds the nominative: "meinen
 * kleinen Sohn Tim" gives the text "Mein kleiner Sohn Tim", the pronoun "he" and the call "Tim".
 */
function heroOf(found: string): ForeignSongSubject {
  const words = found.split(' ');
  const isMany = / und /.test(found) || /^(?:zwei|drei|vier) /.test(found);
  const det = new RegExp(`^${DET}$`, 'u').test(words[0]!) ? words[0]!.toLowerCase() : '';
  const nouns = words.filter(word => /^\p{Lu}/u.test(word) && word.toLowerCase() !== det);
  const [noun = ''] = nouns;
  const isOwn = /^(?:mein|unser)/.test(det);
  // "Den", "dem", "meinen" and "meinem" point to a masculine noun.
  const isHis = /^(?:\p{L}+en|dem|\p{L}+em)$/u.test(det) && !/^(?:ihren|zwei|drei)$/.test(det);
  // The ending of the determiner decides before the noun does: "meine" is feminine, and "mein"
  // without an ending is neuter, since the masculine form here would be "meinen". "Unser" is
  // excluded because its "er" is no ending. Only without a determiner do the lists of women's
  // words and names count.
  const he: ForeignSongSubject['he'] =
    isMany || (MANY.test(noun) && !isHis)
      ? 'they'
      : isHis
        ? 'he'
        : /^(?:\p{L}+er|\p{L}*e|der)$/u.test(det) && !/^(?:unser)$/.test(det)
          ? 'she'
          : det
            ? 'it'
            : WOMEN.test(noun) || (/[ae]$/.test(noun) && !MEN_IN_A.test(noun))
              ? 'she'
              : 'he';
  // "Nachbarn" becomes "Nachbar", but "Kollegen" becomes "Kollege", because stems outside the
  // inner list need their "e" back.
  const plain = (word: string) =>
    he === 'he' && det
      ? word.replace(WEAK, (_, stem: string) =>
          /(?:ist|ant|ent|aut|nachbar|soldat|pirat|pilot|held|prinz|herr|bär)$/i.test(stem) ? stem : `${stem}e`,
        )
      : word;
  const first: Record<ForeignSongSubject['he'], string> = { he: '', she: 'e', it: '', they: 'e' };
  const named = words
    .map((word, i) => {
      // Each half of a pair can have its own determiner, so each word is checked, not just the
      // first: "meinen" becomes "mein" and "meiner" becomes "meine".
      if (isMany)
        return word
          .replace(/^(mein|ihr|unser|sein)en$/, '$1')
          .replace(/^(meiner|unserer)$/, found => found.slice(0, -1));
      // The first word gets its nominative form from the gender found above: "den" becomes "der",
      // and "meinen" becomes "mein".
      if (!i && det)
        return /^d/.test(det)
          ? he === 'he'
            ? 'der'
            : he === 'it'
              ? 'das'
              : 'die'
          : /^(?:zwei|drei|vier)$/.test(det)
            ? word
            : `${/^(?:mein|dein|unser|ein|ihr|sein)/.exec(det)![0]}${first[he]}`;
      if (/^\p{Lu}/u.test(word)) return plain(word);
      // Adjectives change their ending, too: "meinen kleinen Sohn" becomes "mein kleiner Sohn".
      const stem = word.replace(/e[nrms]?$/, '');
      // The ending depends on the determiner, too: "das kleine Kind", but "mein kleines Kind".
      // Without a determiner, the adjective stays as it is.
      return !det
        ? word
        : he === 'she'
          ? `${stem}e`
          : he === 'they'
            ? `${stem}en`
            : /^d/.test(det)
              ? `${stem}e`
              : he === 'he'
                ? `${stem}er`
                : `${stem}es`;
    })
    .join(' ');
  const isProper = !det || /^d/.test(det);
  // After "mein" or "ein", the first noun says what somebody is, and only the nouns after it can
  // be the name: "Erna" in "meine Tante Erna".
  const own = isProper ? nouns : nouns.slice(1);
  const isPerson = isPersonOrAnimal(translateWordToEnglish('de', noun) ?? '') || WOMEN.test(noun) || WEAK.test(noun);
  // German nouns are capitalized like names, so known nouns such as "Kaffee" are excluded.
  const isWord = !det && !isPerson && Boolean(translateWordToEnglish('de', noun));
  // After "der", "die" or "das", a single noun is a description, as in "die alte Katze", so a name
  // needs a second noun.
  const hasName = !isWord && !isMany && own.length > 0 && !(det && /^d/.test(det) && nouns.length < 2);
  // Text in quotation marks is always a name.
  const title = nouns.find(word => word.includes('\u00a0'));
  const name = restoreQuotedSpaces(title ?? own.map(plain).join(' '));
  const usual = CALLS.find(([words]) => words.test(noun))?.[1];
  // If the song addresses a knight, "ein Ritter" becomes "der Ritter".
  const plainly = restoreQuotedSpaces(named)
    .replace(/^eine? /, () => ({ he: 'der ', she: 'die ', it: 'das ', they: 'die ' })[he])
    .replace(/^(der|das) (\p{Ll}+e)[rs] /u, '$1 $2 ');
  // The form of address is the name if there is one, then the usual word for a relative or
  // partner, such as "Oma", then the phrase itself. For the phrase, "ein alter Ritter" first
  // becomes "der alter Ritter" and then loses the "r" of the adjective.
  return {
    text: upperFirst(restoreQuotedSpaces(named)),
    call: isMany ? findNames(found) : hasName ? name : (isOwn && usual) || plainly,
    he,
    isOwn,
    isStranger: /^(?:ein|zwei|drei|vier)/.test(det),
    isSomebody:
      isPerson ||
      (isMany && /^\p{Lu}/u.test(findNames(found)) && !/ (?:de[nr]|die|das) /.test(found)) ||
      (hasName && isOwn),
    hasName: hasName || (isMany && /^\p{Lu}/u.test(findNames(found))),
  };
}

/**
 * Matches names after a group of people, as in "Zwillinge, die Mia und Ben heißen" or "meine Zwillinge, Mia und Ben".
 */
const CALLED = new RegExp(
  `(?:heißt|heißen|namens) (${NOUN}(?: und ${NOUN})?)|(${NOUN}(?: und ${NOUN})?) heiß(?:t|en)|(?:inge|inder|ern|öhne|öchter), (${NOUN} und ${NOUN})(?=$|[,.])`,
  'u',
);
/**
 * The lower-case word required at the end, usually a verb, marks where the names stop, as in "Mein
 * Opa Karl angelt".
 */
const OWN_FIRST = new RegExp(
  `(?:^|[,.] )((?:[Mm]ein|[Uu]nser)e? (?:\\p{Ll}+e[rs]? )?${NOUN}(?: ${NOUN})*) (?=\\p{Ll})`,
  'u',
);

/**
 * The phrase is a subject here, but heroOf expects the form after a preposition. So "Mein alter
 * Opa" is first turned into "meinen alten Opa", from which heroOf makes the nominative again.
 */
function findPersonAtBeginning(text: string): ForeignSongSubject | undefined {
  const found = OWN_FIRST.exec(text)?.[1];
  const isHers = found && /^(?:meine|unsere) /i.test(found);
  const plain = found && found.charAt(0).toLowerCase() + found.slice(1);
  return plain
    ? heroOf(plain.replace(/^(mein|unser)e? /, isHers ? '$1e ' : '$1en ').replace(/e[rs] (?=\p{Lu})/u, 'en '))
    : undefined;
}

/**
 * Keeps the last capitalized word of each half: "meine Mutter Eva und mein Vater Jan" gives "Eva
 * und Jan". A half such as "meine Eltern", with no name after its noun, stays whole.
 */
function findNames(found: string) {
  const each = found.split(' und ').map(one => {
    const nouns = one.split(' ').filter(word => /^\p{Lu}/u.test(word));
    return nouns.length > 1 || !/^\p{Ll}/u.test(one) ? nouns.at(-1)! : one;
  });
  return restoreQuotedSpaces(each.join(' und '));
}

const PRONOUNS = { he: 'er', she: 'sie', it: 'es', they: 'sie' } as const;
const OPENS = /^(?:und|aber|denn|doch|sondern|außerdem|auch|bitte)$/i;
/**
 * After these words, the verb stands at the end, so the clause must be reordered before it can
 * stand alone.
 */
const SUBORDINATE = /^(?:weil|dass|wenn|obwohl|wo|wie|damit|während)$/i;
const SUBJECT = /^(?:er|sie|es|wir|ich|man|niemand|keiner|jemand|jeder|alle|alles)$/i;
const SONG_DESCRIPTION =
  /\b(?:lied|song|singen soll|mitsingen|melodie|refrain|strophe|tempo|bpm|soll(?:te)? (?:\p{L}+ )?(?:klingen|sein))\b/iu;

const JOB = /^\p{Lu}\p{Ll}+(?:mann|frau|er|erin|ist|istin|wirt|wirtin|arzt|ärztin)$/u;
const MOVE = new RegExp(`(?:Umzug|Umziehen|Wegziehen) von (${NOUN}) nach (${NOUN})`, 'u');
/**
 * For sentences that sound the same whether they tell about the hero or speak to the hero.
 */
const createUnchangedFact = (text: string): ForeignFact => ({ of: text, to: text, isTheirs: false });

/** Each result is a main clause that begins with its subject. */
export function parseGermanPrompt(prompt: string): ForeignPromptFacts {
  // The protection must come before any splitting. The replacement lists its characters instead of
  // using \s, which also matches the non-breaking space and would undo the protection.
  const text = protectQuotedSpaces(prompt)
    .replace(/[ \n\t]+/g, ' ')
    .trim();
  const mine = OF_MINE.exec(text);
  // The order of the patterns decides, not the position in the prompt: a match of an earlier
  // pattern wins even if a later one matches further to the left.
  const lead = mine ?? LEADS.map(one => one.exec(text)).find(Boolean);
  const found = lead ? heroOf(lead[1]!) : undefined;
  // If a person moves to another town, the song addresses the friend who stays, as in "Umzug von Hamburg nach München,
  // meine Freundin Jule bleibt".
  const [, from, to] = MOVE.exec(text) ?? [];
  const own = found && !from ? undefined : findPersonAtBeginning(text);
  // A person with a name at the start of a clause wins over the phrase after the lead. Without a
  // lead, this person is the only candidate.
  const hero = own?.hasName || !found ? own : found;
  // Without a named friend, the song about a move is addressed by its route.
  if (hero && from && hero === found) hero.call = `Von ${from} nach ${to}`;
  const called = CALLED.exec(text)?.slice(1).find(Boolean);
  // Names given later in the prompt replace the form of address that heroOf chose.
  if (hero && called) Object.assign(hero, { call: called, hasName: true });
  const rest = lead ? text.slice(lead.index + lead[0].length) : text;
  // Only one of the three groups can match: "80. Geburtstag", "wird heute 80" and "80 wird" each
  // give 80. Without a match, the 0 becomes undefined in the result.
  const age = Number(
    /\b(\d{1,3})(?:\.|ste[rn]?)? (?:Geburtstag|Jahre alt)|\b(?:wird|werden) (?:heute |bald )?(\d{1,3})\b|\b(\d{1,3}) wird\b/
      .exec(text)
      ?.slice(1)
      .find(Boolean) ?? 0,
  );
  const said: ForeignFact[] = [];
  if (from && own?.hasName) said.push(createUnchangedFact(`Ich zieh von ${from} nach ${to}`));
  // Changes while the clauses are read. A clause without its own subject uses the one from the
  // clauses before it.
  let subject: string = hero ? PRONOUNS[hero.he] : 'er';
  // "Sie" means "she" or "they", so it counts as plural only if the hero is plural.
  const isMany = () => /^(?:wir|sie)$/.test(subject) && (subject === 'wir' || hero?.he === 'they');
  const isDone = (word?: string) => isSingularGermanVerb(word) || (isMany() && isPluralGermanVerb(word));
  // Adds a sentence to the facts unless it describes the music, states an age or a name, or has
  // fewer than two words.
  const tell = (sentence: string) => {
    if (
      SONG_DESCRIPTION.test(sentence) ||
      /^\S+ (?:wird|werden) (?:heute |bald |morgen )?\d+|^\S+ hei(?:ß|ss)(?:t|en) \p{Lu}/u.test(sentence) ||
      sentence.split(' ').length < 2
    )
      return;
    // A plural hero is told about in both wordings, so only a single hero's sentences change to
    // the second person. In sentences with another subject, just the possessives change.
    const isTheirs = Boolean(hero && (hero.he === 'they' ? /^sie /i : /^(?:er|sie|es) /i).test(sentence));
    const you = isTheirs && hero?.he !== 'they' ? germanSentenceToSecondPerson(sentence) : undefined;
    said.push({
      of: restoreQuotedSpaces(upperFirst(sentence)),
      // Replaces "you have died" by a gentler wording.
      to: restoreQuotedSpaces(
        upperFirst(
          you?.replace(/\bgestorben$/, 'gegangen') ?? (isTheirs ? sentence : germanPossessivesToSecondPerson(sentence)),
        ),
      ),
      isTheirs,
    });
  };
  // A mark only separates clauses before a space or at the end, so "3,5" stays together.
  for (const clause of rest.split(/[,;.:!?()\n–]+(?=\s|$)/)) {
    const words = clause.trim().split(' ').filter(Boolean);
    // A description without a verb becomes its own sentence, as in "a miner in Essen, 40 years below ground".
    if (hero?.isOwn && words.length > 1 && !words.some(isVerb)) {
      // "40 Jahre unter Tage" is kept as it is, while a job directly after the lead becomes a
      // sentence: "Bergmann in Essen" gives "er ist Bergmann in Essen".
      if (/^\d{1,3} Jahre (?!alt)/.test(clause.trim()))
        said.push(createUnchangedFact(restoreQuotedSpaces(clause.trim())));
      else if (lead && JOB.test(words[0]!) && !said.length) tell(`${subject} ist ${words.join(' ')}`);
    }
    // Without these words, the subject or the verb comes first, which the checks below rely on.
    while (words.length && OPENS.test(words[0]!)) words.shift();
    const last = words.at(-1);
    if (/^(?:in|mit|auf|bei|an|von|aus)$/.test(words[0] ?? '') && /^(?:der|dem|denen|die)$/.test(words[1] ?? '')) {
      // After "mit", the person and the singer are the subject together: "mit der ich verheiratet bin" becomes a
      // sentence with "wir".
      const isBoth = words[0] === 'mit' && words[2] === 'ich';
      // The clause now begins with "wo", which SUBORDINATE contains, so it can be handled like
      // other clauses with the verb at the end.
      words.splice(0, isBoth ? 3 : 2, 'wo', ...(isBoth ? ['wir'] : []));
      // Appends the plural verb and then removes the old one before it: "bin" is replaced by
      // "sind", and "liebe" by "lieben".
      if (isBoth)
        words.push({ bin: 'sind', habe: 'haben' }[words.at(-1)!] ?? words.at(-1)!.replace(/e$/, 'en')) &&
          words.splice(-2, 1);
    }
    // "Der", "die" and "das" are also articles. Only a verb at the end shows that they begin a
    // relative clause.
    const isWho = /^(?:der|die|das)$/i.test(words[0] ?? '') && (isSingularGermanVerb(last) || isPluralGermanVerb(last));
    const isOpen = SUBORDINATE.test(words[0] ?? '') && (isSingularGermanVerb(last) || isPluralGermanVerb(last));
    const before = said.at(-1);
    // A clause with "dass" stays with its main clause, as in "der nie gesagt hat, dass er stolz ist".
    if (isOpen && before && /^(?:dass|ob)$/i.test(words[0]!)) {
      const [that = '', who = '', ...rest] = words;
      // Takes the verb off the end of the list, so the text for "to" is built from the remaining
      // words: "dass er stolz ist" becomes "dass du stolz" and then the changed verb.
      const yours = before.isTheirs && /^(?:er|sie|es)$/i.test(who) ? germanVerbToSecondPerson(rest.pop()!) : undefined;
      said[said.length - 1] = {
        ...before,
        of: `${before.of}, ${restoreQuotedSpaces(words.join(' '))}`,
        to: `${before.to}, ${restoreQuotedSpaces(yours ? `${that} du ${germanPossessivesToSecondPerson(rest.join(' '))} ${yours}` : words.join(' '))}`,
      };
      continue;
    }
    if (isWho || isOpen) {
      const who = words.shift()!.toLowerCase();
      if (isWho) subject = { der: 'er', die: 'sie', das: 'es' }[who]!;
      if (SUBJECT.test(words[0] ?? '')) {
        const own = words.shift()!.toLowerCase();
        // In "die ich liebe", the relative pronoun is the object. The hero's pronoun takes its
        // place in the sentence, and "ich" becomes the subject.
        if (isWho) words.unshift({ he: 'ihn', she: 'sie', it: 'es', they: 'sie' }[hero?.he ?? 'he']);
        subject = own;
      } else if (isOpen) {
        // In "weil seine Frau schläft", the subject reaches up to the first capitalized word:
        // "seine Frau".
        const at = words.findIndex(word => /^\p{Lu}/u.test(word));
        subject = words.splice(0, at + 1).join(' ');
      }
      // With the verb at the end, "und" begins a new sentence only if a verb stands before it.
      // Both sentences get the same subject.
      for (const part of splitAtUndBeforeVerb(
        words,
        (word, next) => (isSingularGermanVerb(word) || isPluralGermanVerb(word)) && Boolean(next),
      ))
        tell(buildGermanMainClause(subject, part));
      continue;
    }
    // Nouns after a comma are further topics, as in "Hamburg, den Regen und den Hafen".
    if (/^(?:den|die|das|mein\p{L}*)$/u.test(words[0] ?? '') && !words.some(isVerb)) {
      // The remark about thinking of these things supplies the missing subject and verb: "ich denk
      // an den Regen und den Hafen".
      tell(`ich denk an ${words.join(' ')}`);
      continue;
    }
    if (SUBJECT.test(words[0] ?? '') && isVerb(words[1])) subject = words[0]!.toLowerCase();
    // With the verb near the front, the words after "und" decide instead: a verb, or a pronoun
    // with its verb, begins a new sentence.
    for (const part of splitAtUndBeforeVerb(
      words,
      (_, next, after) => isDone(next) || (SUBJECT.test(next ?? '') && isVerb(after)),
    )) {
      if (SUBJECT.test(part[0] ?? '') && isVerb(part[1])) subject = part.shift()!.toLowerCase();
      else if (/^(?:sein|ihr|mein|unser|der|die|das)/i.test(part[0] ?? '')) {
        // A sentence with a noun as its subject is told whole if its verb is the second to fifth
        // word. It doesn't change the current subject.
        const at = part.findIndex(isSingularGermanVerb);
        if (at > 0 && at < 5) tell(part.join(' '));
        continue;
      }
      // In "er angelt, spielt Skat", the second clause begins with a verb and gets the subject
      // "er" from the first.
      if (isDone(part[0])) tell([subject, ...part].join(' '));
    }
  }
  // The topic is the hero with the words that follow up to the next punctuation mark.
  const [more = ''] = rest.split(/[,;.:!?()\n–]/);
  return { hero, said, age: age || undefined, topic: lead ? hero!.text + restoreQuotedSpaces(more) : undefined };
}

const isVerb = (word?: string) => isSingularGermanVerb(word) || isPluralGermanVerb(word);

/**
 * Drops an "und" at which it cuts and keeps the others, so lists such as "Regen und Wind" stay
 * whole. Empty parts are left out.
 */
function splitAtUndBeforeVerb(
  words: readonly string[],
  isCut: (before: string, next?: string, after?: string) => boolean,
): string[][] {
  const all: string[][] = [[]];
  words.forEach((word, i) => {
    if (word === 'und' && i && isCut(words[i - 1]!, words[i + 1], words[i + 2])) all.push([]);
    else all.at(-1)!.push(word);
  });
  return all.filter(part => part.length);
}
