/*
 * Checks which warning signs are asked for an area, how marked signs add up to one level, and when
 * a reported sign pauses care. The expected signs are written out by area and weight, so a change
 * to the sign table shows up here unless both are edited together. The later tests cover the order
 * and merging of several areas, the comparison of check-in times with the screening, and the
 * wording of the signs.
 */
import { careAreaSchema } from '@velmo/contracts';
import { expect, test } from 'vitest';
import { CARE_RED_FLAGS } from './red-flags';
import { careRedFlagActive, careRedFlagsFor, careScreeningResult } from './screening';

/**
 * In the order of the sign table, since the lists are compared without sorting.
 */
const GENERAL = ['chest', 'doctor_said_no', 'faint', 'fever', 'recent_surgery'];
const idsFor = (...areas: Parameters<typeof careRedFlagsFor>[0]) =>
  careRedFlagsFor(areas).map(({ id }) => id);

/** By area: its signs besides the general ones, as emergency, doctor and caution. */
const SIGNS = {
  lower_back: ['saddle leg_weakness both_legs', 'back_trauma cancer_weight night_pain', 'si_inflammatory'],
  sciatica: ['saddle leg_weakness both_legs', 'back_trauma cancer_weight night_pain sci_worse', ''],
  stenosis: [
    'saddle leg_weakness',
    'back_trauma cancer_weight night_pain sten_vascular cord_signs',
    'falls osteoporosis',
  ],
  upper_back: ['', 'ub_trauma ub_breath ub_constant', 'osteoporosis'],
  neck: ['neck_trauma neck_neuro neck_fever', 'neck_arm cord_signs', ''],
  neck_disc: ['neck_trauma neck_neuro neck_fever', 'cord_signs nd_weak nd_both', ''],
  jaw: ['jaw_open jaw_heart', 'jaw_locked jaw_swelling jaw_trauma jaw_temple', ''],
  shoulder: ['shoulder_trauma left_arm_chest', 'hot_joint arm_nerve', ''],
  elbow_wrist: ['ew_trauma', 'ew_hot ew_numb wh_cast ew_pop', ''],
  wrist_hand: ['ew_trauma', 'ew_hot ew_numb wh_snuffbox wh_numb wh_cast', ''],
  hip: ['hip_fall', 'hip_fever hip_night', ''],
  sacroiliac: ['', 'pf_postpartum si_fever si_fall', 'pregnant si_inflammatory'],
  thigh: ['calf_clot', 'thigh_pop thigh_lump groin_bulge', ''],
  knee: ['leg_clot', 'knee_injury knee_hot knee_weight', ''],
  ankle_foot: ['calf_clot', 'ankle_weight foot_skin achilles_pop', ''],
  hernia: ['hernia_stuck hernia_vomit', '', ''],
  ab_separation: ['hernia_stuck', 'pf_postpartum ds_wound', 'pregnant'],
  rounded_back: ['', 'cord_signs pos_hump', 'si_inflammatory osteoporosis'],
  anterior_tilt: ['', 'pos_arch_pain', 'pregnant'],
  posterior_tilt: ['', 'pos_cant_stand', 'si_inflammatory'],
  winged_scapula: ['', 'arm_nerve pos_wing_sudden', ''],
  uneven_posture: ['', 'pos_hump pos_curve_hump', 'pos_scoliosis_known'],
  gentle_strength: ['', 'bp', 'falls osteoporosis'],
} as const;

// Runs once for each area the schema knows, so an area added there needs its row in SIGNS.
test.each(careAreaSchema.options)('%s asks for its signs, and each has its full weight', (area) => {
  const [emergency, doctor, caution] = SIGNS[area].map((ids) => ids.split(' ').filter(Boolean));
  const asked = idsFor(area);
  expect(asked.slice(0, 5)).toEqual(GENERAL);
  // Sorted on both sides, because SIGNS groups by weight while the result keeps the order of the
  // table.
  expect(asked.slice(5).sort()).toEqual([emergency, doctor, caution].flat().sort());
  // One mark is enough, whatever else was marked.
  for (const id of emergency ?? []) expect(careScreeningResult(['fever', 'falls', id])).toBe('emergency');
  // 'falls' is a mere caution and must not lower the result; in the line above, 'fever' stands for
  // the doctor level too.
  for (const id of doctor ?? []) expect(careScreeningResult(['falls', id])).toBe('doctor');
  for (const id of caution ?? []) expect(careScreeningResult([id])).toBe('caution');
});

