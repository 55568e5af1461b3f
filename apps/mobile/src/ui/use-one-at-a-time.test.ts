// @vitest-environment jsdom
import { renderHook } from '@testing-library/react';
import { expect, it, vi } from 'vitest';
import { useOneAtATime } from './use-one-at-a-time';

it('takes no press before the page shows what the last one did', async () => {
  const { result } = renderHook(useOneAtATime);
  const save = vi.fn(async () => false);
  await result.current(save);
  await result.current(save);
  expect(save).toHaveBeenCalledTimes(1);
  await new Promise((drawn) => setTimeout(drawn, 20));
  await result.current(save);
  expect(save).toHaveBeenCalledTimes(2);
});
