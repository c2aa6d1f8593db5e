import type { ReactNode } from 'react';
import type {
  ActivityType,
  BottomBarArgs,
  DetailKind,
  DetailPageState,
  DetailRecord,
  DetailTag,
  RecordMarks,
} from '@/types/detailPage';
import type { FeedItem } from '@/types/feed';
import type { MenuKey } from '../actions/menuOptions';
import type { useRelatedContent } from '../useRelatedContent';
import type { Crumb } from './Breadcrumb';
import type { PageHeadProps } from './PageHead';
import type { CommentsPlace, useDetailScroll } from './useDetailScroll';

type Slot = () => ReactNode;

export interface DetailLayoutProps {
  /** Without it the page says why there is nothing to show. */
  data: DetailRecord | null;
  type: DetailKind;
  /** The page is read again. */
  loading: boolean;
  isInitialLoading: boolean;
  searchError?: string | null;
  state: DetailPageState;
  updateState: (change: Partial<DetailPageState>) => void;
  marks: RecordMarks;
  fetchData: (isFirst: true) => void;
  onRefresh: () => void;
  onBackPress: () => void;
  /** What the options menu can do here. */
  menu: readonly MenuKey[];
  onMenuSelect: (key: MenuKey) => void;
  onActivity: (type: ActivityType) => void;
  tagPage: (tag: DetailTag) => string;
  onCardPress: (item: FeedItem) => void;
  onGiftsPress?: () => void;
  relatedProps: ReturnType<typeof useRelatedContent>;
  renderComments?: (place: CommentsPlace) => ReactNode;
  renderGiftButton?: Slot;
  renderBadges?: Slot;
  renderBeforeDescription?: Slot;
  renderAfterDescription?: Slot;
  /** What there is to read at once, below the title. */
  renderOpening?: Slot;
  renderAccordions?: Slot;
  /** Below the hero, where there are two columns. */
  renderAboveComments?: Slot;
  renderBottomBar: (args: BottomBarArgs) => ReactNode;
  renderModals?: Slot;
  renderHiddenComponents?: Slot;
  renderSkeleton?: Slot;
  /** Any text: the page is a preview. */
  preview?: string;
  draftView?: boolean;
  breadcrumb?: readonly Crumb[];
  seoProps?: PageHeadProps;
}

/** The pieces of a page, for either of its two arrangements. */
export interface DetailPieces {
  ambience?: string | null;
  topBar: ReactNode;
  media: ReactNode;
  isPanelOpen: boolean;
  /** To the picture before and after the one that is shown. */
  steps: { previous?: () => void; next?: () => void };
  /** Some of them are films, with controls at their lower edge. */
  hasFilms: boolean;
  toggles: ReactNode;
  panel: ReactNode;
  description: ReactNode;
  tags: ReactNode;
  stats: ReactNode;
  related: ReactNode;
  comments: ReactNode;
  bottomBar: ReactNode;
  scroll: ReturnType<typeof useDetailScroll>;
  onColumnWidth: (width: number) => void;
  columnWidth: number;
}
