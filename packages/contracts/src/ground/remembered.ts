/** A rule about lists or records that never change, which asks about each only once. */
export function onceEach<Subject extends object, Answer extends NonNullable<unknown> | null>(
  rule: (subject: Subject) => Answer,
): (subject: Subject) => Answer {
  const answers = new WeakMap<Subject, Answer>();
  return (subject) => {
    const known = answers.get(subject);
    if (known !== undefined) return known;
    const answer = rule(subject);
    answers.set(subject, answer);
    return answer;
  };
}

/**
 * A rule that keeps its last answer about each list or record, as long as it is asked with the same other values.
 * Screens ask anew after every change of the state, and most changes concern something else.
 */
export function remembered<Subject extends object, Rest extends readonly unknown[], Answer>(
  rule: (subject: Subject, ...rest: Rest) => Answer,
): (subject: Subject, ...rest: Rest) => Answer {
  const answers = new WeakMap<Subject, { readonly rest: Rest; readonly answer: Answer }>();
  return (subject, ...rest) => {
    const last = answers.get(subject);
    const isSame =
      last?.rest.length === rest.length && rest.every((value, place) => value === last.rest[place]);
    if (isSame) return last.answer;
    const answer = rule(subject, ...rest);
    answers.set(subject, { rest, answer });
    return answer;
  };
}

/** A rule that gives its last answer again where the new one says the same: what was made of that still holds. */
export function steady<Question extends readonly unknown[], Answer extends object>(
  rule: (...question: Question) => Answer,
  saysSame: (before: Answer, after: Answer) => boolean,
): (...question: Question) => Answer {
  let last: Answer | undefined;
  return (...question) => {
    const answer = rule(...question);
    if (!last || !saysSame(last, answer)) last = answer;
    return last;
  };
}
