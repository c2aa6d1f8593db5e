import { directed, reviewed } from '.';
import { actsIn } from './acts';
import { noted } from './notation';

const takesOf = (wish: string, seconds?: number) => actsIn(directed(wish, seconds).takes).map(noted);

describe('What a director makes of a wish', () => {
  it.each([
    // Nobody stands in a tavern before they come out of it.
    ['A dwarf steps out of the tavern.', ['street before a tavern: dwarf arrive']],
    // Whoever is told of first is not all there is.
    ['A kind baker hands a warm loaf to a hungry boy.', ['bakery: baker give loaf → boy']],
    [
      'The king lifts his cup. The queen watches his cup.',
      ['throne room: king wield cup', 'throne room: queen look → cup'],
    ],
    // What stands nowhere is where such people are.
    ['A surgeon washes her hands.', [expect.stringMatching(/^operating theatre: surgeon/)]],
    ['spaceship crash in desert', ['desert: setpiece (crashland)']],
    ['haunted house at night', ['outside a haunted house, night: setpiece (land)']],
    // Nouns tell deeds.
    ['A proposal in the pouring rain', [expect.stringMatching(/rain: man setpiece \(proposing\) → woman$/)]],
    // What they fight with is in their hands, and nobody fights alone.
    ['a sword fight', [expect.stringMatching(/man setpiece \(fencing\)/)]],
    ['two men fight with swords', [expect.stringMatching(/man setpiece \(fencing\)/)]],
    ['A samurai duel', [expect.stringMatching(/samurai setpiece \(standoff\)/)]],
    // A finger at a time is no finger that lies about.
    ['She takes off her gloves one finger at a time', [expect.stringMatching(/woman doff glove$/)]],
    // It is the vehicle that leaves, and somebody is left behind.
    ['A man runs after a bus and the bus drives off', [expect.stringMatching(/: man setpiece \(chasing\) → bus$/)]],
    // Lights are no persons.
    ['a long corridor, the lights go off one after another', ['long corridor: setpiece (corridor)']],
    // A bow that somebody takes may be no weapon, and a goodbye nothing that one can hold.
    ['the actor takes a bow', ['theatre stage: actor pose (bow)']],
    ['the archer takes a bow and an arrow', [expect.stringMatching(/archer take bow$/)]],
    ['she waves goodbye', [expect.stringMatching(/woman pose \(wave\)$/)]],
    ['the captain stands on the bridge of the ship', ['ship deck: captain stay']],
    // Both are in it, and so is what they ride.
    ['a cat jumps on the altar and all the priests bow', ['church: cat hop → altar', 'church: priest pose (bow)']],
    [
      'A woman brushes her hair at home. Her reflection keeps smiling.',
      [expect.stringMatching(/woman work with hairbrush$/), expect.stringMatching(/woman reflect → mirror$/)],
    ],
    ['a cub climbs on the back of an old lion', [expect.stringMatching(/cub hop → lion$/)]],
    // Who is with them does the same.
    ['a grandmother baking bread with her grandson', ['kitchen, day: grandmother setpiece (baking) → grandson']],
    // Words for cameras and films are nobody in them.
    ['Extreme close-up of an eye.', [expect.stringMatching(/stay \(eye\)$/)]],
    ['Cover for a thriller: a man opens a door', [expect.stringMatching(/man open → door$/)]],
    ['That scene just now when the queen cries', ['throne room: queen feel (crying)']],
    ['INT. COURTROOM, DAY. A man stands up.', [expect.stringMatching(/^courtroom, day: man stand/)]],
    // One word decides what is meant by the other.
    ['She pulls the lever.', [expect.stringMatching(/woman open → lever$/)]],
    ['He blows out the candle.', [expect.stringMatching(/man snuff → candle$/)]],
    ['everybody looks out to the water at the harbour', ['harbour: person look']],
    ['A queen puts the crown on her own head.', ['throne room: queen setpiece (enthroned)']],
    [
      'A black cat passes and every bottle lights up as it passes',
      [expect.any(String), expect.stringMatching(/bottle kindle \(row\) → cat$/)],
    ],
    // The moon, steam and rain are there by themselves, and so is what belongs to a place.
    ['a wolf running through snow at night, full moon', ['snowfield, night, snow: wolf setpiece (roaming)']],
    ['train in the mountains, smoke rising from the chimney', ['mountains: setpiece (railway)']],
    ['cozy cafe, rain on the window, steam coming from the cup', ['living room, rain: cup setpiece (sill)']],
    // Whoever gets out does so of what has stopped.
    [
      'a taxi stops and a woman in a red dress gets out',
      [expect.stringMatching(/taxi arrive$/), expect.stringMatching(/woman alight → taxi$/)],
    ],
    ['dragon vs helicopter', [expect.stringMatching(/dragon blaze → helicopter$/)]],
    // A sea dog is no dog, and a fox spirit no man.
    ['an old sea dog opens a map', [expect.stringMatching(/sailor open → map$/)]],
    ['a fox spirit walks through the snow', [expect.stringMatching(/fox setpiece \(roaming\)$/)]],
  ])('%s', (wish, takes) => expect(takesOf(wish)).toEqual(takes));

  it('sees the first place before it goes to the second', () =>
    expect(takesOf('First a castle at night, then a girl runs through the woods')).toEqual([
      expect.stringMatching(/castle, night: (?:view|stay)$/),
      'woods, night: girl go',
    ]));

  it('takes as many shots as can be understood', () => {
    const wish =
      'A man opens a door. He takes a letter. He reads the letter. He tears the letter. He cries. He leaves.';
    expect(takesOf(wish, 3).length).toBeLessThan(3);
    expect(takesOf(wish, 10).length).toBeGreaterThan(4);
  });

  it('shows the same people in each take', () => {
    const { takes } = directed('A girl opens a chest. She takes out a crown. She laughs.');
    const looks = takes.flatMap(({ cast }) => cast.flatMap(({ noun, look }) => (noun === 'girl' ? [look] : [])));
    expect(looks).toHaveLength(takes.length);
    for (const look of looks) expect(look).toEqual(looks[0]);
  });

  it('knows who is in a picture, and films only what is told of them', () => {
    const { takes } = directed('She opens her eyes.', 5, { before: 'An elf with silver hair in a forest.' });
    expect(takes.map(noted)).toEqual([expect.stringMatching(/^forest: elf /)]);
  });

  it('says what is not to be seen', () => {
    expect(reviewed('A girl with red hair runs through a garden, low angle.').lacks).toEqual(['low angle']);
    expect(reviewed('A girl runs through a garden.').lacks).toEqual([]);
  });

  it('refuses only what shows nothing at all', () => {
    expect(reviewed('qwrtz plmpf').refusal).toMatch(/^I can't film “qwrtz plmpf” yet\./);
    expect(reviewed('haunted house').refusal).toBeUndefined();
  });
});
