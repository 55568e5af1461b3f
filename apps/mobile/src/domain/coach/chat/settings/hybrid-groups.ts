/*
 * Works out from a text which movement groups are to be trained in the gym and which with
 * bodyweight. Kind words and group words are found separately, each with its offset in the same
 * text, and are then matched by where they stand to each other. The groups are resolved from last
 * to first, so that one without a kind of its own can take that of the next.
 */
import type { MuscleId } from '@velmo/contracts';
import type { HybridPattern } from '@velmo/training-engine';
import { MUSCLE_TERMS } from '../body-words';
import { isDenied } from '../denials';
import { anyOf, everywhere, wordOf } from '../phrases';
import { CALISTHENICS_WORDS, GYM_WORDS } from '../style-words';

/** How a group of movements is trained: in the gym or with bodyweight. */
export type GroupKind = 'gym' | 'bw';

/**
 * When a group is named more than once, its first mention with a kind counts; for the rest, the
 * last one does. A group that is named without any kind is missing from the map.
 */
export type Assignments = {
  readonly groups: ReadonlyMap<HybridPattern, GroupKind>;
  /** Of all groups that aren't named. */
  readonly rest: GroupKind | undefined;
};

export const GYM_KIND = anyOf(GYM_WORDS, wordOf('machines', /barbells?/, 'اجهزه', 'مكن'));
export const BODYWEIGHT_KIND = anyOf(CALISTHENICS_WORDS, /body ?weight/, /(?:ب)?وزن (?:ال)?جسم(?:ي|ك)?/);

/**
 * One shared muscle is enough, so a term that covers several muscles can serve more than one
 * group.
 */
const muscles = (...ids: MuscleId[]) =>
  MUSCLE_TERMS.filter((term) => term.muscles.some((id) => ids.includes(id))).map(({ phrase }) => phrase);

/**
 * The rest stands in the same table because it also ends the reach of the group before it, but it
 * is no pattern and is kept apart in the result.
 */
const GROUPS: readonly (readonly [HybridPattern | 'rest', RegExp])[] = [
  [
    'legs',
    anyOf(
      ...muscles('quadriceps', 'hamstrings', 'glutes', 'calves'),
      wordOf(/lower body/, /squats?/, /ا?سكوات/),
    ),
  ],
  [
    'pull',
    anyOf(...muscles('lats'), wordOf(/pull(?:[ -]?ups?|s|ing)?/, /rows?/, 'سحب', /عقل(?:ه|ات)/, 'تجديف')),
  ],
  ['push', anyOf(...muscles('chest'), wordOf(/push(?:[ -]?ups?|es|ing)?/, /dips?/, 'دفع', 'ضغط', 'متوازي'))],
  ['core', anyOf(...muscles('abs'), wordOf('كور'))],
  ['rest', wordOf(/the rest/, /(?:everything|all) else/, /(?:ال)?باقي/, /كل حاجه تانيه/, /كل شيء اخر/)],
];

/** "Gym for legs": the kind belongs to what comes after it. */
const POINTS_FORWARD =
  /^\s+(?:(?:only|just|بس|فقط)\s+)?(?:(?:for|on|in|لل?)(?=\s|$)|ل(?!و |ما |ان |يه|سه|ا )\p{L})/u;

type Kind = { readonly start: number; readonly kind: GroupKind; readonly pointsForward: boolean };
type Group = { readonly start: number; readonly end: number; readonly group: HybridPattern | 'rest' };

/** What a text wants done with each group that it names. */
export function assignments(text: string): Assignments {
  const kinds = kindsIn(text);
  const mentions = groupsIn(text);
  const resolved: (GroupKind | undefined)[] = [];
  // Backwards, since kindOf needs the kind of the next group. In "squats and dips bodyweight" the
  // dips get theirs from the word after them, and the squats then borrow it.
  for (let place = mentions.length - 1; place >= 0; place--) {
    resolved[place] = kindOf(mentions, place, kinds, resolved[place + 1]);
  }
  const groups = new Map<HybridPattern, GroupKind>();
  let rest: GroupKind | undefined;
  for (const [place, { group }] of mentions.entries()) {
    const kind = resolved[place];
    if (!kind) continue;
    if (group === 'rest') rest = kind;
    else if (!groups.has(group)) groups.set(group, kind);
  }
  return { groups, rest };
}

function kindOf(
  mentions: readonly Group[],
  place: number,
  kinds: readonly Kind[],
  nextKind: GroupKind | undefined,
): GroupKind | undefined {
  const { start = 0, end = 0 } = mentions[place] ?? {};
  // A kind that points forward must stand after the previous group, or it was meant for that one.
  const earliest = mentions[place - 1]?.end ?? 0;
  const next = mentions[place + 1];
  const before = kinds.filter((kind) => kind.start < start);
  // Only kinds up to the next group count as coming after this one.
  const after = kinds.filter(
    (kind) => kind.start >= end && kind.start < (next?.start ?? Number.POSITIVE_INFINITY),
  );
  // The order is the rule. In "gym for squats and bodyweight for dips", gym points forward to the
  // squats; bodyweight stands after them but points on to the dips, so it isn't theirs. In
  // "bodyweight squats" nothing points forward or follows, and the last kind before the group
  // decides.
  return (
    before.findLast((kind) => kind.pointsForward && kind.start >= earliest)?.kind ??
    after.find((kind) => !kind.pointsForward)?.kind ??
    // "Legs and core calisthenics" is a list; what is wanted of the rest says nothing of it.
    (next && next.group !== 'rest' && after.length === 0 ? nextKind : undefined) ??
    before.at(-1)?.kind
  );
}

/**
 * Refusing one kind asks for the other: a denied gym counts as bodyweight.
 */
const OTHER: Readonly<Record<GroupKind, GroupKind>> = { gym: 'bw', bw: 'gym' };

function kindsIn(text: string): Kind[] {
  const found = (phrase: RegExp, kind: GroupKind) =>
    [...text.matchAll(everywhere(phrase))].map(({ index, 0: { length } }) => ({
      start: index,
      kind: isDenied(text, index) ? OTHER[kind] : kind,
      pointsForward: POINTS_FORWARD.test(text.slice(index + length)),
    }));
  // The two searches each start from the beginning of the text, so their results must be sorted
  // together: kindOf takes the nearest kind by its place in the list.
  return inOrder([...found(GYM_KIND, 'gym'), ...found(BODYWEIGHT_KIND, 'bw')]);
}

const groupsIn = (text: string): Group[] =>
  inOrder(
    GROUPS.flatMap(([group, phrase]) =>
      [...text.matchAll(everywhere(phrase))].map(({ index, 0: { length } }) => ({
        start: index,
        end: index + length,
        group,
      })),
    ),
  );

/**
 * Sorts a copy, so the list passed in stays as it was.
 */
const inOrder = <T extends { readonly start: number }>(mentions: readonly T[]): T[] =>
  [...mentions].sort((a, b) => a.start - b.start);
