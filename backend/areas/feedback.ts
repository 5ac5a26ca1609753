import type { Answers } from '../answer';

export const feedbackAnswers = {
  /** A device is asked until it has rated the app. */
  checkAppRating: ({ values: [{ uid }], state }) => ({ need_rating: !state.appRatings[uid] }),

  sendAppRating: ({ values: [rating], state }) => {
    state.appRatings[rating.uid] = rating;
    return null;
  },

  addAppOpinion: ({ values: [opinion], state }) => {
    state.appOpinions.push(opinion);
    return null;
  },

  sendCrashUserFeedback: ({ values: [feedback], state }) => {
    state.crashFeedback.push(feedback);
    return null;
  },
} satisfies Answers;
