import type { AppState } from '../state/app-state';
import type { RowForm, RowForms } from './short-rows';

/*
 * Saved rows are read by these forms, so a form never changes once an app with it is in use: neither its values nor
 * their order, whatever becomes of the records. A better form is added behind the others.
 */

const load: RowForm = {
  usual: () => ({
    value: null,
    unit: 'kg',
    semantics: 'barTotal',
    bodyweightKg: null,
    bandId: null,
    equipmentCalibrationId: null,
  }),
  told: ['value', 'unit', 'semantics'],
};

const set: RowForm = {
  usual: (id) => ({
    id,
    userId: null,
    sessionId: null,
    revision: null,
    exerciseId: null,
    variantId: null,
    equipmentInstanceId: null,
    occurredAtUtc: null,
    recordedAtUtc: null,
    source: 'manual',
    kind: null,
    completion: 'completed',
    side: 'bilateral',
    pairedSetId: null,
    reps: null,
    durationSeconds: null,
    load: null,
    rir: null,
    rpe: null,
    effortLabel: null,
    effortSource: null,
    restBeforeSeconds: null,
    techniqueChange: null,
    painReported: false,
    note: null,
    parentClusterId: null,
    deletedAtUtc: null,
  }),
  told: [
    'userId',
    'sessionId',
    'revision',
    'exerciseId',
    'occurredAtUtc',
    'kind',
    'reps',
    'load',
    'rir',
    'effortSource',
    'restBeforeSeconds',
  ],
  repeated: [
    ['variantId', 'exerciseId'],
    ['recordedAtUtc', 'occurredAtUtc'],
  ],
  parts: [['load', [load]]],
};

/** As sets were made earlier. */
const olderSet: RowForm = {
  ...set,
  usual: (id) => {
    const { sessionId, exerciseId, occurredAtUtc, ...others } = set.usual(id);
    return { id, sessionId, ...others, exerciseId, occurredAtUtc };
  },
};

const quantity: RowForm = {
  usual: () => ({ value: null, unit: 'g', resolvedEdibleGrams: null, conversionVersion: null }),
  told: ['value', 'resolvedEdibleGrams', 'conversionVersion'],
};

const nutrients: RowForm = {
  usual: () => ({
    energyKcal: null,
    proteinG: null,
    carbG: null,
    fatG: null,
    fiberG: null,
    sodiumMg: null,
  }),
  told: ['energyKcal', 'proteinG', 'carbG', 'fatG', 'fiberG', 'sodiumMg'],
};

const component: RowForm = {
  usual: () => ({
    foodId: null,
    foodVersion: null,
    names: null,
    state: null,
    quantity: null,
    nutrientSnapshot: null,
    estimateBasis: null,
    sourceSnapshot: null,
  }),
  told: [
    'foodId',
    'foodVersion',
    'names',
    'state',
    'quantity',
    'nutrientSnapshot',
    'estimateBasis',
    'sourceSnapshot',
  ],
  parts: [
    ['quantity', [quantity]],
    ['nutrientSnapshot', [nutrients]],
  ],
};

const componentWithMicros: RowForm = {
  ...component,
  usual: () => ({
    foodId: null,
    foodVersion: null,
    names: null,
    state: null,
    quantity: null,
    nutrientSnapshot: null,
    estimateBasis: null,
    sourceSnapshot: null,
    microSnapshot: null,
    aminoSnapshot: null,
  }),
  told: [...component.told, 'microSnapshot', 'aminoSnapshot'],
};

const meal: RowForm = {
  usual: (id) => ({
    id,
    ownerId: null,
    occurredAt: null,
    localDay: null,
    localTimeZone: null,
    components: null,
    sourceSnapshotIds: null,
    revision: 1,
    clientMutationId: null,
    userConfirmed: true,
  }),
  told: [
    'ownerId',
    'occurredAt',
    'localDay',
    'localTimeZone',
    'components',
    'sourceSnapshotIds',
    'clientMutationId',
  ],
  parts: [['components', [componentWithMicros, component]]],
};

const cloudRecord: RowForm = {
  usual: (entityId) => ({
    entityId,
    entityType: null,
    revision: null,
    acknowledgedRevision: null,
    hash: null,
  }),
  told: ['entityType', 'revision', 'hash'],
  repeated: [['acknowledgedRevision', 'revision']],
};

/** The lists that grow for years. */
export const ROW_FORMS: { readonly [Key in keyof AppState]?: RowForms } = {
  sets: [set, olderSet],
  meals: [meal],
  cloudRecords: [cloudRecord],
};
