import type { ANALYTICS_FIELDS, AnalyticsEventName, AnalyticsValue } from '@velmo/contracts';
import { telemetry as cloudTelemetry } from '../cloud';

type FieldOf<Event extends AnalyticsEventName> = (typeof ANALYTICS_FIELDS)[Event][number];

/** The fields that an event may carry, and no other. */
export type EventFields<Event extends AnalyticsEventName> = [FieldOf<Event>] extends [never]
  ? Readonly<Record<string, never>>
  : { readonly [Field in FieldOf<Event>]?: AnalyticsValue };

/** Anonymous counts of how the app is used. None of it ever fails. */
export type TelemetryService = {
  /** Records an event, where the user agreed to that. */
  readonly track: <Event extends AnalyticsEventName>(event: Event, fields: EventFields<Event>) => void;
  /** A control was used on the screen that is open. */
  readonly trackControl: (control: string) => void;
  /** A screen is shown. */
  readonly screen: (path: string) => void;
  /** Something went wrong in a part of the app that goes on without it. */
  readonly reportError: (error: unknown, place: string) => void;
  readonly configureTelemetry: (settings: {
    readonly analytics: boolean;
    readonly crashReports: boolean;
    readonly distinctId: string;
    readonly context: { readonly locale: string; readonly unit: string };
  }) => void;
  readonly flushTelemetry: () => Promise<void>;
  /** What this build has a place to send to. */
  readonly telemetryAvailable: { readonly analytics: boolean; readonly crashReports: boolean };
};

export const telemetry: TelemetryService = {
  ...cloudTelemetry,
  reportError: (error, place) => {
    // Only the place is sent; whoever runs the app finds the rest here.
    console.error(`${place}:`, error);
    cloudTelemetry.reportError(error, place);
  },
};
