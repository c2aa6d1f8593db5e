/*
 * Adds a room to the description of a picture when the prompt implies one but the picture names
 * none. The description is read as the artist would read it, a place is derived from the activity,
 * the occupation or the home, and the extended description is read again. If that second reading
 * loses something important, the original is returned.
 */
import { findAnimalHeadArea } from '../../art/things/dressing';
import { choosePlaceAndHour } from '../artist/choosePlaceAndHour';
import { findPlaceOfActivity } from '../artist/placeFromActivity';
import { isIndoors } from '../artist/reading/scenery';
import { placeByWord, workplaceByOccupation } from '../artist/words';
import { readDrawablePart } from './figures';

/** Without one of these words, people stay at home. */
const OUTDOORS =
  /\b(?:outside|outdoors|air|sky|skies|sun|sunny|sunset|sunrise|clouds?|stars?|moon|rain\w*|snow\w*|windy?|lightning|fireworks|stones?|strangers?|wounded|storm\w*|trees?|grass|lawn|flowers?|dandelions?|leaf|leaves|stick|mud\w*|puddles?|hedges?|fences?|hills?|rocks?|roads?|path|bridges?|rivers?|fountains?|tents?|camp\w*|picnic\w*|kites?|footballs?|ball|bikes?|bicycles?|scooters?|skateboards?|cars?|trains?|(?:air)?planes?|boats?|ships?|trucks?|tractors?|sleds?|swords?|arm(?:y|ies)|battles?|war|shepherds?|farmers?|gardeners?|hunters?|tourists?|butterfl(?:y|ies)|bees?|birds?|pigeons?|ducks?|geese|goose|horses?|cows?|sheep|goats?|bears?|lions?|tigers?|elephants?|dinosaurs?|wol(?:f|ves)|(?:run|rac|chas|rid|jogg?|fly|hik|climb|walk|wander|dig|mow|explor|shovel|gallop|march|cycl)(?:n?ing|e?s)?|flies|hide and seek|(?:water|snow) ?\w* fights?)\b/i;

const PETS = /^(?:dog|corgi|dachshund|cat|tomcat|hamster)$/;

/** The picture may lack the words that tell where it is, as in "a soldier comes home". */
export function addUsualPlace(text: string, still: { picture: string; missing: string[] }): typeof still {
  const drawn = readDrawablePart(still.picture);
  const { people, things, act, place } = drawn;
  // A place that is already named wins; only "studio" counts as open.
  if (place && place !== 'studio') return still;
  const usual = choosePlaceAndHour(drawn, { composition: 'illustration', seed: 0, isAirClear: true }).place;
  // A meadow is taken as the sign that nothing better was found. The outdoor words are looked up
  // in the whole `text`, because `still.picture` may lack them.
  const isAtHome =
    usual === 'meadow' && (people.length > 0 || things.some(({ name }) => PETS.test(name))) && !OUTDOORS.test(text);
  // The first word with a known workplace decides; without one, people are in the living room.
  const [workplace = 'livingroom'] = (text.toLowerCase().match(/[a-z]+/g) ?? []).flatMap(
    word => workplaceByOccupation.get(word) ?? [],
  );
  // The artist already knows that wizards live in a tower.
  const isRoom = isIndoors(usual) && !/^(?:livingroom|stage)$/.test(usual);
  // A specific room that the artist would choose anyway is kept, and then the activity isn't
  // considered.
  const found = (!isRoom && findPlaceOfActivity(text)) || (isAtHome && workplace);
  // The name of the place goes into the sentence as a word, so it must be read back as the same
  // place.
  if (!found || found === usual || !isIndoors(found) || placeByWord.get(found) !== found) return still;
  // One closing mark is removed first: "A man sits." becomes "A man sits, in the livingroom".
  const picture = `${still.picture.trim().replace(/[.,;!?]$/, '')}, in the ${found}`;
  const now = readDrawablePart(picture);
  // The artist draws no dinosaurs in bedrooms.
  const isWhole =
    now.people.length === people.length &&
    now.act?.name === act?.name &&
    now.things.length >= things.filter(({ name }) => findAnimalHeadArea(name)).length;
  // `still` itself is never changed; callers get either the same object or a copy with a new
  // picture.
  return isWhole ? { ...still, picture } : still;
}
