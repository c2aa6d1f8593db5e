import MaterialIcons from '@expo/vector-icons/MaterialIcons';
import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, Text } from 'react-native';
import { OptionDropdown } from '@/components/kit/menu/OptionDropdown';
import { useMoreMenu } from '@/components/kit/menu/useMoreMenu';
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
  const [isOpen, setOpen] = useState(false);
  const { button, position, openMoreMenu } = useMoreMenu(() => setOpen(true));
  const { value, icon } = COMMENT_SORT_OPTIONS.find(option => option.value === activeSort) ?? COMMENT_SORT_OPTIONS[0];
  return (
    <>
      <Press ref={button} accessibilityState={{ expanded: isOpen }} onPress={openMoreMenu} style={styles.button}>
        <MaterialIcons name={icon} size={16} color={palette.white} />
        <Text style={styles.text}>{t(`common.sort.${value}`)}</Text>
        <MaterialIcons name="arrow-drop-down" size={20} color={palette.white} />
      </Press>
      <OptionDropdown
        visible={isOpen}
        onClose={() => setOpen(false)}
        onSelect={sort => sort !== activeSort && onSortChange(sort)}
        position={position}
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
