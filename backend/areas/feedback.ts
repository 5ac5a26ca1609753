import type { Answers } from '../answer';

export const feedbackAnswers = {
  /** The app asks for a rating until the device has sent one. */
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
