/*
 * Draws a list of parsed blocks by looking up a component for the kind of each block. Components
 * with nested blocks, such as the table and the spoiler, get the draw function as a prop and call
 * it for their contents, so the recursion comes back here without them importing this module.
 * Pictures and videos are wrapped in a placeholder that receives their addresses.
 */
import { type ComponentType, memo } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { FONT_FAMILY_MONO } from '@/constants/chatText';
import { palette } from '@/constants/palette';
import { addLineBreakPoints } from '@/helpers/text/lineBreaks';
import { InlineVideo } from '../video/InlineVideo';
import { BoxView } from './BoxView';
import type { RichTextBlockProps } from './blockProps';
import { ExternalMediaPlaceholder } from './ExternalMediaPlaceholder';
import { ListView } from './ListView';
import { PictureView } from './PictureView';
import { RichTextParagraph } from './RichTextParagraph';
import { useRichTextStyles } from './richTextStyles';
import type { RichTextBlock } from './richTextTree';
import { SpoilerView } from './SpoilerView';
import { TableView } from './TableView';

/** Blocks that are the same object as before are not rendered again. */
export const RichTextBlocks = ({ blocks }: { blocks: readonly RichTextBlock[] }) =>
  blocks.map((block, i) => <BlockView key={i} block={block} />);

/**
 * A function at module level keeps one identity, so passing it as a prop never makes a component's
 * props differ between renders.
 */
const draw = (blocks: readonly RichTextBlock[]) => <RichTextBlocks blocks={blocks} />;

const BlockView = memo(function BlockView({ block }: { block: RichTextBlock }) {
  // TypeScript can't connect the looked-up component with the kind of this block, so the cast
  // widens it. The type of VIEWS guarantees that the two fit.
  const Drawn = VIEWS[block.kind] as ComponentType<RichTextBlockProps<RichTextBlock['kind']>>;
  return <Drawn block={block} draw={draw} />;
});

/**
 * The mapped type demands a component for every kind, so a new kind of block doesn't compile until
 * it is added here.
 */
const VIEWS: { [Kind in RichTextBlock['kind']]: ComponentType<RichTextBlockProps<Kind>> } = {
  text: RichTextParagraph,
  box: BoxView,
  list: ListView,
  table: TableView,
  fold: SpoilerView,
  code: CodeView,
  picture: AskedPicture,
  video: VideoView,
  rule: () => <View style={styles.rule} />,
};

function CodeView({ block }: RichTextBlockProps<'code'>) {
  const { text } = useRichTextStyles();
  return (
    <View style={styles.code}>
      <Text selectable style={[text, styles.mono]}>
        {addLineBreakPoints(block.text)}
      </Text>
    </View>
  );
}

/**
 * The key remounts the placeholder when the address changes, so its state isn't carried over to a
 * different picture.
 */
function AskedPicture(props: RichTextBlockProps<'picture'>) {
  const { src, alt } = props.block;
  return (
    <ExternalMediaPlaceholder key={src} from={[src]} icon="image-outline" alt={alt}>
      <PictureView {...props} />
    </ExternalMediaPlaceholder>
  );
}

function VideoView({ block: { src, poster, width, height } }: RichTextBlockProps<'video'>) {
  return (
    <ExternalMediaPlaceholder key={src} from={[src, poster]} icon="videocam-outline">
      <InlineVideo src={src} poster={poster} width={width} height={height} />
    </ExternalMediaPlaceholder>
  );
}

const styles = StyleSheet.create({
  code: { marginVertical: 8, padding: 12, borderRadius: 6, backgroundColor: palette.blackAlpha[40] },
  mono: { fontFamily: FONT_FAMILY_MONO },
  rule: { marginVertical: 16, borderBottomWidth: 1, borderBottomColor: palette.whiteAlpha[30] },
});
