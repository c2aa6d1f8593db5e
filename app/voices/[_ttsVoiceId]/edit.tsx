export { EditVoiceScreen as default } from '@/components/voices/editor/EditVoiceScreen';
