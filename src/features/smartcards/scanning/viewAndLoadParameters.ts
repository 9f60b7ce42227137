import type { Routes } from '@/config/routes';

export interface ViewAndLoadParameters {
  /** The screen of the Tickets tab that a failed or cancelled scan leads to. */
  readonly fallbackScreen?:
    | typeof Routes.VEXO_TICKETS
    | typeof Routes.VIEW_AND_LOAD_SMART_CARD_TICKETS_RESULTS;
}

/** What the screen after a scan is told. */
export interface ScanResult {
  /** Shows `ScanErrorModal` while it is set. */
  readonly scanError?: string | null;
}
