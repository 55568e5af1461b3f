import { isRecord, setEventSnapshotSchema } from '@velmo/contracts';
import { createMealComponent, databaseFoods, resolveQuantity } from '@velmo/nutrition';
import fc from 'fast-check';
import { expect, it } from 'vitest';
import { sampleMeal, sampleSet } from '../state/samples';
import { ROW_FORMS } from './row-forms';
import { lengthened, type RowForms, shortened } from './short-rows';

type Members = Record<string, unknown>;

const { sets = [], meals = [], cloudRecords = [] } = ROW_FORMS;

const set = sampleSet(1);
const components = databaseFoods()
  .slice(0, 20)
  .map((food) => createMealComponent(food, resolveQuantity(food, { value: 120 })));
const meal = { ...sampleMeal(1), components, slot: 'lunch' };
const synced = { entityId: set.id, entityType: 'set', revision: 2, acknowledgedRevision: 2, hash: 'a.b.c' };
const { id, userId, sessionId, exerciseId, occurredAtUtc, ...others } = set;

const saved = (forms: RowForms, item: Members, key: string) => JSON.stringify(shortened(forms, item, key));
const read = (forms: RowForms, text: string, key: string) =>
  JSON.stringify(lengthened(forms, JSON.parse(text), key));

it.each<[string, RowForms, Members, number]>([
  ['a set', sets, set, 0.25],
  ['a set that an account gives back', sets, setEventSnapshotSchema.parse(set), 0.25],
  [
    'a set of an earlier version',
    sets,
    { id, sessionId, userId, ...others, exerciseId, occurredAtUtc },
    0.25,
  ],
  ['a run', sets, { ...set, distanceMeters: 3000, avgHeartRate: 150 }, 0.3],
  ['a meal', meals, meal, 0.6],
  ['what an account knows', cloudRecords, synced, 0.25],
])('saves %s in a share of its letters', (_case, forms, item, share) => {
  const key = String(item.id ?? item.entityId);
  const text = saved(forms, item, key);
  expect(read(forms, text, key)).toBe(JSON.stringify(item));
  expect(text.length / JSON.stringify(item).length).toBeLessThan(share);
});

/** A new value, another place or no place at all for members anywhere in a record. */
const changes = fc.array(
  fc.record({
    part: fc.nat(),
    member: fc.oneof(fc.nat(), fc.constantFrom('extra', '1', 'id')),
    value: fc.oneof(fc.jsonValue(), fc.constantFrom(undefined, Number.NaN, [99], [[-1, {}]])),
    how: fc.constantFrom('set', 'move', 'remove'),
  }),
  { maxLength: 4 },
);

const partsOf = (value: unknown): Members[] => [
  ...(isRecord(value) ? [value] : []),
  ...(typeof value === 'object' && value ? Object.values(value).flatMap(partsOf) : []),
];

it.each<[string, RowForms, Members]>([
  ['set', sets, set],
  ['meal', meals, { ...meal, components: components.slice(0, 2) }],
  ['record of an account', cloudRecords, synced],
])('gives back any %s as it was', (_case, forms, usual) => {
  fc.assert(
    fc.property(changes, fc.constantFrom(set.id, 'another key'), (all, key) => {
      const item = structuredClone(usual);
      for (const { part, member, value, how } of all) {
        const parts = partsOf(item);
        const changed = parts[part % parts.length] ?? item;
        const members = Object.keys(changed);
        const name = typeof member === 'number' ? (members[member % members.length] ?? 'extra') : member;
        const before = changed[name];
        if (how !== 'set') delete changed[name];
        if (how !== 'remove') changed[name] = how === 'set' ? structuredClone(value) : before;
      }
      expect(read(forms, saved(forms, item, key), key)).toBe(JSON.stringify(item));
    }),
    { numRuns: 1000 },
  );
});

const upTo = (count: number) => Array.from({ length: count }, (_, at) => at + 1);

