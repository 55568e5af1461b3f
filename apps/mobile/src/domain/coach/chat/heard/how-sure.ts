/*
 * How like its examples a wish has to be: 0 is as clear as they are, below -0.5 it is a guess. Of strangers' messages the
 * nearest wish is the right one in 6 of 10 where the next is 0.1 behind, in 7 at 0.25 and in 9 at 0.6.
 * `served.test.ts` tells what a change is worth: how many get at once what they ask for, and how many after a question.
 */

/** What is done unasked: how far all others have to be behind it. */
export const LEAST_LEAD = { answer: 0.05, today: 0.1, forGood: 0.15 };
/** Of changes that are less like the examples and no farther ahead, one in three was wrong; fewer with a name or number. */
export const LEAD_OF_UNLIKELY = 0.25;
/** What is less like any example is like none. */
export const LEAST_SAID = -0.7;
/** Where a message names nothing that a change is about, it has to sound more like the examples. */
export const LEAST_UNNAMED = -0.3;
/** Whoever asks for nothing wants an answer only where it plainly fits. */
export const LEAST_UNASKED = -0.15;
/** A change for good that nobody asks for, and that rests on no name or number. */
export const LEAST_IDLE = -0.25;
/** And a page or a number only where it is said as plainly as in the examples. */
export const LEAST_SENT = 0.1;
/** A change for good needs so much more where one for today is near. */
export const SURER_THAN_TODAY = 0.15;
/** One question may well be like another. */
export const NEAR_QUESTION = 0.3;
/** Whatever it sounds like beside. */
export const PLAINLY_SAID = 0.35;
export const PLAINLY_TOLD = 0.35;
/** So near, talk is as likely as a wish. */
export const NEXT_TO_TALK = 0.15;
/** As plain as the examples themselves, and not much less. */
export const AS_EXAMPLES = -0.2;
export const LIKE_EXAMPLES = -0.35;

/** What makes a wish likelier or less: a number left out, an answer where something is asked for, and what others tell of. */
export const COST_OF_UNUSED = 0.15;
export const COST_OF_UNASKED = 0.3;
export const WORTH_OF_BACK = 0.3;
export const WORTH_OF_SUBJECT = 0.5;
export const NEAR_ENOUGH = 0.35;
/** A part says it better than the whole message. */
export const MUCH_PLAINER = 0.2;

/** What he asks about a message that isn't sure: buttons that have little to do with it are worse than none. */
export const LEAST_OFFERED = -0.95;
export const FARTHEST_ASKED = 0.5;
/** A question that is so far from all that he can answer is about something else. */
export const LEAST_ANSWERS = -0.67;
/** One button alone leaves no choice. */
export const FEWEST_ASKED = 2;
export const LEAST_OF_FEW = -0.65;
/** Two of the likeliest may both be meant. */
export const MOST_TOGETHER = 3;
export const LEAST_TOGETHER = -0.6;
/** Whether it is worth asking at all. Whoever asks for something would rather choose than hear that he can't. */
export const LEAST_WISHED = -0.62;
export const NEARLY = 0.25;
export const LEAST_ASKED_FOR = -0.9;
export const NEARLY_ASKED = 0.5;
/** So plainly asked, a message tells of no body in trouble. */
export const PLAIN_REQUEST = -0.05;
export const ASKED_PLAINLY = -0.2;

/** What fills the rest of a question, and what may be left of a long message beside its answer. */
export const LEAST_NEXT = -0.9;

/** Of what asks for nothing, none of 100 messages that only talked was so near to a change. */
export const LEAST_MEANT = -0.55;
/** What he offers where he understood nothing: farther off it has nothing to do with the message. */
export const LEAST_FOR_NOTHING = -0.75;

/**
 * So far ahead of all others what is done stands alone. Of 900 offers to messages that weren't learned, 96 in 100 were right
 * there, and 78 below: then the next likely readings stand beside them.
 */
export const LEAD_ALONE = 0.45;
export const MOST_RIVALS = 2;
export const LEAST_RIVAL = -0.8;
/** An answer to what nobody asked is worse. */
export const LEAST_ANSWER = -0.6;

/** What he offers for a part on which nothing acted. */
export const MOST_OF_A_PART = 2;
export const LEAST_OF_A_PART = -0.75;
export const FARTHEST_OF_A_PART = 0.3;

/** So near to the examples, from told in passing to plainly said, a part has to be to count beside another wish. */
export const LEAST_PART_TOLD = -0.5;
/** Of what is asked for, also where no wish comes of it. */
export const LEAST_PART_ASKED = -0.6;
export const LEAST_PART_HEARD = -0.25;
export const LEAST_PART_ANSWERED = 0;
export const LEAST_PART_DONE = 0.1;
export const PLAIN_BY_ITSELF = 0.35;
/** "Does that mean it isn't working?": what is less plain belongs to the question, or the pain, that was answered. */
export const LEAST_SECOND_QUESTION = -0.05;

/** Less like a wish than this, what only tells is the reason of the wish beside it. */
export const LEAST_BESIDE = -0.2;

/** What was taken for one wish with its neighbour: a piece asks for it by itself, or the whole message speaks of it too. */
export const LEAST_JOINED = -0.45;
export const LEAST_JOINED_TOLD = -0.5;
export const FARTHEST_MEANT = 0.2;
export const LEAST_OF_WHOLE = -0.75;
export const NEAREST_OF_WHOLE = 4;

/**
 * Of answers that the examples hardly know, every second one was beside the question: he says that it is only the nearest, and
 * below the other he asks first, unless all else is farther off.
 */
export const LEAST_ANSWERED = -0.25;
export const LEAST_NEAREST = -0.5;
export const LEAD_OF_NEAREST = 0.2;
