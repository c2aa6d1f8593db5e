/*
 * Finds, for a wish in free text, the ready-made sentence in OFFERS that shares the most telling
 * words with it, or nothing when the overlap is too thin. Offers and wishes are both cut into
 * words, and each word is replaced by the base forms it may come from, so that different forms of
 * a word can meet. A base weighs more the fewer offers contain it, and those weights decide both
 * whether an offer qualifies and which one wins. The weighed offers are worked out on the first
 * call of nearestTo and kept in the module for later calls, so OFFERS has to stay as it is once
 * that call has been made.
 */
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
a rusty giant robot wakes up in a meadow, its blue eyes switch on and the crows fly away
a furious girl bangs on the leg of a huge robot with her wrench
the old robot holds a girl in its palm
an old robot with one arm walks past dozens of newer robots that stand still like statues
all the clocks in the workshop stop at the same moment
the hands of the tower clock run backwards over the old town
six horses gallop over the sea bed, a big wave behind them
a lighthouse in a storm, its beam goes round
a red and white tent glows at night, the fireflies go out one by one
down through a hole in the ice into deep water, until a small light glows
a photo of three friends on a wall, one of them crossed out
the dragon hides behind a shed because a goose is coming
the dough rises and kneels before the baker
an evil lord with horns punches the dough, flour flies
an old building with iron legs walks through the flood
a face appears behind the porthole of the underwater station
something creepy in the woods
he opens the suitcase, and there is only a shoe inside
our cat runs off with the chicken while my dad is cooking
they dance in the kitchen and the soup boils over
a little boy steals dough while his granny kneads it
I wake up in a cryo pod and an android with kind eyes leans over me
the airlock opens, but nobody is there
the queen of the day meets the king of the night during an eclipse
a little sun in a scarf shivers
everybody on the train raises their hand, they are all guilty
a police officer walks next to a canal boat, the old lady offers her a sandwich
a monk sweeps the leaves in front of his temple
saffron falls on an old scale
they almost kiss in the lift, but the doors open
the elevator doors slide open. It's empty
a door slowly creaks open at the end of a dark corridor
two men open the boot of a car and look down at us. One of them shakes his head and shuts it
detective lights a cigarette under a street lamp. Rain
Old woman rowing a boat through fog at night, lantern at the front
the cats of the clan sit in the forest, their leader jumps on a high rock and calls
my cat Thunderpaw jumps over a river and nearly falls in
he looks up into the mirror, but his reflection doesn't look up
night porter picks up the phone, listens, and slowly turns around to look at the lift
waitress pours coffee in a diner at night for somebody who is not there
an old biplane above a river, flamingos take off
lightning shows a figure at the window, with the next flash it is gone
my hero with red eyes powers up, the ground cracks and rocks float around him
earth gets smaller and smaller in the window of the ship
istanbul, snow, glass of tea
a cosy café in the rain, people hurry past with umbrellas
school toilet at night, the last door opens by itself
an old bicycle leans on a stone wall by the sea
nature took the city back and it breathes
the ninja takes off her mask, a woman with red hair
a woman in white stands in the middle of the road, the car's headlights flicker and she is gone
a thief nicks the king's crown while they dance
a black cat and a white cat fight on a rock, the white one wins
they almost hold hands on the last day of school
a chair in the empty classroom moves by itself
a mechanic sits on the hand of an old robot, they chill in the sunset
a cosmonaut takes off her helmet on a strange planet
two robots fight in the rain
a space station turns above Saturn
yellow buses fly between the skyscrapers of Lagos
our hamster tries to catch a peanut in zero gravity
a cat plants a flag on the moon
a huge eye opens behind a tiny submarine
an old man waters a tomato plant in a greenhouse on Mars
a girl kicks a giant robot in the foot
an astronaut reaches for the rope and misses it
a little girl rides a green dragon over the village, he is afraid of heights
a baby dragon learns to fly and falls in the mud
a boy sleeps on the back of his dragon
a ninja fights a samurai on a roof, lightning
a girl with a huge hammer jumps from a roof and smashes the ground
a knight and his wolf fight a hundred zombies
a man turns into a werewolf under the full moon
a boy faces a giant fox with nine tails in the forest
a ninja girl makes hand signs and a fire dragon comes out
she pulls a sword out of a frozen lake
a thief takes one coin from a sleeping dragon
a dragon eats a whole birthday cake
a dragon circles the tower of a black castle
a small lizard evolves into a big dragon
four adventurers walk towards the camera, an explosion behind them
a lone rider stops at the edge of a canyon and looks at a ruined city
a lone knight draws his sword in front of an army of skeletons
a wizard sneezes and his hat catches fire
a toad sits in a pocket and looks at the stars
kittens sleep with their mother in a cave
an old parchment burns to ash
a pirate ship flies through the clouds, the captain in a straw hat laughs
a disciple puts his hand on the testing stone and a leaf comes out
first a castle, then a girl runs through the woods, then his eyes turn red
a knight fights a dragon
a boy touches the nose of a dragon
a girl holds a dragon egg and it hatches
a witch flies past the moon on her broom
a mermaid leaps out of the sea
two wizards duel with magic
a blue window appears in front of him: level up
he opens a chest and is sucked into a portal
a vampire turns into a bat
an elf shoots an arrow into the target
a girl meets a unicorn in the forest
an evil queen sits on her throne and smiles
an angel spreads her wings
a magical girl transformation
a knight fights a stone golem
adventurers drink in a tavern
a necromancer raises skeletons from their graves
a fortune teller looks into her crystal ball
a flame appears in her hand
he finds a glowing sword in a cave and a monster stands behind him
wolves run through the snowy forest
santa flies over the town in his sleigh
a snowman comes alive
fireworks over the sea
halloween pumpkins light up
a boy opens a christmas present and a kitten jumps out
a whale leaps next to a little boat
a shark swims to a surfer
dolphins jump at sunset
a t-rex roars in the jungle
penguins waddle over the ice
a kraken attacks a pirate ship
hot air balloons rise over a valley
two friends watch a shooting star
a volcano erupts
a waterfall in the forest
a girl plays the guitar at the campfire
an old man plays the piano alone
a pirate digs up a treasure
four friends stand in a dark hall. The candle goes out, and when it burns again there are five
two women stand in a corridor, but in the mirror there are three
a grey cat sits at the desk of the boss and shoves a mug off it
the lift opens and everybody in the office bows to a small dog
a duck comes into the meeting and they all stand up
my cat writes an email on the laptop
a waiter puts the last chairs on the tables and switches the light off
a waitress drops a tray of glasses
the floodlights of an empty stadium come on one by one
a striker scores in the last minute and her team piles on her
the keeper closes his eyes and saves the penalty
a granny runs out of the bank with a trolley full of cash
a postman runs away from a flock of geese
one window lights up in a haunted house
northern lights above a wooden hut
a single lamp burns in a village in the dark mountains
my grandma tastes the soup and adds salt
a kitten bakes a cake
an old woman's hands fold dumplings
mint tea is poured from a great height
petals blow into an empty classroom
the last day of summer
a fishing boat in a storm
a fishing boat comes home at dawn, his wife waits on the quay
an old fisherman mends his net
a boy gives his umbrella to a girl at the bus stop and runs off in the rain
two strangers under one umbrella, she glances at him
the station master takes off his hat and bows to us
she runs along the platform while his train leaves, he holds out his hand
a train stops at an empty station, the doors open and nobody gets out
a girl with headphones looks out of the bus window, it rains
the last tram drives through the city at night with a single passenger
a man throws a gun into the river at night
the police pull a body out of the river
the hand of a dead woman holds a key
a mafia boss gets out of his black car in the rain
only red high heels walking through a wet street
a flying taxi between the skyscrapers of a cyberpunk city
a police car arrives at a lonely farmhouse at night
a forgotten umbrella on a shelf opens by itself
she burns the letter in an ashtray
a gloved hand puts poison into a glass of wine
one lamp on the old switchboard starts to blink
he finds a key under the floorboards
an inspector smokes his pipe at the window
a spy sits in a pub, the door opens and he knows that he has been found
a guard picks up the phone and looks up at the ceiling
black water runs out of the old telephone
two photos of the same man, he has not aged in a hundred years
a girl notices that her wallet is gone in a crowded market
the police chase a red car through a tunnel
the bridge collapses in front of the car and the driver brakes
the king takes off his crown and gives it to the thief
the prince asks a woman in red to dance in a ballroom of ice
a boy and a girl back to back, she is angry and he smirks
she comes down the stairs in a blue gown and everyone stares
the bride throws her bouquet on the floor and leaves the church
he grabs her wrist and pulls her back before the car hits her
they kiss in the rain under a street lamp
his hand is frozen and melts when she touches it
she holds a dagger to his throat and he smiles
she drops her tray in the cafeteria and he catches the apple
a shy boy hides a love letter behind his back
he sees her across the library and she looks up
she slips on the ice and he catches her
he carries her home on his back
she slaps the prince at the ball
she breaks up with him and walks away in the rain
they kiss on the beach at sunset
two gunslingers face each other, one of them draws
a stranger walks into the saloon and everybody stops talking
two hands slowly let go of each other
a vampire leans in to bite her neck
a vampire stands in the rain outside my window and looks up
a woman in red walks into the casino and every head turns
a knight kneels and the queen lays a sword on his shoulder
cinderella loses her shoe on the stairs at midnight
he reads the letter and burns it
a hockey player takes off his helmet and winks
a ballerina twirls alone on the stage
the legion raises its shields against the arrows
two armies clash on a plain
they lie in the grass and watch the stars
a couple on a ferris wheel at night
a girl on the school roof, wind and petals
he goes down on one knee on a bridge and she says yes
he sings under her balcony
a climber slips and hangs on with one hand
a skier flees from an avalanche
zombies break through the doors of a supermarket
a sports car drifts around a corner
my cat pushes a glass off the table and looks at me
the eyes of the portrait follow the maid
the pages of an old book turn by themselves next to a candle
a vinyl record spins in the evening light
a pillow fight with feathers everywhere
a detective smokes in his office, blinds
wild horses gallop across the prairie
a cowboy rides into the sunset
an eagle grabs a fish from the lake
an old man fishing on a lake at dawn
a man in a top hat vanishes in the fog of a London street
newlyweds run through sparklers
the ship jumps to light speed
first they quarrel in the library, then they dance at a wedding, then he runs to her at the airport
a girl combs her hair, but in the mirror she goes on when she stops
she hides a letter in the drawer and smiles at the mirror
a tiny noodle bar at night, it rains and the cat sleeps
a bakery in a village at dawn with a smoking chimney
a demon puts a tray of buns in the window of the bakery and smiles
the dark lord shouts at the old baker and she gives him some dough
grandma cooks outside in a huge pot and all the kids come with their plates
my grandpa laughs so hard that he cries
a beagle digs up a treasure chest in the garden
a white horse gallops along the beach
viking longships come out of the fog
a skier races down the mountain with an avalanche behind him
a woman in a cape catches a falling plane
a samurai draws his sword in a bamboo forest
a wizard raises his staff and lightning hits the orc army
glowing jellyfish drift in the dark sea
friends sit around a campfire under the stars
a boy holds his umbrella over a kitten in a box
a woman runs through the forest at night, a man is chasing her
a man drives through the city at night and cries
a man digs a hole in the woods at midnight
a private eye sits in his office and a widow comes in
the police question a suspect under a lamp
a prisoner looks at the moon through the bars
an author writes on a typewriter
a magnifying glass moves over a map
ice in a glass of whisky
one red umbrella among black umbrellas
the wind takes an old lady's umbrella
a child in a yellow raincoat jumps into a puddle
a little paper boat in the rain
a small robot finds a wet kitten
an astronaut plays the guitar on the moon
a boy sits on the crescent moon and catches a star
a blue whale swims above the roofs of a town
a steam train travels through the galaxy
a ufo steals a sheep
a ship is pulled into a black hole
a hologram of his daughter appears and waves
a robot's finger touches the hand of a child
an inventor brings her robot to life
an army of robots marches through the desert
people live under glass domes on Mars
a fleet of spaceships appears above the Earth
a submarine discovers Atlantis
the last woman on earth walks through the empty city with her dog
an astronaut repairs a satellite
an old giant robot rises from the sea
a dog drives a little blue car
a robot flips pancakes in the kitchen
a woman in a red dress sinks into the deep and opens her eyes
a murmuration above the marsh
a big space battle with lasers
a cyborg woman opens her eyes
an astronaut looks out of the window at the Earth
something moves in the dark corridor of the spaceship
a rocket lands on the moon
a little robot learns to dance
a huge robot stomps through the streets of Tokyo
somebody pushes a letter under her door
an eye looks through the keyhole
somebody knocks on the door at night
the shadow of a man with a knife behind her
he searches an abandoned house with a torch
a newspaper spins, the headline says murder
a thief opens the safe, it is full of gold
the killer is arrested, the handcuffs click
two agents exchange briefcases in the fog
a red car drives off a cliff at sunset
a man walks away into the fog
the station master blows his whistle and the train leaves
the lights go out in the train, when they are back on one seat is empty
the train door opens, outside is a small station in the rain
she takes a gun out of the drawer
a hand comes out from under the bed
a guard sees on his monitor that somebody stands behind him
the phone rings and a hand picks it up
a hedgehog in a red scarf drinks tea
neon signs in the rain, Tokyo
a night market with lanterns and steam
poppies sway in the wind
a quill writes on old paper
it snows in a snow globe
hundreds of candles in a church go out one by one
a haunted piano that plays on its own
an empty rocking chair moves on the porch
an old television shows only static
a boy loses his kite over the sea
six ducklings cross a busy road
dad flips a pancake and it lands on his head
a roman legion marches through the misty forest
a steampunk airship rises over the city
an inventor pulls a lever and the machine starts
a clockwork bird wakes up and flies away
fairies dance around a flower
a boy turns into a frog
a pirate ship fires its cannons
the moon climbs down a ladder to tuck in a child
a lonely sailboat in the sunset
a bottle with a letter in it washes up on the sand
the tide takes the footprints in the sand
something taps on the window at night
a creepy clown with a red balloon
our dog waits at the window until I come home
a puppy sees snow for the first time
a man waits alone at a table for two
two old friends drink tea together in silence
a hand drops a knife into the river and it sinks
a stranger stands in the garden at night and looks up at her window
a gun lies on the floor
people with black umbrellas at a grave
the door handle turns slowly
masked robbers escape from the bank
fog rolls over the harbour
two friends share a pizza on a wall
my mother dances at a party in Lagos and they spray her with money
a kitten falls into the flour
a strawberry turns red
a seed becomes a blue flower and opens
she crosses the finish line of the marathon
she slips at the edge of the cliff and her friend grabs her hand
the moon over the sea
a cosy reading corner, rain on the window, a blanket and a cat
an old carousel turns in an abandoned amusement park
a narrowboat on a canal seen from above
a lonely man walks through the city in the rain
she misses the last train
he tucks a strand of hair behind her ear
he takes off her mask at the masquerade ball
he catches the basketball before it hits her face
the thief puts on the crown and sits on the throne
a girl dances alone in her room
they ride a bike together and she holds on to him
she sleeps at her desk and he puts his jacket over her shoulders
she throws a snowball in his face and laughs
a girl in a white dress in a dark forest, a wolf with red eyes behind her
a dark academia cover with candles and old books
a rose under a glass dome loses its petals
love letters fall out of her locker
a new girl walks into the classroom and everybody stares
students throw their caps in the air at graduation
there is only one bed in the hotel room
he whispers in her ear and she blushes
she pushes him into the pool
he wins a teddy bear for her at the fair
she cuts her hair in front of the mirror
a ghost girl tries to hold his hand but it goes through
he waits in the rain with flowers and she never comes
the queen throws his letter into the fire
his sketchbook is full of drawings of her
he carves a heart into the bark of a tree
he kneels down and ties her shoelace
a little girl gives the demon king a flower
two enemies are handcuffed to each other
she reads his text and hides her smile in the pillow
he leans on his motorbike and waits outside the school
the knight takes off the helmet and it is a girl
he wipes a tear from her cheek with his thumb
her head on his shoulder, they watch the sunset
they lie on the roof of the car and look at the stars
a couple dances on the moon
he draws a heart on the foggy window
the groom lifts her veil
they kiss under the mistletoe
they paint the wall and she puts paint on his nose
a book cover with a crown, a dagger and roses
half of her face is a skull, with roses in her hair
two hands hold a burning heart
an angel and a demon hold hands
a boy and a girl stand back to back with their swords ready
she wakes up in hospital and he sleeps next to her bed
he teaches her to skate and they both fall
a princess kisses a frog
she catches the bouquet at the wedding
two best friends laugh until they cry
the assassin cannot kill the prince and drops her knife
she puts on red lipstick in front of the mirror
a little prince with a crown that is too big for him
a fallen angel sits on the edge of a rooftop
the prom queen is crowned and everybody claps
he stands behind her and teaches her archery
a tear falls on the page as she writes in her diary
the king kneels before a servant girl
bride and groom run through the rain and laugh
a prince climbs up the tower to the princess
a boy falls out of a tree in front of a girl
a dragon fights a knight in front of a castle
`
  .trim()
  .split('\n');

/**
 * Keeps the bases for which usesOf returns an object with at least one key and drops the others;
 * flatMap removes the empty arrays and leaves a string whole. The result may hold several bases
 * when a form is ambiguous, and it is empty when no base has a known use. Empty results are not
 * removed here, so whoever weighs them has to filter them first.
 */
const roots = (word: string) => basesOf(word).flatMap(([base]) => (Object.keys(usesOf(base)).length ? base : []));
/** What somebody names and has done: each word by whatever it may be a form of. */
const wordsIn = (text: string) =>
  wordsOf(text).flatMap(({ is, word }) => (is === 'joint' || is === 'mark' ? [] : [roots(word)]));

/** How much each word tells: "switchboard" is in one of the offers, "man" in a hundred. */
function readOffers() {
  // Each line of the OFFERS text is one offer. The trim before the split matters for the numbers
  // below: without it the line breaks next to the backticks would add two blank offers and raise
  // OFFERS.length, and with it every weight. At this point words is still a list of base lists,
  // one for each word, in which some lists may be empty.
  const offers = OFFERS.map(offer => ({ offer, words: wordsIn(offer) }));
  // Maps a base to the number of offers in which it occurs, not to how often it is written. It has
  // to be filled completely before anything is weighed, since a weight taken halfway through would
  // rest on too low a count and come out too high. That is why the offers are gone through twice,
  // here and in the return.
  const found = new Map<string, number>();
  // The Set makes a base count once per offer: "a black cat and a white cat fight on a rock" adds
  // one for "cat", not two. So no count can exceed the number of offers, the quotient in weightOf
  // stays at 1 or above, and no weight drops below 0. With plain repeats counted, a very common
  // base could get a negative weight and turn a match into a loss.
  for (const { words } of offers) for (const one of new Set(words.flat())) found.set(one, (found.get(one) ?? 0) + 1);
  // The weight is the natural logarithm of the number of offers divided by the number that contain
  // the base. With about 540 offers, a base found in one of them weighs ln 540, about 6.3, one
  // found in 54 weighs ln 10, about 2.3, and one found in all would weigh 0. For a word with
  // several bases the smallest weight counts: with bases in 10 and in 2 offers it gets 4.0 and not
  // 5.6, so an ambiguous form isn't overrated. A base that is in no offer, which only a wish can
  // bring, counts as if it were in one.
  const weightOf = (word: readonly string[]) =>
    Math.min(...word.map(one => Math.log(OFFERS.length / (found.get(one) ?? 1))));
  // Words without a base must go before weightOf sees them, because Math.min without arguments is
  // Infinity. One such word in a wish would make the threshold in nearestTo infinite, so that no
  // offer could reach it; one in an offer would make its shared or other sum infinite. Repeated
  // words are kept, and each occurrence carries its full weight.
  const weigh = (words: string[][]) =>
    words.filter(one => one.length).map(bases => ({ bases, weight: weightOf(bases) }));
  // weigh is handed out together with the weighed offers because it holds on to the counts in
  // found. This way nearestTo measures a wish on the same scale as the offers, and the counts
  // needn't be made again. The offer itself is passed through untouched next to its words, since
  // it is what the caller gets in the end.
  return { weigh, all: offers.map(({ offer, words }) => ({ offer, words: weigh(words) })) };
}
/**
 * Filled by the first call of nearestTo and never reset, so loading the module doesn't pay for
 * looking up the words of all the offers. It isn't the same thing as the local offers in
 * readOffers: that one holds bare base lists, while this one holds weigh and the weighed list
 * under all. A change to OFFERS after the first call wouldn't show up in all.
 */
let offers: ReturnType<typeof readOffers> | undefined;

/** What they have in common has to tell as much as a rare word and a common one, and be a good part of a long wish. */
const [LEAST, PART] = [7.5, 0.2];
/** What the wish doesn't say counts against an offer. */
const UNASKED = 0.3;

/** The composed picture that has most in common with a wish, in the words in which it is offered. */
export function nearestTo(wish: string): string | undefined {
  // Only the first call does the reading; later ones find the value set and skip it. This has to
  // come before anything else that uses offers, as the wish is weighed with offers.weigh a few
  // lines below. Everything here is synchronous, so two calls can't both be in the middle of
  // building it.
  offers ??= readOffers();
  // The wish goes through the same wordsIn as the offers, which is what makes the bases
  // comparable; a change to how one side is split or reduced has to hold for both. The list is
  // used in two ways: flattened for looking up matches, and word by word for weighing the wish as
  // a whole.
  const own = wordsIn(wish);
  // All possible bases of all the words in the wish, thrown together. Which word a base came from
  // no longer matters for matching, nor do word order or repeats: saying a word twice in the wish
  // doesn't make an offer share more. An empty wish gives an empty set, so every offer ends with a
  // shared weight of 0 and none is chosen.
  const told = new Set(own.flat());
  // A word that stands once in an offer weighs at most about 6.3, so by itself it can't reach
  // LEAST; two words that are each in 12 offers weigh about 3.8 apiece and just pass with 7.6.
  // PART takes over when the wish weighs more than 37.5 in total, which takes about six words of
  // the greatest weight. A wish of weight 50 asks for 10, so a shared weight of 9 isn't enough.
  // Words that no offer has count in this total too, and so does each repeat, so a long wish about
  // other things gets harder to match.
  const least = Math.max(LEAST, PART * offers.weigh(own).reduce((sum, { weight }) => sum + weight, 0));
  // Starting at a worth of 0 is a rule and not just an initial value: as an offer has to beat it,
  // one whose unasked words outweigh the match is never taken, even when nothing else is found.
  // With shared at 7.5, the rest of the offer has to weigh less than 25.
  let best = { offer: '', worth: 0 };
  // Every offer is scored on each call, and none is left early, since a later one may still be
  // worth more. The work grows with the number of words in OFFERS and hardly with the length of
  // the wish, because matches are looked up in a Set.
  for (const { offer, words } of offers.all) {
    // Both sums start again for each offer and together make up its whole weight, as every weighed
    // word goes into exactly one of them. They are kept apart because shared alone is held against
    // the threshold, while the ranking needs both.
    let [shared, other] = [0, 0];
    // The loop runs over the words of the offer and not those of the wish, so what the wish says
    // beyond the offer isn't held against it here; that enters only through least. A word that
    // occurs twice in an offer is added twice, whether to shared or to other.
    for (const { bases, weight } of words) {
      // One base in common is enough, and the word then adds its weight once, however many of its
      // bases match. The weight is the one worked out for the offer's word, its smallest, even if
      // the base that matched is a rarer one. Words found in nearly every offer land here as well,
      // but with a weight close to 0 they hardly move either sum.
      if (bases.some(one => told.has(one))) shared += weight;
      else other += weight;
    }
    // The deduction favours the offer that adds least to what was asked. Of two offers that both
    // share 10, one with 5 of other weight is worth 10 - 1.5 = 8.5 and one with 20 is worth 10 - 6
    // = 4, so the closer one wins. As the factor is below 1, a longer offer can still win by
    // sharing more: 16 shared with 20 other gives 10.
    const worth = shared - UNASKED * other;
    // The two tests do different jobs: shared >= least decides whether an offer is related to the
    // wish at all, before any deduction, and worth ranks those that are. Testing worth against
    // least instead would shut out long offers that match well. The comparison with best.worth is
    // strict, so between equals the one that comes first in OFFERS stays, and the order of the
    // list settles ties.
    if (shared >= least && worth > best.worth) best = { offer, worth };
  }
  // When no offer has passed both tests the caller gets undefined and not the least bad match, so
  // it has to be ready for having nothing to propose. Otherwise the result is an entry of OFFERS,
  // character for character, and can be found again in that list.
  return best.offer || undefined;
}
