/*
 * Follows a reply from passages to panels and on to an editable manuscript. Speakers are assigned
 * first, because the split needs them to tell speech from narration; the panels are then written
 * as text, parsed back and changed by instructions. Most checks compare the manuscript form, which
 * shows people, moods, noises, speech and narration in one string.
 */
import type { Character } from '@/types/character';
import { assignSpeakersToPassages } from '../../passages/moments';
import { applyWholePageInstructions, formatManuscript, parseManuscript } from './manuscript';
import { splitReplyIntoPictures } from './script';

const morwenna = { _id: 'm', name: 'Morwenna Hale', gender: 'female' } as Character;
const finn = { _id: 'f', name: 'Finn', gender: 'male', description: 'A boy in a red jersey.' } as Character;
const cast = [morwenna, finn];

const reply = assignSpeakersToPassages(
  [
    '“Don’t help them in,” says Morwenna. “It’s the last thing they do.”',
    'The river smells of iron. Somewhere a bell rings, and you hold up the lantern.',
    'The last is a boy. His *red* jersey is dripping.',
    '“Hullo,” says Finn. He laughs. “I’m just saying.”',
    'An old man in pyjamas sits down.',
  ],
  cast,
);
/**
 * Shared by the tests below, so none of them may modify it.
 */
const cuts = splitReplyIntoPictures(reply, 8);

test('a reply is split into panels with the visible people, their speech and the narration', () => {
  expect(formatManuscript(cuts).split('\n\n')).toEqual([
    '[Morwenna Hale] “Don’t help them in. It’s the last thing they do.”',
    '[you, DING!] The river smells of iron. Somewhere a bell rings, and you hold up the lantern.',
    '[Finn, DRIP!] The last is a boy. His red jersey is dripping.',
    '[Finn, laugh] “Hullo. I’m just saying.” He laughs.',
    '[an old man in pyjamas] An old man in pyjamas sits down.',
  ]);
  // With a limit of 3, the five passages are reduced to three panels, and the middle one has no
  // speech.
  expect(splitReplyIntoPictures(reply, 3).map(({ speech }) => speech.length)).toEqual([1, 0, 1]);
});

test('a long sentence of narration is not cut, and gets a panel separate from the speech', () => {
  const long =
    'He looks for it in one pocket, and then in the other, and finds two olives and a letter; it is addressed to you, and has been there since last winter.';
  const [said, told] = splitReplyIntoPictures(
    assignSpeakersToPassages([`“I had a speech,” says Finn. ${long}`], cast),
    8,
  );
  // The comma that led to “says Finn” becomes a full stop, and the narration moves whole to the
  // second panel.
  expect([said!.speech, said!.caption, told!.caption]).toEqual([['I had a speech.'], undefined, long]);
});

test('a manuscript is parsed back to the same panels, and an instruction changes only matching panels', () => {
  const text = formatManuscript(cuts, ['Make it snow.']);
  const read = parseManuscript(text, cast)!;
  // Formatting the parsed text must give the same string, including the direction for the whole
  // page.
  expect(formatManuscript(read.cuts, read.directions)).toBe(text);
  const changed = applyWholePageInstructions(cuts, ['Finn is furious: “Snow!”'], cast);
  // Both panels with Finn take the new mood, which replaces `laugh` in the second. The quoted word
  // replaces speech only where there was some, so the narrated panel stays silent.
  expect(formatManuscript(changed.slice(2, 4))).toBe(
    '[Finn, anger, DRIP!] The last is a boy. His red jersey is dripping.\n\n[Finn, anger] “Snow!” He laughs.',
  );
  expect(changed[0]).toMatchObject({ speech: cuts[0]!.speech, people: cuts[0]!.people });
  // Text that is not in manuscript form gives null and not an empty list of panels.
  expect(parseManuscript('Two people in the rain.', cast)).toBeNull();
});
