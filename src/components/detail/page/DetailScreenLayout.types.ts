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
import type { DetailMenuOption } from '../actions/detailMenuOptions';
import type { useRelatedContent } from '../useRelatedContent';
import type { Crumb } from './Breadcrumb';
import type { PageMetadata } from './PageMetadataTags';
import type { CommentsScrollActions, useScrollToComments } from './useScrollToComments';

type Slot = () => ReactNode;

export interface DetailLayoutProps {
  /** If null, the page shows why the record is not available. */
  data: DetailRecord | null;
  type: DetailKind;
  /** The page is being reloaded. */
  loading: boolean;
  isInitialLoading: boolean;
  searchError?: string | null;
  state: DetailPageState;
  updateState: (change: Partial<DetailPageState>) => void;
  marks: RecordMarks;
  fetchData: (isFirst: true) => void;
  onRefresh: () => void;
  onBackPress: () => void;
  menu: readonly DetailMenuOption[];
  onMenuSelect: (key: DetailMenuOption) => void;
  onActivity: (type: ActivityType) => void;
  tagPage: (tag: DetailTag) => string;
  onCardPress: (item: FeedItem) => void;
  onGiftsPress?: () => void;
  relatedProps: ReturnType<typeof useRelatedContent>;
  renderComments?: (place: CommentsScrollActions) => ReactNode;
  renderGiftButton?: Slot;
  renderBadges?: Slot;
  renderBeforeDescription?: Slot;
  renderAfterDescription?: Slot;
  /** Text shown directly below the title. */
  renderOpening?: Slot;
  renderAccordions?: Slot;
  /** Shown below the hero in the layout with two columns. */
  renderAboveComments?: Slot;
  renderBottomBar: (args: BottomBarArgs) => ReactNode;
  renderModals?: Slot;
  renderHiddenComponents?: Slot;
  renderSkeleton?: Slot;
  /** Any value marks the page as a preview. */
  preview?: string;
  draftView?: boolean;
  breadcrumb?: readonly Crumb[];
  seoProps?: PageMetadata;
}

export interface DetailScreenElements {
  ambience?: string | null;
  topBar: ReactNode;
  media: ReactNode;
  isPanelOpen: boolean;
  /** Show the previous or next picture. */
  steps: { previous?: () => void; next?: () => void };
  /** Some entries are videos, with controls at the lower edge. */
  hasFilms: boolean;
  toggles: ReactNode;
  panel: ReactNode;
  description: ReactNode;
  tags: ReactNode;
  stats: ReactNode;
  related: ReactNode;
  comments: ReactNode;
  bottomBar: ReactNode;
  scroll: ReturnType<typeof useScrollToComments>;
  onColumnWidth: (width: number) => void;
  columnWidth: number;
}
