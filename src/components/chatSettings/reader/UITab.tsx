/*
 * Renders the tab for reading settings: streaming, display switches, font size, colours and
 * background opacity. The controls read their values from the store's chat settings and dispatch
 * each change at once, so there is no save step and the tab follows changes made elsewhere. Only
 * the state of the "show more" part is local. The less common switches stay unmounted until that
 * part is opened, while the sliders and colours below it are visible at all times.
 */
import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { ScrollView, StyleSheet, Text, View } from 'react-native';
import { Card } from '@/components/kit/form/Card';
import { SettingGroup, SettingRow } from '@/components/kit/form/SettingRow';
import { Slider } from '@/components/kit/form/Slider';
import { PillButton } from '@/components/kit/PillButton';
import { TextLink } from '@/components/kit/TextLink';
import { useLayoutContext } from '@/components/layout/LayoutProvider';
import { palette } from '@/constants/palette';
import { TEXT_SIZES } from '@/constants/textSizes';
import {
  setAlwaysShowSettings,
  setAutoExpandThinking,
  setAutoExpandToolCalls,
  setAutoScrollToBottom,
  setBackgroundOpacity,
  setDisableHidePreviousMessages,
  setDisableLocalStreaming,
  setDisableParallax,
  setEnableHaptics,
  setFontSize,
  setHideChooseDestiny,
  setHideInputShortcuts,
  setShowThinkingPreview,
  setShowToolCallsDebug,
  setStopDirectDiscard,
  setStreamingSpeed,
} from '@/redux/settingSlice';
import { useAppDispatch, useAppSelector } from '@/redux/store';
import { useBannerScrollHandler } from '../useCollapsingBanner';
import { AdaptationVisibilitySettings } from './AdaptationVisibilitySettings';
import { ReplayTutorialCard } from './ReplayTutorialCard';
import { resetReadingSettings } from './resetReadingSettings';
import { TextColorsCard } from './TextColorsCard';

/**
 * Rounds because the slider's steps are not exact in floating point: 0.55 * 100 gives
 * 55.00000000000001, which would otherwise appear in the label.
 */
const percent = (share: number) => `${Math.round(share * 100)}%`;

