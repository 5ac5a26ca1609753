import { answered, failedBy, refused, succeeded } from '@/http/outcome';
import { haveChanged } from '@/http/subjects';
import type { CustomerAddress } from '@/types/address';
import type { ApiResponse } from '@/types/api';
import { type Id, isSameId } from '@/types/readers';

/** One address of all that the back end holds. Another device may have deleted it: then it is `gone`. */
export function heldAddress(
  id: Id,
  all: ApiResponse<CustomerAddress[]>,
  gone: string,
): ApiResponse<CustomerAddress> {
  if (!succeeded(all)) return failedBy(all);
  const held = all.data?.data?.find(({ address_id }) => isSameId(address_id, id));
  if (held) return answered(held);
  haveChanged(['addresses']);
  return refused(gone);
}
