import type { Kit } from './kit';

/** When a film plays, as far as a street shows it; today without any of these. */
export type Era = 'medieval' | 'western' | 'gaslight' | 'war' | 'future';

const ERAS: readonly (readonly [Era, RegExp])[] = [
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

export const eraOf = ({ says }: Pick<Kit, 'says'>): Era | undefined => ERAS.find(([, words]) => says(words))?.[0];
