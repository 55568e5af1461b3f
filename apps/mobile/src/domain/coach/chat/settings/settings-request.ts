/*
 * Turns a folded message into one draft of settings changes with lines to show and the text nobody
 * here has used. Extras, variety and tempo are read from the clauses one by one; style, hybrid and
 * calisthenics follow in that order, since each needs to know what the one before has settled.
 * Every reader reports its clauses, and those behind the change are cut from the text. When
 * nothing differs from the profile there is no draft.
 */
import type {
  CoachCalisthenicsSettings,
  CoachSettingsChange,
  TrainingMix,
  TrainingProfile,
  TrainingStyle,
} from '@velmo/contracts';
import { resolveTrainingMix } from '@velmo/training-engine';
import { describeCoachSettingsChange } from '../../lines/settings-lines';
import { clauseSpans, clausesOf } from '../clauses';
import type { CoachSettingsDraft } from '../local-result';
import { isQuestion } from '../questions';
import {
  type CalisthenicsOptions,
  type CalisthenicsRequest,
  interpretCalisthenicsRequest,
} from './calisthenics-request';
import { extrasApart, isBareExtra, type MixPatch, readExtras, type Switch } from './extras-request';
import { hybridSafeCalisthenicsChange, interpretHybridRequest } from './hybrid-request';
import { isOfOneDay, lastingClauses, ONLY_ONCE } from './lasting-clauses';
import {
  BALANCED_VARIETY,
  BORED_WORDS,
  EVERY_TIME,
  KEEPING_WORDS,
  KEPT_EXERCISES,
  MORE_VARIETY,
  OFF_WORDS,
  ON_WORDS,
  SAME_EXERCISES,
  SLOW_WORDS,
  STANDARD_WORDS,
  TEMPO_WORDS,
} from './settings-words';
import { interpretStyleRequest } from './style-request';

/**
 * What a message changes in the settings beside the training formula: variety, tempo, the extras around lifting and the
 * style of training. It comes folded, and what asked for nothing here is handed on.
 */
export function interpretSettingsRequest(
  text: string,
  profile: TrainingProfile,
  options: CalisthenicsOptions = {},
): CoachSettingsDraft | null {
  // Such words cover the whole message, so no clause of it may change the program.
  if (ONLY_ONCE.test(text)) return null;
  const clauses = clausesOf(text);
  const lasting = lastingClauses(clauses);
  // The mix as it is in effect, with what age brings along, and not just what the profile stores.
  const current = resolveTrainingMix(profile, options.now);
  const own = readOwnSettings(clauses, current);

  const styled = interpretStyleRequest(lasting, profile);
  const style = styled?.style;
  // Gets all clauses, as it sorts out those of one day by its own rule. The new style goes along,
  // because the profile still holds the old one.
  const hybrid = interpretHybridRequest(clauses, profile, style);
  const read = [...(styled?.used ?? []), ...(hybrid?.used ?? [])];
  // What style or hybrid has read is kept back, or "gym and calisthenics" would also switch on the
  // calisthenics mode.
  const bodyweight = interpretCalisthenicsRequest(
    lasting.filter((clause) => !read.includes(clause)),
    profile,
    options,
  );
  const calisthenics = bodyweight && besideStyle(bodyweight, profile, style);

  const change: CoachSettingsChange = {
    ...own.change,
    ...(style && { style }),
    ...(hasAny(hybrid?.change) && { hybridCalisthenics: hybrid.change }),
    ...(hasAny(calisthenics) && { calisthenics }),
  };
  // Understood but already so counts as nothing here: an empty hybrid change alone makes no draft.
  if (!hasAny(change)) return null;
  // A set, since a clause can be reported by several readers or once for each of its pieces.
  const used = new Set([
    ...own.used,
    // A style that stays may have its own wishes in the same clause: "crossfit for 20 minutes".
    ...(style ? (styled?.used ?? []) : []),
    ...(hybrid?.used ?? []),
    ...(style || change.calisthenics ? (bodyweight?.used ?? []) : []),
  ]);
  return {
    change,
    lines: describeCoachSettingsChange(change),
    remaining: withoutClauses(text, used),
  };
}

