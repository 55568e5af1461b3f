import type { BusyOverride, EquipmentProfile, EquipmentStatus } from '@velmo/contracts';
import { localDay } from '@velmo/localisation';

/** Whatever is taken is free again after a while. */
const BUSY_MS = 8 * 60 * 60 * 1000;

/** When and where somebody looks at the equipment. */
type Moment = {
  /** The running workout, or null. */
  readonly sessionId: string | null;
  readonly now: string;
  readonly timezone: string;
};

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
  const moment = { sessionId: activeSessionId, now, timezone };
  const nowMs = Date.parse(now);
  if (Number.isNaN(nowMs)) throw new Error('Invalid equipment clock');
  const availability = Object.fromEntries(
    Object.entries(equipment.availability).map(([id, status]): [string, EquipmentStatus] => [
      id,
      status === 'temporarilyBusy' ? 'unknown' : status,
    ]),
  );
  const { busyOverrides } = equipment;
  return {
    ...equipment,
    availability,
    ...(busyOverrides && {
      busyOverrides: busyOverrides.filter(
        (busy) => availability[busy.equipmentId] === 'present' && isLive(busy, nowMs, moment),
      ),
    }),
  };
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
  const isBusy = status === 'temporarilyBusy';
  const others = (stored.busyOverrides ?? []).filter((busy) => busy.equipmentId !== equipmentId);
  return {
    ...stored,
    availability: { ...stored.availability, [equipmentId]: isBusy ? 'present' : status },
    busyOverrides: isBusy ? [...others, busySince(observedAt, { equipmentId, sessionId }, timezone)] : others,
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
export const finishEquipmentSession = (equipment: EquipmentProfile, sessionId: string): EquipmentProfile => ({
  ...equipment,
  busyOverrides: (equipment.busyOverrides ?? []).filter((busy) => busy.sessionId !== sessionId),
});

function busySince(
  observedAt: string,
  item: Pick<BusyOverride, 'equipmentId' | 'sessionId'>,
  timezone: string,
): BusyOverride {
  const observedMs = Date.parse(observedAt);
  return {
    ...item,
    observedAtUtc: new Date(observedMs).toISOString(),
    expiresAtUtc: new Date(observedMs + BUSY_MS).toISOString(),
    localDay: localDay(observedAt, timezone),
  };
}

/** A mark made during a workout lasts as long as that; another lasts for its day, while nobody trains. */
function isLive(busy: BusyOverride, nowMs: number, { sessionId, now, timezone }: Moment): boolean {
  const observedMs = Date.parse(busy.observedAtUtc);
  const expiresMs = Date.parse(busy.expiresAtUtc);
  const isOfThisMoment =
    busy.sessionId === null
      ? sessionId === null && busy.localDay === localDay(now, timezone)
      : busy.sessionId === sessionId;
  return isOfThisMoment && observedMs <= nowMs && nowMs < expiresMs && expiresMs - observedMs <= BUSY_MS;
}