/** A form that fails here has changed what phones have saved: leave it as it was, and add another one. */
it.each<[string, RowForms, row: unknown[], record: string]>([
  [
    'sets',
    sets,
    [0, 1, 2, 3, 4, 5, 6, 7, [0, 8, 9, 10], 11, 12, 13],
    'id:key,userId:1,sessionId:2,revision:3,exerciseId:4,variantId:4,equipmentInstanceId:null,occurredAtUtc:5,recordedAtUtc:5,source:manual,kind:6,completion:completed,side:bilateral,pairedSetId:null,reps:7,durationSeconds:null,load:{value:8,unit:9,semantics:10,bodyweightKg:null,bandId:null,equipmentCalibrationId:null},rir:11,rpe:null,effortLabel:null,effortSource:12,restBeforeSeconds:13,techniqueChange:null,painReported:false,note:null,parentClusterId:null,deletedAtUtc:null',
  ],
  [
    'earlier sets',
    sets,
    [-2, 1, 2, 3, 4, 5, 6, 7, null, 11, 12, 13, { rpe: 8, level: 9 }],
    'id:key,sessionId:2,userId:1,revision:3,variantId:4,equipmentInstanceId:null,recordedAtUtc:5,source:manual,kind:6,completion:completed,side:bilateral,pairedSetId:null,reps:7,durationSeconds:null,load:null,rir:11,rpe:8,effortLabel:null,effortSource:12,restBeforeSeconds:13,techniqueChange:null,painReported:false,note:null,parentClusterId:null,deletedAtUtc:null,exerciseId:4,occurredAtUtc:5,level:9',
  ],
  [
    'meals',
    meals,
    [0, 1, 2, 3, 4, [[0, 1, 2, [0, 3, 4], 5, [0, 6, 7, 8, 9], [0, ...upTo(6)], 16, [0, ...upTo(5)]]], 5, 6],
    'id:key,ownerId:1,occurredAt:2,localDay:3,localTimeZone:4,components:[{foodId:1,foodVersion:2,names:{ar:3,en:4},state:5,quantity:{value:6,unit:7,resolvedEdibleGrams:8,conversionVersion:9},nutrientSnapshot:{energyKcal:1,proteinG:2,carbG:3,fatG:4,fiberG:5,sodiumMg:6},estimateBasis:16,sourceSnapshot:{id:1,url:2,license:3,quality:4,importedAt:5}}],sourceSnapshotIds:5,revision:1,clientMutationId:6,userConfirmed:true',
  ],
  [
    'meals of known foods',
    meals,
    [
      1,
      1,
      2,
      3,
      4,
      [
        [1, 1, 2, [1, 3, 4, 5], 6, 7, 8, 9, [1, ...upTo(6)], [0, ...upTo(31)], [0, ...upTo(9)]],
        [1, 1, 2, 3, 4, 5, 6, 7, 8, [1, ...upTo(32)], 9],
      ],
      5,
      6,
      7,
    ],
    'id:key,ownerId:1,occurredAt:2,localDay:3,localTimeZone:4,components:[{foodId:1,foodVersion:2,names:{ar:3,en:4,arEG:5},state:6,quantity:7,nutrientSnapshot:8,estimateBasis:9,sourceSnapshot:{id:1,url:2,license:3,quality:4,importedAt:5,externalId:6},microSnapshot:{sugarG:1,satFatG:2,monoFatG:3,polyFatG:4,cholesterolMg:5,potassiumMg:6,calciumMg:7,ironMg:8,magnesiumMg:9,phosphorusMg:10,zincMg:11,copperMg:12,manganeseMg:13,seleniumUg:14,vitAUg:15,vitDUg:16,vitEMg:17,vitKUg:18,vitCMg:19,thiaminMg:20,riboflavinMg:21,niacinMg:22,pantothenicMg:23,vitB6Mg:24,folateUg:25,vitB12Ug:26,cholineMg:27,omega3Ala:28,epaDhaG:29,caffeineMg:30,alcoholG:31},aminoSnapshot:{his:1,ile:2,leu:3,lys:4,saa:5,aaa:6,thr:7,trp:8,val:9}},{foodId:1,foodVersion:2,names:3,state:4,quantity:5,nutrientSnapshot:6,estimateBasis:7,sourceSnapshot:8,microSnapshot:{sugarG:1,satFatG:2,transFatG:3,monoFatG:4,polyFatG:5,cholesterolMg:6,potassiumMg:7,calciumMg:8,ironMg:9,magnesiumMg:10,phosphorusMg:11,zincMg:12,copperMg:13,manganeseMg:14,seleniumUg:15,vitAUg:16,vitDUg:17,vitEMg:18,vitKUg:19,vitCMg:20,thiaminMg:21,riboflavinMg:22,niacinMg:23,pantothenicMg:24,vitB6Mg:25,folateUg:26,vitB12Ug:27,cholineMg:28,omega3Ala:29,epaDhaG:30,caffeineMg:31,alcoholG:32},aminoSnapshot:9}],sourceSnapshotIds:5,revision:1,clientMutationId:6,userConfirmed:true,slot:7',
  ],
  [
    'what accounts know',
    cloudRecords,
    [0, 1, 2, 3],
    'entityId:key,entityType:1,revision:2,acknowledgedRevision:2,hash:3',
  ],
])('still reads the %s that were saved with the first forms', (_case, forms, row, record) => {
  expect(read(forms, JSON.stringify(row), 'key').replaceAll('"', '')).toBe(`{${record}}`);
});

it('refuses what only a newer version can read', () => {
  expect(() => read(sets, '[99,1]', 'key')).toThrow('newer version');
});
