/*
 * Shows the settings menu of a profile and reports the chosen item through `onItemPress`, leaving
 * the action to the parent. The entries come from one table, reduced to sharing on the creator
 * page. A choice is reported at once, except for sharing on iOS, which is noted in a ref and
 * reported when the menu has been dismissed.
 */
import Ionicons from '@expo/vector-icons/Ionicons';
import { type ComponentProps, useRef } from 'react';
import type { MenuButtonRect } from '@/components/kit/menu/menuPosition';
import { OptionDropdown } from '@/components/kit/menu/OptionDropdown';
import { palette } from '@/constants/palette';
import { IS_IOS } from '@/constants/platform';

/**
 * The order of the keys is the order in the menu. `satisfies` checks the icon names but keeps the
 * keys literal, so `SettingsItem` is a union of them and not just `string`.
 */
const ITEMS = {
  viewProfile: { icon: 'person-outline', text: 'profile.viewMyProfile' },
  share: { icon: 'share-social-outline', text: 'profile.shareProfile' },
  setting: { icon: 'key-outline', text: 'profile.accountSettings' },
  cover: { icon: 'image-outline', text: 'profile.backgroundCover' },
  creatorSettings: { icon: 'settings-outline', text: 'profile.creatorSettings' },
} satisfies Record<string, { icon: ComponentProps<typeof Ionicons>['name']; text: string }>;
export type SettingsItem = keyof typeof ITEMS;

interface Props {
  visible: boolean;
  onClose: () => void;
  onItemPress: (item: SettingsItem) => void;
  position: MenuButtonRect | null;
  /** The menu is on the creator page, which contains the other options itself. */
  isCreatorPage?: boolean;
}

export function SettingsDropdown({ visible, onClose, onItemPress, position, isCreatorPage = false }: Props) {
  // A ref is enough, as the flag only carries the choice from `onSelect` to `onDismiss` and
  // nothing drawn depends on it.
  const isSharing = useRef(false);
  const items = (Object.keys(ITEMS) as SettingsItem[]).filter(item => !isCreatorPage || item === 'share');
  return (
    <OptionDropdown
      visible={visible}
      onClose={onClose}
      onSelect={item => {
        // iOS doesn't open a system sheet while the menu is closing.
        if (item === 'share' && IS_IOS) isSharing.current = true;
        else onItemPress(item);
      }}
      onDismiss={() => {
        // Closing without a choice finds false here and reports nothing. The reset below stops the
        // next dismissal from sharing again.
        if (isSharing.current) onItemPress('share');
        isSharing.current = false;
      }}
      position={position}
      anchor="right"
      options={items.map(item => ({
        value: item,
        translationKey: ITEMS[item].text,
        icon: <Ionicons name={ITEMS[item].icon} size={20} color={palette.white} />,
      }))}
    />
  );
}