export function UITab() {
  const { t } = useTranslation();
  const dispatch = useAppDispatch();
  const { isInlineSettingsCapable } = useLayoutContext();
  const onScroll = useBannerScrollHandler();
  // Selects the whole group of chat settings, so a change to one of them renders the tab again.
  const chat = useAppSelector(({ setting }) => setting.chat);
  // Not stored, so the extra switches are folded away again whenever the tab is mounted anew.
  const [isOpen, setOpen] = useState(false);
  // Reduced to a boolean inside the selector, so that updates to the open chat do not render the
  // tab again; only opening or leaving a chat does.
  const hasChat = useAppSelector(state => Boolean(state.chat.chatInfo));

  // Builds a switch row from a translation key, a stored value and an action creator. An undefined
  // value shows as off, so a setting that is on by default must be passed with `?? true`, as
  // `autoScrollToBottom` is. A setting stored in the negative but labelled in the positive needs
  // inverting on both sides: the parallax row passes `!chat.disableParallax` and negates the new
  // value before storing it.
  const flag = (key: string, value: boolean | undefined, set: (value: boolean) => Parameters<typeof dispatch>[0]) => (
    <SettingRow
      label={t(`chatSettings.ui.${key}`)}
      value={Boolean(value)}
      onValueChange={next => dispatch(set(next))}
    />
  );
  // Some controls depend on others: the speed slider disappears while local streaming is disabled,
  // and the switch for expanding tool calls needs the one that shows them. `alwaysShowSettings`
  // appears only where the layout can place settings inline. The sliders fall back to 800 words
  // per minute, size 18 and full opacity while nothing is stored. The notice under the opacity
  // slider tests for exactly 0, so an unset value, which counts as 1, does not trigger it.
  return (
    <ScrollView
      keyboardShouldPersistTaps="handled"
      scrollEventThrottle={16}
      onScroll={onScroll}
      contentContainerStyle={styles.tab}
    >
      <SettingGroup>
        {flag('disableLocalStreaming', chat.disableLocalStreaming, setDisableLocalStreaming)}
        {!chat.disableLocalStreaming && (
          <Slider
            title={t('chatSettings.ui.streamingSpeed')}
            value={chat.streamingSpeed ?? 800}
            min={200}
            max={2000}
            step={50}
            textOf={speed => t('chatSettings.ui.wordsPerMinute', { value: Math.round(speed) })}
            onChange={speed => dispatch(setStreamingSpeed(speed))}
            style={styles.slider}
          />
        )}
        {flag('disableHidePreviousMessages', chat.disableHidePreviousMessages, setDisableHidePreviousMessages)}
        {flag('autoScrollToBottom', chat.autoScrollToBottom ?? true, setAutoScrollToBottom)}
      </SettingGroup>
      {isOpen && (
        <>
          <SettingGroup>
            {flag('autoExpandThinking', chat.autoExpandThinking, setAutoExpandThinking)}
            {flag('toolCallsDebug', chat.showToolCallsDebug, setShowToolCallsDebug)}
            {chat.showToolCallsDebug && flag('autoExpandToolCalls', chat.autoExpandToolCalls, setAutoExpandToolCalls)}
            {flag('hapticFeedback', chat.enableHaptics, setEnableHaptics)}
            {flag('parallaxEffect', !chat.disableParallax, isOn => setDisableParallax(!isOn))}
          </SettingGroup>
          <SettingGroup>
            {flag('hideChooseDestiny', chat.hideChooseDestiny, setHideChooseDestiny)}
            {flag('stopDirectDiscard', chat.stopDirectDiscard, setStopDirectDiscard)}
            {flag('hideInputShortcuts', chat.hideInputShortcuts, setHideInputShortcuts)}
            {flag('showThinkingPreview', chat.showThinkingPreview, setShowThinkingPreview)}
          </SettingGroup>
          <AdaptationVisibilitySettings />
          {isInlineSettingsCapable && (
            <SettingGroup>
              {flag('alwaysShowSettings', chat.alwaysShowSettings ?? true, setAlwaysShowSettings)}
            </SettingGroup>
          )}
        </>
      )}
      <TextLink label={t(isOpen ? 'common.showLess' : 'common.showMore')} onPress={() => setOpen(!isOpen)} />
      <Card>
        <Slider
          title={t('chatSettings.ui.fontSize')}
          value={chat.fontSize ?? 18}
          min={12}
          max={24}
          step={1}
          onChange={size => dispatch(setFontSize(size))}
        />
      </Card>
      <TextColorsCard />
      <Card>
        <View>
          <Slider
            title={t('chatSettings.ui.backgroundOpacity')}
            value={chat.backgroundOpacity ?? 1}
            min={0}
            max={1}
            step={0.05}
            textOf={percent}
            onChange={opacity => dispatch(setBackgroundOpacity(opacity))}
          />
          {chat.backgroundOpacity === 0 && (
            <Text role="status" style={styles.notice}>
              {t('chatSettings.ui.backgroundOpacityZeroNotice')}
            </Text>
          )}
        </View>
      </Card>
      <PillButton quiet label={t('chatSettings.ui.resetToDefaults')} onPress={resetReadingSettings} />
      {hasChat && <ReplayTutorialCard />}
    </ScrollView>
  );
}

/**
 * `slider` adds padding for the speed slider, which sits directly in a `SettingGroup`; the sliders
 * inside a `Card` go without it.
 */
const styles = StyleSheet.create({
  tab: { gap: 16, padding: 12, paddingBottom: 48 },
  slider: { paddingTop: 14, paddingHorizontal: 16 },
  notice: { ...TEXT_SIZES[13], color: palette.orange[375] },
});
