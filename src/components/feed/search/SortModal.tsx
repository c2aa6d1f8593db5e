/*
 * Lets the user pick audience, story features, sort type, order and period for the search in one
 * sheet and apply them together. Edits stay in local state, which is filled from the current query
 * and the stored audience when the sheet mounts, so closing without confirming changes neither the
 * search nor the store. Confirming stores the audience, reloads the search with a query built from
 * the choice, and closes the sheet. For characters the audience, feature and period controls are
 * left out.
 */
import Ionicons from '@expo/vector-icons/Ionicons';
import MaterialCommunityIcons from '@expo/vector-icons/MaterialCommunityIcons';
import { type ReactNode, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { MultipleChoiceButtons, SingleChoiceButtons } from '@/components/kit/form/ChoiceButtons';
import { PressableElement } from '@/components/kit/PressableElement';
import { ReusableModal } from '@/components/kit/ReusableModal';
import { StyledText } from '@/components/kit/StyledText';
import { EXPLORE_CONTENT_FROM_OPTIONS, EXPLORE_GENDER_OPTIONS } from '@/constants/explore';
import { palette } from '@/constants/palette';
import { getEffectiveGenders, selectedAudiencesOrAll } from '@/helpers/flow/audience';
import { setTargetAudienceFilter } from '@/redux/settingSlice';
import { useAppDispatch, useAppSelector } from '@/redux/store';
import { useSearch } from './SearchProvider';
import {
  changeSortType,
  createQueryFromSortChoice,
  getSearchSortOptions,
  getSortChoiceFromQuery,
  hasSortOrder,
  hasSortPeriod,
  SORT_TYPES_WITH_FIXED_PERIOD,
  type StoryFeatureFilter,
} from './searchSorting';

interface Props {
  visible: boolean;
  onClose: () => void;
}

/**
 * The sheet is mounted only while visible, so each opening runs the state initialisers again and
 * starts from the current query. Edits from a cancelled opening vanish with the unmounted
 * component.
 */
export const SortModal = ({ visible, onClose }: Props) => (visible ? <SortSheet onClose={onClose} /> : null);

/**
 * The labels are translation keys, not texts, because the list is built once outside the component
 * and must be translated at render. Each key is also the flag that goes into `ready`.
 */
const READY: { key: StoryFeatureFilter; label: string; icon: 'book-open-page-variant' | 'wizard-hat' }[] = [
  { key: 'visualNovelReady', label: 'sortModal.vnReadyShort', icon: 'book-open-page-variant' },
  { key: 'dmReady', label: 'sortModal.dmReadyShort', icon: 'wizard-hat' },
  { key: 'dmV2', label: 'sortModal.dmV2Short', icon: 'wizard-hat' },
];

function SortSheet({ onClose }: { onClose: () => void }) {
  const { t } = useTranslation();
  const dispatch = useAppDispatch();
  const { fullSearchQuery: query, reloadSearch, isOwnSearch, enableTargetAudience } = useSearch();
  const stored = useAppSelector(state => state.setting.targetAudienceFilter);
  const isCharacter = query.type === 'character';
  // If this is false, the audience buttons are hidden and `apply` leaves the stored audience
  // alone, so a control the user can't see never overwrites the setting.
  const hasAudience = enableTargetAudience && !isOwnSearch && !isCharacter;

  // The initialiser functions run at mount only, so a query that changes while the sheet is open
  // doesn't overwrite the user's edits.
  const [choice, setChoice] = useState(() => getSortChoiceFromQuery(query, isOwnSearch));
  const [audience, setAudience] = useState<readonly string[]>(() => getEffectiveGenders(stored));
  // One value serves both dropdowns, so opening one closes the other.
  const [unfolded, setUnfolded] = useState<'sort' | 'period' | null>(null);
  const { sortType, sortOrder, period, ready } = choice;
  // For these sort types the period dropdown stays visible, but it is disabled and kept closed.
  const hasOwnPeriod = SORT_TYPES_WITH_FIXED_PERIOD.includes(sortType);
  // The URL may contain an unknown sort order, which is shown by its key.
  const sortLabel = (key: string) => t(`sortModal.sortOptions.${key}`, key);
  // The second argument is the default text, so a period without a translation is shown by its
  // key.
  const periodLabel = (key: string) => t(`sortModal.contentFromOptions.${key}`, key);

  // The audience is dispatched before the reload because the search list reads the audience while
  // it builds the request; in the other order the request could go out with the old one. The
  // reload is not awaited, so the sheet closes at once and the results arrive behind it.
  function apply() {
    if (hasAudience) dispatch(setTargetAudienceFilter([...audience]));
    void reloadSearch(createQueryFromSortChoice(choice, isCharacter));
    onClose();
  }
  return (
    <ReusableModal
      visible
      onClose={onClose}
      title={t('sortModal.title')}
      autoHeight
      showConfirmButton
      confirmButtonText={t('common.apply')}
      onConfirm={apply}
      maxWidth={560}
    >
      <View style={styles.body}>
        {hasAudience && (
          <MultipleChoiceButtons
            title={t('explore.forTitle')}
            inLine
            options={EXPLORE_GENDER_OPTIONS.map(({ key, icon, labelKey }) => ({
              key,
              title: t(labelKey),
              icon: <Ionicons name={icon} size={16} color={palette.white} />,
            }))}
            values={selectedAudiencesOrAll(audience)}
            onToggle={addOrRemoveKey(setAudience)}
          />
        )}
        {!isCharacter && (
          <MultipleChoiceButtons
            title={t('sortModal.features')}
            inLine
            options={READY.map(({ key, label, icon }) => ({
              key,
              title: t(label),
              icon: <MaterialCommunityIcons name={icon} size={16} color={palette.white} />,
            }))}
            values={ready}
            onToggle={(key, isOn) =>
              setChoice({ ...choice, ready: isOn ? [...ready, key] : ready.filter(flag => flag !== key) })
            }
          />
        )}
        <Dropdown
          title={t('sortModal.sortBy')}
          name={t('contentStats.sortModal.sortBy')}
          value={sortLabel(sortType)}
          isOpen={unfolded === 'sort'}
          onPress={() => setUnfolded(unfolded === 'sort' ? null : 'sort')}
        >
          <SingleChoiceButtons
            label={t('sortModal.sortBy')}
            options={getSearchSortOptions(query.type).map(key => ({ key, title: sortLabel(key) }))}
            value={sortType}
            onChange={key => {
              // A plain spread would not do here, since order and period must fit the new sort
              // type: going from 'createdAt' with 'asc' to 'random' resets the order to 'desc' and
              // leaves no period.
              setChoice(changeSortType(choice, key));
              setUnfolded(null);
            }}
          />
        </Dropdown>
        {hasSortOrder(sortType) && (
          <SingleChoiceButtons
            title={t('sortModal.sortOrder')}
            inLine
            options={(['asc', 'desc'] as const).map(key => ({ key, title: sortLabel(key) }))}
            value={sortOrder}
            onChange={key => setChoice({ ...choice, sortOrder: key })}
          />
        )}
        {!isCharacter && (hasOwnPeriod || period || hasSortPeriod(sortType)) && (
          <Dropdown
            title={t('sortModal.contentFrom')}
            name={t('sortModal.contentFrom')}
            value={periodLabel(period ?? 'all')}
            isOff={hasOwnPeriod}
            isOpen={unfolded === 'period' && !hasOwnPeriod}
            onPress={() => setUnfolded(unfolded === 'period' ? null : 'period')}
          >
            <SingleChoiceButtons
              label={t('sortModal.contentFrom')}
              options={EXPLORE_CONTENT_FROM_OPTIONS.map(key => ({ key, title: periodLabel(key) }))}
              value={period as (typeof EXPLORE_CONTENT_FROM_OPTIONS)[number]}
              onChange={key => {
                // Sort type, order and flags are carried over by the spread; a missing one would
                // be lost when the query is built from the choice.
                setChoice({ ...choice, period: key });
                setUnfolded(null);
              }}
            />
          </Dropdown>
        )}
      </View>
    </ReusableModal>
  );
}

/**
 * Turns a state setter into a toggle handler. It passes a function of the previous value, so quick
 * successive toggles build on each other and not on the array of an older render. Starting from
 * ['male'], ('female', true) gives ['male', 'female'], and then ('male', false) gives ['female'].
 */
const addOrRemoveKey =
  (change: (next: (before: readonly string[]) => readonly string[]) => void) => (key: string, isOn: boolean) =>
    change(before => (isOn ? [...before, key] : before.filter(other => other !== key)));

interface UnfoldingProps {
  title: string;
  /** Name for screen readers. */
  name: string;
  /**
   * Text that is already translated; it is shown on the button and is also part of its spoken
   * label.
   */
  value: string;
  /**
   * Owned by the parent, which needs to know about both dropdowns to keep at most one open.
   */
  isOpen: boolean;
  /**
   * Dims the button and blocks presses, while the value stays readable.
   */
  isOff?: boolean;
  onPress: () => void;
  children: ReactNode;
}

/**
 * Keeps no open state of its own: a press is only reported through `onPress`, and the children are
 * rendered once the parent sets `isOpen`. The expanded and disabled states are also passed on for
 * screen readers, which can't see the chevron or the dimming.
 */
function Dropdown({ title, name, value, isOpen, isOff = false, onPress, children }: UnfoldingProps) {
  const { t } = useTranslation();
  return (
    <View style={styles.unfolding}>
      <StyledText size="label">{title}</StyledText>
      <PressableElement
        label={t('sortModal.change', { name, value })}
        accessibilityState={{ expanded: isOpen, disabled: isOff }}
        disabled={isOff}
        onPress={onPress}
        style={[styles.value, isOff && styles.off]}
      >
        <StyledText size="label">{value}</StyledText>
        <Ionicons name={isOpen ? 'chevron-up' : 'chevron-down'} size={18} color={palette.blue[100]} />
      </PressableElement>
      {isOpen && children}
    </View>
  );
}

const styles = StyleSheet.create({
  body: { gap: 20, paddingHorizontal: 16, paddingTop: 12, paddingBottom: 20 },
  unfolding: { gap: 10 },
  value: {
    minHeight: 48,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingHorizontal: 16,
    borderRadius: 12,
    borderWidth: 1,
    borderColor: palette.whiteAlpha[12],
    backgroundColor: palette.whiteAlpha[6],
  },
  off: { opacity: 0.4 },
});
