import type { ComponentType } from 'react';
import { localCrashReporting } from './local/crashReporting';

type Tag = string | number | boolean;

export interface ReportContext {
  readonly level?: 'error' | 'warning' | 'info';
  readonly extra?: Readonly<Record<string, unknown>>;
  readonly tags?: Readonly<Record<string, Tag>>;
}

/** Tracks the current screen. The navigation container registers itself when it is ready. */
export interface NavigationIntegration {
  readonly registerNavigationContainer: (container: unknown) => void;
}

export interface CrashReportingSettings {
  readonly dsn: string;
  readonly release: string;
  readonly dist: string;
  readonly environment: string;
  /** Adds stack traces to messages as well. */
  readonly attachStacktrace: boolean;
  /** The share of traces to send, from 0 to 1. */
  readonly tracesSampleRate: number;
  readonly navigationIntegration: NavigationIntegration;
  readonly shouldCreateSpanForRequest: (address: string) => boolean;
}

/** The crash-reporting service. */
export interface CrashReporting {
  /** Nothing is sent before this call, but a user and tags set earlier still apply. */
  readonly start: (settings: CrashReportingSettings) => void;
  readonly captureException: (error: unknown, context?: ReportContext) => void;
  readonly captureMessage: (text: string, context?: ReportContext) => void;
  readonly setUser: (user: { readonly id: string } | null) => void;
  readonly setTags: (tags: Readonly<Record<string, Tag>>) => void;
  readonly createNavigationIntegration: (options: {
    readonly enableTimeToInitialDisplay: boolean;
    readonly routeChangeTimeoutMs: number;
  }) => NavigationIntegration;
  /** Reports errors thrown while the root component renders. */
  readonly wrapRoot: <Props extends object>(root: ComponentType<Props>) => ComponentType<Props>;
}

export const crashReporting: CrashReporting = localCrashReporting;
