/*
 * Shows the medal disc in both its states and the weekly quest with fixed data, so that they can
 * be looked at without a user's log.
 */
import type { WeeklyQuest } from '../../domain/progress/goals/weekly-quest';
import { Specimens } from '../gallery/Specimens';
import { Row } from '../layout/Row';
import { MedalDisc } from './MedalDisc';
import { QuestBlock } from './QuestBlock';

/**
 * Shows both bar colours at once: 2 of 4 is still open, 1 of 1 is reached.
 */
const QUEST: WeeklyQuest = {
  items: [
    { id: 'workouts', label: { ar: 'تمارين', en: 'workouts' }, done: 2, target: 4 },
    { id: 'mobility', label: { ar: 'مرونة', en: 'mobility' }, done: 1, target: 1 },
  ],
  replaced: [],
  daysLeft: 3,
  complete: false,
};

export function ProgressGallery() {
  return (
    <>
      <Specimens name="Medals">
        <Row style={{ gap: 10 }}>
          <MedalDisc earned />
          <MedalDisc earned={false} />
        </Row>
      </Specimens>
      <Specimens name="Weekly quest">
        <QuestBlock quest={QUEST} />
      </Specimens>
    </>
  );
}
