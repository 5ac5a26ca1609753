import { eventCollector } from '@/platform/eventCollector';

type Parameters = Record<string, unknown>;

const nobody = { visitorEmail: null, customerID: null, gender: null, age: null };

type CustomerProperties = Record<keyof typeof nobody, string>;

let isOn = true;

const record = (name: string, parameters?: Parameters) => {
  if (isOn) eventCollector.record('measurement', name, parameters);
};

/**
 * The shop's own measurement, called by screens directly. Its standard events: "select_item",
 * "select_promotion", "select_content", "view_promotion", "search", "share", "refund".
 */
export const measurement = {
  setCollectionEnabled(isEnabled: boolean) {
    isOn = isEnabled;
  },
  setUserProperties: (properties: CustomerProperties) =>
    record('user_properties', { ...properties }),
  /** User properties hold for all later events, also for those of the next shopper. */
  forgetCustomer: () => record('user_properties', { ...nobody }),
  logScreenView: (screen_name: string) => record('screen_view', { screen_name }),
  logEvent: record,
};
