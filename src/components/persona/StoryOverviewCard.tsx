/*
 * Shows the story's plot, cast and original opening in a collapsible card, for reference while the
 * persona is being written. Plot and opening have their user placeholders filled with the name
 * typed so far, so the text follows the form as it changes. Sections without content are left out.
 */
import Ionicons from '@expo/vector-icons/Ionicons';
import { useTranslation } from 'react-i18next';
import { StyleSheet, Text, View } from 'react-native';
import { Card } from '@/components/kit/form/Card';
import { CustomMarkdown } from '@/components/kit/richText/CustomMarkdown';
import { StyledText } from '@/components/kit/StyledText';
import { palette } from '@/constants/palette';
import { replaceUserPlainText } from '@/helpers/text/localised';
import { messagePreviewText } from '@/helpers/text/markdownToPlainText';
import type { PersonaStoryContext } from '@/services/persona/personaStoryContext';
import type { StorylineSnapshot } from '@/types/storyline';

interface Props {
  story: StorylineSnapshot;
  world: PersonaStoryContext;
  name: string;
}

export function StoryOverviewCard({ story, world: { plot, cast, opening }, name }: Props) {
  const { t } = useTranslation();
  // A blank name gives null instead of a user with an empty name, leaving the choice of a
  // substitute to replaceUserPlainText.
  const user = name.trim() ? { defaultCharacter: { name: name.trim() } } : null;
  // The first character snapshot and the story's language go along as context for the replacement.
  const fill = (text: string) => replaceUserPlainText(text, user, story.characterSnapshots?.[0], story.languageCode);
  // The opening is filled before it is reduced to preview text, and it is cut off after eight
  // lines, while the plot keeps its markdown and full length.
  return (
    <Card
      collapsible
      title={t('customPersona.storyReference')}
      icon={<Ionicons aria-hidden name="book-outline" size={20} color={palette.blue[100]} />}
    >
      {plot !== '' && <CustomMarkdown fontSize={15}>{fill(plot)}</CustomMarkdown>}
      {cast.length > 0 && (
        <StyledText>
          <Text style={styles.label}>{t('customPersona.cast')}</Text>: {cast.join(', ')}
        </StyledText>
      )}
      {opening !== '' && (
        <View style={styles.opening}>
          <StyledText style={styles.label}>{t('customPersona.originalOpening')}</StyledText>
          <StyledText numberOfLines={8}>{messagePreviewText(fill(opening))}</StyledText>
        </View>
      )}
    </Card>
  );
}

const styles = StyleSheet.create({
  opening: { gap: 6 },
  label: { color: palette.blue[100], fontFamily: 'Roboto-Medium' },
});
