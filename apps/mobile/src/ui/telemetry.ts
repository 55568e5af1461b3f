/** What the app's telemetry does with the controls that are used. */
export type UiTelemetry = {
  /** A control was used on the screen that is open. */
  readonly trackControl: (control: string) => void;
  /** A control was used, with the screen named. */
  readonly track: (
    event: 'ui_action',
    properties: { readonly control: string; readonly route: string },
  ) => void;
};

/** Hands over the app's telemetry, once, at start. Without it nothing is recorded. */
export function setUiTelemetry(appTelemetry: UiTelemetry): void {
  telemetry = appTelemetry;
}

export const trackControl: UiTelemetry['trackControl'] = (control) => telemetry.trackControl(control);
export const track: UiTelemetry['track'] = (event, properties) => telemetry.track(event, properties);

let telemetry: UiTelemetry = { trackControl: () => {}, track: () => {} };
