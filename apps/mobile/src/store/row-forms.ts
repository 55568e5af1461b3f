import type { AppState } from '../state/app-state';
import { lengthened, type RowForm, type RowForms } from './short-rows';

/*
 * Phones hold rows in these forms. So a form never changes once it has been in use, neither what it says nor its place,
 * whatever becomes of the records: a better one is added behind the others.
 */

// It runs for every row of years, and each call of an imported function costs a phone twice as much.
const [partOf] = [lengthened];

const loads: RowForms = [
  (row) => ({
    value: row[1],
    unit: row[2],
    semantics: row[3],
    bodyweightKg: null,
    bandId: null,
    equipmentCalibrationId: null,
  }),
];

const set: RowForm = (row, id) => ({
  id,
  userId: row[1],
  sessionId: row[2],
  revision: row[3],
  exerciseId: row[4],
  variantId: row[4],
  equipmentInstanceId: null,
  occurredAtUtc: row[5],
  recordedAtUtc: row[5],
  source: 'manual',
  kind: row[6],
  completion: 'completed',
  side: 'bilateral',
  pairedSetId: null,
  reps: row[7],
  durationSeconds: null,
  load: partOf(loads, row[8]),
  rir: row[9],
  rpe: null,
  effortLabel: null,
  effortSource: row[10],
  restBeforeSeconds: row[11],
  techniqueChange: null,
  painReported: false,
  note: null,
  parentClusterId: null,
  deletedAtUtc: null,
});

/** Sets that were made by earlier versions have their members in another order. */
const earlierSet: RowForm = (row, id) => {
  const { sessionId, exerciseId, occurredAtUtc, ...others } = set(row, id);
  return { id, sessionId, ...others, exerciseId, occurredAtUtc };
};

const names: RowForms = [
  (row) => ({ ar: row[1], en: row[2] }),
  (row) => ({ ar: row[1], en: row[2], arEG: row[3] }),
];

const quantities: RowForms = [
  (row) => ({ value: row[1], unit: row[2], resolvedEdibleGrams: row[3], conversionVersion: row[4] }),
];

const nutrients: RowForms = [
  (row) => ({
    energyKcal: row[1],
    proteinG: row[2],
    carbG: row[3],
    fatG: row[4],
    fiberG: row[5],
    sodiumMg: row[6],
  }),
];

const sources: RowForms = [
  (row) => ({ id: row[1], url: row[2], license: row[3], quality: row[4], importedAt: row[5] }),
  (row) => ({
    id: row[1],
    url: row[2],
    license: row[3],
    quality: row[4],
    importedAt: row[5],
    externalId: row[6],
  }),
];

const aminos: RowForms = [
  (row) => ({
    his: row[1],
    ile: row[2],
    leu: row[3],
    lys: row[4],
    saa: row[5],
    aaa: row[6],
    thr: row[7],
    trp: row[8],
    val: row[9],
  }),
];

const micros: RowForms = [
  (row) => ({
    sugarG: row[1],
    satFatG: row[2],
    monoFatG: row[3],
    polyFatG: row[4],
    cholesterolMg: row[5],
    potassiumMg: row[6],
    calciumMg: row[7],
    ironMg: row[8],
    magnesiumMg: row[9],
    phosphorusMg: row[10],
    zincMg: row[11],
    copperMg: row[12],
    manganeseMg: row[13],
    seleniumUg: row[14],
    vitAUg: row[15],
    vitDUg: row[16],
    vitEMg: row[17],
    vitKUg: row[18],
    vitCMg: row[19],
    thiaminMg: row[20],
    riboflavinMg: row[21],
    niacinMg: row[22],
    pantothenicMg: row[23],
    vitB6Mg: row[24],
    folateUg: row[25],
    vitB12Ug: row[26],
    cholineMg: row[27],
    omega3Ala: row[28],
    epaDhaG: row[29],
    caffeineMg: row[30],
    alcoholG: row[31],
  }),
  (row) => ({
    sugarG: row[1],
    satFatG: row[2],
    transFatG: row[3],
    monoFatG: row[4],
    polyFatG: row[5],
    cholesterolMg: row[6],
    potassiumMg: row[7],
    calciumMg: row[8],
    ironMg: row[9],
    magnesiumMg: row[10],
    phosphorusMg: row[11],
    zincMg: row[12],
    copperMg: row[13],
    manganeseMg: row[14],
    seleniumUg: row[15],
    vitAUg: row[16],
    vitDUg: row[17],
    vitEMg: row[18],
    vitKUg: row[19],
    vitCMg: row[20],
    thiaminMg: row[21],
    riboflavinMg: row[22],
    niacinMg: row[23],
    pantothenicMg: row[24],
    vitB6Mg: row[25],
    folateUg: row[26],
    vitB12Ug: row[27],
    cholineMg: row[28],
    omega3Ala: row[29],
    epaDhaG: row[30],
    caffeineMg: row[31],
    alcoholG: row[32],
  }),
];

const components: RowForms = [
  (row) => ({
    foodId: row[1],
    foodVersion: row[2],
    names: partOf(names, row[3]),
    state: row[4],
    quantity: partOf(quantities, row[5]),
    nutrientSnapshot: partOf(nutrients, row[6]),
    estimateBasis: row[7],
    sourceSnapshot: partOf(sources, row[8]),
  }),
  (row) => ({
    foodId: row[1],
    foodVersion: row[2],
    names: partOf(names, row[3]),
    state: row[4],
    quantity: partOf(quantities, row[5]),
    nutrientSnapshot: partOf(nutrients, row[6]),
    estimateBasis: row[7],
    sourceSnapshot: partOf(sources, row[8]),
    microSnapshot: partOf(micros, row[9]),
    aminoSnapshot: partOf(aminos, row[10]),
  }),
];

const meal: RowForm = (row, id) => ({
  id,
  ownerId: row[1],
  occurredAt: row[2],
  localDay: row[3],
  localTimeZone: row[4],
  components: partOf(components, row[5]),
  sourceSnapshotIds: row[6],
  revision: 1,
  clientMutationId: row[7],
  userConfirmed: true,
});

const cloudRecord: RowForm = (row, entityId) => ({
  entityId,
  entityType: row[1],
  revision: row[2],
  acknowledgedRevision: row[2],
  hash: row[3],
});

/** For the lists that grow for years. */
export const ROW_FORMS: { readonly [Key in keyof AppState]?: RowForms } = {
  sets: [set, earlierSet],
  meals: [meal, (row, id) => ({ ...meal(row, id), slot: row[8] })],
  cloudRecords: [cloudRecord],
};
