import type { ReturnProduct } from '@/types/returns';
import type { Photos, ReturnDraft } from '../drafts';

/** What each step gets for one product. */
export interface StepProps {
  product: ReturnProduct;
  /** The product's index among the returned products. */
  index: number;
  draft: ReturnDraft;
  onChange: (change: Partial<ReturnDraft>) => void;
  photos: Photos;
}
