/*
 * Shows which model is recommended for a game master and lets the author choose another in a
 * dialog. The choice itself belongs to the parent: it comes in as `chosenId` and goes out through
 * `onChoose`, and nothing is stored here.
 */
import Ionicons from '@expo/vector-icons/Ionicons';
import { StyleSheet, View } from 'react-native';
import { Picture } from '@/components/kit/Picture';
import { PressableElement } from '@/components/kit/PressableElement';
import { StyledText } from '@/components/kit/StyledText';
import { palette } from '@/constants/palette';
import { askSelection } from '@/services/dialogs';
import type { LlmModel } from '@/types/llm';

const TITLE = 'Recommended DM Model';

interface Props {
  models: readonly LlmModel[];
  chosenId: string | null;
  onChoose: (id: string) => void;
}

export function GameMasterModelPicker({ models, chosenId, onChoose }: Props) {
  // Takes the chosen model, else the one marked as default, else the first. With models A and B, B
  // being the default, a `chosenId` of null shows B, and so does an id that is not in the list.
  // This is for display only: the parent's value stays as it is until the user picks something. An
  // empty list gives undefined, hence the placeholder text below.
  const current =
    models.find(({ _id }) => _id === chosenId) ?? models.find(({ dmDefault }) => dmDefault) ?? models.at(0);
  async function choose() {
    // When nothing has been chosen yet, the dialog marks the same model that the button shows.
    const key = await askSelection({
      title: TITLE,
      options: models.map(({ _id, name = '', dmDefault, dmDescription }) => ({
        key: _id,
        title: dmDefault ? `${name} (default)` : name,
        description: dmDescription,
      })),
      selectedKey: chosenId ?? current?._id,
    });
    // Without a key nothing is reported, and the earlier choice stays.
    if (key) onChoose(key);
  }
  return (
    <View style={styles.block}>
      <StyledText size="label">{TITLE}</StyledText>
      <StyledText size="note">
        Players will use this model by default. Choosing the right model matters — complex game rules need stronger
        models for accurate stat tracking and rule enforcement.
      </StyledText>
      <PressableElement aria-haspopup="dialog" onPress={() => void choose()} style={styles.button}>
        {current?.iconUrl && <Picture source={current.iconUrl} style={styles.icon} />}
        <View style={styles.words}>
          <StyledText size="label">{current?.name ?? 'Select Model'}</StyledText>
          {current?.dmDescription && <StyledText size="note">{current.dmDescription}</StyledText>}
        </View>
        <Ionicons aria-hidden name="chevron-down" size={18} color={palette.whiteAlpha[60]} />
      </PressableElement>
    </View>
  );
}

const styles = StyleSheet.create({
  block: { gap: 8 },
  button: {
    minHeight: 56,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    padding: 12,
    borderRadius: 12,
    backgroundColor: palette.whiteAlpha[6],
  },
  icon: { width: 32, height: 32, borderRadius: 8 },
  words: { flex: 1, gap: 2 },
});