test('the general signs are asked of everyone, each area once and in order', () => {
  expect(idsFor()).toEqual(GENERAL);
  // Each is marked alone here: chest pain is the one emergency among the general signs.
  expect(GENERAL.map((id) => careScreeningResult([id]))).toEqual([
    'emergency',
    'doctor',
    'doctor',
    'doctor',
    'doctor',
  ]);
  const all = CARE_RED_FLAGS.map(({ id }) => id);
  // Counts distinct ids, so a sign that is added or dropped has to be acknowledged here.
  expect(new Set(all).size).toBe(71);
  // The filter walks the table, so a sign shared by several areas comes once. 'neck_arm' is
  // missing because choosing 'neck_disc' excludes it, even when 'neck' is chosen too.
  expect(idsFor(...careAreaSchema.options)).toEqual(all.filter((id) => id !== 'neck_arm'));
  expect(idsFor('neck', 'neck_disc')).not.toContain('neck_arm');
  // The knee signs come first although the ankle was named first: the table decides the order, not
  // the argument.
  expect(idsFor('ankle_foot', 'knee')).toEqual([
    ...GENERAL,
    'knee_injury',
    'knee_hot',
    'knee_weight',
    'leg_clot',
    'ankle_weight',
    'calf_clot',
    'foot_skin',
    'achilles_pop',
  ]);
  expect(careScreeningResult([])).toBe('clear');
  // Unknown ids count for nothing, not even 'constructor', which a lookup by key in a plain object
  // would find.
  expect(careScreeningResult(['constructor', 'nothing'])).toBe('clear');
});

test('a reported sign pauses care until a later screening', () => {
  const screenedAtUtc = '2026-03-01T10:00:00.000Z';
  const active = (...checkIns: { atUtc: string; redFlag: boolean }[]) =>
    careRedFlagActive({ screenedAtUtc }, checkIns);
  // One millisecond after the screening is enough to count as later; the very same moment isn't.
  const later = '2026-03-01T10:00:00.001Z';
  expect(careRedFlagActive({ screenedAtUtc })).toBe(false);
  expect(active({ atUtc: later, redFlag: false })).toBe(false);
  expect(active({ atUtc: screenedAtUtc, redFlag: true })).toBe(false);
  expect(active({ atUtc: later, redFlag: true })).toBe(true);
  // The same moments, written with an offset.
  expect(active({ atUtc: '2026-03-01T12:00:00.000+02:00', redFlag: true })).toBe(false);
  // This is 10:30 UTC, and the one above exactly 10:00. Compared as text, both would come out
  // wrong.
  expect(active({ atUtc: '2026-03-01T09:30:00.000-01:00', redFlag: true })).toBe(true);
  // Neither a harmless check-in afterwards nor anything unreadable hides it.
  expect(active({ atUtc: later, redFlag: true }, { atUtc: '2026-03-09T10:00:00.000Z', redFlag: false })).toBe(
    true,
  );
  // An unreadable time parses to NaN, and no comparison with NaN holds, so the negated `<=` takes
  // it for later.
  expect(active({ atUtc: 'yesterday', redFlag: true })).toBe(true);
  expect(careRedFlagActive({ screenedAtUtc: '' }, [{ atUtc: later, redFlag: true }])).toBe(true);
  // The cast leaves out an answer the type demands: undefined isn't false, so it counts as a yes.
  expect(
    careRedFlagActive({ screenedAtUtc }, [{ atUtc: later } as { atUtc: string; redFlag: boolean }]),
  ).toBe(true);
});

test('every sign is worded in both languages, with Arabic digits', () => {
  for (const { id, text } of CARE_RED_FLAGS) {
    // The id is the message, so a failure names the sign.
    expect(text.en, id).toMatch(/^[A-Z].*\.$/);
    expect(text.ar, id).toMatch(/^[^a-zA-Z0-9]+\.$/);
  }
});
