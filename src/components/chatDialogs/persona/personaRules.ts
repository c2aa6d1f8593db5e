import { localised, replaceUserPlainText } from '@/helpers/text/localised';
import { messagePreviewText, withoutLinks } from '@/helpers/text/text';
import type { Character } from '@/types/character';
import type { Storyline } from '@/types/storyline';
import type { UserProfile } from '@/types/user';

/** Lists carry characters in short: only a whole one can be introduced. */
export const isWhole = ({ description, descriptionSummary }: Character) =>
  description !== undefined || descriptionSummary !== undefined;

interface Known {
  /** Asked for by whoever opened the chat. */
  wantedId?: string;
  personas?: readonly Character[];
  user: Pick<UserProfile, 'defaultCharacter' | '_defaultCharacterId'> | null;
}

/** Who stands there when the dialog opens: a character, the id of one that has to be fetched, or nobody. */
export function firstPersona({ wantedId, personas = [], user }: Known): Character | string | null {
  const own = user?.defaultCharacter;
  const isReady = own?._id && isWhole(own);
  if (wantedId) return isReady && own._id === wantedId ? own : wantedId;
  return personas[0] ?? (isReady ? own : user?._defaultCharacterId) ?? null;
}

/** The first words about somebody, without the signs of their markup. */
export const introductionOf = (character: Character) =>
  withoutLinks(localised(character, 'descriptionSummary') ?? '')
    .replace(/[#>*_`~]+/g, '')
    .replace(/\n{2,}/g, '\n')
    .trim();

/** A plot tells of its world first, and last of whoever comes into it: in English it says "you" there. */
export function roleIn(story: Storyline) {
  const { characterSnapshots, languageCode } = story;
  const plot = replaceUserPlainText(
    localised<string>(story, 'plot') ?? '',
    null,
    characterSnapshots?.[0],
    languageCode,
  );
  const passages = plot
    .split(/\n\s*\n/)
    .map(messagePreviewText)
    .filter(Boolean);
  return passages.findLast(passage => /\byou/i.test(passage)) ?? passages.at(-1) ?? '';
}
