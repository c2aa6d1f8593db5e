import type { Story, StoryPlayerReactions } from '../story';
import { borrowedWinters } from './borrowed-winters/moves';
import { brokenSky } from './broken-sky/moves';
import { fallowRoad } from './fallow-road/moves';
import { ferrywoman } from './ferrywoman/moves';
import { flatNine } from './flat-nine/moves';
import { fourMiles } from './four-miles/moves';
import { hollinMoor } from './hollin-moor/moves';
import { houseCount } from './house-count/moves';
import { interpreter } from './interpreter/moves';
import { kestrelBridge } from './kestrel-bridge/moves';
import { lastHorse } from './last-horse/moves';
import { lastSeason } from './last-season/moves';
import { mapDrawsBack } from './map-draws-back/moves';
import { milkRound } from './milk-round/moves';
import { ninthLog } from './ninth-log/moves';
import { noSuchMonday } from './no-such-monday/moves';
import { oldIron } from './old-iron/moves';
import { orrinDeep } from './orrin-deep/moves';
import { plumThird } from './plum-third/moves';
import { quietBetween } from './quiet-between/moves';
import { quietFist } from './quiet-fist/moves';
import { roomZero } from './room-zero/moves';
import { saffronClerk } from './saffron-clerk/moves';
import { schoolOfLosing } from './school-of-losing/moves';
import { secondShadow } from './second-shadow/moves';
import { secondViolin } from './second-violin/moves';
import { sevenMinutes } from './seven-minutes/moves';
import { smallSun } from './small-sun/moves';
import { snowLine } from './snow-line/moves';
import { stormCalledMildred } from './storm-called-mildred/moves';
import { tamarindHouse } from './tamarind-house/moves';
import { thornAmbassador } from './thorn-ambassador/moves';
import { tideglass } from './tideglass/moves';
import { upperMarl } from './upper-marl/moves';
import { usedDragon } from './used-dragon/moves';
import { velvetKnives } from './velvet-knives/moves';
import { villainProbation } from './villain-probation/moves';
import { wrongWindow } from './wrong-window/moves';

export const prewrittenReactions: Record<string, StoryPlayerReactions> = {
  'borrowed-winters': borrowedWinters,
  'broken-sky': brokenSky,
  'fallow-road': fallowRoad,
  ferrywoman,
  'flat-nine': flatNine,
  'four-miles': fourMiles,
  'hollin-moor': hollinMoor,
  'house-count': houseCount,
  interpreter,
  'kestrel-bridge': kestrelBridge,
  'last-horse': lastHorse,
  'last-season': lastSeason,
  'map-draws-back': mapDrawsBack,
  'milk-round': milkRound,
  'ninth-log': ninthLog,
  'no-such-monday': noSuchMonday,
  'old-iron': oldIron,
  'orrin-deep': orrinDeep,
  'plum-third': plumThird,
  'quiet-between': quietBetween,
  'quiet-fist': quietFist,
  'room-zero': roomZero,
  'saffron-clerk': saffronClerk,
  'school-of-losing': schoolOfLosing,
  'second-shadow': secondShadow,
  'second-violin': secondViolin,
  'seven-minutes': sevenMinutes,
  'small-sun': smallSun,
  'snow-line': snowLine,
  'storm-called-mildred': stormCalledMildred,
  'tamarind-house': tamarindHouse,
  'thorn-ambassador': thornAmbassador,
  tideglass,
  'upper-marl': upperMarl,
  'used-dragon': usedDragon,
  'velvet-knives': velvetKnives,
  'villain-probation': villainProbation,
  'wrong-window': wrongWindow,
};

/** Adds the prewritten reactions to player actions to a story. */
export function addPrewrittenReactions(story: Story): Story {
  const own = prewrittenReactions[story.slug];
  if (!own) return story;
  const { tale } = story;
  return {
    ...story,
    tale: {
      ...tale,
      moves: own.tale,
      opening: own.scenes.opening,
      acts: tale.acts.map(scenes => scenes.map(scene => ({ ...scene, moves: own.scenes[scene.name ?? 'last'] }))),
    },
  };
}
