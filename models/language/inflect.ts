import { table } from '../../kit/table';

/** Irregular verbs: dictionary form, past tense, and past participle if it differs. */
const irregular = new Map(
  `beat beat beaten|become became become|begin began begun|bend bent|bet bet|bind bound|bite bit bitten|bleed bled|blow blew blown|break broke broken|breed bred|bring brought|build built|burst burst|buy bought|catch caught|choose chose chosen|come came come|cost cost|creep crept|cut cut|deal dealt|dig dug|do did done|draw drew drawn|dream dreamt|drink drank drunk|drive drove driven|eat ate eaten|fall fell fallen|feed fed|feel felt|fight fought|find found|flee fled|fling flung|fly flew flown|forget forgot forgotten|forgive forgave forgiven|freeze froze frozen|get got|give gave given|go went gone|grind ground|grow grew grown|hang hung|have had|hear heard|hide hid hidden|hit hit|hold held|hurt hurt|keep kept|kneel knelt|knit knitted|know knew known|lay laid|lead led|lean leant|leap leapt|leave left|lend lent|let let|lie lay lain|light lit|lose lost|make made|mean meant|meet met|overthrow overthrew overthrown|pay paid|put put|quit quit|read read|ride rode ridden|ring rang rung|rise rose risen|run ran run|saw sawed sawn|say said|see saw seen|seek sought|sell sold|send sent|set set|sew sewed sewn|shake shook shaken|shed shed|shine shone|shoot shot|show showed shown|shut shut|sing sang sung|sink sank sunk|sit sat|slay slew slain|sleep slept|slide slid|sling slung|slit slit|smell smelt|sow sowed sown|speak spoke spoken|spend spent|spill spilt|spin spun|spit spat|split split|spread spread|spring sprang sprung|stand stood|steal stole stolen|stick stuck|sting stung|strike struck|string strung|swear swore sworn|sweep swept|swim swam swum|swing swung|take took taken|teach taught|tear tore torn|tell told|think thought|throw threw thrown|tread trod trodden|undo undid undone|understand understood|untie untied|unwind unwound|wake woke woken|wear wore worn|weave wove woven|weep wept|win won|wind wound|wring wrung|write wrote written`
    .split('|')
    .map(row => row.split(' ') as [string, string, string?])
    .map(([verb, past, done = past]) => [verb, { past, done }]),
);

export const baseFormsOfIrregularVerbs = new Map<string, string>();
for (const [verb, { past, done }] of irregular)
  for (const form of [past, done])
    if (!irregular.has(form) && !baseFormsOfIrregularVerbs.has(form)) baseFormsOfIrregularVerbs.set(form, verb);

const ownForms: Record<string, string> = table({ have: 'has', be: 'is' });

export const thirdPersonSingularOf = (verb: string): string =>
  ownForms[verb] ??
  (/[^aeiou]y$/.test(verb) ? `${verb.slice(0, -1)}ies` : verb + (/(?:s|sh|ch|x|z|o)$/.test(verb) ? 'es' : 's'));

export const pastOf = (verb: string): string =>
  verb === 'be'
    ? 'was'
    : (irregular.get(verb)?.past ??
      (/e$/.test(verb)
        ? `${verb}d`
        : /[^aeiou]y$/.test(verb)
          ? `${verb.slice(0, -1)}ied`
          : /^[^aeiou]*[aeiou][bdgklmnprt]$/.test(verb)
            ? `${verb}${verb.at(-1)}ed`
            : `${verb}ed`));

export const pastParticipleOf = (verb: string): string => irregular.get(verb)?.done ?? pastOf(verb);

export const presentParticipleOf = (verb: string): string =>
  /ie$/.test(verb)
    ? `${verb.slice(0, -2)}ying`
    : /[^eoy]e$/.test(verb) && verb !== 'be'
      ? `${verb.slice(0, -1)}ing`
      : /^(?:[^aeiou]*(?:qu)?[aeiou][bdgklmnprt]|begin|refuel)$/.test(verb)
        ? `${verb}${verb.at(-1)}ing`
        : `${verb}ing`;
