import MaterialCommunityIcons from '@expo/vector-icons/MaterialCommunityIcons';
import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, Text, TextInput, type TextInputProps, View } from 'react-native';
import { Press } from '@/components/kit/Press';
import { ReusableModal } from '@/components/kit/ReusableModal';
import { useNamedModal } from '@/components/kit/useNamedModal';
import { palette } from '@/constants/palette';
import { closeModal } from '@/services/ask';
import { ADVANTAGES, DICE, firstRoll, type RollForm, rollText, signed } from '@/services/chat/rollText';

/** Puts a roll together for those who do not know its notation. */
export function RollModal() {
  const modal = useNamedModal('chat-roll');
  return modal && <OpenRoll onSubmit={modal.onSubmit as (built: string) => void} />;
}

const ADVANTAGE_TEXTS = { none: 'advNone', advantage: 'advAdvantage', disadvantage: 'advDisadvantage' } as const;

function OpenRoll({ onSubmit }: { onSubmit?: (built: string) => void }) {
  const { t } = useTranslation();
  const [roll, setRoll] = useState(firstRoll);
  const change = (changes: Partial<RollForm>) => setRoll(now => ({ ...now, ...changes }));
  const text = (key: string) => t(`chatCommands.rollModal.${key}`);
  const built = rollText(roll);
  const confirm = () => {
    closeModal();
    onSubmit?.(built);
  };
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
        <Choice
          label={text('die')}
          options={DICE}
          chosen={roll.die}
          textOf={die => `d${die}`}
          onChoose={die => change({ die })}
        />
        <View style={styles.pair}>
          <Stepper label={text('count')} value={roll.count} from={1} to={20} onChange={count => change({ count })} />
          <Stepper
            label={text('modifier')}
            value={roll.modifier}
            from={-99}
            to={99}
            textOf={signed}
            onChange={modifier => change({ modifier })}
          />
        </View>
        {roll.count === 1 && (
          <Choice
            label={text('advantage')}
            options={ADVANTAGES}
            chosen={roll.advantage}
            textOf={advantage => text(ADVANTAGE_TEXTS[advantage])}
            onChoose={advantage => change({ advantage })}
          />
        )}
        <Field
          label={text('dc')}
          inputMode="numeric"
          placeholder={text('dcPlaceholder')}
          value={roll.difficulty}
          onChangeText={typed => change({ difficulty: typed.replace(/\D/g, '').slice(0, 3) })}
        />
        <Field
          label={text('reason')}
          placeholder={text('reasonPlaceholder')}
          value={roll.reason}
          onChangeText={typed => change({ reason: typed.slice(0, 200) })}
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

interface ChoiceProps<T> {
  label: string;
  options: readonly T[];
  chosen: T;
  textOf: (option: T) => string;
  onChoose: (option: T) => void;
}

function Choice<T extends string | number>({ label, options, chosen, textOf, onChoose }: ChoiceProps<T>) {
  return (
    <View>
      <Text style={styles.label}>{label}</Text>
      <View role="radiogroup" aria-label={label} style={styles.chips}>
        {options.map(option => {
          const isChosen = option === chosen;
          return (
            <Press
              key={option}
              accessibilityRole="radio"
              accessibilityState={{ checked: isChosen }}
              onPress={() => onChoose(option)}
              style={[styles.chip, isChosen && styles.chosen]}
            >
              <Text style={styles.chipText}>{textOf(option)}</Text>
            </Press>
          );
        })}
      </View>
    </View>
  );
}

interface StepperProps {
  label: string;
  value: number;
  from: number;
  to: number;
  textOf?: (value: number) => string;
  onChange: (value: number) => void;
}

function Stepper({ label, value, from, to, textOf = String, onChange }: StepperProps) {
  const step = (by: 1 | -1) => {
    const next = Math.min(to, Math.max(from, value + by));
    return (
      <Press
        label={`${label} ${signed(by)}`}
        disabled={next === value}
        onPress={() => onChange(next)}
        style={[styles.step, next === value && styles.off]}
      >
        <MaterialCommunityIcons name={by > 0 ? 'plus' : 'minus'} size={20} color={palette.white} />
      </Press>
    );
  };
  return (
    <View style={styles.half}>
      <Text style={styles.label}>{label}</Text>
      <View style={styles.stepper}>
        {step(-1)}
        <Text aria-live="polite" style={styles.value}>
          {textOf(value)}
        </Text>
        {step(1)}
      </View>
    </View>
  );
}

function Field({ label, ...input }: TextInputProps & { label: string }) {
  return (
    <View>
      <Text style={styles.label}>{label}</Text>
      <TextInput
        {...input}
        accessibilityLabel={label}
        placeholderTextColor={palette.whiteAlpha[60]}
        style={[styles.box, styles.field]}
      />
    </View>
  );
}

const box = {
  borderRadius: 14,
  borderWidth: 1,
  borderColor: palette.whiteAlpha[12],
  backgroundColor: palette.whiteAlpha[6],
} as const;

const styles = StyleSheet.create({
  form: { gap: 16, paddingHorizontal: 16, paddingBottom: 8 },
  label: { marginBottom: 6, color: palette.whiteAlpha[70], fontSize: 13 },
  chips: { flexDirection: 'row', flexWrap: 'wrap', gap: 8 },
  chip: { ...box, minWidth: 50, height: 44, paddingHorizontal: 12, alignItems: 'center', justifyContent: 'center' },
  chosen: { borderColor: palette.blue[100], backgroundColor: palette.blue[375] },
  chipText: { color: palette.white, fontSize: 15, fontWeight: '600' },
  pair: { flexDirection: 'row', gap: 12 },
  half: { flex: 1 },
  stepper: { ...box, flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  step: { width: 44, height: 44, alignItems: 'center', justifyContent: 'center' },
  off: { opacity: 0.35 },
  value: { color: palette.white, fontSize: 17, fontWeight: 'bold' },
  box,
  field: { height: 46, paddingHorizontal: 14, color: palette.white, fontSize: 16 },
  preview: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  built: { flex: 1, color: palette.blue[75], fontSize: 15, fontWeight: '600' },
});
