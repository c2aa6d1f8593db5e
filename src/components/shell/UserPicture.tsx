/*
 * Shows the signed-in user's cover as a round picture, or the profile tab's glyph while there is
 * no cover URL.
 */
import { Picture } from '@/components/kit/Picture';
import { palette } from '@/constants/palette';
import { useAppSelector } from '@/redux/store';
import { TabGlyph } from './tabs/TabGlyph';

export function UserPicture({
  size,
  glyphSize = size,
  focused,
}: {
  size: number;
  glyphSize?: number;
  focused: boolean;
}) {
  const url = useAppSelector(state => state.auth.user?.cover?.url);
  // `focused` matters only here, because the picture looks the same in both states.
  if (!url) return <TabGlyph name="profile" focused={focused} size={glyphSize} />;
  const circle = {
    width: size,
    height: size,
    borderRadius: size / 2,
    borderWidth: 1,
    borderColor: palette.whiteAlpha[60],
  };
  return <Picture source={url} style={circle} />;
}
