// @vitest-environment jsdom
import { fireEvent, screen } from '@testing-library/react';
import { afterEach, expect, it } from 'vitest';
import { PLAN_OWNER, planFromToday, WORKOUT_DAY } from '../../domain/training/plans/sample-bundle.testing';
import { closeApp, openInApp, router } from '../testing';
import { PlanArrival } from './PlanArrival';

afterEach(closeApp);

it('tells that the plan has come, and leads to it', async () => {
  planFromToday(WORKOUT_DAY);
  await openInApp(<PlanArrival leadsBack={false} />, { cloudOwnerId: PLAN_OWNER });
  await screen.findByText(/Your plan is ready/);
  fireEvent.click(screen.getByRole('button', { name: 'See your plan' }));
  expect(router.dismissTo).toHaveBeenCalledWith('/');
});

it.each([
  ['there is none', {}, () => planFromToday()],
  ['setup goes on', { onboardingDone: false }, () => planFromToday(WORKOUT_DAY)],
  [
    'the data of another phone comes first',
    { lastCloudSyncError: 'RESTORE_FIRST' },
    () => planFromToday(WORKOUT_DAY),
  ],
])('keeps quiet while %s', async (_case, changes, prepare) => {
  prepare();
  await openInApp(<PlanArrival leadsBack={false} />, { cloudOwnerId: PLAN_OWNER, ...changes });
  expect(screen.queryByTestId('account.plan')).toBeNull();
});
