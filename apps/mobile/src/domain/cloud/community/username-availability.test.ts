import { afterEach, expect, it, vi } from 'vitest';
import { createUsernames } from './username-availability';

afterEach(() => {
  vi.useRealTimers();
});

it('asks as a stranger when the session can’t be renewed in time', async () => {
  vi.useFakeTimers();
  const answer = { username: 'mona', status: 'available', suggestions: [] };
  const requestApi = vi.fn(async () => answer);
  const { fetchUsernameAvailability } = createUsernames(requestApi, {
    getSession: () => new Promise(() => {}),
  });
  const asked = fetchUsernameAvailability('mona');
  await vi.advanceTimersByTimeAsync(3000);
  expect(await asked).toEqual(answer);
  expect(requestApi).toHaveBeenCalledWith(
    '/v1/social/username-available?u=mona',
    expect.objectContaining({ anonymous: true }),
  );
});
