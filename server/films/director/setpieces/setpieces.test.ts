/*
 * Checks from outside that a plain sentence ends up as the intended picture. Each wish runs
 * through reviewed as a whole, so a case can break through a change in how sentences are read, in
 * any reader's word lists or in which reader gets its turn, and not only in the one that owns the
 * pose. A second group of wishes guards the other side, that ordinary events aren't caught by a
 * picture. The last checks look only at the names under which pictures are registered.
 */
import { groups } from '../../takes/setpieces';
import { adventure } from '../../takes/setpieces/adventure';
import { beasts } from '../../takes/setpieces/beasts';
import { atHome } from '../../takes/setpieces/home';
import { legends } from '../../takes/setpieces/legends';
import { night } from '../../takes/setpieces/night';
import { outside } from '../../takes/setpieces/out';
import { outings } from '../../takes/setpieces/outings';
import { reviewed } from '..';

/** What a wish is filmed as, and what it lacks. */
const seen = (wish: string) => {
  // Puts everything into one flat list: first the poses of all takes joined by commas, with "-"
  // for a take that isn't a set piece, then whatever is lacking, then a refusal. Empty entries are
  // dropped. Two takes of which only the second is a chess picture give "-,chess", which differs
  // from "chess" and so fails below.
  const { takes, lacks, refusal } = reviewed(wish);
  return [takes.map(({ beat }) => (beat?.deed === 'setpiece' ? beat.pose : '-')).join(), ...lacks, refusal].filter(
    Boolean,
  );
};

