/*
 * Runs whole turns of the built-in assistant against small persona forms and checks the resulting
 * texts, the reply and whether the turn was free. A helper builds the form, the memory and the
 * tools, plays one turn to its end and hands back what the tests compare. The sample personas
 * differ in grammar and layout: third person, first person and a list of labels. Most tables pair
 * a request with the exact stretch of text that it may touch, so a side effect elsewhere in the
 * description fails too.
 */
import { parsePersonaForm } from './form';
import { builtInAssistant } from './house';
import { inventPersona, writePersonaDescription } from './persona';
import { createEmptyFacts } from './reading';
import { createPersonaFormTools } from './tools';
import type { AssistantQuestionName } from './words/phrases';

/**
 * Plays a single turn. The form that goes to the tools is the same object that is returned, so the
 * tests see what the tools wrote into it.
 */
async function wished(persona: object, message: string, asked?: AssistantQuestionName) {
  const form = parsePersonaForm({ persona });
  // `written` is empty, so no text is recorded as the assistant's own work. With `asked`, a test
  // can make the message arrive while a question is open.
  const memory = { said: [], facts: createEmptyFacts(), take: 1, written: {}, told: [], asked };
  // Painting is replaced by a fixed id, so no picture is made.
  const tools = createPersonaFormTools(form, { schema: [], paint: async () => ({ _id: 'p' }) });
  const turn = builtInAssistant({ id: 'a', message, form, schema: [], tools, memory }, new AbortController().signal);
  let said = '';
  // Steps through the generator by hand, because `for await` would drop its return value, and that
  // value carries `isFree`.
  for (;;) {
    const { done, value } = await turn.next();
    if (done) return { form, said, isFree: value.isFree };
    if (value.type === 'delta') said += value.text;
  }
}

/**
 * The cat's name returns in a sentence of its own, so removing or renaming the cat has to reach
 * beyond the sentence that introduces it.
 */
const ODILE =
  'Odile is a clockmaker of 37. She has grey eyes and a limp, and she hates rain. She lives in Marl with a cat called Pim. Pim bites.';
const TOM =
  'Tom Barrow, 52, is a grumpy ferryman. He is tall, with short black hair, a beard and a scar. He lost his wife Anna in a flood and drinks too much.';
const MINA =
  "I'm Mina, a 19-year-old student from Leeds. I'm shy, clever and afraid of dogs. I live with my mother and two sisters.";
/**
 * Lines with labels and without full stops: additions have to join a line with a comma instead of
 * forming a sentence.
 */
const LIST = 'Name: Kael\nJob: Ranger\nPersonality: calm, a bit vain\nLikes: rain, honey\nWeapon: a yew bow';

// Each row names the stretch that goes and the one that comes in its place; an empty last entry
// means that the stretch is just removed. “A little older” is expected to add five years, from 37
// to 42, while a stated number is taken exactly: ten years younger gives 27.
it.each<[text: string, wish: string, goes: string, comes: string]>([
  [ODILE, 'Make her a little older', 'of 37', 'of 42'],
  [ODILE, 'She should be ten years younger', 'of 37', 'of 27'],
  [TOM, "He's 45, not 52", '52', '45'],
  [TOM, 'Make him less grumpy', 'a grumpy', 'a slightly grumpy'],
  [TOM, 'Make him friendlier', 'grumpy', 'friendly'],
  [TOM, 'make his hair longer', 'short black', 'long black'],
  [TOM, 'Make him taller', 'is tall', 'is very tall'],
  ['**Odd**, 30. Small and quick.', 'Make her a bit taller', 'Small', 'Slightly small'],
  [ODILE, 'Take away the limp', ' and a limp', ''],
  [ODILE, 'Remove the grey eyes', 'grey eyes and a limp', 'a limp'],
  [ODILE, 'Remove the cat', ' with a cat called Pim. Pim bites', ''],
  [ODILE, 'She doesn’t hate rain any more', ', and she hates rain', ''],
  [TOM, 'No beard please', 'hair, a beard and', 'hair and'],
  [TOM, 'He has no wife', 'lost his wife Anna in a flood and ', ''],
  [MINA, 'I’m not afraid of dogs', 'shy, clever and afraid of dogs', 'shy and clever'],
  [MINA, 'I don’t live with my mother', 'my mother and ', ''],
  [LIST, 'Remove honey', ', honey', ''],
  [TOM, 'Remove the beard and the scar', ', a beard and a scar', ''],
  [ODILE, 'She should be a baker instead', 'clockmaker', 'baker'],
  [ODILE, 'She is not a clockmaker but a painter', 'clockmaker', 'painter'],
  [TOM, 'Change Anna to Maria', 'Anna', 'Maria'],
  [ODILE, 'Pim should be called Mog', 'called Pim. Pim', 'called Mog. Mog'],
  [ODILE, 'Give her green eyes', 'grey', 'green'],
  [ODILE, 'Pim should be a dog', 'a cat', 'a dog'],
  [ODILE, 'She lives in Paris now', 'Marl', 'Paris'],
  [MINA, 'I have three sisters', 'two sisters', 'three sisters'],
  [LIST, 'Change his weapon to a sword', 'a yew bow', 'a sword'],
  [
    MINA,
    'I love dogs',
    'shy, clever and afraid of dogs. I live with my mother and two sisters.',
    'shy and clever. I live with my mother and two sisters. I love dogs.',
  ],
  [LIST, 'Add chess to his likes', 'honey', 'honey, chess'],
  [ODILE, 'Give her a knife', 'Pim bites.', 'Pim bites. She has a knife.'],
  [MINA, 'Make me braver', 'two sisters.', 'two sisters. I am brave.'],
  [ODILE, 'Put her in a wheelchair', 'Pim bites.', 'Pim bites. She is in a wheelchair.'],
  [LIST, 'Change the bow to a golden one', 'a yew bow', 'a golden bow'],
  [ODILE, 'a woman with a dog called Bess', 'Pim bites.', 'Pim bites. She has a dog called Bess.'],
  [ODILE, 'a clockmaker with a brother named Tom', 'Pim bites.', 'Pim bites. She has a brother named Tom.'],
  [ODILE, 'a clockmaker whose sister is called Ada', 'Pim bites.', 'Pim bites. Her sister is called Ada.'],
  [ODILE, 'She is called Birdie by her friends', 'Pim bites.', 'Pim bites. She is called Birdie by her friends.'],
])('changes the description "%s" as requested: %s', async (description, prompt, goes, comes) => {
  // Guards the row itself. If the stretch were misspelt, the replacement below would do nothing
  // and the test would expect an unchanged text.
  expect(description).toContain(goes);
  const { form, said, isFree } = await wished({ name: 'X', description }, prompt);
  // Only the first occurrence is replaced, and everything around it has to stay as it was. The
  // function keeps dollar signs in the new stretch literal.
  expect(form).toMatchObject({
    name: 'X',
    summary: '',
    scenario: '',
    description: description.replace(goes, () => comes),
  });
  // A successful change isn't free, and the reply has to quote at least one sentence.
  expect([isFree, said.includes('“')]).toEqual([false, true]);
});

