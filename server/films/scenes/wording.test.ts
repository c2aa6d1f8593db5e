/*
 * Runs whole sentences through inOwnWords and compares the final text, so every row passes through
 * all of its steps at once; a failing row names the sentence, but not the step that changed it.
 */
import { inOwnWords } from './wording';

// Each row is what was told and what must come out, and the told sentence is the name of the test.
// The comparison is exact, so articles and spaces count too. Two rows must come back unchanged:
// "shouts at the vet" keeps its vet, where "waits at the vets" becomes a place, and "the man is
// happy" doesn't become "smiles", since the rule for growing happy wants gets, becomes, looks or
// grows before the feeling. Keep such rows when a pattern is widened: they show when it takes too
// much.
test.each([
  ['my boss sings in the middle of a meeting', 'my boss sings in the office beside two businessmen'],
  ['my dog waits at the vets', 'my dog waits in the office beside a vetwall'],
  ['a girl takes her cat to the vet', 'a girl takes her cat in the office beside a vetwall'],
  ['a girl shouts at the vet', 'a girl shouts at the vet'],
  ['a nun dances in a launderette', 'a nun dances in the office beside a laundrywall'],
  ['a knight dances at mcdonalds', 'a knight dances in the restaurant'],
  ['a dog runs through a field of flowers in heaven', 'a dog runs through flowers in the cloudcity'],
  ['a ghost doing the dishes', 'a ghost washing a plate in the kitchen'],
  ['a boy grows up, gets old and sits down', 'a boy becomes an old man and sits down'],
  ['a girl grows up', 'a girl becomes a woman'],
  ['my cat is the king', 'my catfolk king waves'],
  ['my hamster as an astronaut', 'my mousefolk astronaut waves'],
  ['my mum as a pirate', 'my female pirate waves'],
  ['my teacher as a dragon', 'a dragon in the classroom'],
  ['two rival bakers argue', 'two bakers argue'],
  [
    'a boy opens a wardrobe and there is a snowy forest inside',
    'a boy opens a wardrobe and a snowwithin appears in it',
  ],
  ['the queen is secretly a lizard', 'the queen turns into a lizard'],
  ['a man opens his fridge and theres a tiny city inside', 'a man opens his fridge and a toytown appears in it'],
  ['the man is happy', 'the man is happy'],
])('%s', (told, known) => expect(inOwnWords(told)).toBe(known));