describe('Events that have a picture of their own', () => {
  // Comparing with a list of exactly one entry asks for more than the right pose: there must be a
  // single take, nothing may be lacking, and there must be no refusal. When a reader gets wider or
  // narrower, add a wish here in words that differ from the examples beside its code, so that it
  // is tested on more than its own sample.
  it.each([
    ['the goalie falls asleep and the ball rolls in', 'keeping'],
    ['my niece loves llamas, could we have one jumping over a fence?', 'vaulting'],
    ['two turtles race and everybody cheers', 'derby'],
    ['three kids chase the ice cream truck', 'chasing'],
    ['a cow stares into the window of a toy shop', 'peering'],
    ['a mouse crosses the road and every car waits', 'crossing'],
    ["a raccoon steals grandpa's hat", 'snatching'],
    ['the sausages catch fire at the barbecue', 'grilling'],
    ['my aunt slips on a banana peel', 'slipping'],
    ['the umbrella carries a little boy over the roofs', 'lifting'],
    ['two sisters share one ice cream on a bench', 'benching'],
    ['a nun rides away on a motorcycle', 'fleeing'],
    ['food fight between two cooks', 'pelting'],
    ['a piano falls out of the sky', 'plunging'],
    ['my uncle on a trampoline in a shark costume', 'bouncing'],
    ['A twister carries our neighbour’s car away', 'whirlwind'],
    ['an asteroid smashes into the moon', 'impact'],
    ['a sorceress turns the rude mayor into a goose', 'turned'],
    ['the children open an old chest and green light pours out', 'radiance'],
    ['my grandma opens the box and it is full of spoons', 'trove'],
    ['a lion who is afraid of a little butterfly', 'fright'],
    ['an owl flies over the mountains', 'aloft'],
    ['a wolf with green eyes runs through the snow', 'prowl'],
    ['the cowboy walks away into the sunset', 'away'],
    ['Two old men are playing chess in the park', 'chess'],
    ['an old witch stirs her cauldron and it blows up', 'brewing'],
    ['a red dragon sleeps on a pile of socks', 'hoard'],
    ['a dragon eats ice cream at the beach', 'gobbling'],
    ['a bear eats the porridge', 'devouring'],
    ['a boy strokes the nose of a dragon', 'muzzle'],
    ['a viking fights a giant spider', 'slaying'],
    ['a vampire climbs out of his coffin', 'rising'],
    ['a little boy gives the monster under his bed a cookie', 'underbed'],
    ['my dog as a king on a throne', 'enthroned'],
    ['a mermaid combs her hair on a rock', 'rockbound'],
    ['two wizards fight', 'spellduel'],
    ['a knight kneels before the king', 'fealty'],
    ['a tired queen takes off her crown and leaves it on the throne', 'renouncing'],
    ['the wizard’s beard turns into noodles', 'bearded'],
    ['a dragon lands on the roof of the library', 'perching'],
    ['a mermaid finds a kettle on the sea floor', 'seafind'],
    ['a hut on chicken legs walks away', 'legged'],
    ['roses grow wherever she steps', 'trail'],
    ['My daughter loves unicorns. Could you make one jumping over a birthday cake?', 'vaulting'],
    ['a nun on a skateboard jumps over a sleeping lion', 'flipping'],
    ['my uncle tries to put up a tent and it falls on him', 'tenting'],
    ['two old people kiss on a ferris wheel', 'wheeling'],
    ['a grandmother teaches her grandson to ride a bike and lets go', 'launching'],
    ['a frog jumps into a puddle', 'puddling'],
    ['two cowboys sit on a roof and share a pizza', 'ledging'],
    ['a queen jumps off a cliff into the sea', 'cliffing'],
    ['a thief jumps over the gap between two roofs', 'gapping'],
    ['a monk plays the guitar on a street corner and a boy gives him a coin', 'busking'],
    ['a lift full of people and all of them laugh', 'elevating'],
    ['the teacher turns round and the whole class is asleep', 'pretending'],
    ['a soldier leans his head on the train window', 'windowseat'],
    ['something scary with a doll', 'haunted'],
    ['a zombie just wants a hug and everybody runs away', 'spurned'],
    ['a skeleton waits for the bus and his arm falls off', 'queueing'],
    ['a ghost tries to pick up a cup and her hand goes through it', 'grasping'],
    ['a detective opens a drawer and there is a phone ringing in it', 'calling'],
    ['the old lighthouse keeper climbs the last steps and the lamp is already lit', 'lamplit'],
    ['my sister opens the wardrobe and there is a beach in it', 'beyond'],
    ['a burglar climbs in and the parrot says hello', 'burgling'],
    ['vampire opens his coffin, sees the sun, closes it again', 'sunstruck'],
    ['a dog lets go of his green balloon and it flies over the roofs', 'letting'],
    ['a nun plays the cello on the platform as the last tram leaves', 'reciting'],
    ['her uncle flips an omelette and it lands on the cat', 'flipped'],
    ['the volcano spits chocolate and the kids cheer', 'volcanic'],
    ['a king cheats at chess and the queen sees it', 'chess'],
    ['grandma fishes and the fish is bigger than her boat', 'leviathan'],
    ['a snowman notices that summer has come', 'thawing'],
    // Nobody is there.
    ['an empty swing moves in the fog, then it stops', 'unswung'],
    ['a windmill in a field of tulips', 'land'],
    ['thick fog rolls over the harbour', 'land'],
    ['a coffee and an open book, rain on the window', 'sill'],
    ['the candles in the chapel go out one after another', 'candles'],
    ['somebody pushes a red envelope under the door', 'underdoor'],
    ['an acorn grows into an oak', 'sprouting'],
    ['a dust storm swallows the village', 'engulf'],
    ['the old oak opens its eyes', 'waking'],
  ])('%s: %s', (wish, piece) => expect(seen(wish)).toEqual([piece]));

  // Pose names contain letters, while takes without a set piece give only dashes and commas, so
  // "-" or "-,-" passes and "-,chess" fails. Only the first entry is looked at, so these wishes
  // may lack something. There must be a first entry, however, as toMatch needs a string.
  it.each([
    'a girl waves to an old man and gives him an apple',
    // Whatever else happens there is more than a view.
    'a house falls into the sea',
    'a knight falls off a cliff',
    'a ship burns at sea',
    'a wizard throws a spell and a dragon catches fire',
    'a cat jumps on the table',
    'it finds a piano on the moon',
    'a boy gives his mother a sandwich',
    'she closes the door and turns off the light',
    'a man walks his dog',
  ])('leaves %s to others', wish => expect(seen(wish)[0]).not.toMatch(/[a-z]/));

  it('has a name of its own for each', () => {
    // Keeps each name that already occurred further ahead: of a, b, a the last one stays, since
    // its first position 0 is below 2. A failure therefore prints the doubled names themselves.
    // The groups are listed by hand, so a new one has to be added here.
    const names = [adventure, atHome, beasts, legends, night, outings, outside].flatMap(one => Object.keys(one));
    expect(names.filter((name, i) => names.indexOf(name) < i)).toEqual([]);
  });
});

it('has no two pictures of the same name, or the later one would hide the other', () => {
  // This goes over whatever groups contains, so a group added there is covered without a change
  // here. One object can't hold the same key twice, so any name found is shared by two entries of
  // the list.
  const names = groups.flatMap(group => Object.keys(group));
  expect(names.filter((name, i) => names.indexOf(name) !== i)).toEqual([]);
});
