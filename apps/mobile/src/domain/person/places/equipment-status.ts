import type { BusyOverride, EquipmentProfile, EquipmentStatus } from '@velmo/contracts';
import { localDay } from '@velmo/localisation';

/** Whatever is taken is free again after a while. */
const BUSY_MS = 8 * 60 * 60 * 1000;

/**
 * The profile as it is stored: an item that is taken counts as present, with a mark that ends by itself. Marks that
 * have ended are gone.
 */
export function normalizeEquipment(
  equipment: EquipmentProfile,
  activeSessionId: string | null,
  now: string,
  timezone: string,
): EquipmentProfile {
  const nowMs = Date.parse(now);
  if (Number.isNaN(nowMs)) throw new Error('Invalid equipment clock');
  const availability = Object.fromEntries(
    Object.entries(equipment.availability).map(([id, status]): [string, EquipmentStatus] => [
      id,
      status === 'temporarilyBusy' ? 'unknown' : status,
    ]),
  );
  const { busyOverrides } = equipment;
  if (!busyOverrides) return { ...equipment, availability };
  const today = localDay(now, timezone);
  const isLive = (busy: BusyOverride) =>
    availability[busy.equipmentId] === 'present' &&
    isBoundTo(busy, activeSessionId, today) &&
    isRecent(busy, nowMs);
  return { ...equipment, availability, busyOverrides: busyOverrides.filter(isLive) };
}

/** The profile for planning and display: what is taken now says so. */
export function effectiveEquipment(
  equipment: EquipmentProfile,
  activeSessionId: string | null,
  now: string,
  timezone: string,
): EquipmentProfile {
  const stored = normalizeEquipment(equipment, activeSessionId, now, timezone);
  const busy = (stored.busyOverrides ?? []).map(({ equipmentId }): [string, EquipmentStatus] => [
    equipmentId,
    'temporarilyBusy',
  ]);
  return { ...stored, availability: { ...stored.availability, ...Object.fromEntries(busy) } };
}

export function setEquipmentStatus(
  equipment: EquipmentProfile,
  equipmentId: string,
  status: EquipmentStatus,
  sessionId: string | null,
  observedAt: string,
  timezone: string,
): EquipmentProfile {
  const stored = normalizeEquipment(equipment, sessionId, observedAt, timezone);
  const others = (stored.busyOverrides ?? []).filter((busy) => busy.equipmentId !== equipmentId);
  const isBusy = status === 'temporarilyBusy';
  const mark = {
    equipmentId,
    sessionId,
    observedAtUtc: observedAt,
    expiresAtUtc: new Date(Date.parse(observedAt) + BUSY_MS).toISOString(),
    localDay: localDay(observedAt, timezone),
  };
  return {
    ...stored,
    availability: { ...stored.availability, [equipmentId]: isBusy ? 'present' : status },
    busyOverrides: isBusy ? [...others, mark] : others,
  };
}

/** What was taken today before the workout began stays taken during it. */
export function bindBusyToWorkout(
  equipment: EquipmentProfile,
  sessionId: string,
  now: string,
  timezone: string,
): EquipmentProfile {
  const stored = normalizeEquipment(equipment, null, now, timezone);
  const { busyOverrides } = stored;
  return busyOverrides
    ? { ...stored, busyOverrides: busyOverrides.map((busy) => ({ ...busy, sessionId })) }
    : stored;
}

/** What was taken during a workout is free once it ends. */
export function finishEquipmentSession(equipment: EquipmentProfile, sessionId: string): EquipmentProfile {
  const { busyOverrides } = equipment;
  // Plans made for this equipment go by its members: one more would make them look outdated.
  if (!busyOverrides) return equipment;
  return { ...equipment, busyOverrides: busyOverrides.filter((busy) => busy.sessionId !== sessionId) };
}

/** A mark made during a workout lasts as long as that; another lasts for its day, while nobody trains. */
const isBoundTo = (busy: BusyOverride, activeSessionId: string | null, today: string): boolean =>
  busy.sessionId === activeSessionId && (busy.sessionId !== null || busy.localDay === today);

function isRecent({ observedAtUtc, expiresAtUtc }: BusyOverride, nowMs: number): boolean {
  const observedMs = Date.parse(observedAtUtc);
  const expiresMs = Date.parse(expiresAtUtc);
  return observedMs <= nowMs && nowMs < expiresMs && expiresMs - observedMs <= BUSY_MS;
}

/** Of what nobody has looked for yet in a gym, the user knows whether it is there. Any other place has nothing unsaid. */
export const placeAsKnown = ({
  availability,
  areas = ['machines'],
}: EquipmentProfile): Pick<EquipmentProfile, 'availability' | 'confirmedOnly'> => ({
  availability,
  confirmedOnly: !areas.includes('machines'),
});
