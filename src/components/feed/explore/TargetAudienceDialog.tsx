/*
 * Asks which audiences the reader wants to see, in a modal that opens shortly after the screen is
 * ready for it. The question is open while the stored filter is null. Confirming or closing writes
 * an array to the store, which turns the condition false and removes the modal without any local
 * closing step. Of the two, only confirming calls onChosen.
 */
import Ionicons from '@expo/vector-icons/Ionicons';
import { useIsFocused } from 'expo-router';
import { useEffect, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, Text, View } from 'react-native';
import { AnimatedModal } from '@/components/kit/modal/AnimatedModal';
import { PillButton } from '@/components/kit/PillButton';
import { PressableElement } from '@/components/kit/PressableElement';
import { Portal } from '@/components/layout/Portal';
import { LAYER_Z_INDEXES } from '@/constants/layers';
import { GENDER_CHIP_CONFIG } from '@/constants/looks';
import { palette } from '@/constants/palette';
import { TEXT_SIZES } from '@/constants/textSizes';
import { webStyle } from '@/helpers/look/webStyle';
import { setTargetAudienceFilter } from '@/redux/settingSlice';
import { useAppDispatch, useAppSelector } from '@/redux/store';

/**
 * Each key serves three purposes: it looks up the chip's icon and fill, marks the selection and is
 * what confirm stores.
 */
const OPTIONS = [
  { key: 'male', labelKey: 'explore.forMen' },
  { key: 'all', labelKey: 'explore.forAll' },
  { key: 'female', labelKey: 'explore.forWomen' },
] as const;

const DELAY_MS = 500;

/** Closing the dialog selects all audiences. */
export function TargetAudienceDialog({ onChosen }: { onChosen: () => void }) {
  const { t } = useTranslation();
  const dispatch = useAppDispatch();
  // Don't open the dialog after the user has moved to another screen.
  const isHere = useIsFocused();
  // Wait until the dialog for the terms is closed.
  const isUnknown =
    useAppSelector(({ setting }) => setting.agreedTerms && setting.targetAudienceFilter === null) && isHere;
  const [isOpen, setIsOpen] = useState(false);
  // All three start checked, so confirming at once stores ['male', 'all', 'female'].
  const [chosen, setChosen] = useState<readonly string[]>(OPTIONS.map(({ key }) => key));
  // Leaving the screen or answering within 500 ms cancels the timer, so the dialog can't open
  // late.
  useEffect(() => {
    if (!isUnknown) return;
    const timer = setTimeout(() => setIsOpen(true), DELAY_MS);
    return () => clearTimeout(timer);
  }, [isUnknown]);

  // The filter is stored before onChosen runs, so a search started there can already read the new
  // choice from the store. The copy turns the readonly state into a mutable array. With nothing
  // checked this stores [], the same value as closing.
  function confirm() {
    dispatch(setTargetAudienceFilter([...chosen]));
    onChosen();
  }
  // isOpen stays true once set, so from then on isUnknown is what hides the dialog. A reader who
  // leaves without answering sees it again on return, without the delay.
  if (!isOpen || !isUnknown) return null;
  const modal = { onClose: () => dispatch(setTargetAudienceFilter([])), header: { title: t('explore.forTitle') } };
  return (
    <Portal layer={LAYER_Z_INDEXES.sheet}>
      <AnimatedModal modal={modal} style={styles.card}>
        <View style={styles.content}>
          <Text style={styles.text}>{t('explore.forSubtitle')}</Text>
          <View style={styles.options}>
            {OPTIONS.map(({ key, labelKey }) => {
              const { icon, fill } = GENDER_CHIP_CONFIG[key];
              // Pressing a checked option removes it and pressing it again appends it, so the
              // order can change: 'male' pressed twice gives ['all', 'female', 'male'].
              const isOn = chosen.includes(key);
              return (
                <PressableElement
                  key={key}
                  label={t(labelKey)}
                  accessibilityRole="checkbox"
                  accessibilityState={{ checked: isOn }}
                  onPress={() => setChosen(isOn ? chosen.filter(other => other !== key) : [...chosen, key])}
                  style={styles.option}
                >
                  <View style={[styles.disc, isOn && { borderColor: fill, backgroundColor: fill }]}>
                    <Ionicons name={icon} size={30} color={isOn ? palette.white : palette.gray[275]} />
                    {isOn && (
                      <View style={[styles.tick, { backgroundColor: fill }]}>
                        <Ionicons name="checkmark-circle" size={24} color={palette.white} />
                      </View>
                    )}
                  </View>
                  <Text style={[styles.label, isOn && styles.on]}>{t(labelKey)}</Text>
                </PressableElement>
              );
            })}
          </View>
          <PillButton label={t('common.confirm')} onPress={confirm} />
        </View>
      </AnimatedModal>
    </Portal>
  );
}

const styles = StyleSheet.create({
  card: {
    width: '88%',
    maxWidth: 380,
    margin: 'auto',
    paddingTop: 4,
    borderRadius: 20,
    borderWidth: 1,
    borderColor: palette.whiteAlpha[15],
    backgroundColor: palette.navy[750],
  },
  content: { gap: 18, paddingHorizontal: 16, paddingBottom: 18 },
  text: { ...TEXT_SIZES[14], color: palette.blueGray[200], textAlign: 'center', ...webStyle({ textWrap: 'balance' }) },
  options: { flexDirection: 'row', justifyContent: 'center', gap: 18 },
  option: { alignItems: 'center', gap: 8 },
  disc: {
    width: 72,
    height: 72,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 99,
    borderWidth: 2,
    borderColor: palette.whiteAlpha[20],
    backgroundColor: palette.whiteAlpha[6],
  },
  tick: { position: 'absolute', top: -6, right: -6, borderRadius: 12 },
  label: { ...TEXT_SIZES[13], color: palette.gray[275], fontFamily: 'Roboto-Medium' },
  on: { color: palette.white },
});
