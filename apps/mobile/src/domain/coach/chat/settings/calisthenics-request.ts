/*
 * Turns the clauses of a message into a patch of calisthenics settings, along with the clauses it
 * rests on, or null when nothing would change. Claims of what the user can do are taken out first,
 * and the other clauses are read one by one for focus, ladder steps, skills, mode and added
 * weight. Each clause sees what earlier ones have found, so their order counts. At the end, the
 * steps from claims, from added weight and from direct requests are merged into one set of levels.
 */
import {
  type CalisthenicsLadderId,
  type CalisthenicsSkill,
  type CoachCalisthenicsSettings,
  type EquipmentProfile,
  resolveTrainingStyle,
  type SetEvent,
  type TrainingProfile,
} from '@velmo/contracts';
import {
  calisthenicsSettings,
  isStraightArmSkill,
  type LadderPositions,
  ladderPositions,
  MAX_STRAIGHT_ARM_SKILLS,
  placementLevels,
  type ResolvedCalisthenicsSettings,
  weightedSteps,
} from '@velmo/training-engine';
import { stepsOf } from '../../../training/style/ladder-standing';
import {
  FOCUS_WORDS,
  LADDER_WORDS,
  LEARN_WORDS,
  LEVEL_DOWN_WORDS,
  LEVEL_UP_WORDS,
  namedIn,
  SKILL_WORDS,
  WEIGHTED_WORDS,
} from '../calisthenics-words';
import { isQuestion } from '../questions';
import { BACK_TO_GYM, CALISTHENICS_WORDS, isTalk, STOP_WORDS, type Stance, stanceOn } from '../style-words';
import { movedStep } from './ladder-move';
import { levelClaims } from './level-claims';

/**
 * Everything may be left out: the time falls back to the current one and the log to an empty one.
 * Without equipment no positions are worked out, and moves start from the saved levels.
 */
export type CalisthenicsOptions = {
  readonly now?: string | undefined;
  readonly equipment?: EquipmentProfile | undefined;
  readonly events?: readonly SetEvent[] | undefined;
};

/**
 * A request always has at least one key in its change; a message that sets nothing gives null
 * instead.
 */
export type CalisthenicsRequest = {
  readonly change: CoachCalisthenicsSettings;
  /** The clauses that set something. */
  readonly used: readonly string[];
};

type Situation = {
  readonly settings: ResolvedCalisthenicsSettings;
  /** Whether the program is calisthenics now, and nothing beside it. */
  readonly isOn: boolean;
  /**
   * Also true for the hybrid style, whose goal isn't calisthenics. It decides whether refusing a
   * skill can take it off the list.
   */
  readonly trainsSkills: boolean;
  readonly equipment: EquipmentProfile | undefined;
  /** Reads the whole log: only for who wants to move, or tells what they can do. */
  readonly positions: () => LadderPositions | undefined;
};

/** What the clauses of a message change in how the user trains calisthenics. Those about one day are left out before. */
export function interpretCalisthenicsRequest(
  clauses: readonly string[],
  profile: TrainingProfile,
  options: CalisthenicsOptions = {},
): CalisthenicsRequest | null {
  const situation = situationOf(profile, options);
  const { settings, isOn } = situation;
  const asked = clauses.filter((clause) => !isQuestion(clause));
  const claims = levelClaims(asked);
  // A copy, because the loop adds to it while claims.used must go on naming the claims alone.
  const used = [...claims.used];
  let found: CoachCalisthenicsSettings = {};
  for (const clause of asked) {
    // A clause that claims a level is not read again, or "i can do 5 pull ups" could also count as
    // a wish.
    const part = claims.used.includes(clause) ? {} : readClause(clause, found, situation);
    if (Object.keys(part).length === 0) continue;
    // The merge is shallow and the later clause wins, so trained has to build levels and skills on
    // top of what was found before.
    found = { ...found, ...part };
    used.push(clause);
  }

  const hasClaims = Object.keys(claims.answers).length > 0;
  // The positions are asked for only when there is an answer to place, which spares reading the
  // log for other messages.
  const placed = placementLevels(claims.answers, {
    weighted: settings.weighted,
    positions: hasClaims ? situation.positions() : undefined,
  });
  const steps = found.weighted && situation.positions();
  // The later spread wins: a step that was asked for outright beats the one for added weight,
  // which beats the one placed from a claim.
  const levels = { ...placed, ...(steps && weightedSteps(stepsOf(steps))), ...found.levels };
  const isPlaced = Object.keys(placed).length > 0;
  const { skills, ...others } = found;
  // Skills are compared in order with the present ones and left out when equal, so wishing for a
  // skill that is already there isn't a change by itself.
  const change: CoachCalisthenicsSettings = {
    ...(isPlaced && !isOn && { mode: true }),
    ...others,
    ...(Object.keys(levels).length > 0 && { levels }),
    ...(skills && skills.join() !== settings.skills.join() && { skills }),
  };
  return Object.keys(change).length > 0
    ? { change, used: asked.filter((clause) => used.includes(clause)) }
    : null;
}

function situationOf(
  profile: TrainingProfile,
  { now = new Date().toISOString(), equipment, events = [] }: CalisthenicsOptions,
): Situation {
  const settings = calisthenicsSettings(profile, now);
  const isOn = profile.goal === 'calisthenics';
  return {
    settings,
    isOn,
    trainsSkills: isOn || resolveTrainingStyle(profile) === 'hybrid_calisthenics',
    equipment,
    positions: () => equipment && ladderPositions({ profile, equipment, events, now }),
  };
}

