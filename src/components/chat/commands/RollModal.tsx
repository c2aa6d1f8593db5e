/*
 * Lets the user put together a dice roll in a form and passes the resulting command text to
 * whoever opened the modal. One state object holds all the fields, and the text is formatted from
 * it in every render. The preview and the submitted text are therefore the same string. The form
 * is mounted only while a request is open, so closing it discards the entries.
 */
import MaterialCommunityIcons from '@expo/vector-icons/MaterialCommunityIcons';
import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, Text, View } from 'react-native';
import { SingleChoiceButtons } from '@/components/kit/form/ChoiceButtons';
import { EditInput } from '@/components/kit/form/EditInput';
import { NumberStepper } from '@/components/kit/form/NumberStepper';
import { useOpenModalRequest } from '@/components/kit/modal/useOpenModalRequest';
import { ReusableModal } from '@/components/kit/ReusableModal';
import { palette } from '@/constants/palette';
import { TEXT_SIZES } from '@/constants/textSizes';
import {
  DEFAULT_ROLL_FORM,
  DIE_SIDE_COUNTS,
  formatRollCommand,
  formatSignedNumber,
  ROLL_ADVANTAGES,
  type RollCommandForm,
} from '@/services/chat/commands/rollCommand';
import { closeModal } from '@/services/dialogs';

export function RollModal() {
  const modal = useOpenModalRequest('chat-roll');
  // Renders nothing without a request. Hiding a mounted form instead would keep the old entries
  // for the next opening.
  return modal && <OpenRoll onSubmit={modal.onSubmit as (built: string) => void} />;
}

/**
 * Maps each advantage to the last part of its translation key. A new entry in ROLL_ADVANTAGES
 * needs one here as well.
 */
const ADVANTAGE_TEXTS = { none: 'advNone', advantage: 'advAdvantage', disadvantage: 'advDisadvantage' } as const;

function OpenRoll({ onSubmit }: { onSubmit?: (built: string) => void }) {
  const { t } = useTranslation();
  const [roll, setRoll] = useState(DEFAULT_ROLL_FORM);
  // Merges into the latest state and not into the rendered one, so two changes made before the
  // next render are both kept.
  const change = (changes: Partial<RollCommandForm>) => setRoll(now => ({ ...now, ...changes }));
  const text = (key: string) => t(`chatCommands.rollModal.${key}`);
  const built = formatRollCommand(roll);
  // Closes first, so that a modal opened by the callback is not closed by this call.
  const confirm = () => {
    closeModal();
    onSubmit?.(built);
  };
  // Raising the count above 1 hides the advantage buttons but keeps the choice in the state, so it
  // is selected again when the count returns to 1. The input mode merely suggests a keyboard, so
  // the difficulty is also filtered: "1a2345" becomes "123". It stays a string and may be empty.
  return (
    <ReusableModal
      visible
      autoHeight
      title={text('title')}
      showConfirmButton
      confirmButtonText={text('roll')}
      confirmButtonIcon={<MaterialCommunityIcons name="dice-d20" size={20} color={palette.white} />}
      onConfirm={confirm}
      onClose={closeModal}
    >
      <View style={styles.form}>
        <SingleChoiceButtons
          title={text('die')}
          options={DIE_SIDE_COUNTS.map(die => ({ key: die, title: `d${die}` }))}
          value={roll.die}
          onChange={die => change({ die })}
        />
        <View style={styles.pair}>
          <NumberStepper
            title={text('count')}
            value={roll.count}
            min={1}
            max={20}
            onChange={count => change({ count })}
            style={styles.half}
          />
          <NumberStepper
            title={text('modifier')}
            value={roll.modifier}
            min={-99}
            max={99}
            textOf={formatSignedNumber}
            onChange={modifier => change({ modifier })}
            style={styles.half}
          />
        </View>
        {roll.count === 1 && (
          <SingleChoiceButtons
            title={text('advantage')}
            options={ROLL_ADVANTAGES.map(key => ({ key, title: text(ADVANTAGE_TEXTS[key]) }))}
            value={roll.advantage}
            onChange={advantage => change({ advantage })}
          />
        )}
        <EditInput
          title={text('dc')}
          inputProps={{ inputMode: 'numeric', placeholder: text('dcPlaceholder') }}
          value={roll.difficulty}
          onChangeText={typed => change({ difficulty: typed.replace(/\D/g, '').slice(0, 3) })}
        />
        <EditInput
          title={text('reason')}
          inputProps={{ placeholder: text('reasonPlaceholder'), maxLength: 200 }}
          value={roll.reason}
          onChangeText={reason => change({ reason })}
        />
        <View style={styles.preview}>
          <MaterialCommunityIcons name="slash-forward" size={16} color={palette.blue[75]} />
          <Text numberOfLines={2} style={styles.built}>
            roll {built}
          </Text>
        </View>
      </View>
    </ReusableModal>
  );
}

/**
 * `half` gives both steppers the same width. The flex on `built` keeps a long command beside its
 * icon, where it can wrap to the two lines that the preview allows.
 */
const styles = StyleSheet.create({
  form: { gap: 18, paddingHorizontal: 16, paddingBottom: 8 },
  pair: { flexDirection: 'row', gap: 12 },
  half: { flex: 1 },
  preview: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  built: { ...TEXT_SIZES[15], flex: 1, color: palette.blue[75], fontWeight: '600' },
});