/** The mode is part of the style: whoever names another one has settled it. */
function besideStyle(
  { change, used }: CalisthenicsRequest,
  profile: TrainingProfile,
  style: TrainingStyle | null | undefined,
): CoachCalisthenicsSettings {
  if (!style) return hybridSafeCalisthenicsChange(change, used, profile, style);
  const { mode: _settled, ...details } = change;
  return details;
}

/**
 * False for null, undefined and an empty object, so that no empty part gets into the change.
 */
const hasAny = <T extends object>(value: T | null | undefined): value is T =>
  value != null && Object.keys(value).length > 0;

type OwnSettings = { readonly change: CoachSettingsChange; readonly used: readonly string[] };

function readOwnSettings(clauses: readonly string[], current: TrainingMix): OwnSettings {
  const used: string[] = [];
  let change: CoachSettingsChange = {};
  let mix: MixPatch = {};
  // The last switch, for a bare extra that follows: in "no cardio or stretching" the "no" holds
  // for both.
  let carried: Switch = null;
  for (const clause of clauses) {
    if (isOfOneDay(clause) || isQuestion(clause)) {
      // A clause about one day or a question breaks the chain, so its "no" reaches no neighbour.
      carried = null;
      continue;
    }
    for (const piece of extrasApart(clause)) {
      const said = switchIn(piece);
      const turned: Switch = said ?? (isBareExtra(piece) ? carried : null);
      // Also set back to null by a piece that is more than a bare extra and has no switch of its
      // own.
      carried = turned;
      const extras = readExtras(piece, turned, current);
      const manner = readManner(piece, turned);
      if (!hasAny(extras) && !hasAny(manner)) continue;
      // Later pieces win where two of them set the same field.
      mix = { ...mix, ...extras };
      change = { ...change, ...manner };
      used.push(clause);
    }
  }
  // Compared only at the end, so a field that was changed and then set back drops out.
  const trainingMix = differing(mix, current);
  return { change: { ...change, ...(hasAny(trainingMix) && { trainingMix }) }, used };
}

function switchIn(text: string): Switch {
  // Has to come first: "don't want to drop cardio" would match the off words as well. Off goes
  // before on for the same reason, as "don't want" contains "want".
  if (KEEPING_WORDS.test(text)) return null;
  if (OFF_WORDS.test(text)) return 'off';
  return ON_WORDS.test(text) ? 'on' : null;
}

/** How exercises are chosen, and how fast they are lifted. */
function readManner(text: string, turned: Switch): CoachSettingsChange {
  const varietyPreference = varietyIn(text, turned);
  const isSlow = SLOW_WORDS.test(text);
  // The word "tempo" alone is no wish; it takes a switch or a speed.
  const isTempo = TEMPO_WORDS.test(text) && (turned !== null || isSlow || STANDARD_WORDS.test(text));
  return {
    ...(varietyPreference && { varietyPreference }),
    ...(isTempo && { tempoPreference: turned === 'off' ? 'off' : isSlow ? 'slow' : 'standard' }),
  };
}

function varietyIn(text: string, turned: Switch): CoachSettingsChange['varietyPreference'] {
  // Goes before the switch is looked at: in "stop changing my exercises" the "stop" asks for
  // consistency.
  if (KEPT_EXERCISES.test(text)) return 'consistent';
  if (SAME_EXERCISES.test(text)) {
    // "Same exercises every time" without a switch is a complaint and asks for variety; with
    // "want" it is a wish to keep them.
    const isComplaint = turned === null && EVERY_TIME.test(text);
    return turned === 'off' || isComplaint || BORED_WORDS.test(text) ? 'varied' : 'consistent';
  }
  if (BALANCED_VARIETY.test(text)) return 'balanced';
  if (!MORE_VARIETY.test(text)) return undefined;
  return turned === 'off' ? 'consistent' : 'varied';
}

/**
 * Leaves only the fields whose value is not the current one.
 */
const differing = (mix: MixPatch, current: TrainingMix): MixPatch =>
  Object.fromEntries(
    Object.entries(mix).filter(([field, value]) => value !== current[field as keyof TrainingMix]),
  );

/** The text with a gap for each clause that was understood. */
const withoutClauses = (text: string, used: ReadonlySet<string>): string =>
  clauseSpans(text)
    .filter((clause) => used.has(clause.text))
    .reduceRight((rest, { start, end }) => `${rest.slice(0, start)} ${rest.slice(end)}`, text)
    .replace(/\s+/g, ' ')
    .trim();
