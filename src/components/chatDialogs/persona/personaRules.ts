import { getLocalisedField, replaceUserPlainText } from '@/helpers/text/localised';
import { messagePreviewText, removeMarkdownLinks } from '@/helpers/text/markdownToPlainText';
import type { Character } from '@/types/character';
import type { Storyline } from '@/types/storyline';
import type { UserProfile } from '@/types/user';

/** Lists contain characters without their description; this tells whether the full record has been loaded. */
export const isFullCharacterLoaded = ({ description, descriptionSummary }: Character) =>
  description !== undefined || descriptionSummary !== undefined;

interface Known {
  wantedId?: string;
  personas?: readonly Character[];
  user: Pick<UserProfile, 'defaultCharacter' | '_defaultCharacterId'> | null;
}

/**
 * The persona that is selected when the dialog opens: a character, the id of a character that must be loaded first, or
 * null.
 */
export function chooseInitialPersona({ wantedId, personas = [], user }: Known): Character | string | null {
  const own = user?.defaultCharacter;
  const isReady = own?._id && isFullCharacterLoaded(own);
  if (wantedId) return isReady && own._id === wantedId ? own : wantedId;
  return personas[0] ?? (isReady ? own : user?._defaultCharacterId) ?? null;
}

export const getCharacterIntroduction = (character: Character) =>
  removeMarkdownLinks(getLocalisedField(character, 'descriptionSummary') ?? '')
    .replace(/[#>*_`~]+/g, '')
    .replace(/\n{2,}/g, '\n')
    .trim();

/**
 * Finds the last paragraph of the plot that speaks to the player (in English, one with "you"). If there is none,
 * returns the last paragraph.
 */
export function findPlayerRoleText(story: Storyline) {
  const { characterSnapshots, languageCode } = story;
  const plot = replaceUserPlainText(
    getLocalisedField<string>(story, 'plot') ?? '',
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
