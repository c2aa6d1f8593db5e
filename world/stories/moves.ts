/*
 * Joins each story's separately written reactions to the story itself. A table pairs a story's
 * slug with the reactions imported from that story's own folder, and a single function looks a
 * story up there and returns a copy with those reactions placed at three levels: the whole tale,
 * the opening and each scene of the acts. The table is built once when the module loads and is
 * only read afterwards.
 */
import type { Story, StoryReactionsToPlayer } from '../story';
import { borrowedWintersReactions } from './borrowed-winters/moves';
import { brokenSkyReactions } from './broken-sky/moves';
import { fallowRoadReactions } from './fallow-road/moves';
import { ferrywomanReactions } from './ferrywoman/moves';
import { flatNineReactions } from './flat-nine/moves';
import { fourMilesReactions } from './four-miles/moves';
import { hollinMoorReactions } from './hollin-moor/moves';
import { houseCountReactions } from './house-count/moves';
import { interpreterReactions } from './interpreter/moves';
import { kestrelBridgeReactions } from './kestrel-bridge/moves';
import { lastHorseReactions } from './last-horse/moves';
import { lastSeasonReactions } from './last-season/moves';
import { mapDrawsBackReactions } from './map-draws-back/moves';
import { milkRoundReactions } from './milk-round/moves';
import { ninthLogReactions } from './ninth-log/moves';
import { noSuchMondayReactions } from './no-such-monday/moves';
import { oldIronReactions } from './old-iron/moves';
import { orrinDeepReactions } from './orrin-deep/moves';
import { plumThirdReactions } from './plum-third/moves';
import { quietBetweenReactions } from './quiet-between/moves';
import { quietFistReactions } from './quiet-fist/moves';
import { roomZeroReactions } from './room-zero/moves';
import { saffronClerkReactions } from './saffron-clerk/moves';
import { schoolOfLosingReactions } from './school-of-losing/moves';
import { secondShadowReactions } from './second-shadow/moves';
import { secondViolinReactions } from './second-violin/moves';
import { sevenMinutesReactions } from './seven-minutes/moves';
import { smallSunReactions } from './small-sun/moves';
import { snowLineReactions } from './snow-line/moves';
import { stormCalledMildredReactions } from './storm-called-mildred/moves';
import { tamarindHouseReactions } from './tamarind-house/moves';
import { thornAmbassadorReactions } from './thorn-ambassador/moves';
import { tideglassReactions } from './tideglass/moves';
import { upperMarlReactions } from './upper-marl/moves';
import { usedDragonReactions } from './used-dragon/moves';
import { velvetKnivesReactions } from './velvet-knives/moves';
import { villainProbationReactions } from './villain-probation/moves';
import { wrongWindowReactions } from './wrong-window/moves';

/**
 * Keys must equal `story.slug` exactly, because the lookup does no trimming or case folding. A new
 * story needs both an import and an entry here; without the entry its slug finds nothing and the
 * story passes through unchanged.
 */
export const prewrittenReactions: Record<string, StoryReactionsToPlayer> = {
  'borrowed-winters': borrowedWintersReactions,
  'broken-sky': brokenSkyReactions,
  'fallow-road': fallowRoadReactions,
  ferrywoman: ferrywomanReactions,
  'flat-nine': flatNineReactions,
  'four-miles': fourMilesReactions,
  'hollin-moor': hollinMoorReactions,
  'house-count': houseCountReactions,
  interpreter: interpreterReactions,
  'kestrel-bridge': kestrelBridgeReactions,
  'last-horse': lastHorseReactions,
  'last-season': lastSeasonReactions,
  'map-draws-back': mapDrawsBackReactions,
  'milk-round': milkRoundReactions,
  'ninth-log': ninthLogReactions,
  'no-such-monday': noSuchMondayReactions,
  'old-iron': oldIronReactions,
  'orrin-deep': orrinDeepReactions,
  'plum-third': plumThirdReactions,
  'quiet-between': quietBetweenReactions,
  'quiet-fist': quietFistReactions,
  'room-zero': roomZeroReactions,
  'saffron-clerk': saffronClerkReactions,
  'school-of-losing': schoolOfLosingReactions,
  'second-shadow': secondShadowReactions,
  'second-violin': secondViolinReactions,
  'seven-minutes': sevenMinutesReactions,
  'small-sun': smallSunReactions,
  'snow-line': snowLineReactions,
  'storm-called-mildred': stormCalledMildredReactions,
  'tamarind-house': tamarindHouseReactions,
  'thorn-ambassador': thornAmbassadorReactions,
  tideglass: tideglassReactions,
  'upper-marl': upperMarlReactions,
  'used-dragon': usedDragonReactions,
  'velvet-knives': velvetKnivesReactions,
  'villain-probation': villainProbationReactions,
  'wrong-window': wrongWindowReactions,
};

/**
 * Builds new story, content, act and scene objects by spreading, so the story passed in is not
 * modified. Fields that aren't replaced are still shared with the original by reference.
 */
export function addPrewrittenReactions(story: Story): Story {
  // The `Record<string, …>` type accepts any slug, yet a slug with no entry gives `undefined` at
  // run time, so the guard that follows matters even where the compiler thinks a value is certain.
  const own = prewrittenReactions[story.slug];
  // Hands back the very same object, not a copy, so a caller can't count on getting a fresh story.
  if (!own) return story;
  const { storyContent } = story;
  // Each spread comes first so that the fields after it win over what the story already held. A
  // scene named 'coat' takes `own.scenes['coat']`, while one whose name is null or undefined takes
  // `own.scenes['last']`; `??` doesn't catch an empty name. A scene name with no entry leaves
  // `moves` undefined, even if the scene had moves before. The nested `map` keeps the order and
  // number of acts and scenes.
  return {
    ...story,
    storyContent: {
      ...storyContent,
      moves: own.tale,
      opening: own.scenes.opening,
      acts: storyContent.acts.map(scenes =>
        scenes.map(scene => ({ ...scene, moves: own.scenes[scene.name ?? 'last'] })),
      ),
    },
  };
}
