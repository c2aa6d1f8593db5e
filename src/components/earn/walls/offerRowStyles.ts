/*
 * Styles shared by the wall's rows, so that surveys and started offers look alike: a bordered card
 * with a 60 by 60 tile, a column of words and whatever follows it.
 */
import { StyleSheet } from 'react-native';
import { palette } from '@/constants/palette';

/**
 * `tile` and `picture` have to keep the same size. `words` takes the remaining width, which makes
 * long names get cut instead of pushing the end of the row out.
 */
export const offerRowStyles = StyleSheet.create({
  row: {
    flexGrow: 1,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    padding: 12,
    borderRadius: 16,
    borderWidth: 1,
    borderColor: palette.blueAlpha[20],
    backgroundColor: palette.navy[650],
  },
  tile: {
    width: 60,
    height: 60,
    alignItems: 'center',
    justifyContent: 'center',
    overflow: 'hidden',
    borderRadius: 12,
    backgroundColor: palette.blueAlpha[15],
  },
  picture: { width: 60, height: 60 },
  words: { flex: 1, gap: 4 },
  line: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  off: { opacity: 0.5 },
});
