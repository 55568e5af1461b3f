import { type Services, services } from '../store/services';

/** A control was used on the screen that is open. */
export const trackControl: Services['trackControl'] = (control) => services.trackControl(control);

/** Records an event with its own fields, where the user agreed to that. */
export const track: Services['track'] = (event, fields) => services.track(event, fields);
