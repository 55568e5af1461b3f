/*
 * Decides what a folded message wants of CrossFit and builds the reply, with any settings to
 * store. The order matters: explanations first, then the check that the message concerns CrossFit
 * at all, then records, scores and lastly settings. The first step that yields something ends the
 * search, and null means that none did. Nothing is saved here: the request carries the whole new
 * settings and, apart from them, the fields that differ.
 */
import {
  type CrossfitSettings,
  type LocalizedText,
  resolveTrainingStyle,
  type TrainingProfile,
} from '@velmo/contracts';
import {
  type BenchmarkWod,
  benchmarkRecords,
  crossfitSettings,
  TIER_SHORT_NAMES,
} from '@velmo/training-engine';
import type { CurrentWod } from '../../../training/crossfit/current-wod';
import { NEXT_WOD_MS } from '../../../training/crossfit/settings-changes';
import { TIERS } from '../../../training/crossfit/wod-results';
import { says } from '../denials';
import { pairedLines } from '../paired-lines';
import type { CrossfitAnswer } from '../specialists';
import { type AskedSettings, askedSettings } from './asked-settings';
import { CROSSFIT_WORDS, DONE_WORDS, EXPLAIN_WORDS, formatsIn, RECORD_WORDS } from './crossfit-words';
import { FORMAT_EXPLANATIONS } from './format-explanations';
import { namedBenchmark } from './named-benchmark';
import { loggedScore, scoreLine } from './spoken-score';

/** `crossfit` holds the whole new settings, or null when the message is only answered. */
export type CrossfitRequest = CrossfitAnswer & { readonly crossfit: CrossfitSettings | null };

export type CrossfitContext = {
  readonly now?: string;
  /** The workout of the day that a score belongs to. */
  readonly current?: Pick<CurrentWod, 'wod' | 'planId'> | null;
};

/** What a folded message asks of CrossFit: an explanation, a record, a score to log or other settings. */
export function interpretCrossfitRequest(
  text: string,
  profile: TrainingProfile,
  { now = new Date().toISOString(), current }: CrossfitContext = {},
): CrossfitRequest | null {
  const explained = EXPLAIN_WORDS.test(text) ? formatsIn(text) : [];
  // A question without a known format goes on to the later steps, so "what" alone answers nothing.
  if (explained.length > 0) return answered(explained.flatMap((format) => FORMAT_EXPLANATIONS[format] ?? []));

  const benchmark = namedBenchmark(text);
  const isAthlete = resolveTrainingStyle(profile) === 'crossfit';
  // A lifter's "always rx" stops here, while "crossfit: always rx" passes.
  if (!isAthlete && !benchmark && !CROSSFIT_WORDS.test(text)) return null;
  if (benchmark && RECORD_WORDS.test(text)) return answered(recordLines(benchmark, profile));

  // Without a workout, with a denied "finished" or with no readable result, the message is still
  // tried as a setting.
  const logged = current && says(text, DONE_WORDS) && loggedScore(text, profile, current, now);
  if (logged) return changed(profile, logged.profile.crossfit ?? {}, [logged.line]);

  const asked = askedSettings(text, profile, now);
  return asked.lines.length > 0 ? changed(profile, settingsWith(asked, profile, now), asked.lines) : null;
}

function recordLines({ id, name }: BenchmarkWod, { crossfit }: TrainingProfile): LocalizedText[] {
  const records = benchmarkRecords(crossfit?.scores ?? []);
  // The order of `TIERS` sets the order of the lines, and a level without a record gets none.
  const lines = TIERS.flatMap((tier) => {
    const score = records.get(`${id}|${tier}`);
    // Gives undefined only without a score, and then no line is made, so the empty fallbacks below
    // never show.
    const told = (language: keyof LocalizedText) =>
      score && `${name[language]} (${TIER_SHORT_NAMES[tier][language]}): ${scoreLine(score, language)}`;
    return score ? [{ ar: told('ar') ?? '', en: told('en') ?? '' }] : [];
  });
  if (lines.length > 0) return lines;
  return [
    {
      ar: `لسه ما سجّلتش ${name.ar}. اعمل التمرين وسجّل السكور من صفحة الكروس فت.`,
      en: `You haven't logged ${name.en} yet. Do it and log the score on the CrossFit page.`,
    },
  ];
}

function settingsWith(
  { settings, today }: AskedSettings,
  profile: TrainingProfile,
  now: string,
): CrossfitSettings {
  if (!today) return { ...profile.crossfit, ...settings };
  // The benchmark is taken out so that it returns only when kept. With "fran" and rx stored,
  // "emom" leaves rx and emom. New choices are spread last and win over old ones.
  const { benchmarkId, ...chosen } = crossfitSettings(profile, now).today ?? {};
  // A benchmark has a format and a length of its own: asking for others gives it up.
  const keepsBenchmark = benchmarkId !== undefined && !today.format && !today.minutes;
  // Counted from this message, so earlier choices that are kept get the new end as well.
  const untilUtc = new Date(Date.parse(now) + NEXT_WOD_MS).toISOString();
  return {
    ...profile.crossfit,
    ...settings,
    today: { ...chosen, ...(keepsBenchmark && { benchmarkId }), ...today, untilUtc },
  };
}

const answered = (lines: readonly LocalizedText[]): CrossfitRequest => ({
  crossfit: null,
  change: {},
  ...pairedLines(lines),
});

function changed(
  { crossfit: stored = {} }: TrainingProfile,
  crossfit: CrossfitSettings,
  lines: readonly LocalizedText[],
): CrossfitRequest {
  // Values are compared as JSON text, since a rebuilt list or object with equal content is a
  // different reference and would otherwise look changed.
  const before = new Map<string, unknown>(Object.entries(stored));
  const fields = Object.entries(crossfit).filter(
    ([key, value]) => JSON.stringify(value) !== JSON.stringify(before.get(key)),
  );
  return { crossfit, change: Object.fromEntries(fields), ...pairedLines(lines) };
}
