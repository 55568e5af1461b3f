import { useState } from 'react';

/** The latest value that there was: a sheet still shows what it was about while it slides away. */
export function useLastKnown<Value>(value: Value | undefined): Value | undefined {
  const [last, setLast] = useState(value);
  if (value !== undefined && value !== last) setLast(value);
  return value ?? last;
}
