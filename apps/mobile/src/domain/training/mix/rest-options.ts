import type { RestOption } from '@velmo/training-engine';
import type { ExtraSession } from './extra-sessions';

/** Those of a plan's options that the card of a rest day shows. */
export const shownRestOptions = (options: readonly RestOption[]): readonly RestOption[] =>
  options.slice(0, 2);

/** A ready session with its glyph of the icon font. */
export type LightSession = ExtraSession & { readonly glyph: 'walk' | 'body' | 'leaf' | 'fitness' };

export const walkSession = (minutes: number): LightSession => ({
  request: { kind: 'cardio', minutes, style: 'easy' },
  style: 'easy',
  glyph: 'walk',
});

/** The session behind an option; none for care, which has a way of its own, and for what this version doesn't know. */
export function lightSession({ activityId, minutes }: RestOption): LightSession | undefined {
  switch (activityId) {
    case 'walking':
      return walkSession(minutes);
    case 'mobility_flow':
      return { request: { kind: 'mobility', minutes }, style: 'flow', glyph: 'body' };
    case 'stretch_session':
      return { request: { kind: 'stretch', minutes }, style: 'static', glyph: 'leaf' };
    case 'functional_session':
      return { request: { kind: 'functional', minutes }, style: 'circuit', glyph: 'fitness' };
    default:
      return undefined;
  }
}
