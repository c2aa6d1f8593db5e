/*
 * Connects the tag selection dialog to the hidden tags and categories in the settings slice. The
 * tags on offer come from the server, the chosen ones from the store, and each toggle is
 * dispatched at once, so closing the dialog has nothing left to save.
 */
import { useTranslation } from 'react-i18next';
import { TagsSelectionModalView } from '@/components/feed/search/TagsSelectionModalView';
import { useServerRecord } from '@/components/kit/useServerRecord';
import { globalApi } from '@/helpers/net/api';
import { addHiddenCategory, addHiddenTag, removeHiddenCategory, removeHiddenTag } from '@/redux/settingSlice';
import { useAppDispatch, useAppSelector } from '@/redux/store';
import type { Tag } from '@/types/common';

interface Props {
  visible: boolean;
  onClose: () => void;
}

/**
 * A response without data becomes an empty list, and the signal lets the request be aborted.
 */
const load = async (signal: AbortSignal) => (await globalApi.get<Tag[]>('/tags/list', { signal })).data ?? [];

export function ManageHiddenTagsModal({ visible, onClose }: Props) {
  const { t } = useTranslation();
  const dispatch = useAppDispatch();
  const { hiddenTags, hiddenCategories } = useAppSelector(state => state.setting);
  // Passing visible as enabled ties loading to the open dialog.
  const { value: tags, isLoading } = useServerRecord({ key: 'tags', load, enabled: visible });
  return (
    <TagsSelectionModalView
      visible={visible}
      onClose={onClose}
      title={t('contentPreferences.manageHiddenTitle')}
      availableTags={tags}
      tagsLoading={isLoading}
      selectedTags={hiddenTags}
      selectedCategories={hiddenCategories}
      onToggleTag={({ name }) => dispatch((hiddenTags.includes(name) ? removeHiddenTag : addHiddenTag)(name))}
      onToggleCategory={key =>
        dispatch((hiddenCategories.includes(key) ? removeHiddenCategory : addHiddenCategory)(key))
      }
      onClearAll={() => {
        // Both loops walk the arrays captured by this render and dispatch one removal per entry.
        // Hidden storylines and watched videos are not part of this.
        for (const key of hiddenCategories) dispatch(removeHiddenCategory(key));
        for (const name of hiddenTags) dispatch(removeHiddenTag(name));
      }}
    />
  );
}
