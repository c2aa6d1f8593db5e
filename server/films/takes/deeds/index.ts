import type { Deed } from '../../script';
import { setpieces } from '../setpieces';
import type { Scene, Staging } from '../stage';
import { voyaging } from '../voyages';
import { animals } from './animals';
import { calm } from './calm';
import { contact } from './contact';
import { feelings } from './feelings';
import { handiwork, hands } from './hands';
import { hidden } from './hiding';
import { lodged } from './lodged';
import { looks } from './looks';
import { matter } from './matter';
import { isSpectacle, spectacle } from './matter/spectacles';
import { asTaken, trifles } from './matter/trifles';
import { wonders } from './matter/wonders';
import { moving } from './moving';
import { people } from './people';
import { isLifted } from './people/strong';
import { poses } from './poses';
import { readers } from './readers';
import { reveals } from './reveals';
import { carriers } from './rides';
import { spirited } from './spirited';
import { talking } from './talking';
import { together } from './together';

/** How each deed is shown: of all who know it, the first for whom it fits. */
export type Deeds = Partial<Record<Deed, readonly Staging[]>>;

// biome-ignore format: a line for each, so that two who add one don't meet
const families: readonly Deeds[] = [
  lodged,
  contact,
  trifles,
  wonders,
  people,
  animals,
  carriers,
  matter,
  readers,
  handiwork,
  together,
  looks,
  feelings,
  talking,
  poses,
  hidden,
  moving,
  hands,
  spirited,
  reveals,
  setpieces,

  calm,
];

const measured = new Set<Deeds>([trifles, wonders, setpieces]);
const stagings = new Map<Deed, Staging[]>();
for (const family of families)
  for (const [deed, all] of Object.entries(family) as [Deed, Staging[]][])
    stagings.set(deed, [
      ...(stagings.get(deed) ?? []),
      ...(measured.has(family) ? all.map(one => ({ ...one, isMeasured: true })) : all),
    ]);

/** Whatever a volcano or a rainbow does, one wants to see all of it. */
const sight: Staging = { play: spectacle, isMeasured: true };
const taken = asTaken(scene => stagingFor(scene));

export const stagingFor = (scene: Scene): Staging | undefined =>
  scene.voyage
    ? voyaging
    : scene.beat.deed !== 'setpiece' && isSpectacle(scene)
      ? sight
      : scene.beat.deed === 'haul' && taken.when!(scene) && !isLifted(scene)
        ? taken
        : stagings.get(scene.beat.deed)?.find(({ when }) => !when || when(scene));
