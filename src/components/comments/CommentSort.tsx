import MaterialIcons from '@expo/vector-icons/MaterialIcons';
import { useRef, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, Text, type View } from 'react-native';
import type { TriggerRect } from '@/components/kit/menuPlace';
import { OptionDropdown } from '@/components/kit/OptionDropdown';
import { Press } from '@/components/kit/Press';
import { COMMENT_SORT_OPTIONS, type CommentSort as Sort } from '@/constants/comments';
import { palette } from '@/constants/palette';

interface Props {
  activeSort: Sort;
  onSortChange: (sort: Sort) => void;
}

const options = COMMENT_SORT_OPTIONS.map(({ value, icon }) => ({
  value,
  translationKey: `common.sort.${value}`,
  icon: <MaterialIcons name={icon} size={18} color={palette.white} />,
}));

/** In which order the comments stand. */
export function CommentSort({ activeSort, onSortChange }: Props) {
  const { t } = useTranslation();
  const button = useRef<View>(null);
  const [place, setPlace] = useState<TriggerRect | null>(null);
  const { value, icon } = COMMENT_SORT_OPTIONS.find(option => option.value === activeSort) ?? COMMENT_SORT_OPTIONS[0];
  const open = () =>
    button.current?.measureInWindow((pageX, pageY, width, height) => setPlace({ pageX, pageY, width, height }));
  return (
    <>
      <Press ref={button} accessibilityState={{ expanded: place !== null }} onPress={open} style={styles.button}>
        <MaterialIcons name={icon} size={16} color={palette.white} />
        <Text style={styles.text}>{t(`common.sort.${value}`)}</Text>
        <MaterialIcons name="arrow-drop-down" size={20} color={palette.white} />
      </Press>
      <OptionDropdown
        visible={place !== null}
        onClose={() => setPlace(null)}
        onSelect={sort => sort !== activeSort && onSortChange(sort)}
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
    minHeight: 40,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 6,
    paddingLeft: 12,
    paddingRight: 6,
    borderRadius: 12,
    borderWidth: 1,
    borderColor: palette.whiteAlpha[20],
  },
  text: { color: palette.white, fontSize: 14 },
});
