/*
 * Pins down what `judge` answers to a prompt before anything is drawn: `leftOut` lists what the
 * picture would lack, and `refusal` is the sentence shown instead of a picture. The two are
 * independent: a prompt can lose a detail and still be accepted, or be refused with nothing
 * listed. The large table covers drawn pictures, for which the second argument is empty. The last
 * test passes the state of a photograph, where other wishes can be fulfilled and the refusal reads
 * differently.
 */
import { judge } from './judging';

// Each row holds the prompt, which is also the test's title, then the expected `leftOut` and the
// expected refusal, with undefined for a prompt that is accepted. The same missing thing can lead
// to either result: without the sousaphone, the cat is refused and offered alone, while the knight
// who rides through the forest is accepted and the sousaphone only reported. The wording differs
// between the two columns as well: `leftOut` says "the old sousaphone", the refusal "an old
// sousaphone". Neighbouring rows often form such pairs, like the mammoth that is refused and the
// moose that isn't, so change them together.
test.each([
  ['a sousaphone', ['the sousaphone'], "I can't draw a sousaphone yet. Try a person, a place or a creature."],
  [
    'an old sousaphone on a table',
    ['the old sousaphone'],
    "I can't draw an old sousaphone yet. I could draw a table instead.",
  ],
  // A cat without it would be another picture, and one that does something else is still that.
  ['a cat with a sousaphone', ['the sousaphone'], "I can't draw a sousaphone yet. I could draw a cat instead."],
  ['a forest with a sousaphone', ['the sousaphone'], "I can't draw a sousaphone yet. I could draw a forest instead."],
  ['a knight with a sousaphone riding a horse through the forest', ['the sousaphone'], undefined],
  // Whatever else was asked for is offered: clothes, company, place, hour and manner.
  [
    'a girl in a red coat playing a sousaphone in a snowy forest at night',
    ['the sousaphone'],
    "I can't draw a girl playing a sousaphone in a snowy forest at night yet. I could draw a girl in a red coat in a snowy forest at night instead.",
  ],
  [
    'A knight in golden armour debating a taxidermist on a bridge in fog, watercolour',
    expect.anything(),
    expect.stringMatching(
      / I could draw a knight in golden armour and a taxidermist on a bridge in fog, watercolour instead\.$/,
    ),
  ],
  // What two do with their hands, an animal beside somebody does not.
  [
    'a dragon and a knight drinking tea together',
    ['drinking tea together'],
    "I can't draw a dragon and a knight drinking tea together yet. I could draw a dragon and a knight instead.",
  ],
  ['a vampire and a werewolf playing chess', [], undefined],
  [
    'a knight electing a wounded princess',
    ['electing a wounded princess'],
    "I can't draw a knight electing a wounded princess yet. I could draw a knight and a wounded princess instead.",
  ],
  ['ein Ritter wringelt im Wald', ['“wringelt”'], "I don't understand “wringelt” yet. I could draw a knight instead."],
  ['Elara and Finn on a cliff, 8k, masterpiece, octane render, highly detailed, by Jane Painter', [], undefined],
  ['a herd of cows', [], undefined],
  ['a golden pocket watch half buried in sand', [], undefined],
  ['um velho sentado num banco alimentando pombos', [], undefined],
  // Each word without which the same picture would be drawn is told, unless the thing is like that anyway.
  ['a teenage boy with headphones skateboarding in the city, vaporwave style', ['the vaporwave style'], undefined],
  ['a mother carrying her sleeping baby through a wheat field', ['that the baby is sleeping'], undefined],
  ['an old oak tree, a brown bear and a golden crown', [], undefined],
  ['a giraffe wearing sunglasses and a bow tie', [], undefined],
  ['a lonely tree, cinematic lighting, sharp focus, bokeh', [], undefined],
  [
    'the inside of a radio',
    ['the inside of a radio'],
    "I can't draw the inside of a radio yet. Try a person, a place or a creature.",
  ],
  [
    'a castle built out of books',
    ['a castle built out of books'],
    "I can't draw a castle built out of books yet. Try a person, a place or a creature.",
  ],
  [
    'birthday cake shaped like a hedgehog, its for my daughter',
    ['the birthday cake shaped like a hedgehog'],
    "I can't draw a birthday cake shaped like a hedgehog yet. Try a person, a place or a creature.",
  ],
  ['A fox teaching a rabbit to read.', [], undefined],
  [
    'a ship inside a piano',
    ['inside a piano'],
    "I can't draw a ship inside a piano yet. I could draw a ship and a piano instead.",
  ],
  ['a motorcycle, no wheels', ['no wheels'], "I can't leave out the wheels yet."],
  // What is there and looks otherwise is named, too.
  ['an old man, grumpy, holding a lantern on a spiral staircase', ['the spiral staircase'], undefined],
  ['a girl with butterfly wings and a leather jacket in front of a burning village', [], undefined],
  ['a man in a woollen coat with a lace collar', ['the lace collar', 'the woollen coat'], undefined],
  ['a burning candle on a wooden table', [], undefined],
  ['a potion bottle with purple glowing liquid beside a treasure chest full of gold coins', [], undefined],
  ['a ruined castle overgrown with ivy', [], undefined],
  ['My character Lyra: 19 years old, wears a dark blue coat and carries a lantern through a cave', [], undefined],
  // No other bird stands in for it.
  [
    'a manticore flying over snowy mountains',
    ['the manticore', 'flying over snowy mountains'],
    "I can't draw a manticore yet. I could draw snowy mountains instead.",
  ],
  ['a queen on a throne made of roots, 8k masterpiece', ['the throne made of roots'], undefined],
  ['a ballerina, scared, tying her shoes, we see her only in the mirror', ['in the mirror'], undefined],
  ['a friendly girl with closed eyes, about 9, maybe in winter', [], undefined],
  ['a bear and a rabbit having tea in the forest', [], undefined],
  ['Portrait of my character Lyra: 19, short black hair, green eyes', [], undefined],
  ['a magic potion bottle with purple liquid and a cork', [], undefined],
  ['a soldier with a cybernetic left arm', ['the cybernetic arm'], undefined],
  [
    'a woman conducting an orchestra',
    ['conducting an orchestra'],
    "I can't draw a woman conducting an orchestra yet. I could draw a woman instead.",
  ],
  ['a girl feeding ducks at a pond', [], undefined],
  // What is there is never called missing, and what is not is.
  ["my grandpa's old green tractor in a field of sunflowers", [], undefined],
  ['a penguin on a skateboard wearing sunglasses lol', [], undefined],
  ['a snail with a tiny house on its back and smoke coming out of the chimney', [], undefined],
  ['three witches around a cauldron arguing about the recipe', ['the recipe'], undefined],
  ['minimalist poster of a mountain and a red sun, only 3 colours', [], undefined],
  ['Logo für unseren Fußballverein, ein Wildschwein mit Ball', [], undefined],
  ['an abandoned spaceship in the jungle', [], undefined],
  ['a crown on a velvet pillow in a library with endless shelves', [], undefined],
  ['a sheriff in front of a saloon, western', [], undefined],
  // Whoever is to do it does it, and nobody else.
  [
    'an elephant painting a man who is painting the elephant',
    expect.anything(),
    "I can't draw an elephant painting a man yet. I could draw an elephant and a man instead.",
  ],
  [
    'the duchess throws her wine in his face',
    expect.anything(),
    "I can't draw a duchess throwing her wine in his face yet. I could draw a duchess instead.",
  ],
  ['a soldier coming home and his daughter running to him', [], undefined],
  // What has a name of its own is known by whoever and whatever is there.
  ['a motorbike race', [], undefined],
  ['a wedding', [], undefined],
  ['a viking funeral at night', [], undefined],
  ['santa stuck in the chimney', [], undefined],
  ['phoenix rising from flames', [], undefined],
  ['yellow roses in a vase, oil painting', [], undefined],
  ['a golden retriever surfing', [], undefined],
  ['haunted house but cozy', [], undefined],
  // What is missing is named as one speaks of it, and what is there never is.
  ['a boy flying a kite on a windy hill', ['that the hill is windy'], undefined],
  ['a nurse hugging a patient who is leaving the hospital', ['that the patient is leaving the hospital'], undefined],
  ['lovers holding hands on a bridge in venice, romantic painting', ['Venice'], undefined],
  ['a spooky haunted house', [], undefined],
  ['a potato with a face', [], undefined],
  ['mushrooms having a party', [], undefined],
  ['a happy birthday cake', [], undefined],
  ['my dog max as a superhero flying over the city, hes a brown dachshund with a red cape', [], undefined],
  [
    'a soldier coming home and his daughter climbing him',
    expect.anything(),
    expect.stringMatching(/^I can't draw .*daughter climbing him yet\./),
  ],
  [
    'my late mother at her sewing machine',
    expect.anything(),
    "I can't draw your mother at her sewing machine yet. I could draw your mother instead.",
  ],
  // Of a long wish whoever it begins with is drawn, and no heap of everything.
  [
    'a young woman in a long grey dress walks into the sea at night, behind her on the beach is a burning house and a man on a horse riding towards her',
    ['the burning house', 'the man on a horse riding'],
    undefined,
  ],
  [
    'the party fights the beholder: human fighter with shield in front, elf wizard casting fire from behind, underground cavern',
    expect.anything(),
    "I can't draw a party fighting the beholder yet. I could draw a party instead.",
  ],
  // Where something is belongs to it.
  [
    'a glass bottle with a thunderstorm in it',
    expect.anything(),
    "I can't draw a glass bottle with a thunderstorm in it yet. I could draw a glass bottle instead.",
  ],
  [
    'a barbarian crying at a graduation',
    expect.anything(),
    expect.stringMatching(/^I can't draw a barbarian crying at a graduation/),
  ],
  // No relative stands in for what has a look of its own.
  ['a mammoth in the living room', ['the mammoth'], "I can't draw a mammoth yet. I could draw a living room instead."],
  ['a moose in the living room', [], undefined],
  ['a wombat in the living room', ['the wombat'], "I can't draw a wombat yet. I could draw a living room instead."],
  ['a spaniel in the living room', [], undefined],
  // What is refused is said as whoever asked would say it.
  [
    'a kid trading his lunch with a gargoyle',
    expect.anything(),
    "I can't draw a kid trading his lunch with a gargoyle yet. I could draw a kid instead.",
  ],
  ['empty throne with ivy growing over it', [], undefined],
  ['cat burgler who is an actual cat', [], undefined],
  ['???', [], "I can't tell what to draw from this. Try a person, a place or a creature."],
  ['女の人が犬を抱いている、'.repeat(80), [], "So much doesn't fit into one picture. Try one moment of it."],
])('%s', (prompt, leftOut, refusal) => {
  // The comparison covers the whole answer, so a row without a refusal also fails if `judge`
  // returns one, and an entry too many in `leftOut` fails like a missing one. The order of entries
  // counts: the lace collar has to come before the woollen coat, although the prompt names the
  // coat first. Rows with `expect.anything()` leave the list open but still demand that there is
  // one, as it matches everything except null and undefined. Rows with `expect.stringMatching` fix
  // only the part of the sentence that their pattern names.
  expect(judge(prompt, {})).toEqual({ leftOut, ...(refusal && { refusal }) });
});

// Here the wishes are about an existing photograph, so the question is no longer which things can
// be drawn but which changes can be made to the picture as a whole. The three prompts go from a
// wish that can be fulfilled, through one that can be fulfilled in part, to one of which nothing
// remains.
test('a photograph changes as a whole', () => {
  // All three calls share this state, so their different answers come from the wording of the
  // prompt alone.
  const photograph = { isPhotograph: true, photographs: 1 };
  // Neither the polite ending nor the vague amount may show up as something left out, and there
  // must be no refusal.
  expect(judge('a little brighter, please', photograph)).toEqual({ leftOut: [] });
  // Making it darker is enough to accept the wish, so the hat is only reported. It stands here as
  // the bare word "hat", whereas the table for drawn pictures expects an article, as in "the
  // sousaphone". Code that puts these entries into a sentence has to cope with both forms.
  expect(judge('make it darker and give her a hat', photograph)).toEqual({ leftOut: ['hat'] });
  // With the darker light gone from the wish, the same hat now leads to a refusal. The pattern
  // leaves open what else the sentence lists as possible, but it has to end with the hat, this
  // time with its article. If `judge` gave no refusal at all, `toMatch` would fail too, since it
  // accepts only strings. What `leftOut` contains in this case isn't checked.
  expect(judge('give her a hat', photograph).refusal).toMatch(/I can only change the light.*, not the hat\.$/);
});