it('renames a persona in all its texts, even if the names contain special characters', async () => {
  // Used as a pattern without escaping, “C++” would be a syntax error, and “$&” in a replacement
  // string would insert the match instead of itself. The texts cover the full name, the first name
  // alone and the possessive, which all change, and the longer word “C++s”, which must not.
  const texts = {
    name: 'C++ (a+)+b',
    summary: 'C++ waits.',
    description: 'C++ (a+)+b is old. C++s are many, and C++’s cat is not.',
    scenario: 'C++ (a+)+b coughs.',
  };
  const { form } = await wished(texts, 'Change her name to $& Odette');
  expect(form).toMatchObject({
    name: '$& Odette',
    summary: '$& waits.',
    description: '$& Odette is old. C++s are many, and $&’s cat is not.',
    scenario: '$& Odette coughs.',
  });
});

it.each([
  ['Remove the hat', 'nothing of the kind'],
  ['Give her a limp', 'says so already'],
  ['Make her a clockmaker', 'says so already'],
  ['Call her Odile', 'says so already'],
  ['Tone down the limp', '(?:get this right|a little more)'],
])('keeps the description, explains why and charges nothing for "%s"', async (prompt, why) => {
  const { form, said, isFree } = await wished({ name: 'Odile', description: ODILE }, prompt);
  expect([form.description, isFree]).toEqual([ODILE, true]);
  // The s flag lets the explanation and the note about the charge stand on different lines.
  expect(said).toMatch(new RegExp(`${why}.*charge nothing`, 's'));
});

it.each(['nice!', 'thank you, she is perfect', 'looks good', 'I love it, thanks'])(
  'keeps the description when the user only gives praise: "%s"',
  async praise => {
    // The question about wants is open here, so praise could be mistaken for its answer and end up
    // in the description.
    const { form } = await wished({ name: 'Odile', description: ODILE }, praise, 'wants');
    expect(form.description).toBe(ODILE);
  },
);

it('changes only the persona text that the request names', async () => {
  const texts = {
    name: 'Tom',
    description: TOM,
    summary: 'A ferryman.',
    scenario: 'You wait. It is raining.\n\nA bell rings.',
  };
  const { form } = await wished(texts, 'Remove the rain from the opening scene');
  // The sentence about rain goes, but the paragraph break after it has to survive.
  expect(form).toMatchObject({ ...texts, scenario: 'You wait.\n\nA bell rings.' });
  // Shortening has to keep the first sentence word for word and lose the part about drinking.
  expect((await wished(texts, 'Make the description shorter')).form).toMatchObject({
    ...texts,
    description: expect.stringMatching(/^Tom Barrow, 52, is a grumpy ferryman\.(?!.*drinks)/),
  });
});

// A name that belongs to the dog must not become the persona's name, which the lookahead for “Pim”
// checks. In the last row “called Pim” follows the hair and does name the persona. Without an
// occupation in the request, “A stranger” is expected.
it.each([
  ['Give her a knife', /^\*\*(?!Pim).*, she\/her\. A stranger\..* Has a knife\./s],
  ['She has a dog called Pim', /^\*\*(?!Pim).*, she\/her\. A stranger\..* Has a dog called Pim\./s],
  ['a thief with a dog called Pim', /^\*\*(?!Pim).* A thief\..* Has a dog called Pim\./s],
  ['Make him a little older', /, \d\d, he\/him\. A stranger\./],
  ['a young postmaster called Tobias Fenn', /^\*\*Tobias Fenn\*\*, \d\d, he\/him\./],
  ['a thief with red hair called Pim', /^\*\*Pim\*\*.* A thief\./],
])('invents a persona for "%s" if the form is empty', async (prompt, description) => {
  const { form } = await wished({}, prompt);
  expect(form.description).toMatch(description);
  // The invented name has to be the same in the name field and in the text.
  expect(form.description).toContain(`**${form.name}**`);
});

it('does not repeat the label of a persona fact at the start of its text', () => {
  const facts = { ...createEmptyFacts(), wants: ['Wants revenge'], ties: ['Knows Caelan from before'] };
  // The backreference finds a label whose word opens its own text, as in “**Wants:** Wants
  // revenge”.
  expect(writePersonaDescription(inventPersona(facts, 'a'))).not.toMatch(/\*\*(\w+):\*\* \1\b/);
});
