/*
 * Looks up a story's hand-written replies by its slug and hangs them on the parts of the story
 * they belong to. The table gathers one answer set per story, and the function splits the chosen
 * set three ways: onto the cast roles, onto the story as a whole together with its opening, and
 * onto the scenes inside its acts. A story whose slug has no entry passes through untouched.
 * Nothing here matches a player's question to a reply; the sets are only attached.
 */
import type { Story, StoryAnswers } from '../story';
import { borrowedWintersAnswers } from './borrowed-winters/answers';
import { brokenSkyAnswers } from './broken-sky/answers';
import { fallowRoadAnswers } from './fallow-road/answers';
import { ferrywomanAnswers } from './ferrywoman/answers';
import { flatNineAnswers } from './flat-nine/answers';
import { fourMilesAnswers } from './four-miles/answers';
import { hollinMoorAnswers } from './hollin-moor/answers';
import { houseCountAnswers } from './house-count/answers';
import { interpreterAnswers } from './interpreter/answers';
import { kestrelBridgeAnswers } from './kestrel-bridge/answers';
import { lastHorseAnswers } from './last-horse/answers';
import { lastSeasonAnswers } from './last-season/answers';
import { mapDrawsBackAnswers } from './map-draws-back/answers';
import { milkRoundAnswers } from './milk-round/answers';
import { ninthLogAnswers } from './ninth-log/answers';
import { noSuchMondayAnswers } from './no-such-monday/answers';
import { oldIronAnswers } from './old-iron/answers';
import { orrinDeepAnswers } from './orrin-deep/answers';
import { plumThirdAnswers } from './plum-third/answers';
import { quietBetweenAnswers } from './quiet-between/answers';
import { quietFistAnswers } from './quiet-fist/answers';
import { roomZeroAnswers } from './room-zero/answers';
import { saffronClerkAnswers } from './saffron-clerk/answers';
import { schoolOfLosingAnswers } from './school-of-losing/answers';
import { secondShadowAnswers } from './second-shadow/answers';
import { secondViolinAnswers } from './second-violin/answers';
import { sevenMinutesAnswers } from './seven-minutes/answers';
import { smallSunAnswers } from './small-sun/answers';
import { snowLineAnswers } from './snow-line/answers';
import { stormCalledMildredAnswers } from './storm-called-mildred/answers';
import { tamarindHouseAnswers } from './tamarind-house/answers';
import { thornAmbassadorAnswers } from './thorn-ambassador/answers';
import { tideglassAnswers } from './tideglass/answers';
import { upperMarlAnswers } from './upper-marl/answers';
import { usedDragonAnswers } from './used-dragon/answers';
import { velvetKnivesAnswers } from './velvet-knives/answers';
import { villainProbationAnswers } from './villain-probation/answers';
import { wrongWindowAnswers } from './wrong-window/answers';

/**
 * Each key has to equal the slug of its story exactly, since the lookup is a plain property read.
 * The key type is just string, so a misspelt slug still compiles, and the story it was meant for
 * then goes on without these replies. A new story needs both its import and an entry here.
 */
export const prewrittenStoryAnswers: Record<string, StoryAnswers> = {
  'borrowed-winters': borrowedWintersAnswers,
  'broken-sky': brokenSkyAnswers,
  'fallow-road': fallowRoadAnswers,
  ferrywoman: ferrywomanAnswers,
  'flat-nine': flatNineAnswers,
  'four-miles': fourMilesAnswers,
  'hollin-moor': hollinMoorAnswers,
  'house-count': houseCountAnswers,
  interpreter: interpreterAnswers,
  'kestrel-bridge': kestrelBridgeAnswers,
  'last-horse': lastHorseAnswers,
  'last-season': lastSeasonAnswers,
  'map-draws-back': mapDrawsBackAnswers,
  'milk-round': milkRoundAnswers,
  'ninth-log': ninthLogAnswers,
  'no-such-monday': noSuchMondayAnswers,
  'old-iron': oldIronAnswers,
  'orrin-deep': orrinDeepAnswers,
  'plum-third': plumThirdAnswers,
  'quiet-between': quietBetweenAnswers,
  'quiet-fist': quietFistAnswers,
  'room-zero': roomZeroAnswers,
  'saffron-clerk': saffronClerkAnswers,
  'school-of-losing': schoolOfLosingAnswers,
  'second-shadow': secondShadowAnswers,
  'second-violin': secondViolinAnswers,
  'seven-minutes': sevenMinutesAnswers,
  'small-sun': smallSunAnswers,
  'snow-line': snowLineAnswers,
  'storm-called-mildred': stormCalledMildredAnswers,
  'tamarind-house': tamarindHouseAnswers,
  'thorn-ambassador': thornAmbassadorAnswers,
  tideglass: tideglassAnswers,
  'upper-marl': upperMarlAnswers,
  'used-dragon': usedDragonAnswers,
  'velvet-knives': velvetKnivesAnswers,
  'villain-probation': villainProbationAnswers,
  'wrong-window': wrongWindowAnswers,
};

/**
 * Returns the same object when there is no entry, otherwise a new one: the story, its content,
 * roles and scenes are copied by spread, so the argument keeps its own fields, while the answer
 * sets themselves are shared by reference. Answers come after each spread and so replace any
 * already there; a role or scene without a matching key ends up with undefined. Acts are lists of
 * scenes, hence the nested map. A scene named 'dance' gets own.scenes.dance, and one with no name
 * gets own.scenes.last.
 */
export function addPrewrittenAnswers(story: Story): Story {
  const own = prewrittenStoryAnswers[story.slug];
  if (!own) return story;
  const { storyContent, cast } = story;
  return {
    ...story,
    cast: cast.map(role => ({ ...role, answers: own.cast[role.key] })),
    storyContent: {
      ...storyContent,
      answers: own.tale,
      openingAnswers: own.scenes.opening,
      acts: storyContent.acts.map(scenes =>
        scenes.map(scene => ({ ...scene, answers: own.scenes[scene.name ?? 'last'] })),
      ),
    },
  };
}
