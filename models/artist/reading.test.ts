/*
 * Runs `read` on sample prompts and compares the sketches it returns with expected people, things,
 * places and moods. Two large tables list prompts with the fields to look for; after them come
 * tests on where an adjective belongs, on follow-up prompts that start from an earlier sketch, and
 * on prompts in other languages. The last test leaves sketches aside and checks the vocabulary:
 * the English side of the translation dictionaries may use only words that the parser's tables
 * know or that the test lists as exceptions. A new dictionary word can therefore fail here
 * although no sample prompt contains it.
 */
import { isShownInLandscape } from '../../art/places/land/landscapeParts';
import { EVERYDAY_THING_TRANSLATIONS } from './belongings';
import { LANDSCAPE_TRANSLATIONS } from './countryside';
import { PEOPLE_AND_PLACE_TRANSLATIONS } from './dictionary';
import { PROMPT_DICTIONARY } from './lexicon';
import { MORE_ITALIAN_PORTUGUESE_WORDS } from './moreItalianPortuguese';
import { compoundPhraseReplacements, thingByWord } from './nouns';
import { read } from './reading';
import type { Sketch } from './reading/sketch';
import { isKnownNoun } from './reading/wordMeanings';
import { STORY_GENRE_TRANSLATIONS } from './storyVocabulary';
import { translateToEnglish } from './translateToEnglish';
import { isIgnorableWord } from './unknownWords';
import * as words from './words';

// A row holds a prompt and the part of the sketch that matters for it. Leaving out `people` is
// itself an expectation here, namely that nobody is in the picture, as with the half-eaten apple.
// An empty object stands for somebody who must be there but whose details are left open: the
// pirate and her crew of three need 1 + 3 = 4 entries, three of them empty. Two plain pirates get
// different coat colours, whereas 'red coats' gives both of them '#D8342E'.
test.each<[string, Record<string, unknown> & { people?: object[] }]>([
  [
    'a girl with long red hair in a forest at dawn',
    { people: [{ hairColour: '#B8402A' }], place: 'forest', hour: 'dawn' },
  ],
  [
    'an old wizard with a white beard holding a potion',
    { people: [{ dress: 'robe', hairColour: '#D6D4E0' }], things: [{ name: 'potion' }] },
  ],
  [
    'a knight in golden armour and a queen in a purple dress',
    { people: [{ colour: '#F2C23A' }, { colour: '#7A4AD0' }] },
  ],
  ['two pirates on a beach', { people: [{ colour: '#23304E' }, { colour: '#7A3A4A' }] }],
  ['two pirates in red coats', { people: [{ colour: '#D8342E' }, { colour: '#D8342E' }] }],
  ['a pirate ship on the sea', { people: [], things: [{ name: 'ship' }], place: 'sea' }],
  ['a village in the mountains', { place: 'village' }],
  ['a mountain lake', { place: 'lake' }],
  ['a penguin couple getting married', { people: [{ beast: 'penguin' }, { beast: 'penguin', she: true }] }],
  ['a half-eaten apple', { things: [{ name: 'apple', isEaten: true }] }],
  ['an angry red teapot', { things: [{ name: 'teapot', face: 'angry' }] }],
  ['roses in a vase', { things: [{ name: 'rosevase' }] }],
  ['a bouquet of roses on a piano', { things: [{ name: 'bouquet', on: 'piano' }, { name: 'piano' }] }],
  ['a sad man, black and white', { look: 'grey', people: [{ mouth: 'sad09' }] }],
  ['portrait of an elf', { people: [{ wear: ['ears'] }] }],
  ['a purple demon in a red cloak', { people: [{ skin: '#7A4AD0' }] }],
  ['ramen on a table', { people: [], things: [{ name: 'bowl' }], place: 'tabletop' }],
  [
    'two pirate women with eyepatches and a red balloon',
    {
      people: [
        { dress: 'coat', beard: undefined },
        { dress: 'coat', beard: undefined, wear: ['tricorn', 'eyepatch'] },
      ],
      things: [{ name: 'balloon', colour: '#D8342E' }],
    },
  ],
  ['a bride and a tall bearded man', { people: [{ she: true }, { she: false }] }],
  ['A woman. She holds a lantern.', { people: [{ she: true }], things: [{ name: 'lantern' }] }],
  ['Elara, a ranger with a scar on her cheek', { people: [{ wear: ['hood', 'scar'] }], missing: [] }],
  ['a kid riding a zebra', { people: [{ build: 'child' }], things: [{ name: 'zebra' }], seat: 'zebra' }],
  [
    'a black cat sleeping on a green sofa',
    {
      things: [
        { name: 'cat', colour: '#1C1822', gait: 'sleep', on: 'sofa' },
        { name: 'sofa', colour: '#4AA852' },
      ],
    },
  ],
  ['a fox wizard', { people: [{ beast: 'fox', dress: 'robe', wear: ['pointedHat'] }], things: [] }],
  ['kids building a snowman, two boys and a girl', { people: [{ she: false }, { she: false }, { she: true }] }],
  ['dancing with my boyfriend', { people: [{ she: true }, { she: false }] }],
  ["a nurse holds a wounded soldier's hand", { people: [{ wear: ['nurse'] }, { dress: 'uniform' }] }],
  ['a pirate and her crew of three', { people: [{ dress: 'coat' }, {}, {}, {}] }],
  ['a nurse, the lantern is swinging', { people: [{ wear: ['nurse'] }], things: [{ name: 'lantern' }] }],
  ['a penguin family', { people: [], things: [{ name: 'penguin' }, { name: 'penguin' }, { name: 'penguin' }] }],
])('a prompt is parsed into the right number of people, with their details: %s', (text, seen) => {
  // No earlier sketch is passed, so the prompt is read as a new picture and not as a change to
  // one.
  const sketch = read(text);
  // The match is partial for objects but strict for arrays: extra fields are ignored, while a list
  // needs the same length and order. For the ranger, `wear` must be exactly hood and scar, in that
  // order, but her other fields may hold anything.
  expect(sketch).toMatchObject(seen);
  // This catches people that a row doesn't mention, because the partial match above ignores a
  // field that the row leaves out. 'roses in a vase' names no `people`, so the expected length
  // falls back to 0 and a person invented by the parser fails the test.
  expect(sketch.people).toHaveLength(seen.people?.length ?? 0);
});

