import Ionicons from '@expo/vector-icons/Ionicons';
import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { EditInput } from '@/components/kit/form/EditInput';
import { ReusableModal } from '@/components/kit/ReusableModal';
import { LAYERS } from '@/constants/layers';
import { palette } from '@/constants/palette';
import { api } from '@/helpers/net/api';
import { whatFailed } from '@/helpers/net/whatFailed';
import { say } from '@/services/ask';
import type { Gallery, MediaType } from '@/types/media';
import { ChoiceField } from './ChoiceField';

interface Props {
  galleries: readonly Gallery[];
  gallery: Gallery | null;
  onSelect: (gallery: Gallery) => void;
  /** Adds a folder that was just made to the list. */
  onCreate: (gallery: Gallery) => void;
  mediaType?: MediaType;
  disabled?: boolean;
}

const MOST_WORDS = 100;
const nameOf = ({ displayName, name }: Gallery) => displayName || name;

/** The folder that takes what is made; a new one can be made on the way. */
export function GalleryField({ galleries, gallery, onSelect, onCreate, mediaType = 'image', disabled }: Props) {
  const { t } = useTranslation();
  const [isNaming, setNaming] = useState(false);
  const [created, setCreated] = useState<string | null>(null);

  async function create(name: string, description: string) {
    try {
      const { data } = await api.post<Gallery>('/galleries', { name, description, mediaType });
      onCreate(data);
      setCreated(data._id);
      setNaming(false);
      say(t('gallery.success.created'));
    } catch (error) {
      say(t('gallery.error.createFailed', { error: whatFailed(error) }), 'error');
    }
  }
  return (
    <>
      <ChoiceField
        label={t('imageGeneration.selectGallery')}
        sheetTitle={t('imageGeneration.gallery')}
        description={t('imageGeneration.galleryTooltip')}
        value={gallery ? nameOf(gallery) : t('gallery.others')}
        subtext={gallery?.isDefault ? t('common.default') : undefined}
        disabled={disabled}
        searchable
        empty={t('gallery.noGalleriesFound')}
        options={galleries.map(one => ({ key: one._id, label: nameOf(one), description: one.description }))}
        selected={created ?? gallery?._id}
        onSelect={id => {
          setCreated(null);
          onSelect(galleries.find(({ _id }) => _id === id)!);
        }}
        sheet={{
          showSecondaryButton: true,
          onSecondaryPress: () => setNaming(true),
          secondaryButtonLabel: t('gallery.modal.createTitle'),
          secondaryButtonIcon: <Ionicons aria-hidden name="add" size={24} color={palette.white} />,
        }}
      />
      {isNaming && <NewGallery onSubmit={create} onClose={() => setNaming(false)} />}
    </>
  );
}

interface NewProps {
  onSubmit: (name: string, description: string) => Promise<void>;
  onClose: () => void;
}

/** Asks what a new folder is called. It stays open until the folder is there. */
function NewGallery({ onSubmit, onClose }: NewProps) {
  const { t } = useTranslation();
  const [name, setName] = useState('');
  const [description, setDescription] = useState('');
  const [isBusy, setBusy] = useState(false);
  async function submit() {
    setBusy(true);
    await onSubmit(name.trim(), description.trim());
    setBusy(false);
  }
  return (
    <ReusableModal
      visible
      autoHeight
      zIndex={LAYERS.raisedSheet}
      title={t('gallery.modal.createTitle')}
      onClose={onClose}
      showConfirmButton
      confirmButtonText={t('gallery.modal.create')}
      isConfirmDisabled={isBusy || !name.trim()}
      onConfirm={submit}
      maxWidth={480}
    >
      <View style={styles.form}>
        <EditInput
          title={t('gallery.modal.nameLabel')}
          required
          value={name}
          onChangeText={setName}
          inputProps={{
            autoFocus: true,
            autoCapitalize: 'none',
            maxLength: MOST_WORDS,
            placeholder: t('gallery.modal.namePlaceholder'),
          }}
        />
        <EditInput
          title={t('gallery.modal.descriptionLabel')}
          value={description}
          onChangeText={setDescription}
          inputProps={{
            multiline: true,
            autoCapitalize: 'none',
            maxLength: MOST_WORDS,
            placeholder: t('gallery.modal.descriptionPlaceholder'),
          }}
        />
      </View>
    </ReusableModal>
  );
}

const styles = StyleSheet.create({ form: { gap: 18, padding: 16 } });
