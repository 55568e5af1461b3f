import { clearFormCheckMemory } from '../../domain/workout/form-check/memory-store';

export type FormCheckService = {
  /** Forgets what earlier form checks found. */
  readonly clearFormCheckMemory: () => Promise<void>;
};

export const formCheck: FormCheckService = { clearFormCheckMemory };
