import type { Kit } from './kit';

/** When a film plays, as far as a street shows it; today without any of these. */
export type Era = 'ancient' | 'medieval' | 'western' | 'gaslight' | 'war' | 'future';

/** Who lived when marble was new. */
export const ANCIENT =
  /\b(?:medusa|gorgons?|gladiators?|caesar|emperor nero|romans?|centurions?|legionar(?:y|ies)|zeus|hercules|aphrodite|athena|icarus|minotaur|spartans?|ancient (?:greece|greek|rome)|togas?|nymphs?|narcissus|apollo|cleopatra)\b/i;

const ERAS: readonly (readonly [Era, RegExp])[] = [
  ['ancient', ANCIENT],
  [
    'western',
    /\b(?:wild west|old west|western|cowboys?|cowgirls?|gunslingers?|sheriffs?|saloon|outlaws?|gold rush|stagecoach|dusty (?:main )?street)\b/i,
  ],
  [
    'future',
    /\b(?:cyberpunk|futuristic|future|sci-?fi|neon city|androids?|holograms?|flying cars?|hover\w*|space ?port|22nd century|2[1-9]\d\d|cyborgs?)\b/i,
  ],
  ['war', /\b(?:19(?:3[89]|4[0-5])|world war|ww ?(?:2|ii)|blitz|blackout|air raid|searchlights?|telegram boy)\b/i],
  [
    'gaslight',
    /\b(?:victorian|edwardian|regency|gas ?lit|gas ?lights?|gas ?lamps?|hansom|horse cab|steampunk|dickens\w*|18\d\d|19[0-2]\d|top hats?|inspector|tailcoat|chimney sweeps?|cobble\w*|1[89]th century)\b/i,
  ],
  [
    'medieval',
    /\b(?:medieval|middle ages|knights?|squires?|peasants?|kings?|queens?|princess(?:es)?|wizards?|elf|elves|dwar(?:f|ves)|orcs?|half-elf|bards?|trolls?|1[0-6]\d\d|1[0-7]th century|town crier|renaissance|fantasy)\b/i,
  ],
];

/** Where cars drive it is today, whoever has come there from another time. */
const TODAY =
  /\b(?:modern|present day|crosswalk|zebra crossing|cars?|taxis?|traffic|smartphones?|skyscrapers?|swimming pool)\b/i;

export function eraOf({ says }: Pick<Kit, 'says'>): Era | undefined {
  const era = ERAS.find(([, words]) => says(words))?.[0];
  return era && era !== 'future' && says(TODAY) ? undefined : era;
}
