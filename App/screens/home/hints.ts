import { entryOf } from '@/basics/entryOf';
import { keptText } from '@/platform/keep';

const closedMark = keptText('voucher_deals_first_load');

/**
 * Which hints of a first visit the shopper still has to close, though they may not be open yet. A
 * field is absent until the app knows.
 */
export interface UnclosedHints {
  /** The coach marks over the whole page. */
  tutorial?: boolean;
  /** The hint below the voucher deals. */
  tutorialVoucherDeals?: boolean;
}

const reports: Record<string, UnclosedHints> = {
  open_intro_tutorial: { tutorial: true },
  close_intro_tutorial: { tutorial: false },
  open_intro_voucher_deals: { tutorialVoucherDeals: true },
  close_intro_voucher_deals: { tutorialVoucherDeals: false },
};

export const afterReport = (hints: UnclosedHints, report: string): UnclosedHints => ({
  ...hints,
  ...entryOf(reports, report),
});

export const areAllClosed = ({ tutorial, tutorialVoucherDeals }: UnclosedHints) =>
  tutorial === false && tutorialVoucherDeals === false;

/**
 * Whether the hint below the voucher deals is still to be shown. If the phone's storage can't be
 * read, the hint counts as seen: the link that opened the app waits until the hint is closed.
 */
export const checkFirstLoad = async () => (await closedMark.read()) === null;

export const keepVoucherHintClosed = () => closedMark.write('true');
