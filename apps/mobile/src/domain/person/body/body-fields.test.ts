import { describe, expect, it } from 'vitest';
import { initialBodyFields, parseBodyFields } from './body-fields';

const metric = { unit: 'kg', lengthUnit: 'metric' } as const;
const imperial = { unit: 'lb' } as const;
const none = { weight: '', cm: '', feet: '', inches: '' };

describe('the fields of a body', () => {
  it('start with what is known, in the units of the user', () => {
    expect(initialBodyFields(metric, 72.5, 175.25)).toEqual({ ...none, weight: '72.5', cm: '175.3' });
    expect(initialBodyFields(imperial, 80, 180)).toEqual({
      ...none,
      weight: '176.4',
      feet: '5',
      inches: '11',
    });
    expect(initialBodyFields(imperial, 0, 182.8)).toEqual({ ...none, feet: '6', inches: '0' });
    expect(initialBodyFields(metric, null, undefined)).toEqual(none);
  });

  it.each([
    [metric, { weight: '٧٢٫٥', cm: '180' }, { weightKg: 72.5, heightCm: 180 }],
    [metric, { weight: '29.9', cm: '231' }, { weightKg: null, heightCm: null }],
    [metric, { weight: '350', feet: '6' }, { weightKg: 350, heightCm: null }],
    [metric, { weight: '350.01' }, { weightKg: null, heightCm: null }],
    [imperial, { weight: '65', feet: '6' }, { weightKg: null, heightCm: 182.9 }],
    [imperial, { feet: '0', inches: '70' }, { weightKg: null, heightCm: 177.8 }],
    [imperial, { feet: '10' }, { weightKg: null, heightCm: null }],
  ])('are read back in kilograms and centimetres: %o %o', (units, typed, read) => {
    expect(parseBodyFields({ ...none, ...typed }, units)).toEqual(read);
  });
});