// Unlike in the table above, nobody counts the people of a row that leaves them out, so a row must
// say `people: []` where their absence matters. `on` and `behind` hold the name of another thing:
// the cat and the vase are both on 'bookshelf', which is listed as a thing too. Order matters as
// well: the cat on the left comes before the dog on the right, although the prompt names the dog
// first. Among the red apples, the green one is fourth of five.
test.each<[string, Record<string, unknown>]>([
  ['phone wallpaper, a whale, so I can read my icons', { people: [], things: [{ name: 'whale' }], place: undefined }],
  [
    'poster for our school play "The Fox", 3 may',
    { things: [{ name: 'fox' }], lines: ['The Fox', '3 may'], place: undefined },
  ],
  [
    'logo for a bakery called Golden Crust',
    { things: [{ name: 'croissant' }], sheet: 'plain', lines: ['Golden Crust'] },
  ],
  ['birthday card for my son with dinosaurs', { people: [], things: [{ name: 'dinosaur' }, {}, {}] }],
  [
    'Mara, the heroine of my novel, in a red cloak',
    { people: [{ she: true, dress: 'armour', cape: '#D8342E' }], things: [] },
  ],
  ['a wave as tall as a tower, seen from a boat', { things: [], place: 'sea' }],
  ['a map of an island with mountains and a whale', { sheet: 'map', sights: ['sea', 'mountains'] }],
  ['an octopus playing the drums', { things: [{ name: 'octopus' }, { name: 'drum', on: 'octopus', how: 'held' }] }],
  ['a woman carrying a puppy', { things: [{ name: 'dog', isHeld: true }], isActing: true }],
  ['a van with surfboards on the roof', { things: [{ name: 'van' }, { on: 'van' }, { on: 'van' }] }],
  ['an elephant behind a car', { things: [{ name: 'elephant', behind: 'car' }, { name: 'car' }] }],
  ['one green apple among red ones', { things: [{ colour: '#D8342E' }, {}, {}, { colour: '#4AA852' }, {}] }],
  ['a black cat and a white cat', { things: [{ colour: '#1C1822' }, { colour: '#F4F2F8' }] }],
  ['a white dog on the right and a black cat on the left', { things: [{ name: 'cat' }, { name: 'dog' }] }],
  ['a glass of lemonade, no straw', { things: [{ name: 'juice', less: ['straw'] }] }],
  [
    'a table with two apples on the left and a pear on the right',
    { things: [{ name: 'apple', side: 'left' }, { side: 'left' }, { name: 'pear', side: 'right' }] },
  ],
  ['two foxes sharing an umbrella', { things: [{ name: 'fox' }, { name: 'fox' }, { name: 'umbrella', isOver: true }] }],
  ['a fox asleep under a mushroom', { things: [{ name: 'fox' }, { name: 'mushroom', isOver: true }] }],
  ['a man in a trench coat and a desert scarf', { people: [{ dress: 'trench', wear: ['scarf'] }], place: undefined }],
  ['a samurai in full armour', { people: [{ dress: 'robe', wear: ['kabuto', 'lamellar'] }] }],
  ['a viking warrior woman', { people: [{ dress: 'fur', wear: ['braids', 'headband'] }] }],
  ['un homme au chapeau noir', { people: [{ wear: ['brimmed'] }] }],
  ['un lupo nero nella neve', { things: [{ name: 'wolf', colour: '#1C1822' }], weather: 'snow' }],
  ['um gato preto com um chapéu', { things: [{ name: 'cat', colour: '#1C1822', wear: ['cap'] }] }],
  [
    'a cat knocking a vase off the shelf',
    { things: [{ name: 'cat', on: 'bookshelf' }, { name: 'vase', on: 'bookshelf' }, { name: 'bookshelf' }] },
  ],
  ['a whale swimming through the clouds above a city', { things: [{ name: 'whale', isAloft: true }], place: 'city' }],
  ['a teddy bear sits on the bed and waves', { things: [{ name: 'teddybear', on: 'bed' }, {}], place: undefined }],
  ['a spilled cup of coffee', { things: [{ name: 'cup', turn: 90, isSpilled: true }] }],
  ['a bloody dagger on the floor', { things: [{ name: 'dagger', turn: 84, isBloody: true }] }],
  ['a cake with nine candles', { things: [{ name: 'cake', count: 9 }] }],
  ['a kraken pulling down a ship', { things: [{ name: 'octopus', on: 'ship', how: 'around' }, { name: 'ship' }] }],
  ['ducks swimming on a pond', { things: [{ name: 'mallard', gait: 'sit' }, {}, {}] }],
  ['a bank robber', { people: [{}], things: [] }],
  ['a robot owl', { things: [{ name: 'owl', isMechanical: true }] }],
  ['a knight with an eagle on his shield', { things: [{ name: 'shield', emblem: 'eagle' }] }],
  ['un sheriff moustachu devant un saloon', { people: [{ look: { beard: 'moustache' } }], place: 'frontier' }],
  ['a fox jumping over a row of bins', { things: [{ name: 'fox' }, { isHurdle: true }, {}, {}] }],
  ['a snake wrapped around a dagger', { things: [{ name: 'dagger', coils: '#5AA84A' }] }],
  ['a dragon coiled around a tower', { things: [{ name: 'dragon', on: 'castletower', how: 'around' }, {}] }],
  ['an elephant and its baby', { things: [{ name: 'elephant' }, { name: 'elephant', size: 0.6 }] }],
  ['a tiger chasing two deer', { things: [{ name: 'tiger' }, { name: 'deer' }, { name: 'deer' }] }],
  [
    'an eagle catching a fish',
    {
      things: [
        { gait: 'run', isAloft: true },
        { name: 'fish', isClawed: true },
      ],
    },
  ],
  ['three balloons, red, white and striped', { things: [{ colour: '#D8342E' }, {}, { pattern: 'striped' }] }],
  ['a yellow camper van', { things: [{ name: 'van', colour: '#F2C23A' }] }],
  ['birthday card for a boy who loves diggers', { people: [], things: [{ name: 'digger' }, {}, {}] }],
  ['logo of a mountain and a wave for a ski club', { things: [{ name: 'mountain' }, { name: 'wave' }] }],
  ['a rusty robot gardener', { people: [{ machine: true }] }],
  ['a fisherman, eyes closed', { people: [{ mouth: 'asleep' }] }],
  ['une ville, la nuit, personne dans la rue', { people: [], place: 'city' }],
  ['a knight before a frog with a crown', { things: [{ name: 'frog', wear: ['crown'] }] }],
  ['a bald muscular blacksmith', { people: [{ hair: 25 }] }],
  ['a blacksmith hammering a horseshoe', { place: 'workshop', station: 'anvil' }],
  ['a girl about 9 with a gap in her teeth', { people: [{ build: 'child', teeth: 'gap' }] }],
  ['a nine year old girl', { people: [{ build: 'child' }] }],
  ['a man but he is really old, like 80', { people: [{ build: 'old' }] }],
  ['a boy with one blue eye and one brown eye', { people: [{ iris: '#3A7AE0', otherIris: '#8A5A34' }] }],
  ['two sisters fighting over a slice of pizza', { together: 'tug', things: [{ name: 'pizzaslice' }] }],
  [
    'grandma showing her grandson how to bake bread, laughing',
    { people: [{ mouth: 'laugh' }, { mouth: 'laugh' }], together: 'teach' },
  ],
  [
    'a tired mother drinking tea while two kids run around',
    { people: [{ mouth: 'tired', pose: 'eat' }, { pose: 'run' }, { pose: 'run' }] },
  ],
  ['a girl bumps into a soldier and runs away', { people: [{ pose: 'run' }, { pose: 'stand' }] }],
  ['comic panel, a knight, speech bubble says "RUN!"', { people: [{ dress: 'armour' }], speech: 'RUN!' }],
  ['Can you make a potion shop with a cat on the roof', { things: [{ name: 'store' }, { name: 'cat', on: 'store' }] }],
  [
    'three hot air balloons, the left one is red, the middle one yellow and the right one blue',
    { things: [{ colour: '#D8342E' }, { colour: '#F2C23A' }, { colour: '#3A7AE0' }], accent: undefined },
  ],
  ['a raccoon in a suit drinking coffee', { people: [{ beast: 'raccoon', dress: 'suit' }], things: [{ name: 'cup' }] }],
  ['a spaceship crashed in the dessert, half buried in sand', { things: [{ isBuried: true }], place: 'desert' }],
  ['red fox sleeping in autum leaves', { things: [{ name: 'fox' }], weather: 'leaves' }],
  ['a girl with pink twin tails and headphones', { people: [{ hair: 54, wear: ['headphones'] }], things: [] }],
  ['a fat cat sleeping on a pile of books', { things: [{ name: 'cat', on: 'bookstack' }, { name: 'bookstack' }] }],
  ['an orc with a flower behind her ear', { people: [{ wear: ['ears', 'flower'] }], things: [] }],
  ['une petite maison en pierre', { things: [{ name: 'house' }] }],
  [
    'a teacher in front of a blackboard with a class of frogs',
    { place: 'classroom', people: [{}], things: [{ name: 'frog' }, { name: 'frog' }] },
  ],
  ['a croissant and a cup on a table in paris', { place: 'cafefront' }],
  ['an astronaut reading a newspaper on the toilet', { seat: 'toilet', things: [{ name: 'newspaper' }, {}] }],
  ['a man seen from behind at the sea, sad', { place: 'sea', people: [{ isAway: true }] }],
  ['a wolf made of ice', { place: 'snowfield', things: [{ name: 'wolf', isIcy: true }] }],
  ['a detective, film noir', { look: 'grey', people: [{ mouth: 'calm' }] }],
  ['a giant holding a tiny man in his hand', { people: [{ she: false }], things: [{ name: 'manikin', isHeld: true }] }],
  ['a teacher reading while the children laugh', { people: [{}, { build: 'child' }, { build: 'child' }] }],
  ['a girl holding a mask', { people: [{ she: true }], things: [{ name: 'mask' }] }],
  [
    'my character: Lyra, 19, silver hair, leather armor, holding a dagger',
    { people: [{ she: true, dress: 'tunic', fabric: 'leather' }], things: [{ name: 'dagger', isHeld: true }] },
  ],
  ['two women arguing, one is crying', { people: [{}, { mouth: 'crying' }], together: 'scold' }],
  ['a fox and a rabbit having a cup of tea', { people: [{ beast: 'fox' }, { beast: 'rabbit' }] }],
  ['a king yawns, a jester dances', { people: [{ wear: ['crown'] }, { wear: ['bells', 'ruff'] }] }],
  ['a thief pointing at the crown', { people: [{ wear: ['hood'] }], things: [{ name: 'crown' }] }],
  ['the witch gives the girl an apple', { people: [{}, {}], things: [{ name: 'apple' }], together: 'give' }],
  ['a mermaid sitting on a rock drinking wine', { seat: 'rock', things: [{}, { name: 'wine' }] }],
  ['ein Hexenhaus im Wald', { things: [{ name: 'house' }], place: 'forest' }],
  ['die Schneekönigin im Winterwald', { people: [{ she: true, wear: ['crown'] }], place: 'forest' }],
  ['a thief with a scar on her cheek', { people: [{ she: true, wear: ['hood', 'scar'] }] }],
  ['a femail knight', { people: [{ she: true, dress: 'armour' }] }],
  ['floating island with a waterfall and a small temple', { things: [{ name: 'skyisland' }, { on: 'skyisland' }] }],
  ['un hombre con un perro negro', { things: [{ name: 'dog', colour: '#1C1822' }] }],
  ['a woman at a small japanese train station', { place: 'halt' }],
  ['a man at the train station in the snow', { place: 'halt' }],
  ['a samurai in a field of red flowers', { things: [], place: 'meadow', field: { name: 'poppy' } }],
  ['a couple on a motorbike', { seat: 'motorcycle', seated: 2 }],
  ['two women in a car singing', { seat: 'convertible', things: [{ name: 'convertible' }] }],
  ['a hot air balloon with two people over the mountains', { seat: 'airballoon', people: [{}, {}] }],
  ['a woman in a red dress walks down a big staircase', { place: 'staircase', things: [] }],
  ['a viking longship in the fog with five warriors on board', { place: 'shipdeck', things: [] }],
  ['a wolf, close up', { things: [{ name: 'wolf', gait: 'face' }] }],
  ['a mother and her son in the forest', { together: 'hold' }],
  ['dark forest, red eyes', { things: [], state: { isWatched: true } }],
  ['a thunderstorm over a wheat field', { things: [], place: 'wheatfield', isStormy: true }],
  ['a duck with a knife', { things: [{ name: 'mallard' }, { name: 'knife', on: 'mallard', how: 'held' }] }],
  ['a bear fishing in a river', { place: 'lake', things: [{ name: 'bear', isSwimming: true }, { name: 'fish' }] }],
  ['three girls waving from the ocean', { place: 'sea', isInWater: true }],
  ['two friends at the pool', { place: 'poolhall', things: [] }],
  ['a boy sitting in a tree', { seat: 'branch', place: 'forest' }],
  ['hundreds of dolls in a pitch black cellar', { hour: 'night', field: { name: 'doll' } }],
  ['a spaceship in an asteroid field', { place: 'space' }],
  ['two people kissing in the rain outside a train station', { place: 'halt', weather: 'rain' }],
  ['an old woman walking around the yard', { place: 'garden' }],
  ['a cowboy in an empty street', { place: 'frontier' }],
  ['a viking standing on the front of his ship', { place: 'shipbow', things: [] }],
  ['a pirate with a knife between his teeth', { things: [{ name: 'knife', isBitten: true, isHeld: undefined }] }],
  ['a pink bedroom', { place: 'bedroom', walls: '#F07AB0' }],
  ['a wizard in a cave, green glow', { place: 'cave', accent: '#4AA852' }],
  [
    'a polar bear and a penguin sharing an ice cream',
    { things: [{ name: 'polarbear' }, { name: 'penguin' }, { name: 'icecream', on: 'polarbear' }] },
  ],
])('a prompt is parsed into people, things and places: %s', (text, seen) => {
  // Fields missing from the row are not checked, but an empty list is: `things: []` for the wave
  // as tall as a tower means that neither the tower nor the boat may become a thing. A field given
  // as undefined must not hold a value, such as the place in the prompt with the desert scarf.
  expect(read(text)).toMatchObject(seen);
});

