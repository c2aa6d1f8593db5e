/*
 * Stands in for media from other servers until the reader presses it, so that nothing is fetched
 * from there unasked. Pressing records the addresses for the whole session and opens this
 * placeholder; later ones with the same addresses then render their children directly.
 */
import Ionicons from '@expo/vector-icons/Ionicons';
import { type ReactNode, useState } from 'react';
import { StyleSheet, Text } from 'react-native';
import { palette } from '@/constants/palette';
import { TEXT_SIZES } from '@/constants/textSizes';
import { isMediaUrlOfOurServer } from '@/helpers/media/ownMediaUrl';
import { PressableElement } from '../PressableElement';
import { useRichTextStyles } from './richTextStyles';

/** The URLs are stored outside the component, because lists mount their rows again. */
const allowedUrls = new Set<string>();

interface Props {
  /**
   * Must list each address that the children would fetch, since the reader is told only about
   * these.
   */
  from: readonly (string | undefined)[];
  icon: 'image-outline' | 'videocam-outline';
  alt?: string;
  children: ReactNode;
}

export function ExternalMediaPlaceholder({ from, icon, alt = '', children }: Props) {
  const { text } = useRichTextStyles();
  const elsewhere = from.filter(address => address && !isMediaUrlOfOurServer(address)) as string[];
  const [isOpen, setIsOpen] = useState(false);
  // `every` is true for an empty list, so media from our server and missing addresses are shown at
  // once.
  if (isOpen || elsewhere.every(address => allowedUrls.has(address))) return children;
  // The Set names a shared host once, and empty parts are dropped: `a map · stranger.example`.
  const label = [alt.trim(), ...new Set(elsewhere.map(hostOf))].filter(Boolean).join(' · ');
  return (
    <PressableElement
      role="link"
      label={label}
      onPress={() => {
        for (const address of elsewhere) allowedUrls.add(address);
        // React does not notice changes to the Set, so this state is what triggers the new render.
        setIsOpen(true);
      }}
      style={styles.link}
    >
      <Ionicons aria-hidden name={icon} size={18} color={palette.blue[100]} />
      <Text numberOfLines={2} style={[text, styles.label]}>
        {label}
      </Text>
    </PressableElement>
  );
}

/** For a data URL, the result is its media type. */
const hostOf = (address: string) =>
  /^(?:https?:\/\/(?:[^/?#\\]*@)?([^/?#\\]*)|data:([^;,]*))/i.exec(address)?.slice(1).join('') ?? '';

const styles = StyleSheet.create({
  link: {
    minHeight: 44,
    maxWidth: '100%',
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'flex-start',
    gap: 8,
  },
  label: { ...TEXT_SIZES[15], flexShrink: 1, color: palette.blue[100] },
});
