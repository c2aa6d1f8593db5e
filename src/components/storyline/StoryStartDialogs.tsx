/*
 * Draws the dialog that the start flow asks for, or nothing. The question in the state decides:
 * 'who' offers playing as a guest or signing in, and 'which' offers continuing an existing chat or
 * starting a new one. Both are laid out by Choice, whose buttons call methods of the flow. No
 * state is kept here, so a dialog closes only when the flow's state changes.
 */
import { useTranslation } from 'react-i18next';
import { StyleSheet, Text, View } from 'react-native';
import { PillButton } from '@/components/kit/PillButton';
import { ReusableModal } from '@/components/kit/ReusableModal';
import { gradients, palette } from '@/constants/palette';
import { TEXT_SIZES } from '@/constants/textSizes';
import { webStyle } from '@/helpers/look/webStyle';
import type { StoryStartFlow } from '@/services/storyline/startFlow';

interface Props {
  /**
   * Its methods are handed on detached from the object, so they must not rely on this being the
   * flow.
   */
  flow: StoryStartFlow;
  state: ReturnType<StoryStartFlow['get']>;
}

export function StoryStartDialogs({ flow, state: { question, existing } }: Props) {
  const { t } = useTranslation();
  if (question === 'who') {
    return (
      <Choice
        title={t('storylines.guestModal.title')}
        text={t('storylines.guestModal.description')}
        first={{ label: t('storylines.guestModal.playAsGuest'), onPress: flow.playAsGuest }}
        second={{ label: t('storylines.guestModal.register'), onPress: flow.signIn }}
        onClose={flow.close}
      />
    );
  }
  // Without an existing chat there is nothing to continue, so the question alone isn't enough to
  // open the dialog.
  if (question !== 'which' || !existing) return null;
  // A missing count is treated as 0, and 0 picks the description that mentions no number.
  const { messageCount = 0, chatHistoryName } = existing;
  return (
    <Choice
      title={t('storylines.startModal.title')}
      text={
        messageCount > 0
          ? t('storylines.startModal.descriptionWithCount', { messageCount })
          : t('storylines.startModal.description')
      }
      first={{ label: t('storylines.startModal.continue'), onPress: flow.continueChat }}
      note={chatHistoryName}
      second={{ label: t('storylines.startModal.startNew'), onPress: flow.startNew }}
      onClose={flow.close}
    />
  );
}

interface ChoiceProps {
  title: string;
  text: string;
  /**
   * The return value is ignored, so an async handler fits too, but it has to deal with its own
   * errors.
   */
  first: { label: string; onPress: () => unknown };
  note?: string;
  second: { label: string; onPress: () => unknown };
  onClose: () => void;
}

/**
 * The first choice is the prominent one, with the optional note cut to one line beneath it, and
 * the second is quiet. The handlers are wrapped so that they get no press event as an argument.
 * The modal is visible for as long as it is rendered, so closing means no longer rendering it.
 */
const Choice = ({ title, text, first, note, second, onClose }: ChoiceProps) => (
  <ReusableModal visible autoHeight maxWidth={DIALOG_WIDTH} title={title} onClose={onClose}>
    <View style={styles.body}>
      <Text style={styles.text}>{text}</Text>
      <View style={styles.first}>
        <PillButton
          label={first.label}
          rim={gradients.salmonToBlue}
          fill={START_BUTTON_COLOURS}
          height={52}
          onPress={() => first.onPress()}
          labelStyle={styles.label}
        />
        {note && (
          <Text numberOfLines={1} style={styles.note}>
            {note}
          </Text>
        )}
      </View>
      <PillButton quiet label={second.label} onPress={() => second.onPress()} labelStyle={styles.label} />
    </View>
  </ReusableModal>
);

/**
 * Limits both the modal and its body, so change the two together through this value.
 */
const DIALOG_WIDTH = 440;

/**
 * Shared with StartStoryButton and StartStoryline, so the start buttons match the first choice
 * here. The const assertion keeps it a tuple of two colours.
 */
export const START_BUTTON_COLOURS = [palette.blue[400], palette.purple[475]] as const;

const styles = StyleSheet.create({
  body: { gap: 14, width: '100%', maxWidth: DIALOG_WIDTH, alignSelf: 'center', padding: 20, paddingTop: 4 },
  text: {
    ...TEXT_SIZES[15],
    marginBottom: 4,
    color: palette.whiteAlpha[90],
    fontFamily: 'Roboto-Regular',
    textAlign: 'center',
    ...webStyle({ textWrap: 'balance' }),
  },
  first: { gap: 6 },
  label: { ...TEXT_SIZES[16], fontFamily: 'Poppins-Medium', fontWeight: '500' },
  note: { ...TEXT_SIZES[12], color: palette.whiteAlpha[70], textAlign: 'center' },
});
