/*
 * Maps each kind of block to the component that renders it. Container views receive `draw` and
 * call it for their children, which leads back to `Blocks`, so nesting of any depth takes the same
 * path. Pictures and videos pass through `Asked` first, which holds back files from elsewhere
 * until the reader wants them.
 */
import { type ComponentType, memo } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { FONT_FAMILY_MONO } from '@/constants/chatText';
import { palette } from '@/constants/palette';
import { withLineBreaks } from '@/helpers/text/breakable';
import { InlineVideo } from '../video/InlineVideo';
import { Asked } from './Asked';
import { BoxView } from './BoxView';
import type { BlockProps } from './blockProps';
import { Flow } from './Flow';
import { FoldView } from './FoldView';
import { ListView } from './ListView';
import { useLook } from './look';
import { PictureView } from './PictureView';
import { TableView } from './TableView';
import type { Block } from './tree';

/** Renders a list of blocks. Blocks that are the same object as before are not rendered again. */
export const Blocks = ({ blocks }: { blocks: readonly Block[] }) =>
  blocks.map((block, i) => <BlockView key={i} block={block} />);

/**
 * Handed down as a prop, so that container views need not import this file, which would form a
 * cycle.
 */
const draw = (blocks: readonly Block[]) => <Blocks blocks={blocks} />;

/**
 * `memo` compares the block by identity, so a changed block must be a new object; one altered in
 * place would keep its old display.
 */
const BlockView = memo(function BlockView({ block }: { block: Block }) {
  // The cast is needed because TypeScript cannot link the looked-up view to the kind of this
  // particular block.
  const Drawn = VIEWS[block.kind] as ComponentType<BlockProps<Block['kind']>>;
  return <Drawn block={block} draw={draw} />;
});

/**
 * The mapped type demands a view for every kind, so a new kind of block does not compile until it
 * is added here.
 */
const VIEWS: { [Kind in Block['kind']]: ComponentType<BlockProps<Kind>> } = {
  text: Flow,
  box: BoxView,
  list: ListView,
  table: TableView,
  fold: FoldView,
  code: CodeView,
  picture: AskedPicture,
  video: VideoView,
  rule: () => <View style={styles.rule} />,
};

function CodeView({ block }: BlockProps<'code'>) {
  const { text } = useLook();
  return (
    <View style={styles.code}>
      <Text selectable style={[text, styles.mono]}>
        {withLineBreaks(block.text)}
      </Text>
    </View>
  );
}

/**
 * The key remounts `Asked` when the address changes, so opening one picture does not open its
 * successor.
 */
function AskedPicture(props: BlockProps<'picture'>) {
  const { src, alt } = props.block;
  return (
    <Asked key={src} from={[src]} icon="image-outline" alt={alt}>
      <PictureView {...props} />
    </Asked>
  );
}

/**
 * The poster is a separate download, so its address needs the reader's consent too.
 */
function VideoView({ block: { src, poster, width, height } }: BlockProps<'video'>) {
  return (
    <Asked key={src} from={[src, poster]} icon="videocam-outline">
      <InlineVideo src={src} poster={poster} width={width} height={height} />
    </Asked>
  );
}

const styles = StyleSheet.create({
  code: { marginVertical: 8, padding: 12, borderRadius: 6, backgroundColor: palette.blackAlpha[40] },
  mono: { fontFamily: FONT_FAMILY_MONO },
  rule: { marginVertical: 16, borderBottomWidth: 1, borderBottomColor: palette.whiteAlpha[30] },
});
