import Ionicons from '@expo/vector-icons/Ionicons';
import { useRef, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, Text, type View } from 'react-native';
import type { TriggerRect } from '@/components/kit/menuPlace';
import { type DropdownOption, OptionDropdown } from '@/components/kit/OptionDropdown';
import { Press } from '@/components/kit/Press';
import { palette } from '@/constants/palette';

interface Props<Value> {
  /** What is chosen here. */
  label: string;
  options: readonly (DropdownOption<Value> & { translationKey: string })[];
  value: Value;
  onSelect: (value: Value) => void;
}

/** Shows what is chosen, and opens the list of what else there is. */
export function OptionButton<Value>({ label, options, value, onSelect }: Props<Value>) {
  const { t } = useTranslation();
  const button = useRef<View>(null);
  const [place, setPlace] = useState<TriggerRect | null>(null);
  const chosen = t(options.find(option => option.value === value)?.translationKey ?? '');
  const open = () =>
    button.current?.measureInWindow((pageX, pageY, width, height) => setPlace({ pageX, pageY, width, height }));
  return (
    <>
      <Press
        ref={button}
        label={`${label}: ${chosen}`}
        accessibilityState={{ expanded: place !== null }}
        onPress={open}
        style={styles.button}
      >
        <Text numberOfLines={1} style={styles.text}>
          {chosen}
        </Text>
        <Ionicons name={place ? 'caret-up' : 'caret-down'} size={12} color={palette.white} />
      </Press>
      <OptionDropdown
        visible={place !== null}
        onClose={() => setPlace(null)}
        onSelect={onSelect}
        position={place}
        anchor="right"
        options={options}
        selectedValue={value}
      />
    </>
  );
}

const styles = StyleSheet.create({
  button: {
    minHeight: 44,
    flexShrink: 1,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 6,
    paddingHorizontal: 12,
    borderRadius: 12,
    backgroundColor: palette.whiteAlpha[8],
  },
  text: { flexShrink: 1, color: palette.white, fontFamily: 'Roboto-Medium', fontSize: 14 },
});
