/*
 * Turns a short wish into a voice script with the help of a remote language model. The selected
 * voices are listed for the model under the labels that the script parser reads, then the wish and
 * this list go out in one request. The text of the answer comes back as a plain script, with marks
 * for bold type removed.
 */
import type { TtsVoice } from '@/types/voice';
import type { ModelEndpointClient } from '../../storyteller/remote/endpoint';
import { requestCompleteAnswer } from '../../storyteller/remote/writing';

/**
 * The layout asked for here is the one that parseScript reads. A label before a colon becomes the
 * speaker, a cue in round brackets tells how to speak, and a first line in square brackets is
 * told, not spoken. The length is a wish to the model, and the code below doesn't cut a longer
 * answer.
 */
const HELPER =
  'You write short scripts for voice actors. Whoever asks you says in a few words what they want to hear. Each line is one turn: the speaker, a colon, and what is said. How it is said may stand in round brackets before the words, such as (whispering). A first line in square brackets may say where it is. Write in English, 1500 characters at most, and answer with the script and nothing else.';

/**
 * There is no catch here, so a failed request rejects the promise and the caller has to deal with
 * it.
 */
export async function writeScriptWithModel(
  endpoint: ModelEndpointClient,
  instruction: string,
  voices: readonly TtsVoice[],
) {
  const cast = voices.map(({ name, description = '' }, i) => `@Audio${i + 1}: ${name}. ${description}`);
  // Without selected voices, the label itself has to describe the voice, because
  // assignVoicesToSpeakers looks for a matching voice by the speaker's name.
  const speakers = cast.length
    ? `The speakers are called by these names, and by no others:\n${cast.join('\n')}`
    : 'Call each speaker by two or three words that say what they sound like, such as "Old fisherman".';
  const { text } = await requestCompleteAnswer(endpoint, undefined, HELPER, () => `${instruction}\n\n${speakers}`);
  // Just the double marks go, so "**Mara**: Hi" becomes "Mara: Hi". Single asterisks stay, since
  // piecesOf can read "*sighs*" as a stage direction.
  return text.replace(/\*\*/g, '');
}
