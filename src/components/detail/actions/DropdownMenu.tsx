/*
 * Opens the options menu of a detail page and passes the chosen option on to the page. Which
 * options appear is decided by the rules in listDetailMenuOptions, from the signed-in user, the
 * record and what the page offers; this component adds icon, text and colour. A choice usually
 * reaches onSelect at once. Two cases differ: blocking while signed out leads to the sign-in
 * dialog, and on iOS the sharing options wait until the menu has gone.
 */
import Ionicons from '@expo/vector-icons/Ionicons';
import MaterialIcons from '@expo/vector-icons/MaterialIcons';
import { type ReactElement, useRef } from 'react';
import type { MenuButtonRect } from '@/components/kit/menu/menuPosition';
import { OptionDropdown } from '@/components/kit/menu/OptionDropdown';
import { palette } from '@/constants/palette';
import { IS_IOS } from '@/constants/platform';
import { useAppSelector } from '@/redux/store';
import { openSignInDialog } from '@/services/auth/fullAccount';
import type { DetailRecord } from '@/types/detailPage';
import { type DetailMenuOption, listDetailMenuOptions } from './detailMenuOptions';

interface Props {
  visible: boolean;
  onClose: () => void;
  onSelect: (key: DetailMenuOption) => void;
  /**
   * Partial, so the menu can be drawn before the whole record is there; without a _userId the
   * viewer doesn't count as its owner.
   */
  data: Pick<Partial<DetailRecord>, '_userId' | 'user' | 'pendingRevision' | 'commentsDisabled'>;
  position?: MenuButtonRect | null;
  /** Options that the page supports; the menu removes those that the user isn't allowed to use. */
  offered: readonly DetailMenuOption[];
}

export function DropdownMenu({ visible, onClose, onSelect, data, position, offered }: Props) {
  const viewer = useAppSelector(state => state.auth.user);
  // The option that waits for the menu to close. A ref suits it because no output depends on it,
  // and because deliver must read the latest value without a new render.
  const waiting = useRef<DetailMenuOption | null>(null);

  // Signed out, 'block' ends here: onSelect isn't called, and the user has to choose it again
  // after signing in.
  const choose = (key: DetailMenuOption) => {
    if (key === 'block' && !viewer) void openSignInDialog();
    // iOS doesn't open a system sheet while the menu is closing.
    else if (IS_IOS && OPENS_SHEET.includes(key)) waiting.current = key;
    else onSelect(key);
  };
  // Runs whenever the menu has been dismissed. The ref is cleared before the call, so a later
  // dismissal can't repeat the option. If nothing is waiting, as on other platforms or after
  // closing without a choice, it does nothing.
  const deliver = () => {
    const key = waiting.current;
    waiting.current = null;
    if (key) onSelect(key);
  };
  return (
    <OptionDropdown
      visible={visible}
      onClose={onClose}
      onSelect={choose}
      onDismiss={deliver}
      position={position}
      anchor="right"
      options={listDetailMenuOptions(viewer, data, offered).map(key => {
        // False or undefined for the other options, which then take their usual look.
        const isUndone = key === 'toggleComments' ? data.commentsDisabled : key === 'block' && data.user?.blocked;
        // With comments disabled, 'toggleComments' finds the "turn on" look in UNDO_LABELS;
        // otherwise the left side is falsy and LOOKS applies.
        const { icon, text, color } = (isUndone && UNDO_LABELS[key]) || LOOKS[key];
        return { value: key, translationKey: text, icon, color };
      })}
    />
  );
}

/**
 * An option that opens a system sheet on iOS has to be listed here, or it is delivered too early.
 */
const OPENS_SHEET: readonly DetailMenuOption[] = ['share', 'shareLink', 'shareImage'];

const size = { size: 20, color: palette.white };
interface Look {
  icon: ReactElement;
  text: string;
  color?: string;
}
/**
 * The Record type demands an entry for each option, so a new one without a look fails type
 * checking.
 */
const LOOKS: Record<DetailMenuOption, Look> = {
  share: { icon: <Ionicons name="share-social" {...size} />, text: 'common.share' },
  shareLink: { icon: <Ionicons name="link-outline" {...size} />, text: 'storylines.shareLink' },
  shareDraftLink: {
    icon: <Ionicons name="link-outline" size={20} color={palette.goldenrod} />,
    text: 'storylines.shareDraftLink',
    color: palette.goldenrod,
  },
  shareImage: { icon: <Ionicons name="image-outline" {...size} />, text: 'storylines.shareAsImage' },
  edit: { icon: <MaterialIcons name="edit" {...size} />, text: 'dropdownMenu.edit' },
  toggleComments: {
    icon: <Ionicons name="chatbubble-ellipses-outline" {...size} />,
    text: 'dropdownMenu.turnOffComments',
  },
  creatorInsight: { icon: <Ionicons name="stats-chart" {...size} />, text: 'creatorInsight.button' },
  report: { icon: <MaterialIcons name="report" {...size} />, text: 'dropdownMenu.report' },
  hide: { icon: <Ionicons name="eye-off-outline" {...size} />, text: 'dropdownMenu.hide' },
  block: { icon: <MaterialIcons name="block" {...size} />, text: 'dropdownMenu.blockCreator' },
};
/**
 * Must follow LOOKS, which it reads while the module loads.
 */
const UNDO_LABELS: Partial<Record<DetailMenuOption, Look>> = {
  toggleComments: { ...LOOKS.toggleComments, text: 'dropdownMenu.turnOnComments' },
  block: { icon: <Ionicons name="lock-open-outline" {...size} />, text: 'blockedlist.unblock' },
};
