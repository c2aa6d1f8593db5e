/*
 * Sets up the application's shared crash reporter and watcher. Errors pass two stages:
 * `HARMLESS_ERRORS` stops them before any report or crash screen, while the report filters only
 * stop the sending. An error caught by the second stage therefore still reaches the crash
 * listener. Reports that pass are posted as JSON to the configured address.
 */
import envConfig from '@/config/env';
import { IS_VESK } from '@/config/platform';
import { type CrashReport, createCrashReporter } from './crashReporter';
import { createCrashWatcher } from './crashWatch';

/** Errors caused by other scripts, closed pages or browser quirks. They never show the crash screen. */
export const HARMLESS_ERRORS: readonly RegExp[] = [
  /utmSource is not defined/,
  /utm_source is not defined/,
  /Error tracking UTM/,
  /timeout exceeded/i,
  /blocked by client/i,
  /ResizeObserver loop/,
  /removeChild.{0,300}not a child/i,
  /The node to be removed is not a child/i,
  /play\(\) request was interrupted/i,
  /^Network Error$/,
  /^NetworkError: /,
  /The operation is not supported/i,
  /no supported source/i,
  /The operation is insecure/i,
  /Database deleted by request/i,
  /Connection to Indexed Database server lost/i,
  /Internal error opening backing store for indexedDB/i,
  /NotAllowedError/i,
  /play\(\) can only be initiated by a user gesture/i,
  /AbortError.{0,300}operation was aborted/i,
  /Cannot read properties of null \(reading 'getItem'\)/i,
  /app-offline/i,
  /media resource.{0,300}was not suitable/i,
  /Can't find variable: EmptyRanges/i,
  /^Uncaught\s*$/,
  /Java object is gone/i,
];

/**
 * Here true means that the report is dropped. The filters see the finished report, so they can
 * test parsed frames: a frame named `PropsRegistry::update` is enough to drop it.
 */
const UNRELATED_REPORT_FILTERS: readonly ((report: CrashReport) => boolean)[] = [
  ({ type }) => type === 'ApplicationNotResponding',
  ({ type, message }) =>
    type === 'IllegalArgumentException' && message.includes("module that isn't present in the module registry"),
  ({ message, stack = '' }) => message.includes('utmSource') || /googletagmanager\.com|gtm\.js/.test(stack),
  ({ frames }) => frames.some(({ function: name }) => /PropsRegistry|ReanimatedMountHook/.test(name)),
  ({ type, frames }) =>
    type === 'App Hanging' && frames.some(({ function: name }) => /AVPlayer|AVScrollingObserver/.test(name)),
];

export const shouldSendCrashReport = (report: CrashReport) =>
  !UNRELATED_REPORT_FILTERS.some(matches => matches(report));

const { crashReportUrl } = envConfig;

/**
 * Without a configured address, or when `IS_VESK` is set, `send` is undefined and reports are
 * dropped; ignoring errors and notifying the listener work as before.
 */
export const crashReporter = createCrashReporter({
  ignore: HARMLESS_ERRORS,
  keep: shouldSendCrashReport,
  send:
    crashReportUrl && !IS_VESK
      ? report =>
          fetch(crashReportUrl, {
            method: 'POST',
            headers: { 'Content-Type': 'application/json' },
            body: JSON.stringify(report),
          })
      : undefined,
});

/**
 * Must use this same reporter, so that its ignore list also decides which errors reach the crash
 * listener.
 */
export const crashWatcher = createCrashWatcher(crashReporter);
