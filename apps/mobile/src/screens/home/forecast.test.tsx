// @vitest-environment jsdom
import { act, screen } from '@testing-library/react';
import { Text } from 'react-native';
import { afterEach, it } from 'vitest';
import {
  PLAN_OWNER,
  planFromToday,
  REST_DAY,
  WORKOUT_DAY,
} from '../../domain/training/plans/sample-bundle.testing';
import { sampleSession } from '../../state/samples';
import { useForecast } from '../../ui/plan/use-forecast';
import { closeApp, openInApp } from '../testing';

afterEach(closeApp);

function Next() {
  const forecast = useForecast(true, new Date().toISOString());
  return <Text>{forecast?.plan.title.en ?? 'Nothing yet'}</Text>;
}

it('finds the next workout also when its plan comes late', async () => {
  planFromToday();
  await openInApp(<Next />, { cloudOwnerId: PLAN_OWNER, sessions: [sampleSession(1)] });
  await screen.findByText('Nothing yet');
  await act(() => new Promise((resolve) => setTimeout(resolve, 50)));
  act(() => planFromToday(REST_DAY, REST_DAY, WORKOUT_DAY));
  await screen.findByText('Push');
});
