import type { MuscleReadiness } from '@velmo/training-engine';

/** The colours of each readiness band: from its lowest score to its highest. */
export const RECOVERY_BAND_SHADES = Object.freeze({
  preferLighter: { from: 0, to: 50, low: '#d33a2c', high: '#e9582b' },
  somewhatTaxed: { from: 50, to: 75, low: '#f27a22', high: '#f99a17' },
  likelyReady: { from: 75, to: 100, low: '#ffc22e', high: '#feb700' },
});

/** A muscle without data. */
export const RECOVERY_UNKNOWN = '#d5d0c5';

/** The key colours, from lighter work to ready. */
export const RECOVERY_SCALE: readonly string[] = Object.freeze([
  RECOVERY_BAND_SHADES.preferLighter.low,
  RECOVERY_BAND_SHADES.preferLighter.high,
  RECOVERY_BAND_SHADES.somewhatTaxed.low,
  RECOVERY_BAND_SHADES.likelyReady.low,
  RECOVERY_BAND_SHADES.likelyReady.high,
]);

/** The colour of a score from 0 to 100. */
export function recoveryColor(score?: number | null): string {
  if (typeof score !== 'number' || !Number.isFinite(score)) return RECOVERY_UNKNOWN;
  if (score >= RECOVERY_BAND_SHADES.likelyReady.from) return shade('likelyReady', score);
  return shade(score >= RECOVERY_BAND_SHADES.somewhatTaxed.from ? 'somewhatTaxed' : 'preferLighter', score);
}

/** The colour of a muscle. Its band decides; the score only gives the shade. */
export function muscleRecoveryColor(
  muscle?: Partial<Pick<MuscleReadiness, 'score'>> & Pick<MuscleReadiness, 'band'>,
): string {
  if (!muscle || muscle.band === 'unknown') return RECOVERY_UNKNOWN;
  return shade(muscle.band, muscle.score ?? RECOVERY_BAND_SHADES[muscle.band].from);
}

/** A gradient from ready to lighter work, with a sharp step at each border of the bands. */
export const RECOVERY_LEGEND_STOPS: readonly { readonly offset: number; readonly color: string }[] =
  Object.freeze(
    [100, 75, 74.99, 50, 49.99, 0].map((score) => ({
      offset: Math.round(10_000 - score * 100) / 10_000,
      color: recoveryColor(score),
    })),
  );

function shade(band: keyof typeof RECOVERY_BAND_SHADES, score: number): string {
  const { from, to, low, high } = RECOVERY_BAND_SHADES[band];
  const share = Math.min(1, Math.max(0, (score - from) / (to - from)));
  const channels = [1, 3, 5].map((start) => {
    const lowest = channel(low, start);
    const value = Math.round(lowest + (channel(high, start) - lowest) * share);
    return value.toString(16).padStart(2, '0');
  });
  return `#${channels.join('')}`;
}

function channel(color: string, start: number): number {
  return Number.parseInt(color.slice(start, start + 2), 16);
}
