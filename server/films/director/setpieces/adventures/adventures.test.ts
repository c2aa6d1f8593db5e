/*
 * Checks which pose a whole wish ends up with, from its words to the reviewed takes. One table
 * holds wishes that must give exactly one pose, the other holds near misses that must not give it.
 * A last test looks at the mood alone, through the wording and without any takes.
 */
import { reviewed } from '../..';
import { worded } from '../../wording';

/**
 * Puts the outcome into one string: the poses with commas between them, "-" for a take without
 * one, then what is lacking and the refusal, divided by " | ". Two takes of which only the first
 * has a pose give "vault,-".
 */
const poseOf = (wish: string) => {
  const { takes, lacks, refusal } = reviewed(wish);
  return [takes.map(({ beat }) => beat?.pose ?? '-').join(), ...lacks, refusal].filter(Boolean).join(' | ');
};

// The first table compares the whole string, so a second take, something lacking or a refusal
// fails it even if the pose is right. The second only asks that the pose is not in the string, so
// any other outcome passes, a refusal included.
describe('Adventures as people know them', () => {
  it.each([
    ['an old man smokes a pipe under a lamppost in the fog', 'streetlit'],
    ['the inspector lights a match in the dark crypt and sees footprints', 'matchlit'],
    ['the lighthouse lamp dies and another light answers far away', 'darkened'],
    ['Lightning strikes the mast of a pirate ship in a storm', 'tempest'],
    ['a ninja and a samurai face each other in a meadow', 'standoff'],
    ['a ronin draws his sword in a field of poppies', 'swordsman'],
    ['two vikings fight with umbrellas', 'fencing'],
    ['car chase through a snowy town', 'carchase'],
    ['an old train crosses a viaduct in autumn', 'railway'],
    ['The tram leaves and a girl runs after it, shouting', 'platform'],
    ['an astronaut finds a piano on the moon', 'moonfind'],
    ['the burglar opens the safe and finds a banana', 'vault'],
    ['a rusty robot waters a daisy and it blooms', 'watering'],
    ['an old woman with a lantern climbs the winding stairs of the belfry', 'winding'],
    ['a boy carries a cake up the stairs', 'upstairs'],
    ['a sailor climbs the mast and waves', 'scaling'],
    ['the sheriff walks into a saloon and everybody stops talking', 'saloon'],
    ['my aunt on a motorbike overtakes the police', 'motorride'],
    ['a robot learning to ride a bicycle and falling over', 'wobbling'],
    ['a pirate ship comes out of the fog, its captain is a goose', 'foggy'],
    ['a huge squid pulls the ship under, the sailors jump off', 'kraken'],
    ['a ufo steals a sheep', 'abducted'],
    ['an alien lands in my garden and asks for the wifi password', 'asking'],
    ['two astronauts high five on the moon', 'highfive'],
    ['the bomb has 3 seconds left and he cuts the wrong wire', 'defusing'],
    ['a ninja falls into the swimming pool', 'splashdown'],
    ['a big red tractor drives through the mud', 'tractoring'],
    ['a yellow digger fills a truck with sand', 'digging'],
  ])('%s: %s', (wish, pose) => expect(poseOf(wish)).toBe(pose));

  // What one would not see in these pictures is filmed elsewhere.
  it.each([
    ['a man lights a candle for his wife', 'streetlit'],
    ["The getaway car doesn't start", 'carchase'],
    ['two samurai drink tea', 'standoff'],
    ['a girl falls off a ladder', 'scaling'],
    ['a man sits on the stairs and cries', 'upstairs'],
    ['a toy train goes over a bridge of books', 'railway'],
    ['a sailor falls off a ship in a storm', 'tempest'],
    ['a woman walks through the station with her dog', 'platform'],
  ])('%s is no %s', (wish, pose) => expect(poseOf(wish)).not.toContain(pose));

  // The same three words are a mood when said of the film and a mere colour when said of the cow,
  // where the mood has to stay undefined.
  it('sees a film in black and white, and a cow in colours', () => {
    expect(worded('detective in the rain, black and white').look.mood).toBe('grey');
    expect(worded('a black and white cow eats grass').look.mood).toBeUndefined();
  });
});
