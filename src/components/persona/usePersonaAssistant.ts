/*
 * Connects the persona form to the assistant panel. The assistant gets the current form and story
 * as context, and its actions are written back through the same change() that the form offers.
 * Incoming actions are treated as loosely typed data, so fields and sheets are filtered or parsed
 * before they reach the form. The surface id ties the registered handlers to the check of whether
 * the panel is open here.
 */
import { useEffect } from 'react';
import { useTranslation } from 'react-i18next';
import { useAgentFields } from '@/components/kit/agent/useAgentFields';
import { useAgentSurface } from '@/components/kit/agent/useAgentSurface';
import { table } from '@/constants/table';
import { emptySheets } from '@/helpers/story/sheetEdit';
import { useAppSelector } from '@/redux/store';
import { PERSONA_MAX_CHARACTERS, type PersonaForm, parseStoredCharacterSheet } from '@/services/persona/personaForm';
import type { AgentAction } from '@/types/agent';
import type { useChatPersona } from './useChatPersona';

export const PERSONA_ASSISTANT_SURFACE_ID = 'persona-builder';

const LABELS: Record<string, string> = table({
  name: 'customPersona.name',
  summary: 'customPersona.summary',
  description: 'customPersona.description',
  scenario: 'customPersona.scenario',
});

/**
 * typeof null is 'object' too, so null is tested separately; Object.entries would throw on it.
 */
const fieldsOf = ({ fields }: AgentAction) => (typeof fields === 'object' && fields !== null ? fields : {});
/**
 * Keeps string values only: { name: 'Fox', summary: 4 } becomes { name: 'Fox' }. The form calls
 * trim() on the name, which would fail on a number.
 */
const textsOf = (action: AgentAction) =>
  Object.fromEntries(Object.entries(fieldsOf(action)).filter(([, value]) => typeof value === 'string'));

export function usePersonaAssistant(chatId: string, persona: ReturnType<typeof useChatPersona>, isWide: boolean) {
  const { t } = useTranslation();
  const { form, now, change, story, world, schema, isStarting } = persona;
  const text = (name: 'name' | 'summary' | 'description' | 'scenario', more: { max?: number; preview?: boolean }) => ({
    value: form[name],
    set: (value: string) => change({ [name]: value }),
    ...more,
  });
  const fields = useAgentFields({
    name: text('name', { max: PERSONA_MAX_CHARACTERS.name }),
    summary: text('summary', { max: PERSONA_MAX_CHARACTERS.summary }),
    description: text('description', { preview: true }),
    scenario: text('scenario', { preview: true }),
  });

  function getContext() {
    // The cover and the sheets are taken out because they are sent in another shape: the cover as
    // a flag, id and url, the sheets only if the story has a stat schema.
    const { cover, sheets, ...texts } = form;
    const { title, plot: plotSummary, cast, opening: originalOpening } = world ?? {};
    return {
      chatId,
      storyline: world ? { title, plotSummary, cast, originalOpening, languageCode: story?.languageCode } : null,
      persona: {
        ...texts,
        hasCover: cover !== null,
        coverMediaId: cover?._id ?? null,
        coverUrl: cover?.url ?? null,
        ...(schema.length > 0 && { sheets }),
      },
    };
  }

  function applyAction(action: AgentAction) {
    const { type, media, sheets } = action;
    // The persona must not change while the story is starting.
    if (isStarting) return;
    if (type === 'set_fields') fields.apply(textsOf(action));
    if (type === 'set_cover' && media?._id) {
      change({ cover: { _id: media._id, url: media.url } as PersonaForm['cover'] });
      fields.flashField('cover');
    }
    // Sheets are ignored for a story without a stat schema.
    if (type === 'set_sheet' && sheets && schema.length) {
      // Later spreads win, so the parsed sheets replace those under the same top-level key and the
      // others stay. now() reads the draft at this moment rather than the form of the last render,
      // so two actions in a row don't undo each other.
      change({ sheets: { ...emptySheets(), ...now().sheets, ...parseStoredCharacterSheet(sheets) } });
      fields.flashField('sheets');
    }
  }

  function describeAction(action: AgentAction) {
    if (action.type === 'set_cover') return t('customPersona.renviUpdatedCover');
    if (action.type === 'set_sheet') return t('customPersona.renviUpdatedSheet');
    if (action.type !== 'set_fields') return undefined;
    // flatMap drops a name when it gets an empty array, so unknown fields are left out of the
    // message. Object.hasOwn also turns away inherited names such as 'constructor'.
    const names = Object.keys(fieldsOf(action)).flatMap(name => (Object.hasOwn(LABELS, name) ? t(LABELS[name]!) : []));
    return t('customPersona.renviUpdated', { fields: names.join(', ') });
  }

  const { open } = useAgentSurface(PERSONA_ASSISTANT_SURFACE_ID, {
    title: t('agent.titleExperimental'),
    intro: t('customPersona.renviIntro'),
    suggestions: [t('customPersona.suggestBuild'), t('customPersona.suggestScene'), t('customPersona.suggestPolish')],
    getContext,
    applyAction,
    describeAction,
  });
  // Opens the panel on mount in a wide layout and again whenever the layout becomes wide. `open`
  // isn't a dependency, so a new function identity can't reopen a panel that the player has
  // closed.
  useEffect(() => {
    if (isWide) open();
  }, [isWide]);

  // The panel may be open for another surface, so both conditions are needed.
  const isHere = useAppSelector(({ agent }) => agent.open && agent.surface === PERSONA_ASSISTANT_SURFACE_ID);
  return { open, isHere, flash: fields.flash, previewSignal: fields.previewSignal };
}
