import { checks, equipmentSnapshotSchema } from '@velmo/contracts';
import * as z from 'zod/mini';

const { closedRecord, text } = checks;

/** A place to train at. It shares its id with its equipment. */
export const gymProfileSchema = closedRecord({
  id: text(1, 200),
  name: text(1, 40),
  equipment: equipmentSnapshotSchema,
}).check(z.refine(({ id, equipment }) => id === equipment.id));
export type GymProfile = z.infer<typeof gymProfileSchema>;
