import { NEW_KIT_PHRASES, trainingAt } from '../../actions/place-requests';
import { equipmentOf, REPLACED, THERE_IS, WHICH_MACHINE } from '../../readers/gym';
import { wish } from '../wish';

export const GYM = [
  wish({
    ids: ['missing'],
    name: { ar: 'جهاز مش موجود في الجيم', en: 'a machine your gym lacks' },
    uses: ['kit', 'muscles', 'exercises', 'when'],
    needs: 'kit',
    does({ kit }, { text, context }) {
      if (THERE_IS.test(text)) return undefined;
      const missing = kit.length > 0 ? kit : equipmentOf(context.currentExerciseId);
      return missing.length > 0
        ? { hints: { unavailableEquipmentIds: [...missing] }, lines: [REPLACED], isAboutSession: true }
        : { kind: 'clarify', clarification: WHICH_MACHINE };
    },
  }),
  wish({
    ids: ['havekit'],
    name: { ar: 'جهاز بقى عندك', en: 'kit that you now have' },
    uses: ['kit', 'muscles', 'exercises', 'when', 'change'],
    needs: 'kit',
    does: ({ kit }) =>
      kit.length > 0
        ? {
            asks: {
              actions: [{ kind: 'equipment', present: [...kit], absent: [], areasOn: [], areasOff: [] }],
            },
          }
        : undefined,
  }),
  wish({
    ids: ['place:equipment'],
    name: { ar: 'الأجهزة اللي عندك', en: 'the kit that you have' },
    uses: ['kit', 'muscles', 'exercises', 'when', 'change'],
    does: ({ kit }, { text }) =>
      kit.length > 0 && NEW_KIT_PHRASES.test(text)
        ? {
            asks: {
              actions: [{ kind: 'equipment', present: [...kit], absent: [], areasOn: [], areasOff: [] }],
            },
          }
        : undefined,
  }),
  wish({
    ids: ['athome', 'atgym'],
    name: { ar: 'مكان تمرينك', en: 'where you train' },
    uses: ['when', 'muscles'],
    does: ({ when }, { profile, now, context }, id) =>
      when === 'today' || when === 'tomorrow'
        ? undefined
        : {
            asks: trainingAt(id === 'athome' ? 'home' : 'gym', {
              profile,
              now,
              state: context.actionState?.(),
            }),
          },
  }),
];
