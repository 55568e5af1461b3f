import { useEffect } from 'react';
import { keepAwake } from '../device/keep-awake';

/** The screen stays on while something runs that nobody touches. */
export function useAwakeWhile(isRunning: boolean): void {
  useEffect(() => (isRunning ? keepAwake() : undefined), [isRunning]);
}
