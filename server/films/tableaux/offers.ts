import { basesOf, usesOf } from '../../language/wordClasses';
import { wordsOf } from '../../language/wordsOf';

/** What composed pictures show, in words that anybody would type: whoever can't have their film is offered the nearest. */
export const OFFERS = `
a rusty giant robot wakes up in a meadow and the crows fly away
a girl knocks on the leg of a huge robot with her wrench
an old robot holds a girl in its palm
an old robot walks past dozens of newer robots that stand still like statues
all the clocks in a workshop stop at the same moment
the hands of a tower clock run backwards over the old town
six horses gallop over the sea bed with a big wave behind them
the sea goes out and all the boats tip on their sides
a lighthouse in a storm
a circus tent glows at night and the fireflies go out one by one
down through a hole in the ice into deep water until a small light glows
a photo of three friends on a wall with one of them crossed out
it snows in an empty ballroom of ice
a man leaves his briefcase on the train and gets off
an old map on which a red line draws itself up to a cross
a dragon panics when it meets a small angry goose
a dragon hides behind a shed because a goose is coming
a dragon sleeps
a fire dragon fights an ice dragon
a ninja fights a giant snake
two people reach for the same book in a bookshop
a man brushes his teeth and his reflection stops before him
a cat writes on the blackboard in front of a class
bread dough rises and bows to the baker
a dark lord with horns kneads dough
an old house with iron legs walks through the flood
a face appears behind the porthole of an underwater station
rain on a window at night
a small cosy bookshop at night in the rain
a kettle boils on the stove of a boat
an empty swing moves by itself in the fog
a knight stands before a huge gate, it opens and red light comes out
a black kitten sleeps on the windowsill while it rains
a lone wolf howls at the full moon
an owl turns its head and stares
a cat steals the chicken while a man is cooking
a ufo parks between two trucks
an alien tries pancakes in a diner
a robot reads a story to the sleepers in their pods
an astronaut writes on the frosty window, behind it is Saturn
an airlock opens but nobody is there
a crown of ice melts
the sky cracks like glass above a temple
an old master sweeps the yard and beats a young fighter
an ink blot becomes two faces
close-up of a violin being played
two pirates fight with swords on a ship
camels walk through the desert in the evening
a police officer walks next to a canal boat and the old lady offers her a sandwich
a broken cup is mended with gold
a women's football team covered in mud cheers
a boy runs down a corridor that gets longer and longer
two people almost kiss in the lift, but the doors open
an old couple dances in the kitchen at night
a man tapes a letter to his window on the other side of the courtyard
two friends share earphones on the bus and one falls asleep on the shoulder of the other
he kneels down with a ring and she says yes
a woman waves a handkerchief while the train leaves
elevator doors slide open and nobody is in it
a door slowly opens at the end of a dark corridor
a scarecrow turns its head and looks at me
a detective lights a cigarette under a street lamp in the rain
a man puts a gun on the table next to a glass of tea
an old woman rows a boat through fog at night
a man looks in the mirror and has no reflection
the cats of a clan sit in the forest, their leader jumps on a high rock and calls
a cat jumps over a river
evil bread
a sad young king with a crown of ice looks up and smiles
a night porter picks up the phone and slowly turns to look at the lift
a waitress pours coffee in a diner at night
a tired detective pins a photo to the murder board and steps back
a body under a sheet behind police tape at dawn
a woman is followed through a dark street
an astronaut waters a little tree on Mars
cherry blossoms drift on the pond of a palace
lightning shows a figure at the window and with the next flash it is gone
an old porcelain doll slowly turns its head
a hero with red eyes powers up, the ground cracks and rocks float around him
Earth gets smaller and smaller in the window of a ship
a spaceship comes out of the clouds of Jupiter
two spaceships chase each other through asteroids
a rocket takes off
a creepy motel with a neon sign and one lit window
a green slime hops through a meadow
rain on the roof of a little wooden station
a baby fox with nine tails is asleep in the snow
an old block of flats at night, one light goes on and a man stands at the window
a girl touches a mushroom and all the others light up
a ninja takes off her mask
a ninja leaps over the rooftops at night
an astronaut discovers strange tracks on Mars
an old book opens and stars fly out of it
she sees her crush in the school corridor and drops her books
a duke kisses her hand and she pulls it away
a thief steals the king's crown while they dance
a tear rolls down her cheek and freezes
he chases her taxi in the rain
two old friends laugh under one umbrella in the monsoon
a black cat and a white cat fight on a rock
he opens the fridge and there is a staircase into a dungeon
vines take over an abandoned classroom
she looks into the mirror and it isn't her face
a family car floats up out of the traffic jam
a superhero gets stuck in a phone box
a thief lifts the crown from a snoring king
a chair in an empty classroom moves by itself
a girl pulls a sword out of a stone
a dragon egg hatches
a phoenix rises from the ashes
he walks away while the car explodes behind him
a witch is brewing a purple potion
a hand bursts out of a grave
a girl blows out her birthday candles
a hacker types in a dark room
a boy gives his jacket to a cold girl at the school gate and leaves
three people stand in the hall of an old house, and then there are four
a castle at night
a girl runs through the woods at night
wolf eyes open in the dark
his eyes go red
`
  .trim()
  .split('\n');

/** Half of all wishes have these. */
const COMMON = new Set(
  `back step wake one two three lost leave almost small big white black red blue dark man woman boy girl guy lady child kid person people somebody someone friend night day dark light rain snow window door room street house wall
  table car camera video film trailer cover loop story scene moment slowly hand eye face head thing go come get look see stand sit walk run take put
  give make turn have be do say start begin stop old young big small little huge giant giants time way front end side morning evening music`.split(
    /\s+/,
  ),
);

const roots = (word: string) => basesOf(word).flatMap(([base]) => (Object.keys(usesOf(base)).length ? base : []));
const isRare = (one: ReadonlySet<string>) => ![...one].some(word => COMMON.has(word));

/** What it is about comes first. */
function readOffer(offer: string) {
  const words = wordsOf(offer).filter(({ is }) => is !== 'joint' && is !== 'mark');
  const all = words.map(({ word, is }) => ({ is, bases: new Set(roots(word)) }));
  return {
    offer,
    words: all.map(({ bases }) => bases),
    about: all.find(one => one.is === 'noun' && isRare(one.bases)),
  };
}
let offers: ReturnType<typeof readOffer>[] | undefined;

/** So many of its words have to be in the offer, too: with less it has another idea. */
const SHARED = 2;

/** The composed picture that has most in common with a wish, in the words in which it is offered. */
export function nearestTo(wish: string): string | undefined {
  offers ??= OFFERS.map(readOffer);
  const told = new Set(wordsOf(wish).flatMap(({ is, word }) => (is === 'joint' || is === 'mark' ? [] : roots(word))));
  const isMet = (one: ReadonlySet<string>) => [...one].some(word => told.has(word));
  const [best] = offers
    .filter(({ about }) => about && isMet(about.bases))
    .map(({ offer, words }) => {
      const shared = words.filter(isMet);
      const rare = new Set(shared.filter(isRare).map(one => [...one][0])).size;
      return { offer, rare, shared: shared.length, length: words.length };
    })
    .sort((a, b) => b.rare - a.rare || b.shared - a.shared || a.length - b.length);
  return best && best.rare >= SHARED ? best.offer : undefined;
}
