/** Long enough to begin something else, and to wait there for a code. */
const LATE_MS = 15_000;

/** The shopper does the step, and has left the page when the answer comes. */
async function leaveEarly({ phone, act }) {
  const { network } = phone;
  const { delayMs } = network;
  network.delayMs = LATE_MS;
  await act();
  network.delayMs = delayMs;
  await phone.pressBack();
}

/**
 * What comes between a shopper and a step of a flow. `disturb` gets the phone
 * (`scripts/nodePhone/startPhone.mjs`), `act`, which does the step, and `restart`, which ends the app
 * and starts it again; nothing may follow that. Then the shopper goes on with the flow, or does another
 * one instead (`givesUp`). With `hasTypos`, they first type the `typo` of the step; with
 * `isDouble`, they tap twice.
 */
export const detours = {
  'back and on again': {
    async disturb({ phone, act }) {
      await act();
      await phone.pressBack();
    },
  },
  'back before the answer, then again': { disturb: leaveEarly, hasTypos: true },
  'back before the answer, then another flow': { disturb: leaveEarly, givesUp: true },
  'the app ended': {
    async disturb({ phone, act, restart }) {
      await act();
      await phone.leave();
      await restart();
    },
  },
  'the session ended': {
    async disturb({ phone, act }) {
      const { backend } = phone.network;
      const { sessions } = await backend.data();
      const ended = Object.keys(sessions).map((token) => [token, null]);
      await backend.patch({ sessions: Object.fromEntries(ended) });
      await act();
    },
  },
  'the answer lost': {
    async disturb({ phone: { network }, act }) {
      network.breaksOff = ({ method }) => method !== 'GET';
      await act();
      network.breaksOff = () => false;
    },
  },
  'a double tap': { disturb: ({ act }) => act(), isDouble: true },
};
