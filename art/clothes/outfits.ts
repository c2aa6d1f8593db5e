/*
 * Holds the alternative outfits for named faces and prepares them once, when the module loads.
 * Each outfit lists only what differs from the face it belongs to. The export walks the table,
 * sends each change through recolourClothesForStory together with the face's skin, and then merges
 * the face's own look with the outfit's. The result keeps the table's two-level shape, face name
 * first and outfit name second, and remains a set of changes to lay over the face, not a complete
 * face.
 */
import { recolourClothesForStory } from '../covers/palettes';
import type { Face } from '../heads/face';
import { type FaceName, faces } from '../heads/faces';

/**
 * Outer keys must be known face names; outfit names are free strings and only need to be unique
 * within one face, so 'sunday' and 'parade' occur under several. A field left out says nothing
 * about the base face, while an explicit value replaces it: wear: [] states an empty list, and
 * shadow: undefined inside look clears the face's own shadow when the two are merged. Entries need
 * not name a dress, as 'birthday' under 'no-such-monday/lusk' shows, and they can alter more than
 * clothes, such as build, hair colour or age.
 */
const wardrobes: Partial<Record<FaceName, Record<string, Partial<Face>>>> = {
  'borrowed-winters/caelan': {
    ball: {
      dress: 'uniform',
      colour: '#24407A',
      trim: '#DCE9FA',
      mouth: 'happy02',
    },
    'before-dawn': {
      dress: 'robe',
      colour: '#3C4A6E',
      trim: '#AFC4E8',
      mouth: 'happy14',
      eyes: 17,
      wear: [],
    },
  },
  'broken-sky/ruolan': {
    quilt: { dress: 'fur', colour: '#B86A7A', trim: '#F3E4DA', mouth: 'happy02', eyes: 20 },
    mender: { dress: 'robe', colour: '#1F2E6A', trim: '#F2D88A' },
  },
  'fallow-road/bernie': {
    'cup-final': { dress: 'hoodie', colour: '#1E3A6E', trim: '#F2C73C', wear: ['headband'] },
    'awards-night': {
      dress: 'dress',
      colour: '#7A1F4A',
      trim: '#F2C73C',
      earrings: 2,
      mouth: 'happy05',
      look: { paint: '#E8302E' },
    },
  },
  'ferrywoman/morwenna': {
    sunday: { dress: 'coat', colour: '#5A2F2A', trim: '#D9B98A', wear: [] },
    drowned: {
      dress: 'dress',
      colour: '#5E7F86',
      trim: '#CFE3DC',
      mouth: 'sad09',
      eyes: 17,
      wear: [],
      look: { hair: 'waves' },
    },
  },
  'flat-nine/agnes': {
    church: {
      dress: 'coat',
      colour: '#4A3A5E',
      trim: '#9FB48A',
      mouth: 'happy02',
      wear: ['brimmed'],
    },
    'dressing-gown': { dress: 'robe', colour: '#8A6A7A', trim: '#E6D6D0', mouth: 'sad04', wear: [] },
  },
  'hollin-moor/ottoline': {
    'sports-day': {
      dress: 'jumper',
      colour: '#6B4FA8',
      trim: '#E8DCF6',
      mouth: 'happy02',
      wear: ['headband'],
    },
    founder: {
      dress: 'dress',
      colour: '#3B4E86',
      trim: '#F2E2C0',
      hairColour: '#5A3A2A',
      look: { age: 0, isLashed: true },
    },
  },
  'house-count/edith': {
    sunday: { dress: 'coat', colour: '#22202A', trim: '#8A8494', wear: ['bowler'] },
    six: { dress: 'jumper', colour: '#9A8FA8', trim: '#E9E2F2', mouth: 'sad09', wear: [] },
  },
  'interpreter/adaeze': {
    parade: { dress: 'uniform', colour: '#1F2B3A', trim: '#C9A24A', wear: ['peaked'] },
    october: { dress: 'jumper', colour: '#8A4A2A', trim: '#E0B070', mouth: 'happy02', wear: ['scarf'] },
  },
  'kestrel-bridge/dax': {
    ambulance: { dress: 'jacket', colour: '#1F5A3A', trim: '#F2D23C' },
    wedding: { dress: 'suit', colour: '#2A2C3A', trim: '#E8DCC8', mouth: 'happy14', wear: [] },
  },
  'last-season/vivian': {
    juliet: {
      dress: 'dress',
      colour: '#E9DCC8',
      trim: '#B3122E',
      mouth: 'happy02',
      wear: ['laurel'],
    },
    'stage-door': { dress: 'fur', colour: '#4A1F3A', trim: '#E6D8CC', earrings: 3 },
  },
  'map-draws-back/zahra': {
    wanted: { dress: 'coat', colour: '#2A2430', trim: '#C9A24A', mouth: 'happy10', wear: ['tricorn', 'eyepatch'] },
    ashore: { dress: 'dress', colour: '#1F5A5A', trim: '#F2D27A', earrings: 3, wear: [] },
  },
  'ninth-log/maud': {
    retirement: { dress: 'coat', colour: '#5A6A3A', trim: '#E8C66A', mouth: 'happy14', wear: ['brimmed'] },
    constable: {
      dress: 'uniform',
      colour: '#27305A',
      trim: '#C9CEDA',
      hairColour: '#5A3420',
      mouth: 'happy02',
      wear: ['chequered'],
      look: { age: 0, hair: 'tail' },
    },
  },
  'old-iron/magpie': {
    parade: { dress: 'armour', colour: '#26323F', trim: '#D42A34' },
    winter: { dress: 'armour', colour: '#59616E', trim: '#7FD0FF', wear: ['beanie', 'scarf', 'flowerbed'] },
  },
  'orrin-deep/ilse': {
    'lamp-night': {
      dress: 'dress',
      colour: '#7A2F1F',
      trim: '#FFB050',
      earrings: 1,
      mouth: 'happy02',
    },
    'ninth-stair': { dress: 'coat', colour: '#20242F', trim: '#C77B32' },
  },
  'plum-third/hana': {
    space: { dress: 'uniform', colour: '#D8E2EE', trim: '#4AA0D8', mouth: 'happy14' },
    festival: {
      dress: 'robe',
      colour: '#2F4A8A',
      trim: '#F2B04A',
      mouth: 'happy05',
    },
  },
  'quiet-between/juno': {
    gerald: {
      dress: 'suit',
      colour: '#3A4A5A',
      trim: '#9AD0E8',
      mouth: 'happy13',
      wear: ['bowler'],
      look: { beard: 'moustache', hair: 'crop', isLashed: false },
    },
    arrival: {
      dress: 'dress',
      colour: '#E6EEF6',
      trim: '#F2B8C6',
      mouth: 'happy02',
    },
  },
  'quiet-fist/lian': {
    'new-year': { dress: 'fur', colour: '#B3322A', trim: '#F2E2C8', mouth: 'happy05', wear: [] },
    'seventh-door': {
      dress: 'robe',
      colour: '#EDE6DA',
      trim: '#B3322A',
      mouth: 'happy14',
      eyes: 17,
    },
  },
  'room-zero/anselm': {
    coat: { dress: 'coat', colour: '#5A6A86', trim: '#C9D2E0', mouth: 'sad09' },
    discharge: {
      dress: 'suit',
      colour: '#6A6472',
      trim: '#D8D0C8',
      mouth: 'happy14',
    },
  },
  'saffron-clerk/nasrin': {
    observatory: { dress: 'robe', colour: '#1C2450', trim: '#F2D27A' },
    road: { dress: 'coat', colour: '#7A4A2A', trim: '#D9B070', wear: ['hood', 'mask'] },
  },
  'second-shadow/orsolya': {
    'fourth-war': {
      dress: 'cloak',
      colour: '#4A4E5A',
      trim: '#B8BCC8',
      earrings: 3,
      mouth: 'sad04',
    },
    river: {
      dress: 'dress',
      colour: '#3F8A7A',
      trim: '#F2E2C0',
      mouth: 'happy02',
    },
  },
  'second-violin/julian': {
    boat: { dress: 'jumper', colour: '#27466A', trim: '#E6DCC8', mouth: 'happy02', wear: ['watchcap'] },
    rehearsal: {
      dress: 'hoodie',
      colour: '#6A5A6E',
      trim: '#C9B8C0',
      mouth: 'sad04',
      eyes: 17,
      wear: [],
    },
  },
  'snow-line/irena': {
    stage: {
      dress: 'dress',
      colour: '#2E7A5A',
      trim: '#F2E2A0',
      earrings: 3,
      wear: ['tiara'],
    },
    'third-class': {
      dress: 'coat',
      colour: '#5A4A44',
      trim: '#A99A8C',
      mouth: 'sad09',
      wear: [],
      look: { paint: '#C87A70', shadow: undefined },
    },
  },
  'thorn-ambassador/ashkir': {
    court: { dress: 'robe', colour: '#2F6A3A', trim: '#F2B8C6', wear: ['horns', 'ears', 'leaves'] },
    winter: {
      dress: 'jumper',
      colour: '#8A5A3A',
      trim: '#E0C8A0',
      hairColour: '#7A5A3A',
      mouth: 'happy14',
      eyes: 17,
      wear: ['horns', 'ears', 'scarf'],
    },
  },
  'tideglass/noor': {
    dive: { dress: 'armour', colour: '#3A5A6E', trim: '#7FE0E8' },
    birthday: {
      dress: 'jumper',
      colour: '#C8653A',
      trim: '#F2DCA0',
      mouth: 'happy02',
    },
  },
  'used-dragon/brisket': {
    interview: { trim: '#F2D88A', dress: 'suit', colour: '#3A4A6A' },
    doom: { trim: '#FFD23F', dress: 'armour', colour: '#3A3038' },
  },
  'velvet-knives/sabine': {
    nun: {
      dress: 'robe',
      colour: '#22222C',
      trim: '#EDE8E0',
      mouth: 'happy14',
      wear: ['wimple'],
      look: { paint: '#C87A70', shadow: undefined },
    },
    getaway: { dress: 'coat', colour: '#F2B632', trim: '#A8304E', glasses: 5, mouth: 'happy02', wear: ['headscarf'] },
  },
  'villain-probation/malgrath': {
    apron: { dress: 'uniform', colour: '#F2E6D8', trim: '#E8A04A', mouth: 'happy13', wear: ['cook', 'horns', 'apron'] },
    scourge: { dress: 'armour', colour: '#1A1420', trim: '#B3122E', mouth: 'sad05', eyes: 8, wear: ['horns', 'crown'] },
  },
  'wrong-window/theo': {
    raincoat: { dress: 'coat', colour: '#D9A83A', trim: '#5A6A7A', mouth: 'sad04', wear: ['hood'] },
    site: { dress: 'hoodie', colour: '#E0702A', trim: '#F2E2C0', mouth: 'happy05' },
  },
  'amayadori/asagiri': {
    lantern: { dress: 'cloak', colour: '#2A3A56', trim: '#F2C77A' },
    'day-off': {
      dress: 'jumper',
      colour: '#7FA0A8',
      trim: '#F0E6D0',
      mouth: 'happy14',
    },
  },
  'lindenau/mathilda': {
    sonntag: { dress: 'dress', colour: '#4A3A6A', trim: '#E0C080', earrings: 1, mouth: 'happy02' },
    turm: { dress: 'coat', colour: '#3A4A3A', trim: '#C9A24A', wear: ['scarf'] },
  },
  'luciernaga/amparo': {
    ensayo: {
      dress: 'jumper',
      colour: '#3A7A7A',
      trim: '#F2D27A',
      mouth: 'happy02',
      wear: ['headband', 'scarf'],
    },
    ultima: { dress: 'dress', colour: '#F2C24A', trim: '#B3122E', mouth: 'happy05', wear: ['flower', 'tiara'] },
  },
  'tamarind-house/shirin': {
    office: {
      dress: 'dress',
      colour: '#3A6A8A',
      trim: '#F2C14A',
      hairColour: '#1C1418',
      mouth: 'happy02',
      wear: [],
      look: { age: 0 },
    },
    wedding: { dress: 'robe', colour: '#A8284A', trim: '#F2C14A', mouth: 'happy14' },
  },
  'last-horse/nolwenn': {
    salt: { dress: 'dress', colour: '#E8E2DC', trim: '#C8B8A8', mouth: 'happy02', wear: ['brimmed'] },
    pardon: {
      dress: 'dress',
      colour: '#1E2438',
      trim: '#F2E2C0',
      mouth: 'sad04',
      wear: [],
    },
  },
  'school-of-losing/tavit': {
    arena: { dress: 'armour', colour: '#E8E2D8', trim: '#F2C765', mouth: 'sad04' },
    cook: { dress: 'tunic', colour: '#E8E2D8', trim: '#8A9AA8', mouth: 'happy02', wear: ['cook'] },
  },
  'small-sun/oru': {
    home: { dress: 'dress', colour: '#F2B84A', trim: '#FFF2C8', mouth: 'happy05', wear: [] },
    anthem: { dress: 'uniform', colour: '#3A5A9A', trim: '#F2C765', mouth: 'happy08', wear: ['peaked'] },
  },
  'milk-round/dilys': {
    school: {
      dress: 'uniform',
      colour: '#7A2A3A',
      trim: '#F2C765',
      mouth: 'sad05',
      wear: [],
    },
    scarecrow: { dress: 'coat', colour: '#8A6A3A', trim: '#D8402E', mouth: 'happy05', wear: ['pointedHat', 'scarf'] },
  },
  'seven-minutes/emeric': {
    council: {
      dress: 'cloak',
      colour: '#1A1A2E',
      trim: '#8A92C8',
      mouth: 'sad05',
      wear: [],
    },
    cook: {
      dress: 'tunic',
      colour: '#8A92C8',
      trim: '#F2E8D0',
      mouth: 'happy02',
      wear: ['cook'],
    },
  },
  'seven-minutes/perpetua': {
    morning: {
      dress: 'robe',
      colour: '#F2D8C8',
      trim: '#E87A5A',
      mouth: 'sad06',
      eyes: 3,
      wear: [],
    },
    parade: { dress: 'armour', colour: '#F2C24A', trim: '#FFFFFF', mouth: 'happy16', wear: ['galea'] },
  },
  'upper-marl/maris': {
    concert: {
      dress: 'dress',
      colour: '#1E3A5A',
      trim: '#F2E2C0',
      mouth: 'happy02',
    },
    operator: {
      dress: 'uniform',
      colour: '#8A3A4A',
      hairColour: '#7A4A2A',
      glasses: undefined,
      wear: ['headphones'],
      look: { age: 0, hair: 'sidebob', glasses: undefined },
    },
  },
  'no-such-monday/keziah': {
    sunday: { dress: 'dress', colour: '#8A5A4A', trim: '#F2E6D0', mouth: 'sad04', wear: ['mobcap'] },
    foretop: {
      hair: 3,
      hairColour: '#5A3A28',
      freckles: true,
      mouth: 'happy05',
      wear: ['watchcap', 'scarf'],
      look: { beard: 'stubble', age: 0.2 },
    },
  },
  'no-such-monday/lusk': {
    birthday: { colour: '#5A7A6A', trim: '#F2C24A', mouth: 'happy14' },
  },
  'four-miles/bea': {
    bank: {
      dress: 'fur',
      colour: '#6A3A5A',
      trim: '#E8DCD2',
      earrings: 3,
      mouth: 'happy02',
      wear: [],
      look: { paint: '#E4281C' },
    },
    sunday: { dress: 'dress', colour: '#2E6A7A', trim: '#F2E2C0', mouth: 'sad09', wear: ['boater', 'scarf'] },
  },
  'four-miles/ros': {
    apron: {
      dress: 'jumper',
      colour: '#C8342A',
      trim: '#F2E8D8',
      mouth: 'happy14',
      wear: ['apron'],
    },
    seven: {
      dress: 'uniform',
      colour: '#F2F2F0',
      trim: '#3A6AB0',
      build: 'child',
      mouth: 'happy05',
      wear: ['kepi'],
      look: { age: 0, hair: 'plaited', shape: 'small', nose: 'button', blush: 1 },
    },
  },
  'storm-called-mildred/mildred': {
    landfall: { dress: 'cloak', colour: '#2A3456', trim: '#8AA0D8', mouth: 'sad04', wear: ['cloud'] },
    garden: { dress: 'jumper', colour: '#5A8A5A', trim: '#F2E0A8', mouth: 'happy05', wear: ['cloud'] },
  },
};

/**
 * The key joins face and outfit with '#', since outfit names repeat between faces. The look comes
 * after the spread so that the merged object wins over a look returned by the recolouring. It is
 * merged field by field because an outfit with look: { age: 0 } would otherwise drop the face's
 * hair, shape and other look settings once laid over it. Object.entries widens keys to string,
 * hence the casts; a name absent from faces would throw during import. Every outfit therefore ends
 * up with a look object, even where the table gives none.
 */
export const castOutfits: typeof wardrobes = Object.fromEntries(
  Object.entries(wardrobes).map(([name, wardrobe]) => [
    name,
    Object.fromEntries(
      Object.entries(wardrobe).map(([outfit, change]) => [
        outfit,
        {
          ...recolourClothesForStory(`${name}#${outfit}`, change, faces[name as FaceName].skin),
          look: { ...faces[name as FaceName].look, ...change.look },
        },
      ]),
    ),
  ]),
);
