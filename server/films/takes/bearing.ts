import type { Scene } from './stage';

/** How somebody is said to be seen. */

const toldOf = ({ beat, by }: Scene) => `${beat.told ?? ''} ${beat.pose ?? ''} ${by.map(({ told }) => told).join(' ')}`;

/** From behind: they look into the distance. */
export const isBehindUs = (scene: Scene) =>
  scene.by.some(({ part }) => part.isTurned) ||
  /\b(?:from behind|(?:his|her|their) back (?:to|is)|back turned|looks? out|overlook\w*|gaz\w+|sunset|sunrise|horizon|watch\w* the (?:sea|waves|stars|sky|city|valley))\b/.test(
    toldOf(scene),
  );

/** Nobody else is there for miles. */
export const isLonely = (scene: Scene) =>
  /\b(?:far away|far off|in the distance|lone|lonely|all alone|(?:tiny|small) figure|on the horizon|in the middle of nowhere|distant|faraway)\b/.test(
    toldOf(scene),
  );