// The two prompts differ in one word, 'old', which describes the library. The woman must come out
// the same in both.
test('an adjective applies only to its own noun', () => {
  // Undefined stands where an earlier sketch would go, and both calls get the same third argument,
  // so that the text is their only difference. Keep the arrow function: `map` would otherwise hand
  // the index to `read` as its second argument.
  const [plain, old] = ['a woman in a library', 'a woman in an old library'].map(
    text => read(text, undefined, 1).people,
  );
  // Here the people are compared in full, not in part, so a change in any of their details shows.
  // If 'old' were applied to the woman, she could get the build 'old', as the man of 80 does in
  // the table above.
  expect(old).toEqual(plain);
});

// The steps build on each other: the first sketch is changed into a second one, and the last two
// checks both start from that second sketch.
test('a follow-up prompt changes only the details that it mentions', () => {
  // This prompt sets what later steps must change or keep: the glasses are to be removed, the
  // night is to become morning, and the sea has to stay without being named again.
  const before = read('a smiling girl with glasses, wearing a green cloak, by the sea at night');
  // The girl is kept as she was first read, so that the expected result below can be built from
  // her own fields.
  const [girl] = before.people;
  // The earlier sketch goes in as the second argument. It gives 'her' somebody to refer to, and
  // supplies whatever this prompt doesn't mention.
  const dyed = read('make her hair blue and remove the glasses', before);
  // Equality covers the whole sketch, so a follow-up that also altered the place, the hour or the
  // cloak would fail. Blue is '#3A7AE0', the same value as for the blue balloon and the blue eye
  // above. `toEqual` treats an undefined field like a missing one, so the parser may either clear
  // `glasses` or leave it out.
  expect(dyed).toEqual({ ...before, people: [{ ...girl, hairColour: '#3A7AE0', glasses: undefined }] });
  // The list must hold exactly two people, the girl first with all the fields she had after the
  // dyeing, then the knight. A newcomer must neither replace her nor move ahead of her.
  expect(read('add a knight beside her', dyed).people).toMatchObject([dyed.people[0]!, { dress: 'armour' }]);
  // This starts from `dyed` again, so the knight was never in it. An empty list matches only an
  // empty list, so the girl has to go. 'in the morning' replaces the night with 'dawn', and the
  // sea is carried over from the first prompt.
  expect(read('without people, in the morning', dyed)).toMatchObject({ people: [], hour: 'dawn', place: 'sea' });
});

