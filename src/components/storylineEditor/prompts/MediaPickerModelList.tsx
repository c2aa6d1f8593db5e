/*
 * Offers the models for the media picker as a radio group. The first row stands for the platform's
 * default and reports null, while the other rows report the group of their model. The selection
 * belongs to the parent, which passes it in and gets changes through the callback, so this
 * component keeps no state of its own.
 */
import Ionicons from '@expo/vector-icons/Ionicons';
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { Picture } from '@/components/kit/Picture';
import { PressableElement } from '@/components/kit/PressableElement';
import { StyledText } from '@/components/kit/StyledText';
import { palette } from '@/constants/palette';
import type { MediaPickerDefaults } from '@/types/answers/writing';

/**
 * Taken from the type of the server's answer, so a change to that type shows up here as a type
 * error.
 */
type Model = MediaPickerDefaults['models'][number];

interface Props {
  models: readonly Model[];
  /** The platform's default model. */
  usual: Model | undefined;
  /**
   * Stands in as the description of the default row when the default model isn't in the list or
   * has no description.
   */
  usualName: string | undefined;
  /** Group of the selected model; null uses the platform's default. */
  chosen: string | null;
  onChoose: (group: string | null) => void;
}

/**
 * An empty picker description falls through to the general one, which `??` would not do.
 */
const aboutOf = (model: Model | undefined) => model?.mediaPickerDescription || model?.description;

export function MediaPickerModelList({ models, usual, usualName, chosen, onChoose }: Props) {
  const { t } = useTranslation();
  // The default row is checked for null and also when the group of the default model itself was
  // stored. With a default group "g1", both null and "g1" check the first row, and "g2" checks a
  // row further down. Without this, a stored "g1" would leave no row checked, because the default
  // model has no row of its own below.
  const isUsual = !chosen || chosen === usual?.group;
  // Models flagged as default are filtered out because the first row already represents them. If
  // no default model is known, that row shows its label alone, since filter(Boolean) drops the
  // missing name together with the dash.
  return (
    <View role="radiogroup" aria-label={t('mediaPickerPrompt.modelTitle')} style={styles.models}>
      <StyledText size="label">{t('mediaPickerPrompt.modelTitle')}</StyledText>
      <Row
        icon={usual?.iconUrl}
        name={[t('mediaPickerPrompt.modelDefault'), usual?.name].filter(Boolean).join(' — ')}
        about={aboutOf(usual) ?? usualName}
        isChosen={isUsual}
        onPress={() => onChoose(null)}
      />
      {models
        .filter(({ mediaPickerDefault }) => !mediaPickerDefault)
        .map(model => (
          <Row
            key={model._id}
            icon={model.iconUrl}
            name={model.name}
            about={aboutOf(model)}
            isChosen={chosen === model.group}
            onPress={() => onChoose(model.group)}
          />
        ))}
    </View>
  );
}

interface RowProps {
  icon?: string;
  name: string;
  about?: string;
  isChosen: boolean;
  onPress: () => void;
}

/**
 * The checked state is exposed to screen readers, which is why the checkmark and the placeholder
 * icon are hidden from them.
 */
const Row = ({ icon, name, about, isChosen, onPress }: RowProps) => (
  <PressableElement
    accessibilityRole="radio"
    accessibilityState={{ checked: isChosen }}
    onPress={onPress}
    style={[styles.row, isChosen && styles.chosen]}
  >
    {icon ? (
      <Picture source={icon} style={styles.icon} />
    ) : (
      <Ionicons aria-hidden name="hardware-chip-outline" size={28} color={palette.blue[100]} />
    )}
    <View style={styles.words}>
      <StyledText size="label">{name}</StyledText>
      {about && (
        <StyledText size="note" numberOfLines={2}>
          {about}
        </StyledText>
      )}
    </View>
    {isChosen && <Ionicons aria-hidden name="checkmark-circle" size={22} color={palette.green[350]} />}
  </PressableElement>
);

const styles = StyleSheet.create({
  models: { gap: 8 },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    minHeight: 60,
    paddingHorizontal: 14,
    paddingVertical: 10,
    borderRadius: 12,
    borderWidth: 1,
    borderColor: palette.whiteAlpha[12],
  },
  chosen: { borderColor: palette.blue[100], backgroundColor: palette.whiteAlpha[6] },
  icon: { width: 28, height: 28, borderRadius: 8 },
  words: { flex: 1, gap: 2 },
});