function readClause(
  clause: string,
  found: CoachCalisthenicsSettings,
  situation: Situation,
): CoachCalisthenicsSettings {
  const { isOn, settings } = situation;
  const skill = namedIn(SKILL_WORDS, clause);
  const ladder = namedIn(LADDER_WORDS, clause);
  const calisthenics = isTalk(clause) ? null : stanceOn(clause, CALISTHENICS_WORDS);
  // A focus word counts only where it can't belong to something else: the user trains calisthenics
  // or names it, and the clause has no skill, ladder or stop word.
  const focus =
    calisthenics !== 'refused' && (isOn || calisthenics) && !skill && !ladder && !STOP_WORDS.test(clause)
      ? namedIn(FOCUS_WORDS, clause)
      : undefined;
  // An unset focus counts as strength, so asking for strength then changes nothing.
  const isNewFocus = focus !== undefined && focus !== (settings.focus ?? 'strength');
  const mode = isOn && focus ? undefined : modeAfter(clause, calisthenics, isOn);
  // Added weight needs a context: the mode is on or being switched on, or the clause names the
  // pull or dip ladder. That is why "weighted squats" sets nothing for a lifter while "weighted
  // pull ups" does.
  const weighted = weightedAfter(
    clause,
    isOn || mode === true || found.mode === true || ladder === 'pull' || ladder === 'dip',
  );
  return {
    ...(isNewFocus && { focus }),
    ...trained(clause, skill, ladder, found, situation),
    ...(mode !== undefined && { mode }),
    ...(weighted !== undefined && { weighted }),
  };
}

/**
 * Undefined leaves the mode alone. Only a user who is on can leave, either by refusing
 * calisthenics or by wanting the gym back.
 */
function modeAfter(clause: string, calisthenics: Stance | null, isOn: boolean): boolean | undefined {
  if (calisthenics === 'wanted') return isOn ? undefined : true;
  const isLeft =
    calisthenics === 'refused' || (!isTalk(clause) && stanceOn(clause, BACK_TO_GYM) === 'wanted');
  return isOn && isLeft ? false : undefined;
}

/**
 * No stance gives undefined and not false, or every clause silent about weight would switch it
 * off.
 */
function weightedAfter(clause: string, isAsked: boolean): boolean | undefined {
  const stance = isAsked ? stanceOn(clause, WEIGHTED_WORDS) : null;
  return stance ? stance === 'wanted' : undefined;
}

/** A step on a ladder, or a skill to learn or to leave. */
function trained(
  clause: string,
  skill: CalisthenicsSkill | undefined,
  ladder: CalisthenicsLadderId | undefined,
  found: CoachCalisthenicsSettings,
  { settings, isOn, trainsSkills, equipment, positions }: Situation,
): CoachCalisthenicsSettings {
  const takesUp = !isOn && found.mode === undefined && { mode: true };
  const moved = skill ?? ladder;
  const direction = LEVEL_UP_WORDS.test(clause) ? 1 : LEVEL_DOWN_WORDS.test(clause) ? -1 : undefined;
  if (moved && direction) {
    // The position from the log goes before the saved step, and a ladder with neither starts at 0.
    const from = positions()?.[moved].step ?? settings.levels[moved]?.step ?? 0;
    const step = movedStep(moved, from, direction, { weighted: settings.weighted, equipment });
    // The steps of earlier clauses are carried over, so "next level pull ups" survives a later
    // "next level dips".
    return step === undefined ? {} : { ...takesUp, levels: { ...found.levels, [moved]: step } };
  }
  // Who has spoken of skills goes on with them: "learn the planche and the handstand".
  const isWish = found.skills !== undefined || LEARN_WORDS.test(clause) || CALISTHENICS_WORDS.test(clause);
  const stances = SKILL_WORDS.map(([name, phrase]) => [name, stanceOn(clause, phrase)] as const);
  const wished = stances.flatMap(([name, stance]) => (stance === 'wanted' && isWish ? name : []));
  const left = stances.flatMap(([name, stance]) => (stance === 'refused' && trainsSkills ? name : []));
  if (wished.length + left.length === 0) return {};
  // Skills are left before new ones are added, so the place they free counts. From front and back
  // lever, dropping the first and learning the handstand gives back lever and handstand.
  const kept = (found.skills ?? settings.skills).filter((name) => !left.includes(name));
  return { ...(wished.length > 0 && takesUp), skills: wished.reduce(withSkill, kept) };
}

/** The first straight-arm skill makes room for one too many. */
function withSkill(skills: readonly CalisthenicsSkill[], skill: CalisthenicsSkill): CalisthenicsSkill[] {
  // A skill that is already there keeps its place, so the list has no doubles.
  if (skills.includes(skill)) return [...skills];
  const straight = skills.filter(isStraightArmSkill);
  // Only a straight-arm skill can push another out; any other is simply added at the end.
  const isFull = isStraightArmSkill(skill) && straight.length >= MAX_STRAIGHT_ARM_SKILLS;
  return [...skills.filter((other) => !isFull || other !== straight[0]), skill];
}