/**
 * Reduces a sketch to what has to agree between languages. Of a person, only `she` and `wear` are
 * compared, so a difference in hair colour, for example, doesn't count. Things are kept whole: the
 * car must be red in each language, not merely be a car.
 */
const seenIn = ({ people, things, place, hour, weather }: Sketch) => ({
  people: people.map(({ she, wear }) => ({ she, wear })),
  things,
  place,
  hour,
  weather,
});
// The first text of a row is the English reference; German, Spanish, French and Japanese follow.
// The rest parameter takes however many there are, so a row can grow by another language without a
// change to the test. Word order differs on purpose-relevant points: the Japanese text names the
// snow before the car and has no spaces between words.
test.each([
  [
    'a red car in the snow',
    'ein rotes Auto im Schnee',
    'un coche rojo en la nieve',
    'une voiture rouge dans la neige',
    '雪の中の赤い車',
  ],
  ['a cat on a sofa', 'eine Katze auf dem Sofa', 'un gato sobre un sofá', 'un chat sur un canapé', 'ソファの上の猫'],
  [
    'a witch in a forest at night',
    'eine Hexe im Wald, Nacht',
    'una bruja en un bosque, noche',
    'une sorcière dans une forêt, nuit',
    '夜の森の中の魔女',
  ],
])('a prompt gives the same sketch in other languages: %s', (english, ...others) => {
  // No language is passed, so `read` has to cope with the text alone. The text is put on both
  // sides of the comparison, where it can't cause a difference itself but shows in the failure
  // message which translation went wrong. The loop ends at the first one that does.
  for (const text of others) expect([text, seenIn(read(text))]).toEqual([text, seenIn(read(english))]);
});

