import type { Story, StoryAnswers } from '../story';
import { borrowedWinters } from './borrowed-winters/answers';
import { brokenSky } from './broken-sky/answers';
import { fallowRoad } from './fallow-road/answers';
import { ferrywoman } from './ferrywoman/answers';
import { flatNine } from './flat-nine/answers';
import { fourMiles } from './four-miles/answers';
import { hollinMoor } from './hollin-moor/answers';
import { houseCount } from './house-count/answers';
import { interpreter } from './interpreter/answers';
import { kestrelBridge } from './kestrel-bridge/answers';
import { lastHorse } from './last-horse/answers';
import { lastSeason } from './last-season/answers';
import { mapDrawsBack } from './map-draws-back/answers';
import { milkRound } from './milk-round/answers';
import { ninthLog } from './ninth-log/answers';
import { noSuchMonday } from './no-such-monday/answers';
import { oldIron } from './old-iron/answers';
import { orrinDeep } from './orrin-deep/answers';
import { plumThird } from './plum-third/answers';
import { quietBetween } from './quiet-between/answers';
import { quietFist } from './quiet-fist/answers';
import { roomZero } from './room-zero/answers';
import { saffronClerk } from './saffron-clerk/answers';
import { schoolOfLosing } from './school-of-losing/answers';
import { secondShadow } from './second-shadow/answers';
import { secondViolin } from './second-violin/answers';
import { sevenMinutes } from './seven-minutes/answers';
import { smallSun } from './small-sun/answers';
import { snowLine } from './snow-line/answers';
import { stormCalledMildred } from './storm-called-mildred/answers';
import { tamarindHouse } from './tamarind-house/answers';
import { thornAmbassador } from './thorn-ambassador/answers';
import { tideglass } from './tideglass/answers';
import { upperMarl } from './upper-marl/answers';
import { usedDragon } from './used-dragon/answers';
import { velvetKnives } from './velvet-knives/answers';
import { villainProbation } from './villain-probation/answers';
import { wrongWindow } from './wrong-window/answers';

export const answers: Record<string, StoryAnswers> = {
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

/** Adds the prewritten answers to a story. */
export function withAnswers(story: Story): Story {
  const own = answers[story.slug];
  if (!own) return story;
  const { tale, cast } = story;
  return {
    ...story,
    cast: cast.map(role => ({ ...role, answers: own.cast[role.key] })),
    tale: {
      ...tale,
      answers: own.tale,
      openingAnswers: own.scenes.opening,
      acts: tale.acts.map(scenes => scenes.map(scene => ({ ...scene, answers: own.scenes[scene.name ?? 'last'] }))),
    },
  };
}