// A translation helps only if the parser understands the English word that comes out of it. This
// test compares the two vocabularies directly, without reading a prompt.
test('every English word in the translation dictionaries is known to the prompt parser', () => {
  // These tables are asked only whether they contain a word, not what it means. When the parser
  // gets another table, add it here, or dictionary words that are found nowhere else will be
  // reported as unknown.
  const tables = [
    thingByWord,
    words.personKindByWord,
    words.placeByWord,
    words.colourByWord,
    words.garmentByWord,
    words.accessoryNameByWord,
    words.hours,
    words.weatherByWord,
    words.poseByVerb,
    words.animalGaitByWord,
    words.moodByWord,
    words.numbers,
    words.hairColourByWord,
    words.hairstyleByNoun,
    words.hairstyleByAdjective,
    words.feelingByWord,
  ];
  // One source that knows the word is enough. The landscape check is compared with undefined
  // because any other result counts as known, even a falsy one. It is asked about grass ground
  // only.
  const isKnown = (word: string) =>
    isIgnorableWord(word) ||
    isKnownNoun(word) ||
    words.isPersonWord(word) ||
    words.oldAgeWords.has(word) ||
    isShownInLandscape({ ground: 'grass' }, word) !== undefined ||
    tables.some(table => table.has(word));
  // Collects the English words, which stand before the first '|' of a row: a row starting with
  // 'black cat|' gives 'black' and 'cat'. Each dictionary is trimmed before joining, since a blank
  // line between two of them would give an empty string as a word. For the same reason, the
  // English side needs single spaces between its words.
  const rows =
    `${PROMPT_DICTIONARY.trim()}\n${PEOPLE_AND_PLACE_TRANSLATIONS.trim()}\n${STORY_GENRE_TRANSLATIONS.trim()}\n${LANDSCAPE_TRANSLATIONS.trim()}\n${EVERYDAY_THING_TRANSLATIONS.trim()}\n${MORE_ITALIAN_PORTUGUESE_WORDS.trim()}`
      .split('\n')
      .flatMap(row => row.split('|')[0]!.split(' '));
  // Words that a translation may contain although `isKnown` doesn't find them, mostly those that
  // link people, things and places. Both checks below accept them.
  const joints =
    'the and with without under beside before behind atop over through she her his who from while wearing holding riding child remove near inside past between at in of seen northern rocky'.split(
      ' ',
    );
  // These are accepted in the dictionary rows only. A compound replacement that produces 'rope'
  // fails further down unless `isKnown` finds the word.
  const undrawn = ['rope', 'footprints', 'chimney', 'outside', 'tide'];
  // Comparing the leftover words with an empty list, instead of counting them, makes a failure
  // name the words. One that occurs in several rows is listed several times.
  expect(rows.filter(word => !isKnown(word) && ![...joints, ...undrawn].includes(word))).toEqual([]);
  // The second entry of each pair is the replacement text. It may contain commas, so 'ship, sea'
  // is split into 'ship' and 'sea'. A replacement that is empty, or that starts or ends with a
  // space, gives empty strings, which the filter drops.
  const results = compoundPhraseReplacements.flatMap(([, one]) => one.split(/[ ,]+/)).filter(Boolean);
  // `undrawn` is left out here, so the rule for replacements is stricter than the one for
  // dictionary rows.
  expect(results.filter(word => !isKnown(word) && !joints.includes(word))).toEqual([]);
  // English text must pass through unchanged. Short words make this a real test: 'a' and 'on' are
  // French words too, so an entry that translated them without regard to the rest of the sentence
  // would show up here.
  expect(translateToEnglish('a cat on a mat')).toBe('a cat on a mat');
});
